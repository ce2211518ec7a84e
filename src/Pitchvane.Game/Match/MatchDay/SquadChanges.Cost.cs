using System.Diagnostics.CodeAnalysis;

namespace Pitchvane.Game;

/// <summary>What the changes cost a user who has a manager for that, and what the manager thinks of them.</summary>
public sealed partial class SquadChanges
{
    public const int subCost = 2, movePlayerCost = 2, changeFormationCost = 2, changeMentalityCost = 2, changeTacticCost = 2;

    private const int patience = 15, furtherPatience = 6;

    /// <summary>Against these tactics the price is measured.</summary>
    private TacticsDraft start;

    /// <summary>From nothing to say to too much of it.</summary>
    public enum Thoughts { NoChanges, Acceptable, NotHappy, TooMuch }

    public Thoughts ManagersThoughts
    {
        get
        {
            var cost = GetChangesCost();
            var total = cost + engine._playerMeddlingCost;
            if (cost < 1 || total <= 0) return Thoughts.NoChanges;
            var limit = squad._manager is { _personality: > 0 and var personality } ? patience / personality : 0;
            return total < limit ? Thoughts.Acceptable : total < limit + furtherPatience ? Thoughts.NotHappy : Thoughts.TooMuch;
        }
    }

    private bool HasNewTactics => squad.GetPlayStyle(true) != start.Style || squad.GetMentality(true) != start.Mentality
        || squad.GetDefensiveTactic(true) != start.Defending || Formation != start.Formation;

    /// <summary>What is set now is nobody's interference any more.</summary>
    [MemberNotNull(nameof(start))]
    public void KeepTactics() => start = new(squad);

    /// <summary>Back to the tactics of the start.</summary>
    public void Cancel() => new TacticsDraft(squad)
    {
        Formation = start.Formation,
        Style = start.Style,
        Mentality = start.Mentality,
        Defending = start.Defending,
        Shooting = start.Shooting,
        Final3rd = start.Final3rd,
        Exploit = start.Exploit,
    }.Apply(preMatch: false);

    public int GetChangesCost() =>
        (squad.GetMentality(true) != start.Mentality ? changeMentalityCost : 0)
        + (squad.GetDefensiveTactic(true) != start.Defending ? changeTacticCost : 0)
        + (Formation != start.Formation ? changeFormationCost : 0)
        + movePlayerCost * places.Where((x, i) => x.Player is not null && x.OldPlace != i
            && Math.Min(x.OldPlace, i) < MatchSquad.Slots).Count()
        + subCost * Substitutions.Count()
        + Math.Abs(TeamRating - entryTeamRating);
}
