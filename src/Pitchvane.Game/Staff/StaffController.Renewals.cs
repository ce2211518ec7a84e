using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>June: contracts end, are renewed or not, and people retire.</summary>
public sealed partial class StaffController
{
    private const int MostRetirements = 3;

    public void RenegotiateContractsAndDetermineRetirees(bool firstSeason)
    {
        if (IsMyClub)
        {
            EndContractsOfMyClub(firstSeason);
            return;
        }
        for (var i = 0; i < _allStaff.Length; i++)
        {
            if (_allStaff[i] is { IsCaretaker: false, IsYourself: false } staff) Renegotiate(staff, firstSeason);
        }
    }

    private void EndContractsOfMyClub(bool firstSeason)
    {
        var year = DateManager.gameDate.Year;
        var retirements = 0;
        MailManager.ClearMailOfType(MailType.StaffContractsExpiring);
        List<string> gone = [];
        for (var i = 0; i < _allStaff.Length; i++)
        {
            if (_allStaff[i] is not { IsCaretaker: false, IsYourself: false } staff) continue;
            if (staff.GetContractExpiryYear() <= year)
            {
                if (StaysAnotherYear(staff)) continue;
                gone.Add(staff._name);
                LetGo(staff);
            }
            else if (!firstSeason)
            {
                if (_parentClub._lastTier != _parentClub.GetTier(false)) AdjustWageToDivision(staff);
                if (staff._retiring || retirements >= MostRetirements || staff.GetTimeInJob() < 91 || !staff.RetirementRoll())
                    continue;
                staff._retiring = true;
                retirements++;
                MailManager.AddMail(MailType.PersonRetiring, Utils.GetAgentName(staff, false), 7, 0, WantsAttention, staff: staff);
            }
        }
        if (gone.Count > 0)
            MailManager.AddMail(MailType.ContractExpired, MailManager.GetFromMyClubAddress(), 7, 0, WantsAttention,
                fixedString: string.Join(", ", gone));
    }

    /// <summary>
    /// Whom the user has not seen to the club keeps, as any other would, if he likes it here. Specialists, whom the others don't have,
    /// stay for what they earn as long as they are no worse than those who would apply.
    /// </summary>
    private bool StaysAnotherYear(Staff staff)
    {
        if (staff._retiring || !staff.IsStaffMemberAtractedToNewContract()) return false;
        var (role, rating) = (staff.GetStaffRole(true), staff.GetRating());
        if (!IsSupportRole(role))
        {
            if (!Renew(staff, rating, _parentClub.GetClubRating(), Finance._financialHealth, mostYears: 1)) return false;
        }
        else if (rating < GetBaseSupportStaffRating(role) + supportStaffRatingLowerBounds) return false;
        else staff.ExtendContract(1, -1);
        MailManager.AddMail(MailType.ContractRenewalAccepted, MailManager.GetFromMyClubAddress(), 5, 1, Done, staff: staff,
            carries: new ContractTerms(staff._wage, Years: 1));
        return true;
    }

    private void AdjustWageToDivision(Staff staff)
    {
        float wage = staff._wage;
        if (_parentClub.GetTier(false) > _parentClub._lastTier) wage *= _parentClub._lastTier == 1 ? 0.5f : 0.8f;
        else if (staff.GetTimeInJob() >= 61) wage *= _parentClub.GetTier(true) == 1 ? 1.5f : 1.2f;
        staff._wage = (int)Math.Max(Utils.RoundToSignificantFigure(wage), Staff.minStaffWage);
    }

    private void Renegotiate(Staff staff, bool firstSeason)
    {
        int health = Finance._financialHealth, clubRating = _parentClub.GetClubRating(), rating = staff.GetRating();
        if (!firstSeason && staff.GetRemainingContractMonths() <= 12 && rating <= 83 && clubRating - (health + 2) > rating
            && health <= 4 && staff.GetTimeInJob() >= 181)
        {
            Fire(staff, severance: true, retiring: false, firedByBoard: true);
        }
        else if (staff.GetContractExpiryYear() > DateManager.gameDate.Year)
        {
            AdjustRunningContract(staff);
        }
        else if (staff.RetirementRoll())
        {
            Fire(staff, severance: false, retiring: true, firedByBoard: false);
        }
        else if (!Renew(staff, rating, clubRating, health))
        {
            LetGo(staff);
        }
    }

    private void AdjustRunningContract(Staff staff)
    {
        var promoted = _parentClub.GetTier(false) < _parentClub._lastTier;
        var lowest = staff.GetMinimumWage();
        if (!promoted && lowest <= staff._wage) return;
        var wage = GetDefaultWage(staff, false);
        if (wage > lowest && wage > (promoted ? 0.9f : 1) * staff._wage) staff._wage = wage;
        else if (promoted) LetGo(staff);
    }

    /// <summary>False when they part: he has outgrown the club, or it him, or the money is too little.</summary>
    private bool Renew(Staff staff, int rating, int clubRating, int health, int mostYears = 4)
    {
        if (rating >= clubRating + 8 && clubRating <= 84) return false;
        if (rating < clubRating && clubRating - ((health + 1) * 0.5f + 1) > rating) return false;
        var (lowest, highest, cap, years) = rating >= clubRating + 3 ? (1.15f, 1.3f, 1.1f, Rng.Next(0, 100) > 49 ? 4 : 3)
            : rating >= clubRating ? (1.1f, 1.2f, 1.08f, Rng.Next(0, 100) > 49 ? 3 : 2)
            : (1f, 1.1f, 1.05f, 1);
        var basis = (GetDefaultWage(staff, false) + staff._wage) / 2;
        var offer = (int)Utils.RoundToSignificantFigure(Rng.Next(lowest, highest) * basis);
        if (offer <= staff._wage || offer <= staff.GetMinimumWage()) return false;
        staff._wage = (int)Math.Min(offer, staff._wage * cap);
        staff.ExtendContract(Math.Min(years, mostYears), -1);
        return true;
    }

    /// <summary>Whoever has said that this contract is his last keeps his word.</summary>
    private void LetGo(Staff staff) =>
        Fire(staff, severance: false, retiring: staff._retiring || staff.RetirementRoll(), firedByBoard: false);
}
