namespace Benchside.Database;

public enum N_CONTINENT { None, Europe, NorthAmerica, SouthAmerica, Asia, Africa, Oceany }
