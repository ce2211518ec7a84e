namespace Pitchvane.Game;

/// <summary>All buildings side by side with their levels, and the one in focus among them.</summary>
internal sealed class GroundStrip : Row
{
    private readonly Action<FocusTarget> go;
    private readonly Row buildings = new(align: Align.Stretch, grow: 1);

    public GroundStrip(Action previous, Action next, Action<FocusTarget> go)
        : base(align: Align.Stretch, height: Ui.IsUpright ? 76 : 88, fill: Palette.Ink)
    {
        this.go = go;
        Theme = Theme.On(Palette.Ink);
        Add(Arrow("chevron-left", previous));
        Add(buildings);
        Add(Arrow("chevron-right", next));
    }

    public static IconName IconOf(FocusTarget building) => building switch
    {
        FocusTarget.Facilities => "club-shop",
        FocusTarget.YouthGround => "academy",
        FocusTarget.TrainingGround => "training-ground",
        FocusTarget.FitnessCenter => "fitness-centre",
        FocusTarget.MedicalCenter => "medical-centre",
        _ => "stadium",
    };

    public static Phrase NameOf(FocusTarget building) => building switch
    {
        FocusTarget.Stadium => "Stadium",
        FocusTarget.YouthGround => "UI_Academy",
        _ => ConstructionController.NameOf(Stadium_Panel.TypeOf(building)),
    };

    public void Show(Club club, FocusTarget active) =>
        buildings.Replace(Enumerable.Range(0, (int)FocusTarget.Count).Select(x => Entry(club, (FocusTarget)x, active)));

    private Layers Entry(Club club, FocusTarget building, FocusTarget active)
    {
        var isActive = building == active;
        var type = Stadium_Panel.TypeOf(building);
        var job = Stadium_Panel.JobAt(club, building);
        var (level, most) = building == FocusTarget.Stadium ? (club.GetStadiumTier(), Club.GetMaxStadiumTier())
            : (BuildingState.Of(club, type).Level, Club.GetMaxFacilityTier());
        var state = job is null
            ? (Element)new SegmentedProgressBar(most, level, width: Ui.IsUpright ? 56 : 110, height: 6).Align(Align.Centre)
            : new Row(gap: 6, justify: Justify.Centre)
            {
                new Icon("crane", 16, Palette.Legible(Palette.Club2, Palette.Ink)),
                Ui.IsUpright ? null : new Text(ConstructionDisplay.Left(job), Font.Bold12),
            };
        var caption = new Row(gap: 8, justify: Justify.Centre)
        {
            new Icon(IconOf(building), 22), Ui.IsUpright ? null : new Label(NameOf(building), Font.Bold14),
        };
        return new Layers(grow: 1, fill: isActive ? Color.White.Fade(0.1f) : null)
        {
            new Tile(() => go(building))
            {
                new Column(gap: 8, padding: (0, 4), justify: Justify.Centre, grow: 1) { caption, state },
            }.With(x => x.Tip = Ui.IsUpright ? Texts.Get(NameOf(building)) : null),
            isActive ? new Element().Fill(Palette.Club2).At(left: 0, top: 0, right: 0).Height(4) : null,
        }.With(x => x.Basis = 0);
    }

    private static Tile Arrow(IconName icon, Action go) =>
        new(go, width: Ui.IsUpright ? 48 : 72) { new Row(justify: Justify.Centre, grow: 1) { new Icon(icon, 24) } };
}
