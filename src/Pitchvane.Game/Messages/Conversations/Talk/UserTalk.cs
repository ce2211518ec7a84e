using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations about the user himself, and warnings made up where they arise.</summary>
internal static class UserTalk
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => User.userRole == PVXUser.UserRole.Chairman // nobody pays him, and he signs nothing
            ? Say("AgentOffer", User._firstName) : Say(e, User._firstName), [AgentOffer]),
        (e => Say(e, User.GetFormalName()), [AgentJobSearchIntro]),
        (e => Say(e, User.GetFormalName()),
        [
            FirstWin, AgentAdviceClubToGoodWithAgent, AgentAdviceClubToGoodNoAgent, AgentAdviceSackingWithAgent,
            AgentAdviceSackingWithoutAgent, AgentAdviceResignWithAgent, AgentAdviceResignWithoutAgent,
        ]),
        (e => Say(e, Utils.GetAgentCost(e.agent)), [AgentRenewal]),
        (e => Say(e, User.GetCoachingLevelString()), [UpgradeCoachingBadge1]),
        (e => Say(e, Staff.GetCoachingStringForLevel(CoachingBadge.Of(e))), [AwardCoachingBadgeType]),
        (e => Say(InDugout ? "PlayersWantStyleChangeManager" : "PlayersWantStyleChange", Utils.GetFootball(PlayingStyle.Of(e))),
            [PlayersWantStyleChange]),
        (e => InDugout ? Say("PlayerLikesManagerStyleManager") : e.AboutStaff is { } manager ? Say(e, manager._name) : null,
            [PlayerLikesManagerStyle]),
        (e => Say(InDugout ? "CoachTrainingInfoManager" : "CoachTrainingInfo",
            Texts.Get(TrainingLoad.Of(e) switch { 0 => "VeryIntense", 2 => "Relaxed", _ => "Balanced" })), [CoachTrainingInfo]),
        (e => e.stringParam, [GenericWarning, GenericWarningPlayer, GenericWarningStaff]),
    ];
}
