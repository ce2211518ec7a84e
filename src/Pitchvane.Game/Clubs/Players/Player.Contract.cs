using System.Globalization;

namespace Pitchvane.Game;

public partial class Player
{
    public int GetRemainingContractDays() =>
        IsFreeAgent ? 0 : Math.Max((_contractEndDate - DateManager.gameDate).Days, 0);

    public int GetRemainingContractWeeks() => GetRemainingContractDays() / 7;

    public int GetRemainingContractMonths() => GetRemainingContractDays() / 30;

    /// <summary>In days.</summary>
    public int GetTimeInJob() => IsFreeAgent ? -1 : (DateManager.gameDate - _contractStartDate).Days;

    public int GetContractExpiryYear() => _contractEndDate.Year;

    public string GetContractExpiryYearString() => _currentClub == null && !IsScholar
        ? "-"
        : GetContractExpiryYear().ToString(CultureInfo.InvariantCulture);

    /// <summary>With fewer days left than this he no longer talks about a new contract.</summary>
    public int GetDaysToContractDeadline()
    {
        if (_currentClub == null) return 0;
        var rating = GetRoundedOverallRating();
        if (IsAtOurClub && !GetWontRenewContract() && rating < _currentClub.GetClubRating()) return 0;
        return rating + 15 + GetAge();
    }

    public void SetWontRenewContract()
    {
        _wontRenew = true;
        if (MyClub?._currentLeague is { } ours && ours._compID == _currentClub?._currentLeague?._compID)
            SocialMediaNews.NewMessage(new(SocialMediaNewsEntry.EntryType.NewsNoRenew, _currentClub, this));
    }

    public bool GetWontRenewContract() => _wontRenew || _retiring;

    /// <summary>After loading: only the year of the end is saved.</summary>
    public void InitialiseContract()
    {
        if (_contractEnd > 0) _contractEndDate = new DateTime(_contractEnd, 6, 30);
    }

    public void SetContract(DateTime startDate, DateTime endDate)
    {
        _contractStartDate = startDate;
        _contractEndDate = endDate;
        _contractEnd = (short)endDate.Year;
        _wontRenew = _isToLeave = false;
    }

    /// <summary>A signing-on fee below 1 means the usual one.</summary>
    public void ExtendContract(int years, int withAlternateSigningOnFee)
    {
        var wage = ContractWage;
        _contractEndDate = _contractEndDate.AddYears(years);
        _contractEnd = (short)_contractEndDate.Year;
        _wontRenew = _isToLeave = false;
        if (Owner?._financeController is not { } finance) return;
        finance.PayForSignature(wage, years, Utils.GetAgent(this), withAlternateSigningOnFee);
    }

    /// <summary>What so many years more would cost his club; none stand for a mere raise.</summary>
    public PurseChange GetPriceOfSigning(int wage, int years, int signingOnFee = -1)
    {
        var toSign = years > 0 ? Owner?._financeController.GetSignatureCost(wage, years, Utils.GetAgent(this), signingOnFee) ?? 0 : 0;
        return PurseChange.Pay(toSign, wage - ContractWage);
    }

    public Utils.ContractStatus GetContractStatus()
    {
        if (IsScholar) return Utils.ContractStatus.YouthPlayer;
        if (_currentClub == null) return Utils.ContractStatus.FreeAgent;
        if (IsOnLoan()) return Utils.ContractStatus.OnLoan;
        if (IsTransferListed()) return Utils.ContractStatus.TransferListed;
        if (_retiring) return Utils.ContractStatus.Retiring;
        if (_wontRenew || GetRemainingContractDays() < GetDaysToContractDeadline()) return Utils.ContractStatus.WontRenew;
        return GetRemainingContractMonths() < 12 ? Utils.ContractStatus.Expiring : Utils.ContractStatus.UnderContract;
    }
}
