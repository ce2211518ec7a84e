namespace Pitchvane.Game;

public sealed partial class SquadPreviewPanel
{
    private NewsBar newsBar = null!;

    private MatchSquad Squad => club._squadController._matchSquad;

    protected override Element Layout()
    {
        var pitch = new FormationPitch();
        pitch.Add(Squad._activePlayers.Select(x => x is null ? new Element() : new PlayerPreview(x, ShirtNumbers.Of(x, Squad), IsHome)));
        pitch.LineUp(Squad.GetFormation(true));
        var others = (IsHome ? Today._awayTeam : Today._homeTeam)!;
        var side = new Column(gap: 16, width: Ui.IsUpright ? default(Length) : 400, grow: Ui.IsUpright ? 1 : 0)
        {
            Manager(),
            new Card("UI_Substitutes", gap: 0) { Squad._reserves.Select(Substitute) },
        };
        var ways = new Column(gap: 12)
        {
            new Button(Phrase.Plain(others._clubName), ShowOthers, icon: IsHome ? "away-game" : "home-game", size: ButtonSize.Large),
            new Button("UI_StartMatch", MatchDayScene.StartMatch, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right")
            {
                Height = 68,
            },
        };
        if (!Ui.IsUpright) side.Add([new Spacer(), ways]);
        newsBar = new NewsBar();
        return new Column(fill: Theme.Night.Ground)
        {
            Head(),
            Ui.IsUpright
                ? new ScrollArea(gap: 16, padding: 20) { pitch.Least(height: 760), side }
                : new Row(gap: 16, padding: new Sides(24, 16, 24, 16), align: Align.Stretch, grow: 1) { pitch.Grow(), side },
            Ui.IsUpright ? ways.Padding((14, 20)) : null, newsBar,
        }.In(Theme.Night);
    }

    protected override void Fill() => newsBar.Show(NewsBarTexts.GetTransferMessages());

    private Row Head() => new(gap: 16, padding: (0, 24), height: 104, fill: Theme.Night.SheetAlt)
    {
        new Button("", GoToLastPanel, ButtonStyle.Quiet, "back").Margin(new Sides(Left: -12)), new ClubBadge(club, 60),
        new Column(grow: 1)
        {
            new Text(club._clubName, Font.Head38) { IsName = true },
            new Text(string.Join(" · ", ClubBand.PlaceOf(club).Append(Utils.GetFormationString(Squad.GetFormation(true))))).Soft(),
        },
        new Column(gap: 4, align: Align.End)
        {
            new Label("UI_LastSix", Font.Text12).Soft(),
            new Row(gap: 4) { club.GetMatchHistory(form).Replace(" ", "").Select(x => new FormSlot(x)) },
        },
        new Line().At(0, default, 0, 0),
    };

    private Card? Manager()
    {
        if ((Squad._manager ?? club.GetAssistantManager()) is not { } manager) return null;
        var face = new Portrait(96);
        face.Avatar.SetFromStaff(manager);
        return new Card(padding: 0)
        {
            new Row(gap: 12, padding: new Sides(8, 8, 16, 0), align: Align.End)
            {
                face, new Column(gap: 2, padding: (16, 0), grow: 1)
                {
                    new Text(Utils.GetRoleString(manager, false), Font.Text14).Soft(),
                    new Text(manager._name, Font.Head22) { IsName = true },
                    new Text(Utils.GetPlayingStyleString(Squad.GetPlayStyle(true)), Font.Text15).Soft(),
                },
            },
        };
    }

    private Row Substitute(Player player) => new(gap: 12, height: Ui.Size.Y < 820 ? 34 : 44)
    {
        new Portrait(Ui.Size.Y < 820 ? 30 : 36)
            .With(x => x.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, IsHome, isStarting: false) })).Align(Align.End),
        new Text($"{ShirtNumbers.Of(player, Squad)}", Font.Head20.Counting, Theme.Night.Soft, TextAlign.Right).Width(24),
        new Text(player._playerName, Font.Bold15).Grow(),
        PlayerInfoEntry.PositionPlate(player._position), new Line().At(0, default, 0, 0),
    };
}
