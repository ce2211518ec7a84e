using static Pitchvane.Game.Reward.RewardType;

namespace Pitchvane.Lab;

/// <summary>What comes to the hub by itself.</summary>
internal static class MessageScreens
{
    public static void Define()
    {
        DefinePage("front-page", "PageBigSigning", seed: 4);
        DefinePage("front-page-tabloid", "PageManagerPraisesImpressive", seed: 1);
        Exhibits.Define("looking-in", () => LookIn(tier: 3));
        Exhibits.Define("looking-in-long", () => LookIn(tier: 1));
        Exhibits.Define("talk-together", () => ComeTogether((_, player) =>
            PanelManager.ShowTickerTapeMessage(player, TickerTapeEntry.TickerTapePanelType.PlayerUnhappy, "Refuse", "AGREE")));
        Exhibits.Define("talk-injured", () => ComeTogether((club, player) => PanelManager.ShowTickerTapeMessage(
            club.GetStaffMember(StaffType.Physiotherapist), TickerTapeEntry.TickerTapePanelType.ManagerRequestPlayerRehab,
            "BtnNo", "BtnYes", carries: new PlayerPrice(player, StoreManager.GetPlayerRehabPrice(player)))));
        Exhibits.Define("phone", () => Open(() => CallSamples.Of("CallLoan").Show!()));
        foreach (var kind in CallSamples.Kinds)
            Exhibits.Define($"phone-{kind["Call".Length..].ToLowerInvariant()}", () =>
            {
                Messages.Open(PVXUser.UserRole.Manager, hasAgent: true);
                CallSamples.Talk(kind);
            });
        foreach (var (name, type, info, words) in new[]
        {
            ("reward", DailyWithBonus, 0, ""),
            ("reward-job", JobChange, 5, "Hexborough United"),
            ("reward-badge", Badge, 3, ""),
            ("reward-achievement", Achievement, (int)AchievementManager.Achievement.SellPlayerFor20Mil, ""),
        })
            Exhibits.Define(name, () => Open(() => RewardsList.NewReward(type, info, words, -1)));
        Exhibits.Define("reward-evening", () => Open(() =>
        {
            RewardsList.NewReward(ManagerOfTheMonth, 0, "", 0);
            RewardsList.NewReward(MonthlyWage, 0, "", 0);
            RewardsList.NewReward(HitSeasonTarget, 0, "", -1);
        }));
        Exhibits.Define("reward-job-lost", () =>
        {
            MidSeason.Open(role: PVXUser.UserRole.Manager);
            var user = DataManager.CurrentUser!;
            user._playerClubRecords.Add(user._currentClubRecords!);
            user.firedFromJob = true;
            GameController.Instance!._myClub = null;
            TickerTapeList.ClearAllMessages();
            HubScene.Open();
            RewardsList.NewReward(JobChange, -9, "", -1);
        });
        Exhibits.Define("title-super-cup", () => Open(() =>
        {
            var match = new Fixture
            {
                _fixtureType = FixtureType.WinnersCup,
                _compID = "ES",
                _homeScore = 2,
                _awayScore = 1,
                _played = true,
            };
            match.SetClubs(GameController.Instance!._myClub!, DataManager.Clubs[0]);
            FixtureManager.AddFixtures([match]);
            RewardsList.NewReward(Trophy, 0, "ES", -1);
        }));
        foreach (var (name, type, place) in new[]
        {
            ("title-won", WinLeague, 0), ("season-up", Promotion, 1), ("season-down", Relegation, 22),
        })
            Exhibits.Define(name, () => Open(() =>
            {
                var league = CompetitionManager.GetLeague(GameController.Instance!._myClub!._countryID, 2)!;
                GameController.Instance._myClub = league.GetLeagueTable()[place];
                RewardsList.NewReward(type, 0, league._compID, -1);
            }));
    }

    private static void ComeTogether(Action<Club, Player> speak)
    {
        var club = MidSeason.Open(tier: 3);
        foreach (var player in club._squadController._allPlayers.Take(4))
        {
            (player._injuryIndex, player._fitness) = (3, 40);
            speak(club, player);
        }
        HubScene.Open();
    }

    /// <summary>A coach, a physio with two men and a scout, each with something to tell.</summary>
    private static void LookIn(int tier)
    {
        var club = MidSeason.Open(tier: tier, day: new DateTime(2023, 10, 11));
        var players = club._squadController._allPlayers;
        if (tier == 1) Tell(StaffType.AssistantManager1, TickerTapeEntry.TickerTapePanelType.PlanForNextMonth, players[5]);
        Tell(StaffType.Physiotherapist, TickerTapeEntry.TickerTapePanelType.PhysioPlayerReturn, players[3]);
        Tell(StaffType.Physiotherapist, TickerTapeEntry.TickerTapePanelType.PhysioPlayerReturn, players[4]);
        Tell(StaffType.HeadCoach, TickerTapeEntry.TickerTapePanelType.ManagerTrainingGeneric1, null);
        InboxScreens.Write(Mail.MailType.ScoutReport, club, Mail.WantsAttention);
        HubScene.Open();

        void Tell(StaffType post, TickerTapeEntry.TickerTapePanelType kind, Player? about) =>
            PanelManager.ShowTickerTapeMessage(club.GetStaffMember(post), kind, null, "ButtonOkay", carries: about);
    }

    /// <summary>Chance decides which of the two papers it is.</summary>
    private static void DefinePage(string name, string kind, int seed) => Exhibits.Define(name, () => Open(() =>
    {
        var page = PageSamples.Of(kind);
        Rng.Show.Seed(seed);
        page.Show!();
    }));

    private static void Open(Action show)
    {
        Messages.Open(PVXUser.UserRole.Manager, hasAgent: true);
        HubScene.Open();
        show();
    }
}
