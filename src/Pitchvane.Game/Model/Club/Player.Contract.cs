/*
 * Exposes the stored contract start date and answers the other contract questions with constants.
 * Only ContractStartDate reads player state. The methods that take dates or terms have empty
 * bodies, so no call order among them changes a later answer.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    /// <summary>
    /// Read-only view of _contractStartDate; SetContract and InitialiseContract leave that field as
    /// it was.
    /// </summary>
    public DateTime ContractStartDate => _contractStartDate;

    [NotYet("keep a player's contract")]
    public int GetRemainingContractDays() => 0;

    [NotYet("keep a player's contract")]
    public int GetRemainingContractWeeks() => 0;

    [NotYet("keep a player's contract")]
    public int GetRemainingContractMonths() => 0;

    [NotYet("keep a player's contract")]
    public int GetTimeInJob() => 0;

    /// <summary>
    /// The default DateTime is 1 January of year 1, so it compares as earlier than any real
    /// contract date.
    /// </summary>
    [NotYet("keep a player's contract")]
    public DateTime GetContractExpiry() => default;

    /// <summary>
    /// Not derived from GetContractExpiry: this gives 0, while the Year of that date is 1.
    /// </summary>
    [NotYet("keep a player's contract")]
    public int GetContractExpiryYear() => 0;

    [NotYet("keep a player's contract")]
    public string GetContractExpiryYearString() => "";

    [NotYet("keep a player's contract")]
    public int GetDaysToContractDeadline() => 0;

    [NotYet("keep a player's contract")]
    public void SetWontRenewContract()
    {
    }

    [NotYet("keep a player's contract")]
    public bool GetWontRenewContract() => false;

    [NotYet("keep a player's contract")]
    public void InitialiseContract()
    {
    }

    [NotYet("keep a player's contract")]
    public void SetContract(DateTime startDate, DateTime endDate)
    {
    }

    [NotYet("keep a player's contract")]
    public void RandomizeInitialContractExpiry(int earliest, int latest)
    {
    }

    [NotYet("keep a player's contract")]
    public void ExtendContract(int years, int withAlternateSigningOnFee)
    {
    }

    [NotYet("keep a player's contract")]
    public Utils.ContractStatus GetContractStatus() => default;

    [NotYet("keep a player's contract")]
    public string GetContractStatusString() => "";
}
