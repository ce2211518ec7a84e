namespace Pitchvane.Lab;

/// <summary>What stands around the game: coins, others who play it, the league's news, and what its makers ask.</summary>
internal static class ExtraScreens
{
    public static void Define()
    {
        Exhibits.Define("leaderboard", () => Leaderboard(Enumerable.Range(0, AchievementManager.leaderboardResults), 119));
        Exhibits.Define("leaderboard-alone", () => Leaderboard([0], 0));
        Exhibits.Define("leaderboard-empty", () => Leaderboard([], null));
        Exhibits.Define("news", News);
        Exhibits.Define("coins", () => Open(PanelManager.Show<EarnCoins_Panel>));
        Exhibits.Define("coins-poor", () => Open(() =>
        {
            DataManager.CurrentUser!._coins = 4_150;
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.GiantKiller);
            PanelManager.Show<EarnCoins_Panel>();
        }));
        Exhibits.Define("coins-no-club", () => Open(() =>
        {
            GameController.Instance!._myClub = null;
            PanelManager.Show<EarnCoins_Panel>();
        }));
        Exhibits.Define("rating", () => Open(() => PanelManager.Get<RateAppPopUp>()!.ShowNext()));
        Exhibits.Define("developers", () => Open(PanelManager.Show<DebugPanel>));
        Exhibits.Define("news-quiet", () => Open(PanelManager.Show<SocialMediaNewsPanel>));
    }

    /// <summary>A week in January.</summary>
    private static void News()
    {
        Open(() =>
        {
            var ours = GameController.Instance!._myClub!;
            var clubs = ours._currentLeague!.GetLeagueTable();
            for (var day = 0; day < 6; day++)
            {
                var (to, from) = (clubs[day + 1], clubs[12 - day]);
                var (player, staff) = (to._squadController._allPlayers[day], to.GetStaffMember(StaffType.Manager));
                SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsBarTransfer, to, player) { Seller = (from, 18_500_000) });
                SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsNoRenew, from, from._squadController._allPlayers[3]));
                SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsBarManagerAppointed, to, staff: staff)
                { Post = (StaffType.Manager, 3) });
                if (day is 2 or 4 or 5) SocialMediaNews.AdvanceDay();
            }
            SocialMediaNews.NewMessage(
                new(SocialMediaNewsEntry.EntryType.NewsBarYouthPromoted, ours, ours._squadController._allPlayers[^1]));
            PanelManager.Show<SocialMediaNewsPanel>();
        });
    }

    /// <summary>Others and the user, as a service on the net would tell of them.</summary>
    private static void Leaderboard(IEnumerable<int> places, int? own)
    {
        Open(PanelManager.Show<LeaderboardPanel>);
        Platform.Backend.LogIn("workbench", () => { }, (_, _) => { });
        var strangers = DataManager.Clubs.Select(x => x.GetStaffMember(StaffType.Manager)).OfType<Staff>()
            .Take(AchievementManager.leaderboardResults).ToList();
        var top = places.Select(x => new LeaderboardEntry(x == own ? Platform.Backend.AccountId : "somebody", x,
            $"{strangers[x]._avatarID:D10}{strangers[x]._name}", 96_400 - 1_580 * x)).ToList();
        var user = DataManager.CurrentUser!;
        Platform.Leaderboards = new Others(top, own is { } place
            ? new(Platform.Backend.AccountId, place, $"{user._avatar:D10}{user.GetFormalName()}", 7_600)
            : null);
        PanelManager.Get<LeaderboardPanel>()!.UpdateLeaderboard();
    }

    private sealed class Others(List<LeaderboardEntry> top, LeaderboardEntry? own) : ILeaderboards
    {
        public void PostScore(string leaderboard, int score, Action ok, ServiceFailure fail) => ok();

        public void ReadLeaderboard(string leaderboard, int most, Action<List<LeaderboardEntry>> ok, ServiceFailure fail) => ok(top);

        public void ReadOwnPlace(string leaderboard, Action<List<LeaderboardEntry>> ok, ServiceFailure fail) =>
            ok(own is null ? [] : [own]);
    }

    private static void Open(Action open)
    {
        MidSeason.Open();
        HubScene.Open();
        open();
    }
}
