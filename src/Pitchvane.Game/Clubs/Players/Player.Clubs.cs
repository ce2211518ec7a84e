namespace Pitchvane.Game;

public partial class Player
{
    public enum ClubApproachResponse { NotInterested, Interested, Persuadable }

    /// <summary>He looks for a club.</summary>
    public bool IsFreeAgent => _clubID == Club.FREE_AGENT;

    /// <summary>He learns at the user's academy.</summary>
    public bool IsScholar => _clubID <= YouthManager.SecondYearClubID;

    /// <summary>1 or 2.</summary>
    public int? ScholarYear => !IsScholar ? null : _clubID == YouthManager.FirstYearClubID ? 1 : 2;

    /// <summary>His career is over; the record waits to become somebody new.</summary>
    public bool IsRetired => _clubID is >= Club.JustRetired and <= 0;

    /// <summary>Nobody counts further than four.</summary>
    public int? SeasonsRetired => IsRetired ? _clubID - Club.JustRetired : null;

    /// <summary>Paid to play, or looking for a club that does.</summary>
    public bool IsProfessional => _clubID > 0;

    /// <summary>The user's academy was his last club.</summary>
    public bool WasScholar => _lastClubID == YouthManager.SecondYearClubID;

    /// <summary>The club that he has his contract with, also while he plays for another.</summary>
    public Club? Owner => IsOnLoan() ? DataManager.GetClub(_lastClubID) : _currentClub;

    private bool IsAtOurClub => _currentClub != null && _currentClub == MyClub;

    private bool IsLentByUs => MyClub?._squadController.IsLoanedOutFromThisClub(this) == true;

    /// <summary>Without a club he becomes a free agent.</summary>
    public void SetClub(Club? club)
    {
        if (IsScholar) YouthManager.RemoveYouth(this);
        if (club == null)
        {
            _lastClubID = _clubID;
            _clubID = Club.FREE_AGENT;
            _morale = Rng.Next(40, 61);
            _wage = 0;
        }
        else
        {
            if (!IsFreeAgent && _clubID != club._clubID) _lastClubID = _clubID;
            _clubID = club._clubID;
        }
        _currentClub = club;
    }

    public void SetAsUserYouth(int scholarYear) =>
        _clubID = scholarYear == 1 ? YouthManager.FirstYearClubID : YouthManager.SecondYearClubID;

    /// <summary>Another season since he retired.</summary>
    public void IncrementClubID()
    {
        if (IsRetired && _clubID < 0) _clubID++;
    }

    /// <summary>How much a club draws him, on the scale of ratings.</summary>
    public float GetAttractiveness(Club? club)
    {
        if (club == null) return 0;
        var age = GetAge();
        var value = club.GetClubAttractiveness() + age switch
        {
            >= 30 => (age - 29) / 3,
            <= 27 => (age - 28) / 5,
            _ => 0,
        };
        var tier = club.GetTier(true);
        if (_currentClub?._currentLeague != null && club._currentLeague != null)
            value += Math.Max(_currentClub.GetTier(true) - tier, 0) * 4;
        var home = (_currentClub?._countryID == club._countryID ? 1 : 0) + (_countryID == club._countryID ? 1.5f : 0);
        if (home == 0) home = -2;
        return value + (tier == 1 ? home / 2 : home);
    }

    public ClubApproachResponse GetApproachResponsForRole(Club? interestedClub)
    {
        if (interestedClub == null || DataManager.CurrentUser is not { } user) return ClubApproachResponse.NotInterested;
        var returning = _lastClubID == interestedClub._clubID;
        if (IsRetired || IsTransferLocked() || (IsFreeAgent && returning && !_optionToBuy)) return ClubApproachResponse.NotInterested;
        if (interestedClub == MyClub && TransferMarket.HasPlayerBeenSoldByUsThisSeason(this)) return ClubApproachResponse.NotInterested;
        float attractiveness = GetAttractiveness(interestedClub), wanted = GetRoundedOverllRatingWithPotential();
        if (attractiveness >= wanted || (returning && _optionToBuy)) return ClubApproachResponse.Interested;
        if (interestedClub == MyClub && user.HasPaidToApproachPlayerStaff(_pID))
            return ClubApproachResponse.Interested;
        return attractiveness + 2.5f >= wanted ? ClubApproachResponse.Persuadable : ClubApproachResponse.NotInterested;
    }

    /// <summary>Whether he would sign a new contract with the user.</summary>
    public bool IsPlayerAttractedToNewContract() => MyClub is { } myClub
        && (IsAtOurClub || IsLentByUs)
        && DataManager.CurrentUser != null && !_wontRenew && _morale >= 20
        && myClub.GetStaffMember(StaffType.Manager) != null
        && GetAttractiveness(myClub) + 5 >= GetRoundedOverllRatingWithPotential();

    public bool IsPlayerLoanable() => _currentClub != null && !IsOnLoan()
        && (_squadStatus == SquadStatus.Prospects || (IsTransferListed() && GetRemainingContractDays() < 365));

    public bool IsPlayerLoanableByClub(Club? interestedClub, bool includeUnlistedProspects) => interestedClub != null
        && IsPlayerLoanable() && (includeUnlistedProspects || IsTransferListed())
        && TransferMarket.IsOpen() && DataManager.CurrentUser != null
        && WouldGoOnLoanTo(interestedClub);

    public bool WouldGoOnLoanTo(Club club) => GetAttractiveness(club) + 2.5f >= GetRoundedOverallRating();

    /// <summary>His club could spare him when the next window opens.</summary>
    public bool CanSoonBeLent()
    {
        EnsureSquadStatus();
        return IsPlayerLoanable() && !IsTransferLocked();
    }

    public DateTime GetLoanExpiryDate() => GetLoanExpiryDate(_loanExpiryMonth);

    /// <summary>The last day of a loan until this month. At the end of a season everybody leaves before June.</summary>
    public static DateTime GetLoanExpiryDate(int month)
    {
        var seasonEnd = DateManager.GetEndOfSeasonDate();
        if (month == 0 || month == seasonEnd.Month) return new DateTime(seasonEnd.Year, 5, 31);
        var today = DateManager.gameDate;
        var year = today.Year + (month < today.Month ? 1 : 0);
        return new DateTime(year, month, DateTime.DaysInMonth(year, month));
    }
}
