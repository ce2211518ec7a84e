using static Pitchvane.Game.AchievementManager;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>An honour: a coaching badge, or an achievement with what it paid.</summary>
public sealed class BadgeAchievementRewardPopUp : Reward_Panel
{
    protected override SFX Sound => SFX.levelcomplete;

    internal static bool IsHonour(Reward.RewardType type) =>
        type is Reward.RewardType.Badge or Reward.RewardType.Achievement;

    protected override bool IsMine(Reward.RewardType type) => IsHonour(type);

    protected override Element Layout() => new PayPacket(Dismiss, hasCoins: false)
    {
        showReward switch
        {
            { rewardtype: Reward.RewardType.Badge, extraRewardInfo: var level } =>
                [new Image(AvatarManager._coachingBadges[level - 1], 150), Title(Staff.GetCoachingStringForLevel(level) ?? "")],
            { rewardtype: Reward.RewardType.Achievement, extraRewardInfo: var achievement } => About((Achievement)achievement),
            _ => (Element[])[],
        },
    };

    /// <summary>The money has been paid already.</summary>
    private static Element[] About(Achievement achievement)
    {
        var (icon, amount) = (IconOf(achievement), (int)GetAchievementRewardAmount(achievement));
        return
        [
            new Icon("medal", 72, Palette.Warn), Title(GetAchievementWonString(achievement)),
            new Row(gap: 12) { new Icon(icon, 40, Palette.Warn), new Text(Locale.Number(amount), Font.Head66.AsWritten) }.Shown(amount > 0),
        ];
    }

    /// <summary>What it pays in.</summary>
    internal static IconName IconOf(Achievement achievement) => GetAchievementRewardType(achievement) switch
    {
        AchievementRewardType.Coins => "coin",
        AchievementRewardType.DirectorsPoints => "directors-point",
        AchievementRewardType.XP => "xp",
        AchievementRewardType.Tactical => "tactics",
        _ => "prize",
    };

    private static Text Title(string words) => new(words, Font.Head28, align: TextAlign.Centre, lines: 4);
}
