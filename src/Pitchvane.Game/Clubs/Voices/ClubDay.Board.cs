using static Pitchvane.Game.TickerTapeEntry;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>The board looks at the table and the books; a chairman is reminded of empty posts.</summary>
internal sealed partial class ClubDay
{
    private const int fortnight = 14, daysToLeave = 4 * fortnight;

    /// <summary>
    /// Nobody praises the table in the week in which he shakes his head over the last six matches, nor holds it against somebody who has
    /// only just come.
    /// </summary>
    private void JudgeProgress(TickerTapePanelType concerns, TickerTapePanelType pleased, TickerTapePanelType satisfied)
    {
        if (Club.IsInTrouble ? User.HasJustCome : GetPoints(6) is <= 5) return;
        if (Club.IsInTrouble) Tell(Club, concerns);
        else if (Rank == 1 || Rank < Expected - 3) Tell(Club, pleased);
        else if (Club.GetRankDifference() <= 0) Tell(Club, satisfied);
    }

    /// <summary>
    /// Every fortnight somebody complains, and after eight weeks the manager would rather go; he says so a fortnight before.
    /// </summary>
    private void WatchKeyPosts()
    {
        if (!IsChairman) return;
        var empty = Manager is { IsCaretaker: false } ? Club._staffController.GetNumKeyStaffRolesUnfilled() : 0;
        if (empty == 0)
        {
            Story.DaysWithoutKeyStaff = 0;
            return;
        }
        var days = ++Story.DaysWithoutKeyStaff;
        if (days % daysToLeave == 0)
        {
            Tell(Manager, ManagerQuitsNoStaff);
            return;
        }
        if (days % fortnight != 0) return;
        var left = daysToLeave - days % daysToLeave;
        if (days % 28 != 0) Tell(Manager, KeyStaffInPlace, left == fortnight ? new LastDay(Today.AddDays(left)) : null);
        else if (IsSeasonLive && (!Staff.IsReal(Assistant) || !Staff.IsReal(Coach))) Tell(Squad.GetCaptain(), KeyStaffNotInPlacePlayer);
        MoraleManager.AdjustAllStaffMoraleByPercentage(Club, -2 * empty);
        MoraleManager.AdjustAllPlayersMoraleByPrecentage(Club, -2 * empty);
        MoraleManager.UpdateFansConfidenceInYou(-2 * empty);
    }

    /// <summary>Before a window closes the board wants to see its money again, if need be by a sale of its own.</summary>
    private void WatchBudgets()
    {
        if (Story.DaysOverTransferBudget < 1) return;
        if (Today is { DayOfWeek: DayOfWeek.Monday, Month: August, Day: <= 7 })
        {
            Ask(Club, OverBudgetAvailableFunds, "ButtonOkay", "Finances");
            return;
        }
        if (!TransferMarket.IsOpen()) return;
        var (inSummer, days) = (TransferMarket.IsSummerWindow(), TransferMarket.GetDaysLeftOfTransferWindow());
        if (inSummer && days == 7) LoseFaith();
        if (days <= (inSummer ? 4 : 2) && Money.ShouldForceSell()) Club.ForceSellPlayer();
    }

    private void LoseFaith()
    {
        // A coach does not sign the cheques.
        var isCoach = User.userRole == PVXUser.UserRole.Coach;
        MoraleManager.UpdateBoardConfidenceInYou(isCoach ? -10 : -25);
        MoraleManager.UpdateBoardConfidenceInFinances(isCoach ? -15 : -25);
        Ask(Club, OverBudgetAvailableFunds2, "ButtonOkay", "Finances");
    }

    private void WorryAboutMoney()
    {
        if (Money.GetFinancialConfidence() <= poorFinances) Ask(Club, BoardFinancespoor, "ButtonOkay", "Raise Finance");
    }
}
