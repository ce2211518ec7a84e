using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Lab;

/// <summary>The hub in October, for a club at the top and one that hardly anybody knows.</summary>
internal static class HubScreens
{
    /// <summary>The first summer of a career.</summary>
    private static Club AfterSeason()
    {
        var club = MidSeason.Open(tier: 3, day: new DateTime(2024, 5, 31));
        LongWork.Finish(GameController.Instance!.EndOfSeason());
        LongWork.Finish(GameController.Instance.BeginNewSeason());
        DateManager.SetDate(new DateTime(2024, 6, 12));
        TickerTapeList.ClearAllMessages();
        MailManager.ClearMail();
        Newspaper.ClearNewspaperHeadlines();
        RewardsList.HardReset();
        return club;
    }

    public static void Define()
    {
        Exhibits.Define("hub", () => Hub(MidSeason.Open()));
        Exhibits.Define("hub-letters", () =>
        {
            var club = MidSeason.Open(tier: 3, day: new DateTime(2023, 10, 11));
            InboxScreens.Write(Mail.MailType.TransferOfferReceived2, club, Mail.DecideNow);
            InboxScreens.Write(Mail.MailType.PlayerWantsDeal, club, Mail.Done);
            InboxScreens.Write(Mail.MailType.ScoutReport, club, Mail.Done);
            var signed = DataManager.Players.Where(x => x._currentClub is { } other && other != club).MaxBy(x => x._playerName.Length)!;
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.BigSigning, new(signed, 125_000_000), delay: 0);
            Hub(club);
        });
        Exhibits.Define("hub-week", () => Hub(MidSeason.Open(tier: 4, day: new DateTime(2023, 10, 11))));
        Exhibits.Define("hub-evening", () => Hub(MidSeason.Open(day: new DateTime(2023, 10, 17))));
        Exhibits.Define("hub-summer", () => Hub(MidSeason.Open(tier: 3, day: new DateTime(2023, 6, 12))));
        Exhibits.Define("june", () => Hub(AfterSeason()));
        Exhibits.Define("june-league", () =>
        {
            Hub(AfterSeason());
            PanelManager.Show<CompetitionDisplay_Panel>();
        });
        Exhibits.Define("june-fixtures", () =>
        {
            Hub(AfterSeason());
            PanelManager.Show<FixturesResultsDisplay_Panel>();
        });
        Exhibits.Define("hub-visitors", () =>
        {
            var club = MidSeason.Open(day: new DateTime(2023, 10, 11));
            var (physio, coach) = (club.GetStaffMember(StaffType.Physiotherapist), club.GetStaffMember(StaffType.HeadCoach));
            Hub(club);
            PanelManager.ShowTickerTapeMessage(physio, Kind.PhysioPlayerReturn, default, "ButtonOkay",
                carries: club._squadController._allPlayers[0]);
            PanelManager.ShowTickerTapeMessage(coach, Kind.ManagerTrainingGeneric1, default, "ButtonOkay");
            PanelManager.ShowTickerTapeMessage(club._squadController._allPlayers[3], Kind.PLLowGames, default, "ButtonOkay");
            PanelManager.ShowTickerTapeMessage(club.GetAssistantManager(), Kind.PlanForNextMonth, default, "ButtonOkay");
        });
        Exhibits.Define("hub-champions", () =>
        {
            var club = MidSeason.Open(tier: 3, day: new DateTime(2024, 5, 20));
            (club._currentLeague!.matchesRemaining, club._leagueRank) = (0, 1);
            foreach (var match in FixtureManager.GetAllFixturesForClub(club._clubID)) match._played = true;
            Hub(club);
        });
        Exhibits.Define("hub-small", () => Hub(MidSeason.Open(tier: 4)));
        Exhibits.Define("hub-in-debt", () =>
        {
            var club = MidSeason.Open(tier: 3);
            MidSeason.LeadIntoDebt(club, 12_345_678);
            Hub(club);
        });
        Exhibits.Define("hub-director", () =>
        {
            var club = MidSeason.Open(tier: 2);
            DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
            Hub(club);
        });
        Exhibits.Define("hub-no-manager", () =>
        {
            var club = MidSeason.Open(tier: 3, role: PVXUser.UserRole.Chairman);
            InboxScreens.Write(Mail.MailType.PlayerWantsDeal, club, Mail.Done);
            club._staffController._allStaff[(int)StaffType.Manager] = null;
            Hub(club);
        });
        Exhibits.Define("hub-no-club", () =>
        {
            MidSeason.Open();
            DataManager.CurrentUser!._club = PVXUser.OutOfWork;
            Hub(null);
        });
        Exhibits.Define("you", () =>
        {
            Hub(MidSeason.Open());
            PanelManager.Show<MyProfilePanel>();
        });
        Exhibits.Define("you-director", () =>
        {
            Hub(MidSeason.Open(role: PVXUser.UserRole.Director));
            foreach (var former in DataManager.Clubs.Take(6)) // a long career
                DataManager.CurrentUser!._playerClubRecords.Add(
                    new() { _clubID = former._clubID, _played = 40, _startDate = "7/1/2019", _endDate = "6/1/2020" });
            PanelManager.Show<MyProfilePanel>();
        });
        Exhibits.Define("you-no-club", () =>
        {
            MidSeason.Open();
            DataManager.CurrentUser!._club = PVXUser.OutOfWork;
            Hub(null);
            PanelManager.Show<MyProfilePanel>();
        });
        Exhibits.Define("talk", () => Talk(Kind.TalkToBoardIntro, club => club));
        Exhibits.Define("talk-manager", () => Talk(Kind.TalkToManagerIntro, club => club.GetStaffMember(StaffType.Manager)));
        Exhibits.Define("talk-player", () => Talk(Kind.PLNotPicked, club => club._squadController._allPlayers[4]));
        Exhibits.Define("season-failed", () =>
        {
            Hub(MidSeason.Open());
            PanelManager.ShowSeasonFailed();
        });
        Exhibits.Define("fixtures", () =>
        {
            Hub(MidSeason.Open());
            PanelManager.Show<FixturesResultsDisplay_Panel>();
        });
        Exhibits.Define("competition", () => Competition(1, 0));
        Exhibits.Define("competition-lower", () => Competition(4, 0));
        Exhibits.Define("competition-groups", () => Competition(1, 1));
        Exhibits.Define("competition-knockout", () => Competition(1, 1, new DateTime(2024, 5, 10)));
    }

    private static void Talk(Kind kind, Func<Club, Voice> speaker)
    {
        var club = MidSeason.Open();
        PanelManager.ShowTickerTapeMessage(speaker(club), kind, "UI_GoBack", "ButtonOkay");
        Hub(club);
    }

    private static void Competition(int tier, int continental, DateTime? day = null)
    {
        var club = MidSeason.Open(tier: tier, day: day);
        Hub(club);
        PanelManager.Get<CompetitionDisplay_Panel>()!.SetStartLeague(club, continental);
        PanelManager.Show<CompetitionDisplay_Panel>();
    }

    private static void Hub(Club? club)
    {
        GameController.Instance!._myClub = club;
        HubScene.Open();
    }
}
