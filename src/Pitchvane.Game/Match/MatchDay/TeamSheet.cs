using static Pitchvane.Game.SquadController;

namespace Pitchvane.Game;

/// <summary>Both sides of today's match on paper, and what the user makes of his own.</summary>
public sealed partial class TeamSheet
{
    public const int FewestSubstitutes = 3;

    private const int meddlingCost = 8, formations = (int)FormationID.Count;

    private static readonly SelectionPreference[] policies =
        [SelectionPreference.Default, SelectionPreference.RestPlayers, SelectionPreference.RaiseSharpness, SelectionPreference.Tinkerer];

    /// <summary>Both managers pick their men.</summary>
    public TeamSheet(Fixture fixture, Club club)
    {
        (Fixture, Club) = (fixture, club);
        Opponent = IsAtHome ? fixture._awayTeam! : fixture._homeTeam!;
        MatchKits.Choose(fixture);
        if (IsU23)
        {
            List<int> borrowed = [];
            Squad = club._squadController.GetU23MatchDaySquad(true, borrowed);
            OpposingSquad = Opponent._squadController.GetU23MatchDaySquad(true, borrowed);
            return;
        }
        (Squad, OpposingSquad) = (club._squadController._matchSquad, Opponent._squadController._matchSquad);
        PlanMatch();
        PickAgain();
    }

    public Fixture Fixture { get; }

    public Club Club { get; }

    public Club Opponent { get; }

    public MatchSquad Squad { get; }

    public MatchSquad OpposingSquad { get; }

    /// <summary>Whom neither the pitch nor the bench has room for.</summary>
    public List<Player> Unpicked { get; private set; } = [];

    /// <summary>Hurt, banned, or away with his country.</summary>
    public IEnumerable<Player> Missing =>
        IsU23 ? [] : Club._squadController._allPlayers.Where(x => x.IsInjured() || x.IsSuspended() || x._onInternationalDuty);

    public SelectionPreference Policy { get; private set; } = SelectionPreference.Default;

    /// <summary>The user has changed what his manager chose.</summary>
    public bool UserInterferred { get; private set; }

    public bool IsU23 => Fixture._fixtureType == FixtureType.U23;

    public bool IsAtHome => Fixture._homeTeam == Club;

    /// <summary>What the interference costs the user with those who hear of it after the match.</summary>
    public int ChangesCost => UserInterferred ? meddlingCost : 0;

    /// <summary>What is missing before the sheet can be handed in; nothing when it is complete.</summary>
    public Phrase Gap => Array.Exists(Squad._activePlayers, x => x is null) ? "UI_SheetHasGap"
        : !IsU23 && Squad._reserves.Count < FewestSubstitutes ? "UI_SheetShortOfSubs"
        : default;

    /// <summary>A manager who was promised that he picks the team himself lets nobody else do it.</summary>
    public bool MayBeChanged => !IsU23 && !(Staff.IsReal(Club.GetStaffMember(StaffType.Manager))
        && DataManager.CurrentUser is { InBoardroom: true, _managerHireConditions: PVXUser.ManagerControl.TeamSelection });

    public void Interfere() => UserInterferred = true;

    /// <summary>The staff picks again by the same rule; formation and tactics stay.</summary>
    public void PickAgain()
    {
        if (IsU23) return;
        Club._squadController.AutoSelectSquad(Policy, resetPrefs: false);
        Unpicked = Club._squadController._backupPlayers;
    }

    public void ChangePolicy()
    {
        if (Array.IndexOf(policies, Policy) is var now and >= 0) Policy = policies[(now + 1) % policies.Length];
        Interfere();
        PickAgain();
    }

    /// <summary>Steps through the formations; back goes in longer steps and comes round after three.</summary>
    public void StepFormation(bool forward)
    {
        var next = ((int)Squad.GetFormation(true) + (forward ? 1 : 7)) % formations;
        Squad.SetFormationAndUpdateGamePlan((FormationID)next, preMatch: true);
        Interfere();
        Squad.UpdateActivePlayers();
    }

    /// <summary>What a side is worth in the places where it stands, each man counted by his own.</summary>
    public static int Rate(MatchSquad squad)
    {
        var (sum, count) = (0, 0);
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            if (squad._activePlayers[slot] is not { } player) continue;
            sum += (int)player.GetRatingForPosition(FormationManager.GetRoleForPos(squad.GetFormation(true), slot), true, true);
            count++;
        }
        return count == 0 ? 0 : sum / count;
    }

    private void PlanMatch()
    {
        Squad.ResetFormation();
        OpposingSquad.ResetFormation();
        var (ours, theirs) = (Club.GetClubRating(), Opponent.GetClubRating());
        if (DataManager.CurrentUser is { InBoardroom: true }) Squad.PrepareGamePlan(ours, theirs, IsAtHome);
        OpposingSquad.PrepareGamePlan(theirs, ours, !IsAtHome);
        MatchEngine.GetSelectionPolicy(Fixture, out var home, out var away);
        Fixture._homeTeam!._squadController.AutoSelectSquad(home);
        Fixture._awayTeam!._squadController.AutoSelectSquad(away);
        Policy = DataManager.UserMsgData() is { OverrideSelectionPref: not SelectionPreference.None and var standing }
            ? standing
            : IsAtHome ? home : away;
    }
}
