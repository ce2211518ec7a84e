using System.Globalization;
using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

public sealed partial class Staff
{
    private const string DateForm = "M/d/yyyy";

    /// <summary>Rebuilds the dates from what is saved: contracts end on 30 June.</summary>
    public void InitialiseContract()
    {
        if (!DateTime.TryParseExact(_contractStart, DateForm, CultureInfo.InvariantCulture, default, out _contractStartDate))
            _contractStartDate = default;
        _contractEndDate = _contractEnd is 0 or > 9999 ? new DateTime(2001, 6, 30) : new DateTime(_contractEnd, 6, 30);
    }

    public void SetContract(DateTime startDate, DateTime endDate)
    {
        _contractStartDate = startDate;
        _contractEndDate = endDate;
        _contractStart = startDate.ToString(DateForm, CultureInfo.InvariantCulture);
        _contractEnd = (ushort)endDate.Year;
        _wontRenew = false;
    }

    public int GetContractExpiryYear() => _contractEndDate.Year;

    public string GetContractExpiryYearString() => _currentClub == null || _contractEndDate.Year < 2
        ? "-"
        : _contractEndDate.Year.ToString(CultureInfo.InvariantCulture);

    public string GetContractExpiryMonthYearString() => WithClub(_contractEndDate, "MMMM yyyy");

    public string GetContractStartDateString()
    {
        if (_currentClub != null && _contractStartDate == default) _contractStartDate = new DateTime(2017, 6, 7);
        return WithClub(_contractStartDate, DateForm);
    }

    /// <summary>Days since he signed; -1 out of work.</summary>
    public int GetTimeInJob() => IsFreeAgent ? -1 : (DateManager.gameDate - _contractStartDate).Days;

    public int GetRemainingContractDays() =>
        IsFreeAgent ? 0 : Math.Max((_contractEndDate - DateManager.gameDate).Days, 0);

    /// <summary>Weeks.</summary>
    public int GetRemainingContract() => GetRemainingContractDays() / 7;

    public int GetRemainingContractMonths() => GetRemainingContractDays() / 30;

    /// <summary>How many days before the end of his contract one of the user's staff makes up his mind to go.</summary>
    public int GetDaysToContractDeadline() => _rating + GetAge() - 20;

    public Utils.ContractStatus GetContractStatus()
    {
        if (_currentClub == null) return Utils.ContractStatus.FreeAgent;
        if (_retiring) return Utils.ContractStatus.Retiring;
        var isMine = !IsYourself && _currentClub == MyClub;
        if (_wontRenew || (isMine && IsPastContractDeadline()))
            return Utils.ContractStatus.WontRenew;
        return GetRemainingContractMonths() < 12 ? Utils.ContractStatus.Expiring : Utils.ContractStatus.UnderContract;
    }

    public void SetWontRenewContract()
    {
        _wontRenew = true;
        var league = MyClub?._currentLeague;
        if (league != null && _currentClub?._currentLeague == league)
            SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsNoRenew, _currentClub, staff: this));
    }

    /// <summary>Adds years; a signing-on fee below 1 means the usual one.</summary>
    public void ExtendContract(int years, int withAlternateSigningOnFee)
    {
        _contractEndDate = _contractEndDate.AddYears(years);
        _contractEnd = (ushort)_contractEndDate.Year;
        _wontRenew = false;
        if (_currentClub == null) return;
        var finance = _currentClub._financeController;
        finance.PayForSignature(_wage, years, Utils.GetAgent(this), withAlternateSigningOnFee);
    }

    /// <summary>What so many years more would cost his club.</summary>
    public PurseChange GetPriceOfSigning(int wage, int years, int signingOnFee = -1) => PurseChange.Pay(
        _currentClub?._financeController.GetSignatureCost(wage, years, Utils.GetAgent(this), signingOnFee) ?? 0, wage - _wage);

    /// <summary>What his club pays when it fires him.</summary>
    public int GetDefaultSeverence()
    {
        if (GetRemainingContractDays() < 31) return 0;
        float severance = GetRemainingContract() * _wage;
        if (_position != StaffType.Manager) severance *= Math.Max(morale / 100, 0.25f);
        if (StaffController.IsSupportRole(GetStaffRole(true))) severance *= 0.75f;
        return (int)Utils.RoundSeverence(severance);
    }

    /// <summary>How likely another club lures him away when his contract runs out; -1 when none will.</summary>
    public int GetChanceOfStaffBeingPoached()
    {
        if (_currentClub == null || GetContractStatus() != Utils.ContractStatus.Expiring) return -1;
        int rank = _currentClub._leagueRank, ahead = _currentClub._expectedRank - rank;
        if (ahead <= 0) return -1;
        return Math.Min(ahead * 10, 60) + (rank is >= 1 and <= 6 ? 30 / rank : 0)
            + (int)(DataManager.UserMoraleData()?.boardConfidenceInManager ?? 0);
    }

    /// <summary>From 56 on every year may be the last.</summary>
    public bool RetirementRoll()
    {
        var age = GetAge();
        return age > 55 && Rng.Next(0, 100) < 9 * age - 495;
    }

    /// <summary>Ends his career. The caller empties his post.</summary>
    public void Retire()
    {
        MailManager.ClearMailForStaff(MailType.NewContractOfferConfirmed, this);
        _currentClub = null;
        _retiring = false;
        _clubID = Club.JustRetired;
        DataManager.StaffRetired(this);
    }

    internal bool IsPastContractDeadline() => GetRemainingContractDays() < GetDaysToContractDeadline();

    private string WithClub(DateTime date, string form) =>
        _currentClub == null ? "-" : date.ToString(form, CultureInfo.InvariantCulture);
}
