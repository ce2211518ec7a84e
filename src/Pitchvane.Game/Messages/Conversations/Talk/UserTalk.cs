using static Pitchvane.Game.StaffTalk;
using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations about the user himself, and warnings made up where they arise.</summary>
internal static class UserTalk
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => Say(e, User._firstName), [AgentOffer]),
        (e => Say(e, User.GetFormalName()), [AgentJobSearchIntro]),
        (e => Say(e, User.GetFormalName()),
        [
            FirstWin, AgentAdviceClubToGoodWithAgent, AgentAdviceClubToGoodNoAgent, AgentAdviceSackingWithAgent,
            AgentAdviceSackingWithoutAgent, AgentAdviceResignWithAgent, AgentAdviceResignWithoutAgent,
        ]),
        (e => Say(e, Utils.GetAgentCost(e.agent)), [AgentRenewal]),
        (e => Say(e, User.GetCoachingLevelString()), [UpgradeCoachingBadge1]),
        (e => Say(e, Staff.GetCoachingStringForLevel(e.param1)), [AwardCoachingBadgeType]),
        (e => Say(InDugout ? "PlayersWantStyleChangeManager" : "PlayersWantStyleChange", Style(e.param1)), [PlayersWantStyleChange]),
        (e => InDugout ? Say("PlayerLikesManagerStyleManager") : e.Staff1 is { } manager ? Say(e, manager._name) : null,
            [PlayerLikesManagerStyle]),
        (e => Say(InDugout ? "CoachTrainingInfoManager" : "CoachTrainingInfo",
            Texts.Get(e.param1 switch { 0 => "VeryIntense", 2 => "Relaxed", _ => "Balanced" })), [CoachTrainingInfo]),
        (e => e.stringParam, [GenericWarning, GenericWarningPlayer, GenericWarningStaff]),
    ];
}
