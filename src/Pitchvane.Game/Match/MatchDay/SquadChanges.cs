namespace Pitchvane.Game;

/// <summary>
/// What the user wants to change in his side while the match waits. Places 0 to 10 are those of the eleven, the bench follows.
/// Nothing reaches the match before <see cref="Apply"/>.
/// </summary>
public sealed partial class SquadChanges
{
    public const int Places = MatchSquad.Slots + MatchSquad.Bench;

    private readonly MatchSquad squad;
    private readonly MatchEngine engine;
    private readonly PlayerChangeMarker[] places = new PlayerChangeMarker[Places];
    private readonly int entryTeamRating;

    /// <summary>Whoever has left the match already has no seat, but still belongs to the side.</summary>
    private List<Player> departed = [];

    public SquadChanges(MatchSquad squad, MatchEngine engine)
    {
        (this.squad, this.engine) = (squad, engine);
        KeepTactics();
        Reset();
        entryTeamRating = TeamRating;
    }

    public FormationID Formation => squad.GetFormation(true);

    public int EntryTeamRating => entryTeamRating;

    /// <summary>The substitutions still to be had after those that are planned; below 0 there are too many.</summary>
    public int Remaining => engine.subCount - squad._stats._subsMade - Substitutions.Count();

    /// <summary>Who goes off, and who comes on for him.</summary>
    public IEnumerable<(Player Off, Player On)> Substitutions =>
        places.Skip(MatchSquad.Slots).Where(x => x is { Player: not null, OffFor.Player: not null })
            .Select(x => (x.Player!, x.OffFor!.Player!));

    /// <summary>Of the eleven in the places where they stand; a missing man counts for nothing.</summary>
    public int TeamRating
    {
        get
        {
            var sum = 0f;
            for (var slot = 0; slot < MatchSquad.Slots; slot++)
                if (places[slot].Player is { } player)
                    sum += player.GetRatingForPosition(FormationManager.GetRoleForPos(Formation, slot), true, true);
            return (int)(sum / MatchSquad.Slots);
        }
    }

    /// <summary>Where an injured man is on the pitch for whom somebody could still come on; -1 for nobody.</summary>
    public int PlaceOfInjured => Remaining < 1 || !IsAnybodyLeft ? -1
        : Array.FindIndex(places, 0, MatchSquad.Slots, x => x.Player?.IsInjured() == true);

    /// <summary>Whoever goes off takes a seat too, but can't come on again.</summary>
    private bool IsAnybodyLeft => places.Skip(MatchSquad.Slots).Any(x => x is { Player: not null, OldPlace: >= MatchSquad.Slots });

    public PlayerChangeMarker this[int place] => places[place];

    /// <summary>He was not on the pitch, or not on the bench, when the changes began.</summary>
    public bool HasMoved(int place) =>
        places[place] is { Player: not null } man && man.OldPlace < MatchSquad.Slots != place < MatchSquad.Slots;

    /// <summary>Everybody back to where he was.</summary>
    public void Reset()
    {
        departed = squad._reserves.FindAll(HasLeft);
        var bench = squad._reserves.FindAll(x => !HasLeft(x));
        for (var i = 0; i < Places; i++)
        {
            var seat = i - MatchSquad.Slots;
            places[i] = new() { OldPlace = i, Player = seat < 0 ? squad._activePlayers[i] : seat < bench.Count ? bench[seat] : null };
        }
        departed.AddRange(bench.Skip(MatchSquad.Bench));
    }

    /// <summary>
    /// Two men change places. False when one of them is nobody and the other would have to leave the pitch, or the goal, for him.
    /// </summary>
    public bool Switch(int first, int second)
    {
        if (first == second || Math.Min(first, second) == 0 && places[Math.Max(first, second)].Player is null) return false;
        var isOn = first < MatchSquad.Slots;
        if (isOn != second < MatchSquad.Slots)
        {
            if (places[first].Player is null || places[second].Player is null) return false;
            Pair(off: places[isOn ? first : second], on: places[isOn ? second : first]);
        }
        (places[first], places[second]) = (places[second], places[first]);
        return true;
    }

    /// <summary>Tells the side and the match.</summary>
    public void Apply(Club club)
    {
        var cost = GetChangesCost();
        if (HasNewTactics) squad.CancelGamePlan();
        for (var slot = 0; slot < MatchSquad.Slots; slot++) squad._activePlayers[slot] = places[slot].Player;
        squad._reserves = [.. places.Skip(MatchSquad.Slots).Select(x => x.Player).OfType<Player>(), .. departed];
        squad.UpdateActivePlayers();
        foreach (var (off, on) in Substitutions.ToList()) engine.ManualSubstitution(club, on, off);
        engine.AddMeddling(cost);
    }

    private static bool HasLeft(Player player) => player._lastMatchStats?._endTime >= 0;

    /// <summary>
    /// Keeps it straight who comes on for whom, however often men are moved to and fro: whoever takes the place of a substitute
    /// takes over his man, and who comes back hands his substitute on.
    /// </summary>
    private static void Pair(PlayerChangeMarker off, PlayerChangeMarker on)
    {
        var (cameFor, wentFor) = (off.OnFor, on.OffFor);
        (off.OnFor, on.OffFor) = (null, null);
        if (cameFor == on) return; // both are back where they began
        if (wentFor is not null && cameFor is not null) Link(cameFor, wentFor);
        else if (wentFor is not null) Link(off, wentFor);
        else if (cameFor is not null) Link(cameFor, on);
        else Link(off, on);

        static void Link(PlayerChangeMarker off, PlayerChangeMarker on) => (off.OffFor, on.OnFor) = (on, off);
    }
}
