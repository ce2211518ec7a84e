using static Pitchvane.Game.Talk;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Conversations with the manager and about his post, his tactics and the dressing room.</summary>
internal static class ManagerTalk
{
    public static readonly (Rule Rule, Kind[] Kinds)[] Rules =
    [
        (e => GetManager(e) is { } manager
            ? Say(e, Utils.GetFootball(User.PreferredPlaystyle), Utils.GetFootball(manager._preferredPlaystyle))
            : null, [ManagerAdoptPlaystyle, ManagerWontAdoptPlaystyle]),
        (e => GetManager(e) != null ? Say(e) : null, [ManagerAdoptPlaystyleYes, ManagerAdoptPlaystyleNo]),
        (e => e.GetMsgStaff() is { } manager ? Say(e, Utils.GetFootball(manager.GetPreferredPlaystyle(true))) : null,
            [ManagerIntDemandsPhil]),
        (e => MyClub is { } club ? Say(e, Money(ManagersPeople.GetSeverance(club))) : null, [ManagerIntDemandsStaffLeave]),
        (ListTerms, [ManagerIntSummary]),
        (e => e.GetMsgStaff() is { } manager
            ? Say(e, Utils.GetFormationString(manager._preferredFormation),
                Utils.GetFormationString(manager.GetSecondaryFormation()))
            : null, [ManagersThoughtsIntro]),
        (_ => MyClub is { } club ? Texts.Get(new SquadAdvice(club).FirstThought) : null, [ManagersThoughts1]),
        (_ => MyClub is { } club ? Texts.Get(new SquadAdvice(club).SecondThought) : null, [ManagersThoughts2]),
        (_ => MyClub is { } club ? Texts.Get(club._squadController.GetDressingRoomRating() switch
        {
            >= 65 => "DressingRoomPositiveManager",
            >= 55 => "DressingRoomSupportiveManager",
            >= 45 => "DressingRoomDividedManager",
            >= 35 => "DressingRoomNegativeManager",
            _ => "DressingRoomDisruptiveManager",
        }) : null, [ManagersThoughts3]),
        (e => Say(e, StoreManager.GetPersuadeManagerChangeTacticsCost()), [ManagerTacticsChangeAccept]),
        (e => Say(e, Utils.GetFormationString(NewTactics.Of(e).Formation)), [ManagerNewTacticsAfterPromotion]),
        (ExplainTactics, [ManagerNewTacticsToImprove, ManagerNewTacticsBehindTarget]),
        (e => MonthAhead.Of(e) == 6 ? Texts.Get("PlanForPreSeason") : Say(e), [PlanForNextMonth]),
        (e => Say(e, Utils.GetFootball(User.PreferredPlaystyle)), [TalkToManagerMatchPlaystyle]),
        (_ => Say("ManagerQuitsGeneric", Texts.Get("ManagerQuitsNoStaff")), [ManagerQuitsNoStaff]),
        (e => LastDay.Of(e) is { } day ? Say("KeyStaffLastWarning", Locale.Date(day)) : Say(e), [KeyStaffInPlace]),
        (_ => null, [ManagerRequestSpecialistTraining]),

        (e => e.GetMsgClub() is { } club && IsManagerless(club) ? Say(e) : null, [NoManagerIntroduction]),
        (e => MyClub is { } club && IsManagerless(club) && Staff.IsReal(club.GetAssistantManager()) ? Say(e) : null,
            [PromoteAssistantManagerToManager]),
        (e => MyClub is { } club && IsManagerless(club) && club.GetStaffMember(Post.Of(e)) is var member && Staff.IsReal(member)
            ? Say(e, member._name)
            : null, [PromoteAssistantManagerToManagerAllSeason]),
        (e => MyClub?.GetStaffMember(StaffType.Manager) is var manager && Staff.IsReal(manager)
            && User.userMessageData.PromotedAssistantManagerToManager ? Say(e, manager._name) : null,
            [MakeAssistantManagerPromotionPermenant]),
        (e => MyClub?.GetStaffMember(StaffType.Manager) is var manager && Staff.IsReal(manager) ? Say(e, manager._name) : null,
            [ManagerContractExpireWontRenew]),
        (e => MyClub?.GetStaffMember(StaffType.Manager) is { } manager ? Say(e, manager._name) : null, [ManagerContractExpireRenew]),
    ];

    /// <summary>All that a manager wants to decide himself, on one page.</summary>
    private static string? ListTerms(TickerTapeEntry entry)
    {
        if (MyClub is not { } club || entry.GetMsgStaff() is not { } manager) return null;
        var control = ManagersDemand.Of(entry);
        (PVXUser.ManagerControl Control, string Words)[] terms =
        [
            (PVXUser.ManagerControl.ReleaseStaff, Texts.Get("UI_TermsStaffLeave", Money(ManagersPeople.GetSeverance(club, control)))),
            (PVXUser.ManagerControl.HireMajorStaff, Texts.Get("UI_TermsKeyStaff")),
            (PVXUser.ManagerControl.HireMinorStaff, Texts.Get("UI_TermsYouthStaff")),
            (PVXUser.ManagerControl.Philosophy, Texts.Get("UI_TermsFootball", Utils.GetFootball(manager.GetPreferredPlaystyle(true)))),
            (PVXUser.ManagerControl.Youth, Texts.Get("UI_TermsYouth")),
            (PVXUser.ManagerControl.TeamSelection, Texts.Get("UI_TermsSelection")),
        ];
        return string.Join('\n', terms.Where(x => control <= x.Control).Select(x => $"• {x.Words}")
            .Prepend(Texts.Get("ManagerIntDemandIntro")).Append(Say(entry)));
    }

    private static string ExplainTactics(TickerTapeEntry entry)
    {
        var (formation, mentality, defending) = NewTactics.Of(entry);
        return Say(entry, Utils.GetFormationString(formation), Utils.GetMentalityString(mentality), Utils.GetTacticString(defending));
    }

    /// <summary>The speaker, while he has the post for good.</summary>
    private static Staff? GetManager(TickerTapeEntry entry) =>
        entry.GetMsgStaff() is { } manager && Staff.IsReal(manager) && IsOurs(manager) ? manager : null;

    private static bool IsManagerless(Club club) => !Staff.IsReal(club._staffController._allStaff[(int)StaffType.Manager]);
}
