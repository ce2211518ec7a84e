/*
 * Answers loan questions as a club with no loans and no right to make them: the counts are 0 and
 * the checks false. Loan, LoanOutPlayer and the retrieving methods have empty bodies, so the
 * counts stay at 0 after them.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class SquadController
{
    [NotYet("lend and borrow players")]
    public int GetAvailableLoanCount() => 0;

    /// <summary>
    /// Independent of GetAvailableLoanCount, though the two agree: no loans available, no loan
    /// allowed.
    /// </summary>
    [NotYet("lend and borrow players")]
    public bool CanLoan() => false;

    [NotYet("lend and borrow players")]
    public bool CanLoanOutPlayer(Player player) => false;

    [NotYet("lend and borrow players")]
    public void Loan(Player loanee, int wagePortion, bool canRecall, bool optionToBuy, int monthExpires)
    {
    }

    [NotYet("lend and borrow players")]
    public void LoanOutPlayer(Player loanee, int reducedWage)
    {
    }

    [NotYet("lend and borrow players")]
    public void RetrieveLoan(Player loanedPlayer, bool earlyRecall)
    {
    }

    [NotYet("lend and borrow players")]
    public void ReturnLoanee(Player loanee)
    {
    }

    [NotYet("lend and borrow players")]
    public void RetrieveLoans(bool endOfSeason)
    {
    }

    [NotYet("lend and borrow players")]
    public void ReregisterLoan(Player loanee)
    {
    }

    [NotYet("lend and borrow players")]
    public void SendLoanToBuyMail(Player forPlayer, Club? parentClub)
    {
    }

    [NotYet("lend and borrow players")]
    public void CheckSquadSizeAndRecallLoanPlayersIfLess18()
    {
    }

    [NotYet("lend and borrow players")]
    public void CheckLoanedPlayersForLongInjuries()
    {
    }

    /// <summary>
    /// False even for a player just passed to LoanOutPlayer, because that call records nothing.
    /// </summary>
    [NotYet("lend and borrow players")]
    public bool IsLoanedOutFromThisClub(Player player) => false;

    [NotYet("lend and borrow players")]
    public int GetNumLoanedPlayers() => 0;
}
