namespace Pitchvane.Game;

/// <summary>How one player's match went. The home side's ratings grow to the left, the visitors' to the right.</summary>
internal sealed class HTPlayerDisplay : Layers
{
    private const float ratingRoom = 158, pointsAtNothing = 3.4f, pointsAtMost = 9.5f, leastBar = 42, largestFace = 36, tallestBar = 28;

    private static readonly Color yellow = Color.Hex(0xF3C13A);

    private static readonly Theme onLime = Theme.On(Palette.Lime);

    private readonly bool isHome, isRoomy;
    private readonly float height;

    public HTPlayerDisplay(bool isHome, bool isRoomy, float height) : base(height: height) =>
        (this.isHome, this.isRoomy, this.height) = (isHome, isRoomy, height);

    public void SetPlayer(Player? player, bool starPlayer)
    {
        Clear();
        if (player is null) return;
        if (starPlayer) (Background, Theme) = (Palette.Lime, onLime);
        Element?[] parts =
        [
            PlayerInfoEntry.Face(player, Math.Min(largestFace, height - 1)).Align(Align.End),
            PlayerInfoEntry.PositionPlate(player._position, 36, 20),
            Who(player, starPlayer),
            isRoomy ? Condition(player.Condition / 100, starPlayer) : null,
            Rating(player, starPlayer),
        ];
        Add(new Row(gap: 10, padding: isHome ? new Sides(Left: 12) : new Sides(Right: 12)) { isHome ? parts : parts.Reverse() });
        Add(new Line().At(0, default, 0, 0));
    }

    private Bar Condition(float part, bool starPlayer) =>
        new(part, starPlayer ? Palette.Ink : PlayerInfoEntry.BarColour(part), 4, 32) { Turn = isHome ? 180 : 0 };

    private Row Who(Player player, bool starPlayer)
    {
        Element[] parts = [new Text(player.GetSurname(), Font.Bold15) { IsName = true }, .. Events(player),
            .. starPlayer ? [new Icon("star-filled", 16)] : Array.Empty<Element>()];
        return new Row(gap: 6, justify: isHome ? Justify.Start : Justify.End, grow: 1) { isHome ? parts : parts.Reverse() };
    }

    private static IEnumerable<Element> Events(Player player)
    {
        if (player._lastMatchStats is not { } stats) yield break;
        for (var i = 0; i < stats._goals; i++) yield return new Icon("goal", 16);
        if (stats._assists > 0) yield return new Icon("assist", 16);
        if (stats._yellowCards == 1) yield return new Icon("card-filled", 16, yellow).Tip(Texts.Get("YellowCard"));
        if (stats._redCards == 1) yield return new Icon("card-filled", 16, Palette.NightBad).Tip(Texts.Get("RedCard"));
        if (player.IsInjured()) yield return new Icon("injured", 16, Palette.NightBad);
        if (stats._endTime >= 0) yield return new Icon("sub-off", 16, Palette.NightBad);
        else if (player.CameOnLastMatch) yield return new Icon("sub-on", 16, Palette.NightGood);
    }

    private Row Rating(Player player, bool starPlayer)
    {
        var points = SquadController.GetPlayerMatchPoints(player);
        var part = Math.Clamp((points - pointsAtNothing) / (pointsAtMost - pointsAtNothing), 0, 1);
        var room = isRoomy ? ratingRoom : 80;
        return new Row(justify: isHome ? Justify.End : Justify.Start, width: room)
        {
            new Row(justify: isHome ? Justify.End : Justify.Start, padding: (0, 8), width: Math.Max(leastBar, room * part),
                height: Math.Min(tallestBar, height - 6), fill: starPlayer ? Palette.Ink : PlayerInfoEntry.BarColour(points / 10))
            {
                new Text(Locale.Decimal(points), Font.Head20.Counting, starPlayer ? Palette.Lime : Palette.Ink),
            },
        };
    }
}
