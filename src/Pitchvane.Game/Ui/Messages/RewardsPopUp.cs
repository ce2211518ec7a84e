using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>Money comes in a pay packet; a new job is a new name on a door.</summary>
public sealed class RewardsPopUp : Reward_Panel
{
    private const float lerpTime = 1, slipWidth = 300;

    private ReputationBar? repSlider;

    /// <summary>In a window of another size nothing is played again.</summary>
    private Reward? seen;

    /// <summary>A great moment has sounds of its own.</summary>
    protected override SFX Sound => showReward is { IsTitle: true } or { CrossesLine: true } or { rewardtype: Reward.RewardType.JobChange }
        ? SFX.COUNT : SFX.rewardGiven;

    private static PVXUser User => DataManager.CurrentUser!;

    protected override bool IsMine(Reward.RewardType type) => !BadgeAchievementRewardPopUp.IsHonour(type);

    protected override Element Layout()
    {
        repSlider = null;
        var isOver = ReferenceEquals(seen, showReward); // next year's title looks the same
        seen = showReward;
        return showReward switch
        {
            { IsTitle: true, rewardtype: var type, extraRewardInfoString: { Length: > 0 } competition } when MyClub is { } club =>
                new TitleWon(club, competition, Reward.GetRewardAmount(type), isOver, Dismiss),
            { CrossesLine: true, rewardtype: var way } when MyClub?._currentLeague is { } league =>
                new SeasonTurn(MyClub, league, isUp: way == Reward.RewardType.Promotion, Reward.GetRewardAmount(way), isOver, Dismiss),
            { rewardtype: Reward.RewardType.JobChange } change => ChangeJob(change, isOver),
            _ when RewardsList.Offered.Count > 1 => PaySlip(RewardsList.Offered),
            _ => Packet(showReward?.rewardtype ?? Reward.RewardType.None),
        };
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (repSlider is null) return;
        SoundManager.PlaySoundEffect(showReward!.extraRewardInfo < 0 ? SFX.RepReduction : SFX.EnergyBoost);
        Motion.Start(lerpTime, repSlider.MoveTo);
    }

    private Element Packet(Reward.RewardType type)
    {
        var amount = Reward.GetRewardAmount(type);
        var bonus = type == Reward.RewardType.DailyWithBonus ? amount / 3 : 0;
        var icon = IconOf(type);
        return new PayPacket(Dismiss, hasCoins: true)
        {
            new ClubBadge(MyClub, 60).Shown(MyClub is not null),
            new Label(GetRewardTitle(type), Font.Head38, align: TextAlign.Centre, lines: 2),
            new Row(gap: 12) { new Icon(icon, 48, Palette.Warn), new Text(Locale.Number(amount - bonus), Font.Head66.AsWritten) },
            new Row(gap: 8)
            {
                new Icon(icon, 22, Palette.Warn), new Text(Texts.Get("UI_BonusAmount", Locale.Number(bonus)), Font.Bold20),
            }.Shown(bonus > 0),
        };
    }

    /// <summary>What one evening has brought, line by line.</summary>
    private PayPacket PaySlip(IEnumerable<Reward> rewards) => new(Dismiss, hasCoins: true)
    {
        new ClubBadge(MyClub, 60).Shown(MyClub is not null),
        new Column(gap: 12, width: slipWidth)
        {
            rewards.GroupBy(x => x.rewardtype).Select(x => new Row(gap: 10, height: 44)
            {
                new Label(GetRewardTitle(x.Key), Font.Bold17, lines: 2).Grow(), new Icon(IconOf(x.Key), 28, Palette.Warn),
                new Text(Locale.Number(Reward.GetRewardAmount(x.Key) * x.Count()), Font.Head34.AsWritten),
            }),
        },
    };

    private static IconName IconOf(Reward.RewardType type) => Reward.GetRewardType(type) switch
    {
        Reward.RewardItemType.Dp => "directors-point",
        Reward.RewardItemType.Xp => "xp",
        _ => "coin",
    };

    /// <summary>Its club is named with a new job.</summary>
    private Element ChangeJob(Reward change, bool isOver)
    {
        if (change.extraRewardInfoString.Length > 0 && MyClub is { } club)
            return new FirstDay(club, change.extraRewardInfo, isOver, Dismiss);
        if (!User.firedFromJob) return Door(change);
        var spell = User._playerClubRecords.LastOrDefault();
        return new Dismissal(spell is null ? null : DataManager.GetClub(spell._clubID), spell, change.extraRewardInfo, isOver, Dismiss);
    }

    /// <summary>He has gone of his own accord.</summary>
    private Element Door(Reward change)
    {
        var now = User.GetReputation(false);
        repSlider = new ReputationBar(now - change.extraRewardInfo, now);
        var goOn = new Button("UI_GoOn", Dismiss, ButtonStyle.Main, size: ButtonSize.Large);
        return new OfficeDoor(null, null) { new Label("QuitJob", Font.Head38), repSlider, goOn }
            .With(x => (x.TrapsFocus, x.FirstFocus) = (true, goOn));
    }

    private static Phrase GetRewardTitle(Reward.RewardType type) => type switch
    {
        Reward.RewardType.Daily or Reward.RewardType.DailyDP or Reward.RewardType.DailyWithBonus => "RewardDaily",
        Reward.RewardType.MatchWin => "RewardWinBonus",
        Reward.RewardType.MatchWinXP => "UI_Experience",
        Reward.RewardType.ManagerOfTheMonth => "RewardManagerOfTheMonth",
        Reward.RewardType.HitSeasonTarget => "RewardHitSeasonTarget",
        Reward.RewardType.Promotion => "RewardPromotion",
        Reward.RewardType.WinLeague => "RewardWinLeague",
        Reward.RewardType.WinMinorCup or Reward.RewardType.WinMajorCup => "RewardCupWin",
        Reward.RewardType.WinChampionsLeague => "RewardChampionsLeagueWin",
        Reward.RewardType.ReturnBonus => "RewardReturnBonus",
        Reward.RewardType.MatchDraw => "RewardDrawBonus",
        Reward.RewardType.MonthlyWage => "MonthlySalary",
        Reward.RewardType.SigningOnFee => "Signing Fee",
        Reward.RewardType.Dividend => "DividendsPaid",
        Reward.RewardType.Renumeration => "Renumeration",
        _ => default,
    };
}
