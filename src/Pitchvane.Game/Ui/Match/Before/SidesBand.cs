namespace Pitchvane.Game;

/// <summary>The head of the team sheet: both sides weighed against each other, the home side on the left.</summary>
internal sealed class SidesBand : Grid
{
    private static readonly Phrase[] units = ["UI_Defence", "UI_Midfield", "UI_Attack"];

    private readonly Side home, away;

    public SidesBand(Fixture fixture)
        : base(Ui.IsUpright ? [Length.Rest, Length.Rest] : [Length.Rest, 380, Length.Rest], gap: 28, rowGap: 8,
        padding: Ui.IsUpright ? (14, 20) : (0, 24), align: Align.Centre, fill: Theme.Night.SheetAlt)
    {
        home = new(fixture._homeTeam!, MatchKits.Home, isHome: true);
        away = new(fixture._awayTeam!, MatchKits.Away, isHome: false);
        string[] match = [fixture.GetTitle(), Scoreline.OfBothLegs(fixture)];
        var scales = new Column(gap: 5)
        {
            new Text(string.Join(" · ", match.Where(x => x.Length > 0)), Font.Bold12, align: TextAlign.Centre),
            units.Select((x, i) => Compare(x, home.Bars[i], away.Bars[i])),
        };
        if (!Ui.IsUpright) Height = 104;
        if (Ui.IsUpright) Add([home.View, away.View, scales.Cells(2)]);
        else Add([home.View, scales, away.View]);
        Add(new Line().At(0, default, 0, 0));
    }

    public void Show(MatchSquad homeSquad, MatchSquad awaySquad)
    {
        home.Show(homeSquad);
        away.Show(awaySquad);
    }

    private static Grid Compare(Phrase unit, Strength left, Strength right) =>
        new([34, Length.Rest, Length.Rest, 34], gap: 4, align: Align.Centre)
    {
        left.Figure, left, right, right.Figure, new Label(unit, Font.Text12, align: TextAlign.Centre).Soft().At(0, -2, 0),
    };

    /// <summary>How strong one part of a side is; the bar grows from the middle outwards.</summary>
    private sealed class Strength : Element
    {
        private readonly Bar bar;

        public Strength(Color colour, bool isHome)
        {
            Figure = new Text(Font.Head20.Counting, align: isHome ? TextAlign.Right : TextAlign.Left);
            Padding = new(Top: 14);
            Add(bar = new Bar(0, colour) { Turn = isHome ? 180 : 0 });
        }

        public Text Figure { get; }

        public void Show(float rating)
        {
            Figure.Value = $"{(int)rating}";
            if (bar.Value != rating / 100) bar.GoTo(rating / 100);
        }
    }

    private sealed class Side
    {
        private readonly RatingColour overall = new(0, Font.Head34, 60, 48);
        private readonly Text fitness = new(Font.Text14);

        public Side(Club club, MatchKit kit, bool isHome)
        {
            Bars = [.. units.Select(_ => new Strength(MatchColours.OnNight(kit), isHome))];
            var align = isHome ? TextAlign.Right : TextAlign.Left;
            var name = new Text(club._clubName, Ui.IsUpright ? Font.Head22 : Font.Head34, align: align) { IsName = true };
            fitness.TextAlign = align;
            Element?[] parts = [new Spacer(), Ui.IsUpright ? null : new ClubBadge(club, 52), new Column { name, fitness.Soft() }, overall];
            View = new Row(gap: 16) { isHome ? parts : parts.Reverse() };
        }

        public Row View { get; }

        public Strength[] Bars { get; }

        public void Show(MatchSquad squad)
        {
            overall.SetRating(TeamSheet.Rate(squad));
            fitness.Value = $"{Texts.Get("UI_Fitness")} {squad.GetFitnessRating()}";
            float[] ratings = [squad.GetDefensiveRating(false, true), squad.GetMidRating(false, true), squad.GetAttackRating(false, true)];
            for (var i = 0; i < Bars.Length; i++) Bars[i].Show(ratings[i]);
        }
    }
}
