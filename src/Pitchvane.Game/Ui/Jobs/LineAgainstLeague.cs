namespace Pitchvane.Game;

/// <summary>How good a part of a side is, with a mark where the others of its league are.</summary>
internal sealed class LineAgainstLeague : Row
{
    private static readonly Dictionary<PlayerRole, (Phrase Name, int Men)> lines = new()
    {
        [PlayerRole.GoalKeeper] = ("UI_Goalkeepers", 1),
        [PlayerRole.Defender] = ("UI_Defenders", 4),
        [PlayerRole.Midfielder] = ("UI_Midfielders", 4),
        [PlayerRole.Forward] = ("UI_Forwards", 2),
    };

    private LineAgainstLeague(Club club, PlayerRole role) : base(gap: 12)
    {
        var own = Rate(club, role);
        var others = club._currentLeague?.GetLeagueTable() ?? [];
        var usual = others.Count == 0 ? own : others.Average(x => Rate(x, role));
        (Name, Lead) = (lines[role].Name, own - usual);
        Add(new Label(Name) { Width = 96 });
        Add(new Drawing((canvas, box) => PaintBar(canvas, box, own, usual)).Height(14).Grow());
        Add(new RatingColour((int)MathF.Round(own)));
    }

    public Phrase Name { get; }

    /// <summary>How much better it is than usual there.</summary>
    public float Lead { get; }

    public static IEnumerable<LineAgainstLeague> Of(Club club) => lines.Keys.Select(x => new LineAgainstLeague(club, x));

    /// <summary>Of as many men as play there.</summary>
    private static float Rate(Club club, PlayerRole role) => club._squadController._allPlayers.Where(x => x.GetRole() == role)
        .OrderByDescending(x => x._overall).Take(lines[role].Men).Select(x => x._overall).DefaultIfEmpty().Average();

    /// <summary>Ratings of one league lie close together, so the bar shows only what is around them.</summary>
    private static void PaintBar(Canvas canvas, Rect box, float own, float usual)
    {
        const float around = 15;
        var bar = box with { Y = box.Centre.Y - 4, Height = 8 };
        canvas.Fill(bar, Palette.Rule, 4);
        canvas.Fill(bar with { Width = box.Width * Part(own) }, own >= usual - 1 ? Palette.Good : Palette.Warn, 4);
        canvas.Fill(new(box.Width / 2 - 1, 0, 2, box.Height), Palette.Ink);

        float Part(float rating) => Math.Clamp((rating - usual) / around / 2 + 0.5f, 0.05f, 1);
    }
}
