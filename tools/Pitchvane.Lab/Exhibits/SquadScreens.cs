namespace Pitchvane.Lab;

/// <summary>A squad and its players after the first matches of the season.</summary>
internal static class SquadScreens
{
    public static void Define()
    {
        Exhibits.Define("squad", () => Squad(MidSeason.Open()));
        Exhibits.Define("squad-summer", () =>
        {
            var club = MidSeason.Open();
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
            var club = MidSeason.Open();
            Squad(DataManager.Clubs.First(x => x != club && x._currentLeague == club._currentLeague));
        });
        Exhibits.Define("squad-crowd", () =>
        {
            var club = MidSeason.Open();
            foreach (var newcomer in DataManager.Players.FindAll(x => x.IsFreeAgent).GroupBy(x => x._position).SelectMany(x => x.Take(1)))
                club._squadController.Hire(newcomer, 900, 0, 2, 0);
            TickerTapeList.ClearAllMessages();
            Squad(club);
        });
        Exhibits.Define("squad-no-club", () =>
        {
            var club = MidSeason.Open();
            GameController.Instance!._myClub = null;
            Squad(club);
        });
        Exhibits.Define("squad-empty", () =>
        {
            var club = MidSeason.Open();
            club._squadController._allPlayers.Clear();
            Squad(club);
        });
        Exhibits.Define("profile", () =>
        {
            var players = MidSeason.Open()._squadController._allPlayers;
            Profile(players.Where(x => x._position != PlayingPosition.GK).MinBy(x => x.GetAge())!);
        });
        Exhibits.Define("profile-director", () =>
        {
            var player = MidSeason.Open(role: PVXUser.UserRole.Director)._squadController._allPlayers[2];
            DataManager.CurrentUser!._retrainingTimers.Add(new PlayerRetrainingTimer
            {
                pID = player._pID,
                countdown = 60,
                trainingType = PlayerRetrainingTimer.TrainingType.attributeAtt,
                newPos = PlayingPosition.Count,
            });
            Profile(player);
        });
        Exhibits.Define("profile-keeper",
            () => Profile(MidSeason.Open()._squadController._allPlayers.Find(x => x._position == PlayingPosition.GK)!));
        Exhibits.Define("profile-summer", () =>
        {
            var player = MidSeason.Open()._squadController._allPlayers.MaxBy(x => x._overall)!;
            DateManager.SetDate(new DateTime(2023, 8, 20));
            player._contractStartDate = new DateTime(2022, 7, 1);
            player._potentialScouted = true;
            player.SuspendPlayer(2, includesCurrentMatch: false, dueToNumYellowCards: 0);
            (player._onInternationalDuty, player._fitness, player._matchSharpness, player._morale, player._behaviour) =
                (true, 52, 55, 30, 40);
            Profile(player);
        });
        Exhibits.Define("profile-no-club", () =>
        {
            var club = MidSeason.Open();
            GameController.Instance!._myClub = null;
            Squad(club);
            Show(club._squadController._allPlayers[3]);
        });
        Exhibits.Define("profile-stranger", () =>
        {
            MidSeason.Open();
            Profile(Stranger(x => x._currentClub is not null && x.GetAge() < 21));
        });
        Exhibits.Define("profile-scholar", () =>
        {
            MidSeason.Open();
            Profile(YouthManager.secondYearScholars.OfType<Player>().MaxBy(x => x._overall)!);
        });
        Exhibits.Define("profile-free", () =>
        {
            MidSeason.Open();
            Profile(Stranger(x => x._currentClub is null && x.IsFreeAgent));
        });
        Exhibits.Define("advice", () => Go(PVXUser.UserRole.Director, _ => new Way(Destination.SquadReport)));
        Exhibits.Define("advice-manager", () => Go(PVXUser.UserRole.Manager, _ => new Way(Destination.SquadReport)));
        Exhibits.Define("opponent", () => Opponent(isBought: true));
        Exhibits.Define("opponent-unknown", () => Opponent(isBought: false));
        Exhibits.Define("academy", () => Go(PVXUser.UserRole.Director, _ => new Way(Destination.Academy)));
        Exhibits.Define("squad-depth", () => Open<SquadDisplay_Panel>());
        Exhibits.Define("player-statistics", () => Open<PlayerStatsPanel>());
        Exhibits.Define("retraining", () =>
        {
            var player = MidSeason.Open()._squadController._allPlayers
                .First(x => x.IsPlayerAtPeakGrowth() && x.GetRole() == PlayerRole.Midfielder);
            Profile(player);
            PanelManager.Get<PlayerRetraining_Popup>()!.SetPlayer(player);
            PanelManager.Show<PlayerRetraining_Popup>();
        });
        Exhibits.Define("staff-card-blocks", () =>
        {
            Squad(MidSeason.Open(day: new DateTime(2024, 4, 12)));
            Exhibits.Put(() => new Page("UI_Staff")
            {
                new Card(grow: 1) { new ScrollArea(gap: 12) { Blocks() } },
            }.At(0, 0, 0, 0));
        });
        Exhibits.Define("tactics-proposal", () => Go(PVXUser.UserRole.Director,
            x => new Way(Destination.ForceTactics, Staff: x.GetStaffMember(StaffType.Manager))));
    }

    /// <summary>What the physiotherapist and the sports scientist have on their cards.</summary>
    private static IEnumerable<Element> Blocks()
    {
        var players = GameController.Instance!._myClub!._squadController._allPlayers;
        foreach (var player in players.Where(x => x.IsInjured())) yield return new InjuredPlayerBtn(player, 280);
        yield return new PlayerInfoBarItem(players[0]);
        yield return new Row(gap: 8)
        {
            players.OrderBy(x => x._fitness).Take(4)
                .Select(x => new PlayerAdvice_Display(x, PlayerAdvice_Display.AdviceDisplayType.Fitness)),
        };
    }

    private static void Open<T>() where T : BasePanel
    {
        Squad(MidSeason.Open());
        PanelManager.Show<T>();
    }

    private static void Go(PVXUser.UserRole role, Func<Club, Way> way)
    {
        var club = MidSeason.Open(role: role);
        Squad(club);
        Destinations.Go(way(club));
    }

    private static void Opponent(bool isBought)
    {
        var club = MidSeason.Open();
        club.CheckForNextFixtureMessages();
        DataManager.CurrentUser!.userMessageData.fullScoutReportPurchased = isBought;
        if (!isBought) club._staffController._allStaff[(int)StaffType.HeadScout] = null;
        var next = FixtureManager.GetNextFixtureForClub(club)!;
        Squad(club);
        Destinations.Go(new Way(Destination.SquadReport, Club: next.GetOpponentOf(club)));
    }

    private static void Profile(Player player)
    {
        Squad(GameController.Instance!._myClub!);
        Show(player);
    }

    private static void Show(Player player)
    {
        PanelManager.Get<PlayerInfo_Panel>()!.SetPlayer(player);
        PanelManager.Show<PlayerInfo_Panel>();
    }

    private static Player Stranger(Predicate<Player> which) =>
        DataManager.Players.Find(x => x._currentClub != GameController.Instance!._myClub && which(x))!;

    /// <summary>No two players feel the same.</summary>
    private static void Squad(Club club)
    {
        HubScene.Open();
        foreach (var player in club._squadController._allPlayers) player._morale = 30 + player._pID * 7 % 66;
        var list = PanelManager.Get<SquadList_Panel>()!;
        list.SetClub(club);
        list.BringIn();
    }
}
