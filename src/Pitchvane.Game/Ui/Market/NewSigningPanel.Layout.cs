namespace Pitchvane.Game;

public sealed partial class NewSigningPanel
{
    private const float bandHeight = 132;

    private Button close = null!;

    protected override Element Layout() => new Layers
    {
        new Scenery((canvas, box) => SponsorWall.Paint(canvas, box, club)),
        new Element { Manager(), NewPlayer() }.At(left: 0, right: 0, bottom: bandHeight)
            .Height(Math.Min(Ui.Size.Y * 0.92f - bandHeight, Ui.Size.X)).Clip(),
        new Scenery(Photographers.Paint).At(left: 0, right: 0, bottom: bandHeight).Height(220),
        Band().At(left: 0, right: 0, bottom: 0),
    }.With(x => (x.TrapsFocus, x.FirstFocus) = (true, close));

    /// <summary>Behind the new man, half turned to him; an outline where the club has nobody.</summary>
    private Element Manager()
    {
        var manager = club?.GetStaffMember(StaffType.Manager) ?? club?.GetAssistantManager();
        if (manager is null)
        {
            var nobody = new Portrait();
            nobody.Avatar.SetNullAvatar();
            return nobody.At(left: Length.Part(0.12f), top: Length.Part(0.12f), bottom: 0).Size(Length.Part(0.45f), Length.Auto);
        }
        var figure = new StandingFigure { Facing = 14, Top = 40 };
        figure.Avatar.Show((Person.Of(manager) with { Mood = Mood.Proud }).Before(club!.Colours.First));
        return figure.At(left: Length.Part(Ui.IsUpright ? -0.12f : 0.1f), top: 0,
            right: Length.Part(Ui.IsUpright ? 0.36f : 0.34f), bottom: 0);
    }

    private StandingFigure NewPlayer()
    {
        var figure = new StandingFigure { Facing = -8 };
        if (player is not null) figure.Avatar.Show(Person.Of(player) with { Mood = Mood.Overjoyed });
        return figure.At(left: Length.Part(Ui.IsUpright ? 0.3f : 0.34f), top: 0,
            right: Length.Part(Ui.IsUpright ? -0.12f : 0.1f), bottom: 0);
    }

    private Row Band()
    {
        var band = new Row(gap: Ui.IsUpright ? 16 : 28, padding: (0, Ui.IsUpright ? 20 : 40), height: bandHeight, fill: Palette.Night)
            .In(Theme.Night);
        if (player is not null && club is not null)
            band.Add([new ClubBadge(club, Ui.IsUpright ? 48 : 72), new Column(grow: 1)
            {
                new Text(club._clubName, Font.Text17).Soft(),
                new Text(Texts.Get("NewSigning", player._playerName),
                    Ui.IsUpright ? Font.Head34 : Font.Head66, lines: Ui.IsUpright ? 2 : 1),
            }, Ui.IsUpright ? null : new Row(gap: 8)
            {
                PlayerInfoEntry.PositionPlate(player._position, 44, 28),
                new RatingColour(player.GetRoundedOverallRating(), Font.Head20, 40, 28),
                new Image(AvatarManager.GetFlag(player._countryID), 28, 21), new Text($"{player.GetAge()}", Font.Text17),
            }]);
        else band.Add(new Spacer());
        band.Add(close = new Button("ButtonOkay", Dismiss, ButtonStyle.Main, size: ButtonSize.Large, width: Ui.IsUpright ? 120 : 160));
        return band;
    }
}
