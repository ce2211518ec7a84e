namespace Pitchvane.Game;

public sealed partial class StaffController
{
    /// <summary>Takes a staff member out of the club, with or without severance, into retirement or the open market.</summary>
    public void Fire(Staff? firee, bool severance, bool retiring, bool firedByBoard) =>
        Leave(firee, severance, retiring, firedByBoard, joinsOtherClub: false);

    private void Leave(Staff? firee, bool severance, bool retiring, bool firedByBoard, bool joinsOtherClub)
    {
        if (firee == null) return;
        var departure = new Departure(firee, severance, retiring, firedByBoard);
        var mine = IsMyClub && firee._currentClub == _parentClub;
        EmptySlot(departure);
        if (mine && retiring && !severance && departure.Years > (departure.Role == StaffType.Manager ? 2 : 6))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.PersonRetires, PageTopic.Retiree(firee, departure.Years));
        if (!joinsOtherClub && (retiring || firee.GetAge() > 65)) firee.Retire();

        if (mine)
        {
            OnMyClubLost(departure);
            if (IsSupportRole(departure.Role))
            {
                if (!joinsOtherClub) DataManager.Staffs.Remove(firee);
                GenerateApplicantsForSupportStaffRole(departure.Role, true, 6);
                _parentClub.UpdateStaffRating();
                return;
            }
        }
        else if (departure is { Sacked: true, Retiring: false, Role: StaffType.Manager }
            && _parentClub.GetTier(true) == 1 && Newspaper.Covers(_parentClub))
        {
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.TopTierManagerSacked, new(firee, _parentClub));
        }
        TellTheLeague(departure);
        _parentClub.UpdateStaffRating();
    }

    private void EmptySlot(Departure departure)
    {
        var index = Array.IndexOf(_allStaff, departure.Firee);
        if (index < 0) return;
        if (departure.Severance) Finance.PaySeverance(departure.Firee.GetDefaultSeverence());
        departure.Firee.SetClub(null);
        _allStaff[index] = null;
        if (ShouldHireCaretaker((StaffType)index))
            _allStaff[index] = CreateCaretaker((StaffType)index);
    }

    private void TellTheLeague(Departure departure)
    {
        if (!IsInMyLeague(_parentClub) || (departure.Sacked && departure.Role != StaffType.Manager)) return;
        var kind = departure.Sacked
            ? SocialMediaNewsEntry.EntryType.NewsBarManagerSacked
            : SocialMediaNewsEntry.EntryType.NewsBarStaffLeft;
        SocialMediaNews.NewMessage(new(kind, _parentClub, staff: departure.Firee) { Post = (departure.Role, 0) });
    }

    /// <summary>Somebody's leaving, with what can only be told while he still holds his post.</summary>
    private readonly struct Departure(Staff firee, bool severance, bool retiring, bool firedByBoard)
    {
        public Staff Firee { get; } = firee;
        public bool Severance { get; } = severance;
        public bool Retiring { get; } = retiring;
        public bool FiredByBoard { get; } = firedByBoard;
        public bool Sacked => Severance || FiredByBoard;
        public StaffType Role { get; } = firee._position;
        public int Rating { get; } = firee.GetRating();
        public int Years { get; } = (int)MathF.Round(firee.GetTimeInJob() / 365f);
        public bool WouldNotRenew { get; } = firee._retiring || firee._wontRenew || firee.IsPastContractDeadline();
    }
}
