namespace Pitchvane.Game;

/// <summary>The best eleven of the week on their pitch, and the month's managers and scorers below.</summary>
public sealed class MonthlyAwardsPanel : BasePanel
{
    private const int yourself = -2;

    private Mail? letter;
    private Page page = null!;
    private Column content = null!;

    /// <summary>Of a team of the week or of the month's honours.</summary>
    public void SetLetter(Mail mail) => letter = mail;

    protected override Element Layout() => page = new Page("UI_TeamOfTheWeek", GoToLastPanel)
    {
        IsLow ? new ScrollArea { (content = new Column(gap: 16)) } : content = new Column(gap: 16, grow: 1),
    };

    /// <summary>A pitch needs its height; in a low window the month comes below it.</summary>
    private static bool IsLow => !Ui.IsUpright && Ui.Size.Y < 860;

    protected override void Fill()
    {
        var isWeek = letter is { _mailType: Mail.MailType.TeamOfTheWeek };
        page.Band.Title = isWeek ? "UI_TeamOfTheWeek" : "UI_HonoursOfTheMonth";
        page.Band.Note.Value = "";
        content.Replace(isWeek && MyClub?._currentLeague is { } league ? [Week(letter!, league), Month()] : [Month()]);
    }

    private Element Week(Mail mail, League league)
    {
        var (formation, manager, players, subs) = WeeksEleven.Of(mail);
        var ours = players.Concat(subs).Count(x => x?._currentClub is { } club && club == MyClub);
        var name = CompetitionManager.GetCompetitionName(league._compID);
        page.Band.Note.Value = ours == 0 ? name : $"{name} · {Texts.Get("UI_YoursAmongThem", ours)}";
        var bustWidth = Ui.Size.X < 1400 ? 104 : 122;
        var pitch = new FormationPitch { players.Select(x => x is null ? new Element() : new PlayerBust(x, 46, bustWidth)) };
        pitch.LineUp(formation);
        var bench = new Column(width: Ui.IsUpright ? Length.Auto : 292, fill: Palette.NightSheet)
        {
            Manager(manager), Heading("UI_Substitutes"), subs.OfType<Player>().Select(Substitute),
        }.Corner(4).Clip().In(Theme.Night);
        return Ui.IsUpright ? new Column(gap: 12) { pitch.Height(620), bench }
            : new Row(gap: 16, align: Align.Stretch, grow: 1, height: IsLow ? 580 : default) { pitch.Grow(), bench };
    }

    private static Row Heading(Phrase words) => new(padding: (8, 14)) { new Label(words, Font.Head20) };

    private static Row Manager(int id)
    {
        var manager = id == yourself ? DataManager.CurrentUser!.GetYourselfAsManager() : DataManager.GetStaff(id);
        var face = StaffDataCard.Face(manager, 104, onPitch: true);
        return new Row(gap: 12, padding: new Sides(12, 12, 12, 0), fill: Palette.Club1, align: Align.End)
        {
            face,
            new Column(gap: 4, grow: 1, padding: new Sides(Bottom: 12))
            {
                new Label("UI_ManagerOfTheWeek", Font.Text12), manager is null ? null : new Text(manager._name, Font.Head22, lines: 2),
                new Text(manager?._currentClub?._clubName ?? "", Font.Text14),
                manager is null ? null : new Row { new RatingColour(manager.GetRating()) },
            },
        }.In(Theme.On(Palette.Club1));
    }

    private static Tile Substitute(Player player) => new(() => Destinations.Go(new Way(Destination.Player, Player: player)), height: 42)
    {
        new Row(gap: 8, padding: (0, 12), grow: 1)
        {
            PlayerInfoEntry.Face(player, 32), new Column(grow: 1)
            {
                new Text(player._playerName, Font.Bold14) { IsName = true },
                new Text(player._currentClub?._clubName ?? "", Font.Text12).Soft(),
            },
            PlayerInfoEntry.PositionPlate(player._position), new RatingColour(player.GetRoundedOverallRating()),
        },
    };

    /// <summary>One league beside the other, as far as the country has them.</summary>
    private static Element Month()
    {
        var awards = DataManager.CurrentUser!.monthlyLeagueAwards;
        if (awards.Count == 0) return new Card { new Label("UI_NoHonoursYet", lines: 0).Soft() };
        var columns = Enumerable.Repeat(Length.Rest, Ui.IsUpright ? Math.Min(awards.Count, 3) : awards.Count);
        var guide = new Column(gap: 8, padding: 12)
        {
            new Label("RewardManagerOfTheMonth", Font.Bold14, lines: 2), new Label("UI_TopScorersNote", Font.Text12, lines: 0).Soft(),
        };
        return new Card(padding: 0, gap: 0)
        {
            Ui.IsUpright ? guide : null, new Grid([.. Ui.IsUpright ? [] : new Length[] { 128 }, .. columns], align: Align.Stretch)
            {
                Ui.IsUpright ? null : guide, awards.Select(League),
            },
        };
    }

    private static Column League(PVXUser.MonthlyLeagueAwards awards)
    {
        var manager = DataManager.GetStaff(awards.managerOfTheMonthID);
        return new Column(gap: 4, padding: (10, 12),
            fill: awards.competitionId == MyClub?._currentLeague?._compID ? Palette.ClubOnPaper.Fade(0.08f) : null)
        {
            new Text(CompetitionManager.GetCompetitionName(awards.competitionId), Font.Head17) { IsName = true },
            new Row(gap: 8)
            {
                StaffDataCard.Face(manager, 40),
                new Column(grow: 1)
                {
                    new Text(manager?._name ?? "–", Font.Bold14) { IsName = true },
                    new Text(manager?._currentClub?._clubName ?? "", Font.Text12) { IsName = true }.Soft(),
                },
            },
            awards.topScorerInfo.Select(Scorer),
        };
    }

    private static Row? Scorer(PVXUser.TopScorerInfo info) =>
        DataManager.GetPlayer(info.playerID) is not { } player ? null : new Row(gap: 6, height: 20)
    {
        new ClubBadge(player._currentClub, 15).Shown(player._currentClub is not null),
        new Text(player.GetSurname(), Font.Text14) { IsName = true, Grow = 1 },
        new Text(Font.Text14, align: TextAlign.Right) { { $"{info.totalGoals}", Font.Bold14 }, $" ({info._leagueGoals})" },
    };
}
