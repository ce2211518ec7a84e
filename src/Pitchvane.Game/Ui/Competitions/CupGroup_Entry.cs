namespace Pitchvane.Game;

/// <summary>One group of a continental competition; the first two go through.</summary>
public sealed class CupGroup_Entry : Card
{
    private const int size = 4, qualifiers = 2;

    private static readonly (Phrase Caption, Length Width)[] figures =
        [("UI_LeaguePlayed", 22), ("UI_GoalDifference", 34), ("UI_LeaguePoints", 34)];

    public CupGroup_Entry(int number, CupEntry?[] group, Action<Club> pressed) : base(gap: 4, padding: (12, 14), grow: 1)
    {
        Width = 0; // all groups equally wide, whatever their clubs are called
        Add(new Grid([Length.Rest, .. figures.Select(x => x.Width)], align: Align.End)
        {
            new Text(Texts.Get("UI_GroupName", (char)('A' + number)), Font.Head22),
            figures.Select(x => new Label(x.Caption, Font.Text12, align: TextAlign.Right).Soft()),
        });
        var isDrawn = group.Length == size && group[0] is not null;
        for (var i = 0; i < size; i++) Add(MakeRow(isDrawn ? group[i] : null, i, pressed).Grow());
    }

    private static Element MakeRow(CupEntry? entry, int place, Action<Club> pressed)
    {
        var row = new Grid([4, 34, Length.Rest, .. figures.Select(x => x.Width)], align: Align.Centre, gap: 2, grow: 1)
        {
            place < qualifiers ? new Element().Fill(Palette.Good).Height(38) : new Element(),
        };
        if (entry is null)
        {
            row.Add([new Element(), new Text("???", Font.Text15).Soft()]);
            return row;
        }
        var info = entry._info;
        row.Add(new ClubBadge(entry._club, 24).Align(Align.Centre));
        row.Add(new Column
        {
            new Text(entry._club._clubName, entry._club == MyClub ? Font.Bold15 : Font.Text15) { IsName = true },
            new Row(gap: 8) { Count("UI_LeagueWon", info.won), Count("UI_LeagueDrawn", info.drawn), Count("UI_LeagueLost", info.lost) },
        });
        row.Add(new[] { $"{info.played}", $"{info.goalDiff:+0;−0;0}" }.Select(x => new Text(x, align: TextAlign.Right)));
        row.Add(new Text($"{info.points}", Font.Bold15, align: TextAlign.Right));
        return new Tile(() => pressed(entry._club)) { row };

        static Text Count(Phrase caption, int matches) => new Text($"{matches} {caption}", Font.Text12).Soft();
    }
}
