using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>Money comes in a pay packet; a new job is a new name on a door.</summary>
public sealed class RewardsPopUp : Reward_Panel
{
    private const float lerpTime = 1;

    private ReputationBar? repSlider;

    protected override SFX Sound => SFX.rewardGiven;

    private static PVXUser User => DataManager.CurrentUser!;

    protected override bool IsMine(Reward.RewardType type) => !BadgeAchievementRewardPopUp.IsHonour(type);

    protected override Element Layout()
    {
        repSlider = null;
        return showReward is { rewardtype: Reward.RewardType.JobChange } change
            ? Door(change)
            : Packet(showReward?.rewardtype ?? Reward.RewardType.None);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (repSlider is null) return;
        SoundManager.PlaySoundEffect(showReward!.extraRewardInfo < 0 ? SFX.RepReduction : SFX.EnergyBoost, pauseable: false);
        Motion.Start(lerpTime, repSlider.MoveTo);
    }

    private Element Packet(Reward.RewardType type)
    {
        var amount = Reward.GetRewardAmount(type);
        var bonus = type == Reward.RewardType.DailyWithBonus ? amount / 3 : 0;
        var icon = Reward.GetRewardType(type) switch
        {
            Reward.RewardItemType.Dp => "directors-point",
            Reward.RewardItemType.Xp => "xp",
            _ => "coin",
        };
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

    private Element Door(Reward change)
    {
        var hasJob = change.extraRewardInfoString.Length > 0;
        var now = User.GetReputation(false);
        repSlider = new ReputationBar(now - change.extraRewardInfo, now);
        var goOn = new Button(hasJob ? "UI_GoIn" : "UI_GoOn", Dismiss, ButtonStyle.Main, size: ButtonSize.Large);
        return new OfficeDoor(hasJob ? MyClub : null, hasJob ? User : null)
        {
            new Label(hasJob ? "Newjob" : User.firedFromJob ? "LostJob" : "QuitJob", Font.Head38),
            repSlider,
            goOn,
        }.With(x => (x.TrapsFocus, x.FirstFocus) = (true, goOn));
    }

    private static Phrase GetRewardTitle(Reward.RewardType type) => type switch
    {
        Reward.RewardType.Daily or Reward.RewardType.DailyDP or Reward.RewardType.DailyWithBonus => "RewardDaily",
        Reward.RewardType.MatchWin or Reward.RewardType.MatchWinXP => "RewardWinBonus",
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
