using static Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Game;

public sealed partial class Newspaper
{
    /// <summary>The face of whoever the story is about; when he is gone, the face that stands for the club.</summary>
    public void SetAvatar(Avatar face)
    {
        var isFound = Kind switch
        {
            YouAppointed or (>= ContractTwoYearDeal and <= LeaveClubToJoinClub) or ContractNewDealYou
                or (>= YouJobReject and <= FansWantYouSacked)
                or (>= TargetsWillBeHit and <= NoManagerHired) => ShowUser(face),
            NewSigningFans1 or NewSigningFans3 or PlayerSold or YouthPlayerPromoted or BigSigning or MajorRenewalPlayer
                or LoanSigningPermanent or FansTurnOn or CriticisesTeammates or ManagerPraisesImpressive or FansUnhappyWithLazy
                or TournamentWin or PlayerRumour => ShowInKit(face, Topic.Player),
            TicketPricesChange or (>= NewAcademyFacilitiesOpen and <= FansUnhappyWithTicketAvailability) or NewBoard or NewStadiumPlanned =>
                ShowBoard(face),
            Managersacked1 or Managersacked3 or Managerleaves or TopTierManagerSacked or ManagerResigns or MajorRenewalStaff
                or SackedManagerMoreTime or ManagertoLeave or StaffSign or PlayerJoinsStaff or VoteConfidence => Show(face, Topic.Member),
            ManagerAdmitsWeInDogFight or ManagerAdmitsRelegationFears or GoodCulture or PoorCulture =>
                IsManagerQuoted ? Show(face, Manager)
                : ShowInKit(face, Squad?.GetLastMatchSpokesman(true)),
            TeamWinsCups or TeamwinsLeague => Show(face, ManagerOf(Topic.Club)),
            MajorSponorshipDeal => Show(face, MyClub?.GetStaffMember(StaffType.CommercialManager)),
            NewsHeadlineScoreWin or NewsHeadlineScoreLose => ShowInKit(face, Topic.Hero),
            Win or Draw or Loss => ShowInKit(face, Interviewee),
            (>= PlayersToBlame and <= FansDeserveMore) or HailsTheManagerAndThePlayers =>
                ShowInKit(face, Squad?.GetLastMatchSpokesman(true)),
            (>= StillMoreToCome and <= FansSupportAmazing) or ManagementAndPlayersFocused =>
                ShowInKit(face, Squad?.GetLastMatchSpokesman(false)),
            PersonOneMoreYear or PersonRetires => Topic.WhoRetires is { Member: { } member }
                ? Show(face, member)
                : ShowRetiring(face, Topic.WhoRetires.Player),
            _ => Show(face, Manager),
        };
        if (!isFound && !Show(face, Manager)) ShowBoard(face);
        if (PageMoods.All.TryGetValue(Kind, out var mood)) face.Feel(mood);
    }

    /// <summary>One of the best 25 managers of the world, who has something to say inside; null in a world without any.</summary>
    public static Staff? GetRandomInterview()
    {
        var best = DataManager.Staffs.Where(x => !x.IsRetired && x.GetStaffType() == StaffType.Manager)
            .OrderByDescending(x => x.GetRatingForRole(StaffType.Manager)).Take(25).ToList();
        return best.Count == 0 ? null : best[Math.Min(Rng.Show.Next(0, 25), best.Count - 1)];
    }

    private static bool Show(Avatar face, Staff? staff)
    {
        if (staff is not null) face.SetFromStaff(staff);
        return staff is not null;
    }

    private static bool ShowInKit(Avatar face, Player? player)
    {
        if (player?._currentClub is null) return false;
        face.Show(Person.Of(player));
        return true;
    }

    /// <summary>Whoever has stopped playing is remembered in the shirt of his last club.</summary>
    private static bool ShowRetiring(Avatar face, Player? player)
    {
        if (player is null || player._currentClub is not null) return ShowInKit(face, player);
        face.Show(Person.Of(player));
        if (DataManager.GetClub(player._lastClubID) is { Colours: var (first, second) } club)
            face.SetPlayerClothes(club._kitStyle + 1, first, second);
        return true;
    }

    private static bool ShowUser(Avatar face)
    {
        face.Show(Person.Of(User));
        return true;
    }

    private static bool ShowBoard(Avatar face)
    {
        if (MyClub is { } club) face.Show(BoardMember.ChairmanOf(club).Person);
        else face.SetNullAvatar();
        return true;
    }
}
