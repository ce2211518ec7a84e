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
        Exhibits.Define("squad-empty", () =>
        {
            var club = MidSeason.Open();
            club._squadController._allPlayers.Clear();
            Squad(club);
        });
        Exhibits.Define("profile", () => Profile(MidSeason.Open()._squadController._allPlayers.Where(x => x._position != PlayingPosition.GK).MinBy(x => x.GetAge())!));
        Exhibits.Define("profile-keeper", () => Profile(MidSeason.Open()._squadController._allPlayers.Find(x => x._position == PlayingPosition.GK)!));
        Exhibits.Define("profile-summer", () =>
        {
            var player = MidSeason.Open()._squadController._allPlayers.MaxBy(x => x._overall)!;
            DateManager.SetDate(new DateTime(2023, 8, 20));
            player._contractStartDate = new DateTime(2022, 7, 1);
            player._potentialScouted = true;
            player.SuspendPlayer(2, includesCurrentMatch: false, dueToNumYellowCards: 0);
            (player._onInternationalDuty, player._fitness, player._matchSharpness, player._morale, player._behaviour) = (true, 52, 55, 30, 40);
            Profile(player);
        });
        Exhibits.Define("profile-stranger", () =>
        {
            MidSeason.Open();
            Profile(Stranger(x => x._currentClub is not null && x.GetAge() < 21));
        });
        Exhibits.Define("profile-free", () =>
        {
            MidSeason.Open();
            Profile(Stranger(x => x._currentClub is null && x.IsFreeAgent));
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
        HubScene.Open();
        var list = PanelManager.Get<SquadList_Panel>()!;
        list.SetClub(club);
        list.BringIn();
    }
}
