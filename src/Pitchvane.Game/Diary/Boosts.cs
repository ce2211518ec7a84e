using static Pitchvane.Game.DiaryEvent;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Paid events that begin today, at the full price.</summary>
public static class Boosts
{
    /// <summary>None in June, when everybody is on holiday.</summary>
    public static List<DiaryEvent> GetOffers() => DateManager.gameDate.Month == 6
            || DataManager.CurrentUser is not { diary.thisMonthsDiary: { Count: > 0 } days }
        ? []
        : DiaryManager.GetPotentialEventsForDay(days, DateManager.gameDate, forwardPlanningOnly: false, boostsOnly: true);

    /// <summary>False, and nothing happens, when there are too few coins.</summary>
    public static bool Buy(DiaryEvent activity)
    {
        var user = DataManager.CurrentUser!;
        if (!user.SpendCoins(DiaryManager.GetActivityIAPCost(activity, 0, withDiscount: false))) return false;
        user.diary.SetTodaysEvent(activity, -1);
        Thank(activity, user);
        return true;
    }

    /// <summary>Before they leave; what it was like they tell when they are back.</summary>
    private static void Thank(DiaryEvent activity, PVXUser user)
    {
        if (MyClub is not { } club) return;
        var manager = user.InBoardroom ? club.GetStaffMember(StaffType.Manager) : null;
        switch (activity)
        {
            case squadStaffLuxeryBreak when manager is not null:
                Say(manager, TickerTapePanelType.StaffSquadLuxuryBreak, 2);
                break;
            case squadStaffLuxeryBreak when !user.InBoardroom && club._squadController.GetCaptain() is { } captain:
                Say(captain, TickerTapePanelType.StaffSquadLuxuryBreak, 2);
                break;
            case squadMoraleCamp or squadRecoveryResort:
                if (activity == squadRecoveryResort) user.userMessageData.FitnessCampsThisSeason++;
                if (manager is not null) Say(manager, TickerTapePanelType.ManagerThanksSupport, -1);
                break;
            case squadRehab when club.GetStaffMember(StaffType.Physiotherapist) is { } physio:
                PanelManager.ShowTickerTapeMessage(physio, TickerTapePanelType.SquadRehab, "ButtonOkay", "Physio", 2);
                break;
        }
    }

    private static void Say(Voice speaker, TickerTapePanelType words, int delay) =>
        PanelManager.ShowTickerTapeMessage(speaker, words, null, "ButtonOkay", delay);
}
