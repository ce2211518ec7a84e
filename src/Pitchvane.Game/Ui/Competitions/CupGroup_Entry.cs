namespace Pitchvane.Game;

/// <summary>One group of a continental competition; the first two go through.</summary>
public sealed class CupGroup_Entry : Card
{
    private const int size = 4, qualifiers = 2;

    private static readonly (Phrase Caption, Length Width)[] figures =
    [
        ("UI_LeaguePlayed", 34), ("UI_LeagueWon", 34), ("UI_LeagueDrawn", 34), ("UI_LeagueLost", 34), ("UI_GoalDifference", 44), ("UI_LeaguePoints", 40),
    ];

    public CupGroup_Entry(int number, CupEntry?[] group, Action<Club> pressed) : base(gap: 6)
    {
        Add(new Grid([Length.Rest, .. figures.Select(x => x.Width)], align: Align.End)
        {
            new Text(Utils.StringFormat(Texts.Get("UI_GroupName"), (char)('A' + number)), Font.Head22),
            figures.Select(x => new Label(x.Caption, Font.Text12, align: TextAlign.Right).Soft()),
        });
        var isDrawn = group.Length == size && group[0] is not null;
        for (var i = 0; i < size; i++) Add(MakeRow(isDrawn ? group[i] : null, i, pressed));
    }

    private static Element MakeRow(CupEntry? entry, int place, Action<Club> pressed)
    {
        var row = new Grid([4, 30, 28, Length.Rest, .. figures.Select(x => x.Width)], align: Align.Centre, height: 30)
        {
            place < qualifiers ? new Element().Fill(Palette.Good).Height(30) : new Element(), new Text($"{place + 1}", align: TextAlign.Right).Padding(new Sides(Right: 6)),
        };
        if (entry is null)
        {
            row.Add([new Element(), new Text("???", Font.Text15).Soft()]);
            return row;
        }
        var info = entry._info;
        row.Add([new ClubBadge(entry._club, 22).Align(Align.Centre), new Text(entry._club._clubName, entry._club == MyClub ? Font.Bold15 : Font.Text15)]);
        row.Add(new[] { $"{info.played}", $"{info.won}", $"{info.drawn}", $"{info.lost}", $"{info.goalDiff:+0;−0;0}" }.Select(x => new Text(x, align: TextAlign.Right)));
        row.Add(new Text($"{info.points}", Font.Bold15, align: TextAlign.Right));
        return new Tile(() => pressed(entry._club)) { row.Grow() };
    }
}
