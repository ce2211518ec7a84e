using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>
/// One club after the other, each as long as the user stayed; a press opens what he did there. Long careers are leafed through.
/// </summary>
internal sealed class CareerStrip : Row
{
    /// <summary>In matches: a spell beyond that takes no more room, or no less.</summary>
    private const int shortest = 20, longest = 80;

    private const float LeastWidth = 172;

    private readonly List<ClubRecord> spells;
    private readonly Action<ClubRecord?> open;
    private readonly Element today;

    public CareerStrip(PVXUser user, Action<ClubRecord?> open, Action? resign) : base(height: 86, align: Align.Stretch, fill: Palette.Ink)
    {
        (Clips, this.open) = (true, open);
        spells = user._playerClubRecords.FindAll(x => x._clubID >= 0);
        today = user._currentClubRecords is { _clubID: >= 0 } current && MyClub is not null ? Spell(current, open, resign)
            : new Row(gap: 12, padding: 20, grow: shortest) { new Icon("job", 24), new Label("UI_WithoutClub", Font.Bold17, lines: 2) }
                .Least(LeastWidth).In(Theme.On(Palette.Ink)).With(x => x.Basis = 0);
        Show(spells.Count);
    }

    /// <summary>The last ones before that.</summary>
    private void Show(int end)
    {
        var start = Math.Max(end - (Ui.IsUpright ? 2 : Ui.Size.X < 1640 ? 3 : 5), 0);
        Replace(
        [
            start > 0 ? Leaf("chevron-left", start) : null, .. spells[start..end].Select(x => Spell(x, open, null)),
            end < spells.Count ? Leaf("chevron-right", spells.Count) : today,
        ]);
    }

    private Element Leaf(IconName icon, int end) =>
        new Tile(() => Show(end)) { new Row(align: Align.Centre, padding: (0, 10), grow: 1) { new Icon(icon, 20) } }
            .In(Theme.On(Palette.Ink));

    private static Element Spell(ClubRecord spell, Action<ClubRecord?> open, Action? resign)
    {
        if (DataManager.GetClub(spell._clubID) is not { } club) return new Element();
        var ground = Utils.HexToColor(club._color1);
        var about = new Column(gap: 6, padding: (4, 10), grow: 1, justify: Justify.Centre)
        {
            new Row(gap: 12)
            {
                new Column(padding: 5, fill: Palette.Sheet) { new ClubBadge(club, 30) }.Corner(3),
                new Column(grow: 1) { new Text(club._clubName, Font.Bold15) { IsName = true },
                    new Text(Dates(spell), Font.Text12, lines: 2) { IsName = true } },
            },
            new Text(Utils.GetRecordAsString(spell), Font.Text12) { IsName = true },
        };
        return new Row(fill: ground, align: Align.Centre, grow: Math.Clamp(spell._played, shortest, longest))
        {
            new Tile(() => open(spell)) { about }.Grow(),
            resign is null ? null : new Button("UI_Resign", resign, size: ButtonSize.Small).Margin(new Sides(Right: 14)),
        }.Least(resign is null ? LeastWidth : LeastWidth + 92).In(Theme.On(ground)).With(x => x.Basis = 0);
    }

    private static string Dates(ClubRecord spell)
    {
        var start = Read(spell._startDate);
        return Read(spell._endDate) is { } end && start is { } from
            ? Texts.Get("UI_MonthToMonth", Locale.MonthAndYear(from), Locale.MonthAndYear(end))
            : start is { } since ? Texts.Get("UI_Since", Locale.MonthAndYearWithinSentence(since)) : "";
    }

    private static DateTime? Read(string? date) => DateTime.TryParse(date, DataManager.DateCulture, out var day) ? day : null;
}
