using static Pitchvane.Game.Replies;
using static Pitchvane.Game.StoreManager;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Tactics that are forced on the manager, what the squad trains, and the camps and breaks that are paid for it.</summary>
internal static class TrainingReplies
{
    private const int agreeable = 4;

    public static readonly Reply[] Rows =
    [
        new(ManagerForceTacticsDisagree) { Does = Insist },
        new(ManagerTacticsChangeAccept) { Accept = (talk, _) => ForcedTactics.Buy(talk.GetMsgStaff(), talk.param1) },
        new(ManagerFocusTraining) { Accept = (_, answer) => Settle(() => Talk.User.TrainingFocus = answer + 1) },
        new(CoachTrainingAmend) { Accept = (talk, _) => AmendTraining(talk.param1), Decline = _ => TickerTapePopUp.UserChanged() },
        new(ManagerSelectionChoice, ManagerSelectionQ) { Does = _ => RestPlayers() },

        new(ManagerMoraleLow) { Accept = (_, _) => Buy(PurchaseID.ManagerAwayTrip) },
        new(ManagerRequestFitnessCamp) { Accept = (_, _) => Buy(PurchaseID.FitnessCamp, Talk.InDugout ? MyClub?.GetAssistantManager() : null) },
        new(ManagerRequestMoraleCamp) { Accept = (talk, _) => Buy(PurchaseID.MoraleCamp, talk.GetMsgStaff()) },
        new(ManagerRequestsLuxuryStay)
            { Accept = (_, _) => Buy(PurchaseID.LuxuryStay, Talk.InDugout ? MyClub : StaffAt(StaffType.Manager)) },
    ];

    private static void Insist(TickerTapeEntry talk)
    {
        if (talk.GetMsgStaff()?._personality <= agreeable)
            Say(talk.Voice, ManagerTacticsChangeAccept, "Cancel", "ButtonOkay", param1: talk.param1, param2: talk.param2, param3: talk.param3);
    }

    private static Outcome AmendTraining(int intensity) => ForPoints(GetStandardDirectorsActionCost(), () =>
    {
        Talk.User.trainingIntensity = intensity;
        TickerTapePopUp.UserChanged();
        return Outcome.Settled;
    });

    private static void RestPlayers()
    {
        if (MyClub is not null) Talk.User.userMessageData.OverrideSelectionPref = SquadController.SelectionPreference.RestPlayers;
    }

    /// <summary>Somebody says thank you before they leave. What it was like they tell when the diary has them back.</summary>
    private static Outcome Buy(PurchaseID product, Voice grateful = default)
    {
        if (MyClub is null) return Outcome.Settled;
        return MakeCurrencyPurchase(GetPurchaseData(product)) ? Settle(() => Say(grateful, ManagerThanksSupport)) : NotEnoughCoins;
    }
}
