using static Pitchvane.Game.Reward.RewardType;

namespace Pitchvane.Game;

public sealed partial class EarnCoins_Panel
{
    private readonly Text balance = new(Font.Head66.AsWritten);

    /// <summary>Stays as long as the screen does, so that no advert that was asked for is forgotten.</summary>
    private AdButton adsButton = null!;

    private Column income = null!, kiosk = null!;

    protected override Element Layout()
    {
        adsButton = new AdButton(this);
        kiosk = new Column(grow: 1);
        var purse = new Card(gap: 12, width: Ui.IsUpright ? Length.Auto : Ui.Size.X < 1400 ? 330 : 376)
        {
            new Row(gap: 12) { new Icon("coin", 44, Palette.Warn), balance, new Label("UI_InYourPurse", lines: 2).Soft().Align(Align.End) },
            Ui.IsUpright ? income = new Column(gap: 18) : new ScrollArea { (income = new Column(gap: 18)) },
            new Column
            {
                Link("photo", "UI_SharePicture", SocialManager.ShareScreenshot),
                Addresses.Community.Length == 0 ? null : Link("link", "UI_Community", () => Links.Open(Addresses.Community)),
            },
        };
        return new Column
        {
            new TitleBand("UI_Coins", GoToLastPanel, Texts.Get("UI_CoinsNote")),
            new Layers(grow: 1)
            {
                Poster.Wall(), Ui.IsUpright ? new ScrollArea(gap: 20, padding: 20) { purse, kiosk }
                    : new Row(gap: 28, padding: (20, 24), align: Align.Stretch) { purse, kiosk },
            },
        };
    }

    protected override void Fill()
    {
        balance.Value = Locale.Number(User._coins);
        adsButton.Enabled = SocialManager.CanShowAds();
        income.Replace([Part("UI_Today", Today()), Part("UI_Ahead", Ahead()), Part("UI_IfItGoesWell", Luck())]);
        kiosk.Replace([new CoinKiosk()]);
    }

    private static Column? Part(Phrase heading, IEnumerable<Element> rows)
    {
        var part = new Column { new Label(heading, Font.Head22).Margin(new Sides(Bottom: 6)) };
        foreach (var row in rows) part.Add([new Line(), row]);
        return part.Children.Count == 1 ? null : part;
    }

    /// <summary>What can be had at once.</summary>
    private IEnumerable<Element> Today()
    {
        if (AchievementManager.GetNumUnclaimedAchievementRewards() is > 0 and var fresh)
            yield return Offer("achievements", Texts.Get("UI_StickersWait", fresh),
                new Button("UI_Claim", PanelManager.Show<AchievementPanel>, ButtonStyle.Strong, size: ButtonSize.Small));
        if (Platform.Adverts.IsAvailable) yield return Offer("play", Texts.Get("UI_AnAdvert"), adsButton);
        if (Platform.Sharing.IsAvailable && !SocialManager.s_receivedTwitterShareReward)
            yield return Offer("social-media", Texts.Get("UI_TellOthers"),
                new Button(Phrase.Plain(Locale.Number(SocialManager.TweetGameReward)), SocialManager.Tweet, icon: "coin",
                    size: ButtonSize.Small));
    }

    /// <summary>What comes on its day.</summary>
    private static IEnumerable<Element> Ahead()
    {
        if (DailyVisits.GetNext(User) is > 0 and var bonus) yield return Coins(Texts.Get("UI_LookInTomorrow"), bonus);
        if (MyClub is not { } club) yield break;
        // Friendlies bring nothing.
        if (User.GetWinBonus() > 0 && FixtureManager.GetFixturesForClubFromDate(club._clubID, DateManager.gameDate.Date, played: false)
            .Where(x => !CompetitionManager.IsFriendly(x._compID)).MinBy(x => x._matchDate) is { } next)
            yield return Coins(Texts.Get("UI_AWinOn", Locale.ShortDate(next._matchDate)), User.GetWinBonus());
        var today = DateManager.gameDate;
        var payday = new DateTime(today.Year, today.Month, DateTime.DaysInMonth(today.Year, today.Month));
        if (User.GetMonthlyWage() > 0)
            yield return Coins(Texts.Get("UI_PayOn", Locale.ShortDate(payday)), User.GetMonthlyWage());
        if (User.GetHitTargetBonus() > 0) yield return Coins(Texts.Get("UI_BoardsTarget"), User.GetHitTargetBonus());
    }

    private static IEnumerable<Element> Luck()
    {
        if (MyClub is not { } club) yield break;
        if (!User.InBoardroom) yield return Coins(Texts.Get("RewardManagerOfTheMonth"), Reward.GetRewardAmount(ManagerOfTheMonth));
        if (club.GetTier(false) > 1) yield return Coins(Texts.Get("RewardPromotion"), Reward.GetRewardAmount(Promotion));
        yield return Coins(Texts.Get("RewardCupWin"), Reward.GetRewardAmount(WinMinorCup));
        yield return Coins(Texts.Get("RewardWinLeague"), Reward.GetRewardAmount(WinLeague));
        yield return Coins(Texts.Get("RewardChampionsLeagueWin"), Reward.GetRewardAmount(WinChampionsLeague));
    }

    private static Row Offer(IconName icon, string words, Element action) => new(gap: 12, height: 52)
    {
        new Icon(icon, 24).With(x => x.Tint = Palette.InkSoft), new Text(words, Font.Bold15, lines: 2).Grow(), action,
    };

    private static Row Coins(string words, int amount) => new(gap: 6, height: 34)
    {
        new Text(words).Grow(), new Icon("coin", 16, Palette.Warn), new Text(Locale.Number(amount), Font.Bold15),
    };

    private static Column Link(IconName icon, Phrase words, Action go) => new()
    {
        new Line(), new Tile(go, gap: 10, height: 44)
        {
            new Icon(icon, 20).With(x => x.Tint = Palette.InkSoft), new Label(words, Font.Bold15).Grow(), new Icon("chevron-right", 20),
        },
    };
}
