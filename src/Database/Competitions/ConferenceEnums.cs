namespace Benchside.Database;

public enum N_NCAA_REGION { South_Region = 1, East_Region, Midwest_Region, West_Region }

public enum N_NCAA_CONFERENCE
{
    America_East = 1,
    American,
    ASUN,
    Atlantic10,
    ACC,
    Big12,
    Big_East,
    Big_Sky,
    Big_South,
    Big_Ten,
    Big_West,
    Colonial,
    Conference_USA,
    Horizon,
    Ivy,
    MAAC,
    Mid_American,
    MEAC,
    Missouri_Valley,
    Mountain_West,
    Northeast,
    Ohio_Valley,
    Pac12,
    Patriot_League,
    SEC,
    Southern,
    Southland,
    SWAC,
    Summit_League,
    Sun_Belt,
    West_Coast,
    WAC,
}
