namespace Pitchvane.Game;

public sealed partial class ClubOverviewEditorPanel
{
    private Page page = null!;
    private Column identity = null!;
    private Choice people = null!;
    private Table<Player> players = null!;
    private Table<Staff> staff = null!;

    protected override Element Layout() => page = new Page("UI_Club", GoToLastPanel)
    {
        (identity = new Column()).With(x => (x.Grow, x.Basis) = (2, 0)),
        new Card(padding: 0, gap: 0)
        {
            new Row(padding: (10, 16)) { (people = new Choice(["UI_Players", "UI_Staff"], ShowPeople)) },
            new Line(),
            (players = new Table<Player>(rowHeight: 52)
            {
                { "", 64, x => new Row(justify: Justify.Centre) { PlayerInfoEntry.Face(x, 42) } },
                { "UI_Name", Length.Rest, x => new Text(x._playerName, Font.Bold17) { IsName = true }, x => x._playerName },
                { "UI_Position", 56, x => PlayerInfoEntry.PositionPlate(x._position), x => x._position },
                { "UI_RatingColumn", 56, x => new RatingColour(x.GetRoundedOverallRating()), x => x._overall },
                { "", editWidth, x => Changes(() => Rename(y => y.SetPlayer(x)), () => PanelManager.ShowAvatarEditorPopUp(x)) },
            }),
            (staff = new Table<Staff>(rowHeight: 52)
            {
                { "", 64, x => new Row(justify: Justify.Centre) { StaffDataCard.Face(x, 42) } },
                { "UI_Name", Length.Rest, x => new Text(x._name, Font.Bold17) { IsName = true }, x => x._name },
                { "UI_Post", Length.Rest, x => new Text(Utils.GetRoleString(x.GetStaffRole(true))) },
                { "", editWidth, x => Changes(() => Rename(y => y.SetPlayer(x)), () => EditLook(x)) },
            }),
        }.Least(height: Ui.IsUpright ? 640 : 0).With(x => (x.Grow, x.Basis) = (5, 0)),
    };

    private static bool IsTight => Ui.IsUpright || Ui.IsLow;

    private static Length editWidth => Ui.IsUpright ? 110 : 310;

    /// <summary>In a narrow window the pictures speak for themselves.</summary>
    private static Row Changes(Action rename, Action look) => new(gap: 8)
    {
        new Button(Ui.IsUpright ? "" : "UI_Rename", rename, icon: "rename", size: ButtonSize.Small).Tip(Texts.Get("UI_Rename")),
        new Button(Ui.IsUpright ? "" : "UI_Look", look, icon: "hair", size: ButtonSize.Small).Tip(Texts.Get("UI_Look")),
    };

    private void ShowPeople(int which) => (players.Visible, staff.Visible) = (which == 0, which == 1);

    private void ShowClub(Club club)
    {
        var (first, second) = club.Colours;
        page.Band.Title = Phrase.Plain(club._clubName);
        page.Band.Wear(club);
        page.Band.Note.Value = club._currentLeague is { } league
            ? CompetitionManager.GetCompetitionName(league._compID)
                + (club._leagueInfo.played == 0 ? "" : $" · {club.GetCurrentPositionString()}")
            : "";
        identity.Replace([new Card(padding: 0, gap: 0, grow: 1)
        {
            new Column(gap: 12, align: Align.Centre, justify: Justify.Centre, padding: IsTight ? 12 : 24, grow: 1, fill: first)
            {
                new Row(padding: IsTight ? 14 : 28, fill: Palette.Sheet) { new ClubBadge(club, IsTight ? 64 : 130) }
                    .Corner(IsTight ? 46 : 93),
                new Text(club._clubName, Font.Head34, align: TextAlign.Centre, lines: 2),
                new Button("UI_Rename", OnEditName, icon: "rename"),
                new Text(club._ground, Font.Text17, align: TextAlign.Centre, lines: 2).Margin(new Sides(Top: IsTight ? 0 : 12)),
                new Button("UI_Rename", OnEditGround, icon: "rename"),
            }.In(Theme.On(first)),
            new Row(justify: Justify.Centre, gap: 40, padding: IsTight ? 12 : 20, align: Align.Start)
            {
                Shirt(Kit.Of(club), "UI_HomeKit", () => OnEditKit(isHome: true)),
                Shirt(Kit.AwayOf(club), "UI_AwayKit", club == MyClub ? () => OnEditKit(isHome: false) : null),
            },
        }]);
    }

    private static Column Shirt(Kit kit, Phrase name, Action? change) => new(gap: 10, align: Align.Centre)
    {
        new KitColorer(IsTight ? 60 : 84, withShorts: true) { Kit = kit }, new Label(name, Font.Text14).Soft(),
        change is null ? null : new Button("UI_Change", change, icon: "kit", size: ButtonSize.Small),
    };
}
