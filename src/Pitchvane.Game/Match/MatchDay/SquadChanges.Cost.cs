namespace Pitchvane.Game;

/// <summary>What the changes cost a user who has a manager for that, and what the manager thinks of them.</summary>
public sealed partial class SquadChanges
{
    public const int subCost = 2, movePlayerCost = 2, changeFormationCost = 2, changeMentalityCost = 2, changeTacticCost = 2;

    private const int patience = 15, furtherPatience = 6;

    // Against these tactics the price is measured.
    private Mentality startMentality;
    private DefensiveTactic startTactic;
    private FormationID startFormation;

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

    private bool HasNewTactics =>
        squad.GetMentality(true) != startMentality || squad.GetDefensiveTactic(true) != startTactic || Formation != startFormation;

    /// <summary>What is set now is nobody's interference any more.</summary>
    public void KeepTactics() =>
        (startMentality, startTactic, startFormation) = (squad.GetMentality(true), squad.GetDefensiveTactic(true), Formation);

    /// <summary>Back to the tactics of the start.</summary>
    public void Cancel()
    {
        if (squad.GetMentality(true) != startMentality) squad.SetMentality(startMentality);
        if (squad.GetDefensiveTactic(true) != startTactic) squad.SetDefensiveTactic(startTactic);
        if (Formation != startFormation) squad.SetFormationAndUpdateGamePlan(startFormation, preMatch: false);
    }

    public int GetChangesCost() =>
        (squad.GetMentality(true) != startMentality ? changeMentalityCost : 0)
        + (squad.GetDefensiveTactic(true) != startTactic ? changeTacticCost : 0)
        + (Formation != startFormation ? changeFormationCost : 0)
        + movePlayerCost * places.Where((x, i) => x.Player is not null && x.OldPlace != i
            && Math.Min(x.OldPlace, i) < MatchSquad.Slots).Count()
        + subCost * Substitutions.Count()
        + Math.Abs(TeamRating - entryTeamRating);
}
