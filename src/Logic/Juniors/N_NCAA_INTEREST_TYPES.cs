namespace Benchside.Logic;

/// <summary>How much a youngster would like to play for the user's club.</summary>
public enum N_NCAA_INTEREST_TYPES { VERY_HIGH = 1, HIGH, NORMAL, LOW, VERY_LOW }
