using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Clubs that would like to have the user, and write to him.</summary>
public sealed partial class GameController
{
    private const int daysUntilOthersAsk = 180, daysToAnswer = 4;

    /// <summary>Boards that trust a man as much make others curious, wherever he stands.</summary>
    private const int trusted = 60;

    /// <summary>So many places above what was expected of him bring one offer, two, three.</summary>
    private static readonly int[] placesForOffers = [0, 5, 10];

    /// <summary>His agent asks those who aren't where they should be, in a list so long that only the top of it counts.</summary>
    public void CheckForAgentJobOffers()
    {
        if (DataManager.CurrentUser is not { userRole: not PVXUser.UserRole.Chairman, HasAgent: true } user) return;
        if (user.IsSettlingIn) return;
        var offers = CountAgentOffers(user);
        if (offers == 0) return;
        var clubs = JobSearch.FindReachable().FindAll(IsDisappointed);
        for (var i = 0; i < offers && clubs.Count > 0; i++)
        {
            var club = clubs[Rng.Next(0, clubs.Count > 100 ? clubs.Count / 10 : clubs.Count > 50 ? clubs.Count / 5 : clubs.Count)];
            MailManager.AddMail(MailType.AgentJobOffer, Utils.GetAgentName(user.currentAgent),
                daysToAnswer, mailDelay: 1, DecideNow, club: club);
            clubs.Remove(club);
        }
    }

    /// <summary>A man is worth what he has made of his club; between two clubs, of the last one.</summary>
    private int CountAgentOffers(PVXUser user)
    {
        var lead = _myClub is { _leagueInfo.played: > 0 } club ? club.GetLeadOverExpectation() : user.LastSeasonTargetRankDiff;
        var isTrusted = _myClub is not null && user.userMoraleData.boardConfidenceInYou >= trusted;
        return Math.Max(placesForOffers.Count(x => lead >= x), isTrusted ? 1 : 0);
    }

    /// <summary>Nobody who stands where he should looks for somebody else; least of all the leaders.</summary>
    private static bool IsDisappointed(Club club) => club.GetLeadOverExpectation() < 0;

    /// <summary>A neighbour has thrown out his manager and looks for somebody who knows better.</summary>
    public void CheckForJobOfferAfterErraticSackings()
    {
        if (SettledDirector is not { } user) return;
        var club = PickClub(GetPotentialEmployers(), x => x != _myClub && !user.HasManangedClubInTheLastYear(x)
            && IsDisappointed(x) && x.GetStaffMember(StaffType.Manager) is { IsCaretaker: true });
        OfferJob(MailType.JobEmail2, club, mailDelay: 1);
    }

    public void CheckForJobOfferFromTeamBelowExpectations()
    {
        if (SettledDirector is not { } user) return;
        OfferJob(MailType.JobEmail1, PickClub(GetPotentialEmployers(),
            x => x != _myClub && x._leagueRank > 15 && x._expectedRank < x._leagueRank && !user.HasManangedClubInTheLastYear(x)));
    }

    /// <summary>Whoever did what his board wanted is talked about in the whole country.</summary>
    public void CheckForEndOfSeasonJobOffers(bool targetsReached, bool financesAcceptable)
    {
        if (SettledDirector is not { } user || !targetsReached) return;
        var home = DataManager.Clubs.FindAll(x => x != _myClub && x._countryID == user._prefCountry && x._currentLeague is not null
            && JobSearch.IsNear(x));
        var best = home.Where(x => x._leagueRank > 1 && user.CanApplyForJob(x) && !user.HasManangedClubInTheLastYear(x))
            .MaxBy(x => x.GetClubRating());
        OfferJob(MailType.JobEmail3, best, isBestInLeague: true);
        var stepUp = PickClub(home, x => IsRatedAbout(x, 5) && x != best);
        OfferJob(MailType.JobEmail3, stepUp);
        if (!financesAcceptable) return;
        var rescue = PickClub(home, x => x._financeController.IsWeak && IsRatedAbout(x, 10) && x != best && x != stepUp);
        OfferJob(MailType.JobEmail4, rescue);
        if (_myClub!._currentLeague is null || CompetitionManager.IsInBottomTier(_myClub)) return;
        var funded = PickClub(DataManager.Clubs, x => x._countryID == _myClub._countryID && x._currentLeague is not null
            && x.GetTier(false) == _myClub.GetTier(false) + 1);
        if (funded is null || funded == rescue) return;
        funded.SetUpNewJobWithFunding();
        OfferJob(MailType.JobEmail5, funded);

        bool IsRatedAbout(Club club, int aboveReach) => Math.Abs(club.GetClubRating() - user.MaxRatedJobYouCanApplyFor() - aboveReach) < 1;
    }

    /// <summary>One division up, for whoever does well.</summary>
    public List<Club>? GetPotentialEmployers() => _myClub is { _leagueRank: <= 5 } club
        ? CompetitionManager.GetLeague(club._countryID, Math.Max(club.GetTier(false) - 1, 1))?.GetLeagueTable()
        : null;

    /// <summary>Directors alone are asked, and only after half a year.</summary>
    private PVXUser? SettledDirector => _myClub is not null && DataManager.CurrentUser is { userRole: PVXUser.UserRole.Director } user
        && user.GetTimeInCurrentJob() >= daysUntilOthersAsk ? user : null;

    private static Club? PickClub(List<Club>? clubs, Predicate<Club> fits) =>
        clubs?.FindAll(fits) is { Count: > 0 } found ? found[Rng.Next(0, found.Count)] : null;

    private static void OfferJob(MailType kind, Club? club, int mailDelay = 0, bool isBestInLeague = false)
    {
        if (club is not null)
            MailManager.AddMail(kind, club._clubName, daysToAnswer, mailDelay, DecideNow, club: club,
                carries: new JobOffer(isBestInLeague));
    }
}
