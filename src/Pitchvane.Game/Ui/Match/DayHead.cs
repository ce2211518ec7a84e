namespace Pitchvane.Game;

/// <summary>Which match is played today, at the head of a match-day screen. A second leg begins with what the first one left.</summary>
internal sealed class DayHead : Row
{
    public DayHead(Fixture fixture, Element? aside = null) : base(gap: 16, padding: (0, 24), height: 80, fill: Theme.Night.SheetAlt)
    {
        string[] facts = [Scoreline.OfBothLegs(fixture), Ui.IsUpright ? "" : Locale.FullDate(fixture._matchDate)];
        Add(
        [
            new CompetitionBadge(fixture._compID ?? "", 42), new Text(fixture.GetTitle(), Font.Head34) { IsName = true, Shrink = 1 },
            new Text(string.Join(" · ", facts.Where(x => x.Length > 0)), Font.Text17).Soft(), new Spacer(), aside,
            new Line().At(0, default, 0, 0),
        ]);
    }
}
