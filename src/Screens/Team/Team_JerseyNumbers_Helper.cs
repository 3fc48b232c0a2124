namespace Benchside.Screens;

/// <summary>The ten digits of a club's shirts, cut from its picture of them.</summary>
public sealed class Team_JerseyNumbers_Helper : VarnoClass
{
    private const int DigitSize = 100;

    [GetDependency] private readonly Manager_Images manager_Images = null!;

    private Bitmap? digits;
    private Colour jerseyNumberColor = Colour.White;

    /// <param name="onImagesLoaded">May be called at once.</param>
    public void SetUp(CTEAM team, Action? onImagesLoaded)
    {
        manager_Images.ExistsTeamNumber(team, isOwn => jerseyNumberColor = isOwn ? Colour.White : DAO_TEAM.GetTeamColorShirtText(team));
        manager_Images.GetTeamNumber(team, picture =>
        {
            // A picture of a mod pack keeps its own size.
            digits = picture as Bitmap ?? picture?.ToBitmap(10 * DigitSize, DigitSize);
            onImagesLoaded?.Invoke();
        });
    }

    /// <summary>The colour that the digits take; white leaves them as they are.</summary>
    public Colour GetJerseyNumbersColor() => jerseyNumberColor;

    /// <summary>Tens and units of a number from 0 to 99; null while the picture is missing.</summary>
    public (Picture? Tens, Picture? Units) GetSpritesForNumber(int jerseyNumber)
    {
        jerseyNumber = Math.Max(0, jerseyNumber);
        return (Digit(jerseyNumber / 10), Digit(jerseyNumber % 10));
    }

    private Bitmap? Digit(int digit)
    {
        int width = (int)(digits?.Size.Width ?? 0) / 10;
        return width == 0 || digit > 9 ? null : digits!.Part(digit * width, 0, width, (int)digits.Size.Height);
    }
}
