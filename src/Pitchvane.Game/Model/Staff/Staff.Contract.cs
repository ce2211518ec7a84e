/*
 * Keeps a staff member's contract as plain fields and answers questions about it. The start date,
 * expiry, won't-renew and retiring members work on the fields declared with the class. The members
 * marked NotYet read no field: they return a fixed value or leave the object unchanged, so their
 * answers do not follow the stored dates.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    [NotYet("contracts, severance and retirement of staff")]
    public void InitialiseContract() { }

    [NotYet("contracts, severance and retirement of staff")]
    public void SetContract(DateTime startDate, DateTime endDate) { }

    /// <summary>
    /// Reads the DateTime field, which is separate from the text in _contractStart; setting one
    /// does not update the other.
    /// </summary>
    public DateTime ContractStartDate() => _contractStartDate;

    public DateTime GetContractExpiry() => _contractEndDate;

    /// <summary>
    /// Taken from _contractEndDate, not from the ushort _contractEnd. A date that was never
    /// assigned is DateTime's default, so the year is then 1.
    /// </summary>
    public int GetContractExpiryYear() => _contractEndDate.Year;

    /// <summary>
    /// The text getters return a dash whatever the dates are, so the result must not be parsed as a
    /// year or a date.
    /// </summary>
    [NotYet("contracts, severance and retirement of staff")]
    public string GetContractExpiryYearString() => "-";

    [NotYet("contracts, severance and retirement of staff")]
    public string GetContractExpiryDateString() => "-";

    [NotYet("contracts, severance and retirement of staff")]
    public string GetContractExpiryMonthYearString() => "-";

    [NotYet("contracts, severance and retirement of staff")]
    public string GetContractStartDateString() => "-";

    /// <summary>
    /// Returns -1, unlike the remaining-time getters below, which return 0; a caller that adds up
    /// or averages the days has to allow for the negative value.
    /// </summary>
    [NotYet("contracts, severance and retirement of staff")]
    public int GetTimeInJob() => -1;

    [NotYet("contracts, severance and retirement of staff")]
    public int GetRemainingContractDays() => 0;

    [NotYet("contracts, severance and retirement of staff")]
    public int GetRemainingContract() => 0;

    [NotYet("contracts, severance and retirement of staff")]
    public int GetRemainingContractMonths() => 0;

    [NotYet("contracts, severance and retirement of staff")]
    public int GetDaysToContractDeadline() => 0;

    /// <summary>
    /// Does not look at _clubID or _currentClub, so a member with a club gets FreeAgent too.
    /// </summary>
    [NotYet("contracts, severance and retirement of staff")]
    public Utils.ContractStatus GetContractStatus() => Utils.ContractStatus.FreeAgent;

    [NotYet("contracts, severance and retirement of staff")]
    public string GetContractStatusString() => "";

    [NotYet("contracts, severance and retirement of staff")]
    public void SetWontRenewContract() { }

    public bool GetWontRenewContract() => _wontRenew;

    /// <summary>
    /// Changes the flag alone: the contract dates, the club and the controller's slot stay as they
    /// are.
    /// </summary>
    public void SetRetiring(bool retiring) => _retiring = retiring;

    public bool IsRetiring() => _retiring;

    [NotYet("contracts, severance and retirement of staff")]
    public void ExtendContract(int years, int withAlternateSigningOnFee) { }

    /// <summary>
    /// StaffController.GetDefaultSeverence passes its caller on to this method, so a change here
    /// shows in both.
    /// </summary>
    [NotYet("contracts, severance and retirement of staff")]
    public int GetDefaultSeverence() => 0;

    [NotYet("contracts, severance and retirement of staff")]
    public int GetChanceOfStaffBeingPoached() => -1;

    [NotYet("contracts, severance and retirement of staff")]
    public bool RetirementRoll() => false;

    [NotYet("contracts, severance and retirement of staff")]
    public void Retire() { }
}
