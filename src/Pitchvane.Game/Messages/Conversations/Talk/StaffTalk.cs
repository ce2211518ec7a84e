using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations about the staff, and of the staff about themselves.</summary>
internal static class StaffTalk
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => IsOurs(e.AboutStaff) ? Say(e) : null, [ImpressedWithManager, ManagersMoodNotHelping]),
        (e => IsOurs(e.AboutStaff) ? Say(e) : null, [ManagerUnhappyAtBudgetCut]),
        (e => IsOurs(e.GetMsgStaff()) ? Say(e) : null,
            [ComManagerIntroduction, ManagerIntroduction, ScoutIntroduction, ManagerContractUp, ManagerRequestsSupport]),
        (e => e.AboutStaff is { } staff && IsOurs(staff)
            ? Say(e, Utils.GetRoleString(staff), staff._name, Money(staff.GetDefaultSeverence()))
            : null, [ManagerStaffNotWanted, ManagerStaffNotWanted2]),
        (e => e.AboutStaff is { } staff && IsOurs(staff) ? Say(e, staff._name) : null, [ScoutNotGoodEnough, CommercialManNotGoodEnough]),
        (e => e.AboutStaff is { } staff ? Say(e, staff._name) : null, [PlayerReactionToManagerLeaving, StaffApproachDeclined]),
        (e => e.AboutStaff is { } staff ? Say(e, staff._name) : null, [BoardSacksManagerWithoutTelling]),
        (e => e.AboutStaff is { _currentClub: not null } staff ? Say(e, staff._name) : null,
            [ManagerDemandsStaffTermination, ManagerThreatensQuitStaffTermination]),
        (e => e.AboutStaff is { } staff ? Say(e, Staff.GetNextQualification(staff), 10) : null, [TrainingConf]),
        // The user may have sent him on the course by himself.
        (e => e.GetMsgStaff() is { } staff && !TickerTapeList.IsStaffTrainingInProgress(staff)
            ? Say(e, Staff.GetNextQualification(staff), Amount.Of(e)) : null, [StaffWantsTraining]),
        (e => e.GetMsgStaff() is { } staff ? Say(e, Staff.GetNextQualification(staff)) : null, [StaffTrainingConfirm]),
        (e => e.GetMsgStaff() is { } staff && IsOurs(staff) ? TellOfTraining(e, staff) : null, [StaffTrainingComplete]),
        (e => e.GetMsgStaff() is { } staff
            ? Say(e, Utils.GetFootball(User.PreferredPlaystyle), Utils.GetFootball(staff._preferredPlaystyle))
            : null, [CoachAdoptPlaystyle, CoachWontAdoptPlaystyle]),
        (e => e.GetMsgStaff() is { } staff ? Say(e, Utils.GetFootball(staff._preferredPlaystyle)) : null, [CoachAgreesWithPlaystyle]),
        (e => e.GetMsgStaff() is { } staff ? Say(e, Utils.GetRoleString(staff.GetStaffType())) : null, [PlayerRetiresDueToInjury]),
        (e => e.GetMsgStaff() is { } staff ? Say(e, Utils.GetRoleString(staff.GetStaffRole(true)), Money(staff._wage)) : null,
            [RoleAccepted]),
        (e => Staff.IsReal(MyClub?.GetStaffMember(Post.Of(e))) ? null : Say(e, Utils.GetRoleString(Post.Of(e))), [SupportStaffApplicants]),
        (e => MyClub?._staffController.GetLowRatedStaff() is { Count: > 0 } low
            ? Say(e, string.Join(", ", low.Select(x => Texts.Get("UI_NameAndPost", x._name, Utils.GetRoleString(x.GetStaffRole(true))))))
            : null, [StaffNotGoodEnough]),
        (e => Defeats.Of(e) is var (count, worst, next)
            ? Say(e, count, next is { } other ? Locale.Sentences([Explain(worst), Explain(other)]) : Explain(worst))
            : null, [AssistantExplainsDefeats]),
        (PostponeRetirement, [PostponeRetiring]),
        (PersuadeAgent, [AgentBribe]),
        (PersuadeForDirector, [DirectorPlayerNeedsPersuading]),
    ];

    /// <summary>Whoever has been kept waiting for a new contract has other plans by now.</summary>
    private static string TellOfTraining(TickerTapeEntry entry, Staff staff) => staff.GetContractStatus() == Utils.ContractStatus.WontRenew
        ? Say("StaffTrainingCompleteLeaving", Staff.GetNextQualification(staff))
        : Say(entry, Staff.GetNextQualification(staff));

    private static string Explain(Shortfall shortfall) => shortfall switch
    {
        (Weakness.Preparation, var ours, var theirs) => Texts.Get("DefeatPreparation", Learnt(ours), Learnt(theirs)),
        (Weakness.HeadCoach, var his, var players) => Texts.Get("DefeatHeadCoach", his, players),
        (Weakness.Legs, var ours, var theirs) => Texts.Get("DefeatLegs", ours, theirs),
        (Weakness.Places, var lost, var all) => Texts.Get("DefeatPlaces", lost, all),
        (Weakness.Style, var lost, var all) => Texts.Get("DefeatStyle", lost, all),
        (Weakness.Choice, var played, var best) => Texts.Get("DefeatChoice", played, best),
        var (_, ours, theirs) => Texts.Get("DefeatQuality", ours, theirs),
    };

    /// <summary>How much of all that training can teach, in per cent, from what it is worth in a match.</summary>
    private static int Learnt(int percent) => (int)MathF.Round(100 * TacticTraining.PartLearnt(percent / 100f));

    /// <summary>One more year has its price, even when nobody remembers who asked for it.</summary>
    private static string PostponeRetirement(TickerTapeEntry entry)
    {
        int wage = 0, cost = 0;
        if (entry.GetMsgStaff() is { } staff) (wage, cost) = (staff._wage, StoreManager.GetPersuadeContractRenewCost(staff));
        else if (entry.staffID == -1 && entry.GetMsgPlayer() is { } player)
            (wage, cost) = (player._wage, StoreManager.GetPersuadeContractRenewCost(player));
        return Say(entry, Money((int)Utils.RoundToSignificantFigure(wage * 1.2f)), cost);
    }

    private static string? PersuadeAgent(TickerTapeEntry entry)
    {
        if (entry.AboutPlayer is { } player)
        {
            var isOurs = MyClub is { } club && (player._currentClub == club || club._squadController.IsLoanedOutFromThisClub(player));
            return Say(entry,
                isOurs ? StoreManager.GetPersuadeContractRenewCost(player) : StoreManager.GetAgentBribeCost(player));
        }
        if (Persuasion.Of(entry) is not { Member: var staff }) return null;
        return Say(entry, IsOurs(staff) ? StoreManager.GetPersuadeContractRenewCost(staff)
            : staff.AreFacilitiesGoodEnoughForStaff(MyClub) ? StoreManager.GetAgentBribeCost(staff)
            : StoreManager.GetPersuadeFacilitiesGoodEnoughCost());
    }

    private static string? PersuadeForDirector(TickerTapeEntry entry) =>
        entry.AboutPlayer is { } player ? Say(entry, StoreManager.GetAgentBribeCost(player))
        : Persuasion.Of(entry) is { Member: var staff } ? Say(entry, StoreManager.GetAgentBribeCost(staff))
        : null;
}
