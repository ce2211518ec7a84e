namespace Pitchvane.Game;

/// <summary>
/// What the user's side lacked in the match that has just ended. All of it weakens what his men can do, by the same rules by which
/// they played, so one can be set against the other.
/// </summary>
internal static class MatchCosts
{
    /// <summary>Whoever is no weaker by that than his opponent has nothing to mend.</summary>
    private const float least = 0.005f;

    /// <summary>One per cent more of what was trained decides no match.</summary>
    private const float clearLead = 0.02f;

    /// <summary>From here on a figure beside another explains something: points of a rating, and per cent of strength.</summary>
    private const int clearlyBetter = 2, clearlyFresher = 5;

    private const int muchWeaker = 5;

    /// <summary>The worst first; a side that could have been better is no proof that the others were.</summary>
    public static List<Shortfall> Of(Club ours, Club theirs)
    {
        List<(float Cost, Shortfall Shortfall)> all =
        [
            WeighPreparation(ours), WeighLegs(ours, theirs), WeighPlaces(ours), WeighStyle(ours), WeighChoice(ours),
            WeighQuality(ours, theirs),
        ];
        return [.. all.Where(x => x.Cost >= least).OrderByDescending(x => x.Cost).Select(x => x.Shortfall)];
    }

    /// <summary>Whoever is taught by somebody much weaker than himself learns little, whatever he trains.</summary>
    private static (float, Shortfall) WeighPreparation(Club club)
    {
        var diary = DataManager.CurrentUser!.diary;
        var known = TacticTraining.Tactics.Average(diary.GetTaticalEffectivnessForEvent);
        var theirs = TacticTraining.Tactics.Average(Club.GetAITacticsAndTacticalEffectiveness);
        return (theirs - known < clearLead ? 0 : theirs - known,
            club.GetStaffMember(StaffType.HeadCoach) is { } coach && coach.GetRating() + muchWeaker <= club.GetClubRating()
                ? new(Weakness.HeadCoach, (int)coach.GetRating(), club.GetClubRating())
                : new(Weakness.Preparation, Percent(known), Percent(theirs)));
    }

    /// <summary>They tire from the first minute on, so half of what is gone at the end was gone on average.</summary>
    private static (float, Shortfall) WeighLegs(Club ours, Club theirs)
    {
        var (men, opponents) = (StartersOf(ours), StartersOf(theirs));
        var (left, against) = ((int)Mean(men, x => x.Condition), (int)Mean(opponents, x => x.Condition));
        return (against - left < clearlyFresher ? 0 : (Mean(men, x => x.GetTiredness()) - Mean(opponents, x => x.GetTiredness())) / 2,
            new(Weakness.Legs, left, against));
    }

    private static (float, Shortfall) WeighPlaces(Club club)
    {
        var lost = club._squadController.GetPlayersOutOfPosition();
        return (lost.Sum(x => 1 - x.Effectiveness) / MatchSquad.Slots, new(Weakness.Places, lost.Count, MatchSquad.Slots));
    }

    private static (float, Shortfall) WeighStyle(Club club)
    {
        var style = club.GetStaffMember(StaffType.Manager)?._preferredPlaystyle;
        return (-MatchSquad.StaffPointValue * club._squadController._matchSquad.GetStyleRating(),
            new(Weakness.Style, StartersOf(club).Count(x => x._preferredPlaystyle != style), MatchSquad.Slots));
    }

    private static (float, Shortfall) WeighQuality(Club ours, Club theirs)
    {
        var (rating, opponents) = (Mean(StartersOf(ours), x => x._overall), Mean(StartersOf(theirs), x => x._overall));
        var (shown, against) = ((int)MathF.Round(rating), (int)MathF.Round(opponents));
        return (against - shown < clearlyBetter ? 0 : 1 - rating / opponents, new(Weakness.Quality, shown, against));
    }

    /// <summary>Better men sat out: held against the side is one with all of them in place of the weakest of their lines.</summary>
    private static (float, Shortfall) WeighChoice(Club club)
    {
        var picked = StartersOf(club);
        List<Player> best = [.. picked];
        foreach (var man in club._squadController.GetAvailablePlayers().Except(picked).OrderByDescending(x => x._overall))
            if (best.Where(x => x.GetRole() == man.GetRole()).MinBy(x => x._overall) is { } weakest && weakest._overall < man._overall)
                best[best.IndexOf(weakest)] = man;
        var (rating, possible) = (Mean(picked, x => x._overall), Mean(best, x => x._overall));
        return (possible - rating < clearlyBetter ? 0 : 1 - rating / possible,
            new(Weakness.Choice, (int)MathF.Round(rating), (int)MathF.Round(possible)));
    }

    private static List<Player> StartersOf(Club club) => club._squadController._lastStartingEleven;

    private static float Mean(List<Player> players, Func<Player, float> value) => players.Select(value).DefaultIfEmpty().Average();

    private static int Percent(float share) => (int)MathF.Round(share * 100);
}
