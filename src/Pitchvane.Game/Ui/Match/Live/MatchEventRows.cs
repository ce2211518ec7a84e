namespace Pitchvane.Game;

/// <summary>A goal or a card below the score; on the away side everything is turned round.</summary>
public sealed class MatchdayEvent_Entry : Row
{
    public MatchdayEvent_Entry(string text, string icon, Color? colour, bool isHome)
        : base(gap: 6, height: 22, justify: isHome ? Justify.End : Justify.Start)
    {
        Element[] parts = [new Text(text, Font.Text14), new Icon(icon, 15, colour)];
        Add(isHome ? parts : parts.Reverse());
    }
}

/// <summary>Who came on, and in softer letters who had to go.</summary>
public sealed class SubEvent_Entry : Row
{
    public SubEvent_Entry(string playerOn, string playerOff, bool isHome)
        : base(gap: 6, height: 22, justify: isHome ? Justify.End : Justify.Start)
    {
        Element[] parts = [new Text(playerOff, Font.Text14).Soft(), new Text(playerOn, Font.Text14),
            new Icon("substitution", 15, Palette.NightGood)];
        Add(isHome ? parts : parts.Reverse());
    }
}
