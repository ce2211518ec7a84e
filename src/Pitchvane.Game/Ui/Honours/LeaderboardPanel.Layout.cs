namespace Pitchvane.Game;

public sealed partial class LeaderboardPanel
{
    private static readonly Color concrete = Color.Hex(0xC9C0AC), gold = Color.Hex(0xF3C13A);

    private TitleBand band = null!;
    private Label title = null!;
    private Button previous = null!, next = null!;
    private Column stand = null!, touchline = null!;

    private static int SeatsInRow => Ui.IsUpright ? 5 : 10;

    protected override Element Layout()
    {
        stand = new Column(grow: 1);
        return new Column(fill: concrete)
        {
            (band = new TitleBand("UI_Leaderboard", GoToLastPanel)),
            new Row(gap: 16, padding: (0, 24), height: Ui.IsLow ? 60 : 76, fill: Palette.Ink)
            {
                (previous = new Button(Ui.IsUpright ? "" : boards[(int)Previous].Title, OnShowPrevious, ButtonStyle.Strong, "chevron-left",
                    width: Ui.IsUpright ? 48 : 250)),
                (title = new Label("", Ui.IsUpright ? Font.Head28 : Font.Head38, align: TextAlign.Centre, lines: 2).Grow()),
                (next = new Button(Ui.IsUpright ? "" : boards[(int)Next].Title, OnShowNext,
                    ButtonStyle.Strong, width: Ui.IsUpright ? 48 : 250,
                    iconAfter: "chevron-right")),
            }.In(Theme.On(Palette.Ink)),
            new Element().Height(6).Fill(gold),
            Ui.IsUpright ? new ScrollArea { stand } : stand,
            (touchline = new Column()),
        };
    }

    protected override void Fill()
    {
        title.Value = boards[(int)currentLeaderboard].Title;
        if (!Ui.IsUpright) (previous.Caption, next.Caption) = (boards[(int)Previous].Title, boards[(int)Next].Title);
        var place = entries.FirstOrDefault(IsUser) ?? own;
        band.Note.Value = place is null ? "" : Texts.Get("UI_YourPlace", place.Position + 1);
        if (entries.Count < OwnScoreboard.Careers && own is null)
        {
            var best = entries.FirstOrDefault(IsUser)?.Value ?? Today;
            stand.Replace([new OwnScoreboard(entries, Write, IsUser, best, FindNext(best))]);
            touchline.Replace([]);
            return;
        }
        stand.Replace(Enumerable.Range(0, AchievementManager.leaderboardResults).Select(Seat).Chunk(SeatsInRow).Select(x =>
            new Grid([.. Enumerable.Repeat(Length.Rest, SeatsInRow)], align: Align.Stretch,
                height: Ui.IsUpright ? 128 : default, grow: Ui.IsUpright ? 0 : 1) { x }));
        touchline.Replace(own is not null ? [new Touchline { OwnPlace(own) }]
            : entries.Count < AchievementManager.leaderboardResults
                ? [new Touchline { new Label(entries.Count == 0 ? "UI_NobodySeated" : "UI_FreeSeats", Font.Text17, lines: 2).Grow() }]
            : []);
    }

    private LeaderboardSeat Seat(int place) => place < entries.Count
        ? new LeaderboardSeat(place + 1, entries[place], Write(entries[place].Value), IsUser(entries[place]))
        : new LeaderboardSeat(place + 1);

    /// <summary>How far it is to the last seat.</summary>
    private Row OwnPlace(LeaderboardEntry entry)
    {
        var last = entries.Count == 0 ? entry.Value : entries[^1].Value;
        return new Row(gap: 20, grow: 1)
        {
            LeaderboardSeat.Face(entry, Ui.IsLow ? 68 : 88), new Text($"{entry.Position + 1}", Font.Head38),
            new Text(LeaderboardSeat.NameOf(entry), Font.Bold20) { IsName = true }, new Text(Write(entry.Value), Font.Head28.AsWritten),
            new Column(gap: 6, grow: 1)
            {
                new Row(gap: 12)
                {
                    new Text(Texts.Get("UI_MoreForLastSeat", Write(Math.Max(0, last - entry.Value)))).Grow(),
                    new Text(Write(last)).Soft(),
                },
                new Bar(last == 0 ? 1 : (float)entry.Value / last, gold, 8),
            }.Shown(!Ui.IsUpright),
        };
    }

    /// <summary>The grass before the stand.</summary>
    private sealed class Touchline : Row
    {
        private static readonly Color dark = Color.Hex(0x2C7A54), light = Color.Hex(0x35875F);

        public Touchline() : base(padding: (0, 24), height: Ui.IsLow ? 80 : 104) => Theme = Theme.On(Palette.PitchDeep);

        public override void Add(Element? child) =>
            base.Add(child is null ? null
                : new Row(padding: (0, 24), height: Ui.IsLow ? 56 : 72, grow: 1, fill: Palette.PitchDeep) { child }.Corner(4));

        protected override void Paint(Canvas canvas, Rect box)
        {
            for (var (x, i) = (0f, 0); x < box.Width; x += 170, i++) canvas.Fill(new(x, 0, 170, box.Height), i % 2 == 0 ? light : dark);
            canvas.Fill(new(0, 4, box.Width, 4), Palette.Sheet);
        }
    }
}
