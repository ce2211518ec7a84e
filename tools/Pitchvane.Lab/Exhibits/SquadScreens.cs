namespace Pitchvane.Lab;

/// <summary>A squad and its players in October, after the first matches of the season.</summary>
internal static class SquadScreens
{
    private static readonly DateTime today = new(2023, 10, 14);

    public static void Define()
    {
        Exhibits.Define("squad", () => Squad(Best()));
        Exhibits.Define("squad-summer", () =>
        {
            var club = Best();
            DateManager.SetDate(new DateTime(2023, 8, 20));
            var players = club._squadController._allPlayers;
            players.ForEach(x => x._contractStartDate = new DateTime(2022, 7, 1));
            players[2].TransferListPlayer(5_000_000);
            var borrower = DataManager.Clubs.First(x => x != club && x._currentLeague == club._currentLeague);
            borrower._squadController.Loan(players[^1], 60, canRecall: true, optionToBuy: false, monthExpires: 12);
            Squad(club);
        });
        Exhibits.Define("squad-rival", () =>
        {
            var club = Best();
            Squad(DataManager.Clubs.First(x => x != club && x._currentLeague == club._currentLeague));
        });
        Exhibits.Define("squad-empty", () =>
        {
            var club = Best();
            club._squadController._allPlayers.Clear();
            Squad(club);
        });
        Exhibits.Define("profile", () => Profile(Best()._squadController._allPlayers.Where(x => x._position != PlayingPosition.GK).MinBy(x => x.GetAge())!));
        Exhibits.Define("profile-keeper", () => Profile(Best()._squadController._allPlayers.Find(x => x._position == PlayingPosition.GK)!));
        Exhibits.Define("profile-summer", () =>
        {
            var player = Best()._squadController._allPlayers.MaxBy(x => x._overall)!;
            DateManager.SetDate(new DateTime(2023, 8, 20));
            player._contractStartDate = new DateTime(2022, 7, 1);
            player._potentialScouted = true;
            player.SuspendPlayer(2, includesCurrentMatch: false, dueToNumYellowCards: 0);
            (player._onInternationalDuty, player._fitness, player._matchSharpness, player._morale, player._behaviour) = (true, 52, 55, 30, 40);
            Profile(player);
        });
        Exhibits.Define("profile-stranger", () =>
        {
            Best();
            Profile(Stranger(x => x._currentClub is not null && x.GetAge() < 21));
        });
        Exhibits.Define("profile-free", () =>
        {
            Best();
            Profile(Stranger(x => x._currentClub is null && x._clubID == Club.FREE_AGENT));
        });
    }

    private static void Profile(Player player)
    {
        Squad(GameController.Instance!._myClub!);
        PanelManager.Get<PlayerInfo_Panel>()!.SetPlayer(player);
        PanelManager.Show<PlayerInfo_Panel>();
    }

    private static Player Stranger(Predicate<Player> which) =>
        DataManager.Players.Find(x => x._currentClub != GameController.Instance!._myClub && which(x))!;

    private static void Squad(Club club)
    {
        var (list, profile) = (new SquadList_Panel(), new PlayerInfo_Panel());
        PanelManager.Open(null, new PanelGroup("Main") { list, profile }, new PanelGroup("Pop-ups", isPopupGroup: true));
        list.SetClub(club);
        list.BringIn();
    }

    /// <summary>The user has just taken over the best club of the country.</summary>
    private static Club Best()
    {
        NewWorld.Open();
        Season.Begin(Country.England);
        var club = DataManager.Clubs.Where(x => x._countryID == Country.England).MaxBy(x => x.GetClubRating())!;
        var engine = new MatchEngine();
        for (; DateManager.gameDate < today; DateManager.SetDate(DateManager.gameDate.AddDays(1)))
        {
            foreach (var fixture in FixtureManager.GetFixturesForDate(DateManager.gameDate))
                if (fixture is { _played: false, _homeTeam: { } home, _awayTeam: { } away } && (home == club || away == club))
                    engine.QuickSimFixture(fixture, forceLoss: false, forceDebugSkip: false, simmingMissedFixture: false);
            foreach (var player in club._squadController._allPlayers)
            {
                if (player.IsInjured()) player.UpdateRecovery();
                else player.UpdateFitnessLevelAndSharpness();
            }
        }
        var user = DataManager.CurrentUser!;
        (GameController.Instance!._myClub, GameController.Instance._currentUser, user._club) = (club, user, club._clubID);
        club._staffController.GenerateSupportingStaffWhenPlayerJoinsClub();
        (Palette.Club1, Palette.Club2) = (Utils.HexToColor(club._color1), Utils.HexToColor(club._color2));
        return club;
    }
}
