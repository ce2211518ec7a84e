namespace Pitchvane.Lab;

/// <summary>What can be won and remembered, for somebody who has won a little.</summary>
internal static class HonourScreens
{
    public static void Define()
    {
        Exhibits.Define("awards", () => Open(new DateTime(2024, 5, 30), () => PanelManager.Get<SeasonAwardsPanel>()!.ShowNext()));
        Exhibits.Define("trophies", () => Open(null, PanelManager.Show<TrophyCabinetPanel>));
        Exhibits.Define("career", () => Open(null, () =>
        {
            LookBack(DataManager.CurrentUser!);
            PanelManager.Show<MyProfilePanel>();
        }));
        Exhibits.Define("career-no-club", () => Open(null, () =>
        {
            LookBack(DataManager.CurrentUser!);
            (DataManager.CurrentUser!._club, GameController.Instance!._myClub) = (PVXUser.OutOfWork, null);
            PanelManager.Show<MyProfilePanel>();
        }));
        Exhibits.Define("health", () => Open(null, PanelManager.Show<HintsAndTipsPanel>));
        Exhibits.Define("rename", () => Open(null, () =>
        {
            PanelManager.Get<TextEntryPopUp>()!.SetUserName(surname: true);
            PanelManager.Show<TextEntryPopUp>();
        }));
        Exhibits.Define("achievements", () => Open(null, () =>
        {
            AchievementManager.Achievement[] reached =
            [
                AchievementManager.Achievement.MeetTarget, AchievementManager.Achievement.GiantKiller,
                AchievementManager.Achievement.WinE3, AchievementManager.Achievement.KeepCleanSheet,
            ];
            foreach (var done in reached) AchievementManager.UnlockAchievement(done);
            DataManager.CurrentUser!.achievementAwardGiven[(int)AchievementManager.Achievement.GiantKiller] = true;
            PanelManager.Show<AchievementPanel>();
        }));
        Exhibits.Define("records", () => Open(null, () =>
        {
            SetRecords(DataManager.CurrentUser!._currentClubRecords!);
            PanelManager.Show<RecordsPanel>();
        }));
        Exhibits.Define("national-squad", () => Open(new DateTime(2023, 11, 13), () =>
        {
            var called = DataManager.Players.Where(x => x._currentClub is { _tier: 1 }).OrderByDescending(x => x._overall)
                .GroupBy(x => (x._countryID, x._position)).SelectMany(x => x.Take(2));
            foreach (var player in called) player._onInternationalDuty = true;
            PanelManager.Show<InternationalSquadPanel>();
        }));
        Exhibits.Define("week-team", () => Open(null, () =>
        {
            var game = GameController.Instance!;
            game.SendManagerOfTheMonthAndTopScorersEmails(Country.England);
            game.CalculateTeamOfTheWeek(game._myClub);
            PanelManager.Get<MonthlyAwardsPanel>()!.SetLetter(
                MailManager.GetMail(false).First(x => x._mailType == Mail.MailType.TeamOfTheWeek));
            PanelManager.Show<MonthlyAwardsPanel>();
        }));
    }

    /// <summary>On four clubs, one after the other.</summary>
    private static void LookBack(PVXUser user)
    {
        int[] matches = [268, 58, 12, 151];
        foreach (var (i, club) in DataManager.Clubs.Where(x => x._tier == 3).Take(matches.Length).Index())
        {
            var spell = new PVXUser.ClubRecord { _clubID = club._clubID, leagueTitles = i % 2, promotions = i / 2 };
            (spell._startDate, spell._endDate) = ($"7/1/{2003 + 5 * i}", $"6/1/{2008 + 5 * i}");
            for (var match = 0; match < matches[i]; match++) spell.AddResult(match % 3 - 1, leagueGame: match % 5 > 0, 1, 1);
            user._playerClubRecords.Add(spell);
        }
    }

    /// <summary>All of them, against a club with a long name.</summary>
    private static void SetRecords(PVXUser.ClubRecord x)
    {
        var rival = DataManager.Clubs.MaxBy(y => y._clubName.Length)!._clubID;
        var faces = DataManager.GetClub(x._clubID)!._squadController._allPlayers;
        (x.highestAttendanceAmount, x.highestAttendanceSeason, x.highestAttendanceOpponent) = (58_214, 2023, rival);
        (x.recordWinHomeScore, x.recordWinSeason, x.recordWinOpponent) = (7, 2023, rival);
        (x.recordLossAwayScore, x.recordLossSeason, x.recordLossOpponent) = (4, 2023, rival);
        (x.mostGoalsScoredAmount, x.mostGoalsScoredSeason, x.leastGoalsConceededAmount, x.leastGoalsConceededSeason) = (91, 2023, 29, 2023);
        (x.longestwinningStreak, x.longestwinningStreakSeason, x.longestUnbeatenStreak, x.longestUnbeatenStreakSeason) =
            (9, 2023, 17, 2023);
        (x.mostPlayedGamesAmount, x.mostPlayedGamesAvatar, x.mostPlayedGamesName) = (46, faces[1]._avatarID, faces[1]._playerName);
        (x.recordSigningFee, x.recordSigningAvatar, x.recordSigningName) = (118_500_000, faces[2]._avatarID, faces[2]._playerName);
        (x.recordSaleFee, x.recordSaleAvatar, x.recordSaleName) = (9_500_000, faces[3]._avatarID, faces[3]._playerName);
    }

    private static void Open(DateTime? day, Action open)
    {
        var club = MidSeason.Open(day: day);
        var user = DataManager.CurrentUser!;
        user.trophiesWon.AddRange([new() { competitionID = "E_3", year = 2021 }, new() { competitionID = "E_C2", year = 2020 },
            new() { competitionID = "E_C2", year = 2022 }]);
        foreach (var player in club._squadController._allPlayers.Take(1)) (user._currentClubRecords!.leadingScorerAvatar,
            user._currentClubRecords.leadingScorerName, user._currentClubRecords.leadingScorerGoals,
            user._currentClubRecords.leadingScorerSeason) = (player._avatarID, player._playerName, 27, 2023);
        for (var i = 0; i < 12; i++) user._currentClubRecords!.AddResult(i % 3 - 1, true, i % 4, 1);
        HubScene.Open();
        open();
    }
}
