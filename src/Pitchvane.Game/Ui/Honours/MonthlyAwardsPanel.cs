namespace Pitchvane.Game;

/// <summary>The best eleven of the week on their pitch, and the month's managers and scorers below.</summary>
public sealed class MonthlyAwardsPanel : BasePanel
{
    private const float stripHeight = 128, benchWidth = 288, leastPitch = 612, tallPitch = 820; // room for seven substitutes

    private Mail? letter;
    private TitleBand band = null!;
    private Element content = null!;

    private static float PageWidth => Ui.Size.X - NavigationBar.RoomFor(NavigationStyle.Icons).Left;

    /// <summary>Somebody of the world's staff, or the user, whom no list knows.</summary>
    internal static Staff? FindManager(int id) =>
        id == Staff.YourselfID ? DataManager.CurrentUser!.GetYourselfAsManager() : DataManager.GetStaff(id);

    /// <summary>Of a team of the week or of the month's honours.</summary>
    public void SetLetter(Mail mail) => letter = mail;

    protected override Element Layout() => new Column(fill: Palette.Paper)
    {
        (band = new TitleBand("UI_TeamOfTheWeek", GoToLastPanel)), new ScrollArea { (content = new Column()) },
    };

    protected override void Fill()
    {
        var isWeek = letter is { _mailType: Mail.MailType.TeamOfTheWeek };
        band.Title = isWeek ? "UI_TeamOfTheWeek" : "UI_HonoursOfTheMonth";
        band.Note.Value = "";
        var height = Ui.IsUpright ? tallPitch : Ui.Size.Y - TitleBand.Tall - stripHeight;
        var best = isWeek && MyClub?._currentLeague is { } league ? Week(letter!, league, Math.Max(leastPitch, height)) : Scorers(height);
        content.Replace([best, new MonthStrip()]);
    }

    private Element Week(Mail mail, League league, float height)
    {
        var (formation, manager, players, subs) = WeeksEleven.Of(mail);
        var ours = players.Concat(subs).Count(x => x?._currentClub is { } club && club == MyClub);
        var name = CompetitionManager.GetCompetitionName(league._compID);
        band.Note.Value = ours == 0 ? name : $"{name} · {Texts.Get("UI_YoursAmongThem", ours)}";
        var bench = new Column(width: Ui.IsUpright ? Length.Auto : benchWidth, fill: Palette.NightSheet)
        {
            Manager(manager), new Label("UI_Substitutes", Font.Head22).Padding((10, 16)), subs.OfType<Player>().Select(Substitute),
        }.In(Theme.Night);
        return Ui.IsUpright
            ? new Column { new ElevenOfTheWeek(league, formation, players, PageWidth, height), bench }
            : new Row(align: Align.Stretch, height: height)
            {
                new ElevenOfTheWeek(league, formation, players, PageWidth - benchWidth, height).Grow(), bench,
            };
    }

    /// <summary>After the last day of a month: the three who scored most in the user's division.</summary>
    private static Element Scorers(float height)
    {
        var months = DataManager.CurrentUser!.monthlyLeagueAwards;
        if ((months.Find(x => x.competitionId == MyClub?._currentLeague?._compID) ?? months.FirstOrDefault()) is not { } month)
            return new Element();
        var goals = month.topScorerInfo.ToDictionary(x => x.playerID, x => x.totalGoals);
        var best = month.topScorerInfo.Select(x => DataManager.GetPlayer(x.playerID)).OfType<Player>().ToList();
        return new Podium(best, x => $"{goals[x._pID]}", x => Destinations.Go(new Way(Destination.Player, Player: x)), PageWidth, height);
    }

    /// <summary>He picked the side, and stands before the cloth of his club.</summary>
    private static Layers Manager(int id)
    {
        var manager = FindManager(id);
        var figure = new LargeFigure();
        if (manager is not null) figure.Show(manager);
        return new Layers(height: 232)
        {
            figure,
            new Label("UI_ManagerOfTheWeek", Font.Bold14, lines: 2) { MaxWidth = 90 }.In(Cloth.Of(manager?._currentClub).Colours)
                .At(left: 16, top: 14),
            new Column(padding: new Sides(16, 7, 14, 8), fill: Palette.Night)
            {
                new Text(manager?._name ?? "–", Font.Head22) { IsName = true },
                new Text(manager?._currentClub?._clubName ?? "", Font.Text14).Soft(),
            }.At(left: 0, bottom: 0),
        };
    }

    private static Tile Substitute(Player player) =>
        new Tile(() => Destinations.Go(new Way(Destination.Player, Player: player)), gap: 8, padding: (0, 14), height: 48)
        {
            PlayerInfoEntry.Face(player, 40), new Column(grow: 1)
            {
                new Text(player.GetSurname(), Font.Bold15) { IsName = true },
                new Text(player._currentClub?._clubName ?? "", Font.Text12) { IsName = true, IsSoft = true },
            },
            PlayerInfoEntry.PositionPlate(player._position), new RatingColour(player.GetRoundedOverallRating()), new Line().At(0, 0, 0),
        };
}
