namespace Pitchvane.Game;

public sealed partial class StaffController
{
    /// <summary>Finds a club without a manager that goes after the user's. False when there is none.</summary>
    public bool FindPoacherForManagerOrSetWontRenew(Staff? manager)
    {
        if (manager?._currentClub is not { } club || manager._position != StaffType.Manager) return false;
        int rating = manager.GetRating();
        var region = Utils.GetRegionFromCountry(club._countryID);
        var poachers = FindClubsWithoutManager(x => x._countryID == club._countryID);
        if (poachers.Count == 0) poachers = FindClubsWithoutManager(x => Utils.GetRegionFromCountry(x._countryID) == region);
        if (poachers.Count == 0) return false;

        var poacher = poachers[Rng.Next(0, poachers.Count)];
        var request = StaffTransferMarket.DoesRequestExistForClub(poacher, StaffType.Manager);
        var urgency = request == null ? 1 : 1 + Math.Min(request._totalDays / 3f * 0.05f, 1.6f);
        var wage = GetWageOffer(manager, StaffType.Manager);
        var ahead = (int)manager.GetRatingForRole(StaffType.Manager) - poacher.GetClubRating();
        var fee = (Math.Min(manager.GetRemainingContract(), 104) + 10) * (int)((ahead * 0.05f + 1) * wage) / 2;
        if (StaffTransferMarket.FileClubOffer(manager, poacher, request, StaffType.Manager, (int)(urgency * wage),
                (int)(urgency * Math.Max(5 * wage, fee))))
        {
            if (request != null) request._stage = TransferStage.OfferMade;
        }
        else
        {
            request?.SearchAgainWithout(manager);
        }
        return true;

        List<Club> FindClubsWithoutManager(Predicate<Club> isNear) => DataManager.Clubs.FindAll(x =>
            isNear(x) && x.GetClubRating() >= rating && x.GetClubRating() <= rating + 6
            && !Staff.IsReal(x._staffController.GetStaffMember(StaffType.Manager)));
    }
}
