namespace Pitchvane.Lab;

/// <summary>How somebody comes to another club: by letters that offer one, with an agent who brings them, or by applying.</summary>
internal sealed class CareerLadder(Skill skill, CareerLog log, bool isLoyal = false)
{
    private const int agents = 4, mostAbove = 10;

    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>
    /// The first is one of his own class that is neither to win its league nor to go down; later he takes the best of the job
    /// market that is weaker than what he has lost. Whoever has sense reads what the board asks and what the squad is good for.
    /// </summary>
    public void FindClub()
    {
        var lastRating = DataManager.GetClub(User._playerClubRecords.LastOrDefault()?._clubID ?? PVXUser.OutOfWork)?.GetClubRating() ?? 0;
        List<Club> clubs = User.IsNewcomer
            ? DataManager.Clubs.FindAll(x => x._countryID == User._prefCountry && IsOpen(x) && x._currentLeague!.GetTeamCount() is var teams
                && x._expectedRank > teams / 4 && x._expectedRank < teams * 3 / 4
                && x.GetClubRating() - User.GetRating() is >= 0 and <= mostAbove)
            : JobSearch.Find(JobsScreen_Panel.CareerModeSelection.Standard).FindAll(IsOpen);
        if (skill != Skill.Hopeless && clubs.Exists(IsFair)) clubs = clubs.FindAll(IsFair);
        if (clubs.Count == 0) NewCareer.TakeJob();
        else if (User.IsNewcomer) NewCareer.TakeJob(clubs[Rng.Next(0, clubs.Count)]);
        else NewCareer.TakeJob(clubs.Where(x => x.GetClubRating() < lastRating).MaxBy(x => x.GetClubRating())
            ?? clubs.MinBy(x => x.GetClubRating())!);

        static bool IsFair(Club club) => club.GetJobKindness() != JobKindness.Hard;

        static bool IsOpen(Club club) => User.CanApplyForJob(club) && User.CanTakeJobAtThisStageOfSeason(club)
            && !User.HasManangedClubInTheLastYear(club);
    }

    /// <summary>The best one who can be paid: they are listed by what they are worth.</summary>
    public void FindAgent()
    {
        if (skill != Skill.Good || User.HasAgent) return;
        for (var agent = 0; agent < agents && !User.HasAgent; agent++) StoreManager.HireAgent(agent);
    }

    /// <summary>True when he has gone there. Only a better club is worth the trouble.</summary>
    public bool Consider(Mail offer)
    {
        if (offer.GetClub() is not { } club || MyClub is not { } own) return false;
        var isBetter = club.GetClubRating() > own.GetClubRating();
        if (isBetter) log.Jobs.Call();
        if (!isBetter || skill != Skill.Good || isLoyal) return false;
        var interview = new JobInterview(club, JobInterview.TypeOf(offer), term: 0);
        while (MyClub == own) interview.Accept();
        return true;
    }

    private static Club? MyClub => GameController.Instance?._myClub;
}
