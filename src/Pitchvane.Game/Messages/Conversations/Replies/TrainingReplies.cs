using static Pitchvane.Game.Replies;
using static Pitchvane.Game.StoreManager;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Tactics that are forced on the manager, what the squad trains, and the camps and breaks that are paid for it.</summary>
internal static class TrainingReplies
{
    public static readonly Reply[] Rows =
    [
        new(ManagerForceTacticsDisagree) { Does = Insist },
        new(ManagerTacticsChangeAccept)
        {
            Answers = talk => talk.GetMsgStaff() is not { } manager ? [] :
            [
                ForPoints("ButtonOkay", GetPersuadeManagerChangeTacticsCost(),
                    () => ForcedTactics.Force(manager, TacticsWish.Of(talk))),
            ],
        },
        new(ManagerFocusTraining)
        {
            Answers = _ =>
            [
                FocusesOn("Defending", TrainingFocus.Defending), FocusesOn("Possession", TrainingFocus.Possession),
                FocusesOn("Attacking", TrainingFocus.Attacking), FocusesOn("Finishing", TrainingFocus.Finishing),
            ],
        },
        new(CoachTrainingAmend)
        {
            Answers = talk => [ForPoints("Persuade", GetStandardDirectorsActionCost(), () => AmendTraining(TrainingLoad.Of(talk)))],
            Decline = _ => TickerTapePopUp.UserChanged(),
        },
        new(ManagerSelectionChoice, ManagerSelectionQ) { Does = _ => RestPlayers() },

        Sells(ManagerMoraleLow, PurchaseID.ManagerAwayTrip, _ => default),
        Sells(ManagerRequestFitnessCamp, PurchaseID.FitnessCamp, _ => Talk.InDugout ? MyClub?.GetAssistantManager() : null),
        Sells(ManagerRequestMoraleCamp, PurchaseID.MoraleCamp, talk => talk.GetMsgStaff()),
        Sells(ManagerRequestsLuxuryStay, PurchaseID.LuxuryStay, _ => Talk.InDugout ? MyClub : StaffAt(StaffType.Manager)),
    ];

    private static Reply Sells(TickerTapeEntry.TickerTapePanelType question, PurchaseID product, Func<TickerTapeEntry, Voice> grateful) =>
        new(question) { Accept = talk => Buy(product, grateful(talk)), Costs = _ => GetBasePrice(product) };

    private static void Insist(TickerTapeEntry talk)
    {
        if (talk.GetMsgStaff()?._personality <= Staff.Assertive)
            Say(talk.Voice, ManagerTacticsChangeAccept, "Cancel", "ButtonOkay", carries: TacticsWish.Of(talk));
    }

    private static Answer FocusesOn(Phrase caption, TrainingFocus focus) => Ends(caption, () => Talk.User.TrainingFocus = (int)focus);

    private static void AmendTraining(int intensity)
    {
        Talk.User.TrainAsHardAs(intensity);
        TickerTapePopUp.UserChanged();
    }

    /// <summary>In the next match, and no longer.</summary>
    private static void RestPlayers()
    {
        if (MyClub is null) return;
        Talk.User.userMessageData.OverrideSelectionPref = SquadController.SelectionPreference.RestPlayers;
        Talk.User.isRestForOneMatch = true;
    }

    /// <summary>Somebody says thank you before they leave. What it was like they tell when the diary has them back.</summary>
    private static Outcome Buy(PurchaseID product, Voice grateful)
    {
        if (MyClub is null) return Outcome.Settled;
        return MakeCurrencyPurchase(GetPurchaseData(product)) ? Settle(() => Say(grateful, ManagerThanksSupport)) : NotEnoughCoins;
    }
}
