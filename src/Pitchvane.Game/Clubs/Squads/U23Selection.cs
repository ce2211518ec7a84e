namespace Pitchvane.Game;

/// <summary>Builds an under-23 side for one match; guests fill its gaps.</summary>
internal sealed class U23Selection
{
    private readonly SquadController squad;
    private readonly List<Player> left;
    private readonly List<int>? freeAgentsUsed;
    private readonly MatchSquad sheet = new();

    public U23Selection(SquadController squad, List<Player> involved, List<int>? freeAgentsUsed)
    {
        this.squad = squad;
        this.freeAgentsUsed = freeAgentsUsed;
        left = [.. involved];
    }

    public MatchSquad Pick()
    {
        AdoptTactics();
        // As they are now, not as in their last match.
        foreach (var player in left) player.UpdateMatchModifiers(ourPlayer: player._currentClub == MyClub);
        PickEleven();
        for (var place = 0; place < MatchSquad.Bench; place++) PickSubstitute(place);
        NumberPlayers();
        return sheet;
    }

    /// <summary>One man does all the work.</summary>
    private void AdoptTactics()
    {
        var club = squad._parentClub;
        var leader = club.GetStaffMember(StaffType.U23Manager) ?? club.GetAssistantManager() ?? club.GetStaffMember(StaffType.Manager)!;
        sheet._manager = sheet._assManager = sheet._coach = leader;
        sheet._formation = leader._preferredFormation;
        sheet._playStyle = (PlayStyle)leader._preferredPlaystyle;
        sheet._defenseTactic = leader._tactic;
        sheet._mentality = leader._mentality;
        sheet._shooting = leader._shootingTactic;
        sheet._final3rd = leader._final3rdTactic;
        sheet._exploit = leader._exploitTactic;
        sheet._initialised = true;
    }

    private void PickEleven()
    {
        var keeper = left.Where(x => x._position == PlayingPosition.GK).MaxBy(x => x.GetGoalkeeping())
            ?? Borrow(PlayingPosition.GK);
        freeAgentsUsed?.Add(keeper._pID);
        Take(0, keeper);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
            if (left.Find(x => x._position == PositionOf(slot)) is { } specialist) Take(slot, specialist);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (sheet._activePlayers[slot] is not null) continue;
            var position = PositionOf(slot);
            Take(slot, left.Where(x => x._position != PlayingPosition.GK).MaxBy(x => x.GetRatingForPosition(position))
                ?? Borrow(position));
        }
        SecondLook.Improve(sheet._activePlayers, left, (x, slot) => (int)(x.GetRatingForPosition(PositionOf(slot)) * 100));
        for (var slot = 0; slot < MatchSquad.Slots; slot++) Place(slot, sheet._activePlayers[slot]!);
    }

    private void PickSubstitute(int place)
    {
        var player = left.MaxBy(x => x.GetRoundedOverallRating()) ?? Borrow(place switch
        {
            0 => PlayingPosition.GK,
            <= 3 => PositionOf(Rng.Next(1, 6)),
            <= 5 => PositionOf(Rng.Next(6, 10)),
            _ => PositionOf(10),
        });
        left.Remove(player);
        player._squadRef = sheet;
        sheet._reserves.Add(player);
    }

    private void NumberPlayers()
    {
        var used = squad.GetUsedShirtNumbers();
        foreach (var player in sheet._activePlayers.Concat(sheet._reserves))
        {
            if (player is not { _shirtNumber: 0 }) continue;
            var number = 1;
            while (used.Contains(number)) number++;
            player._shirtNumber = (sbyte)number;
            used.Add(number);
        }
    }

    private PlayingPosition PositionOf(int slot) => FormationManager.GetRoleForPos(sheet.GetFormation(true), slot);

    private Player Borrow(PlayingPosition position)
    {
        var guest = squad.CreateDummyPlayerForU23Match(position, freeAgentsUsed);
        freeAgentsUsed?.Add(guest._pID);
        guest.UpdateMatchModifiers(ourPlayer: false);
        return guest;
    }

    private void Take(int slot, Player player)
    {
        left.Remove(player);
        sheet._activePlayers[slot] = player;
    }

    private void Place(int slot, Player player)
    {
        player._squadRef = sheet;
        player.SetActivePosition((sbyte)slot, FormationManager.GetPositionOrigin(sheet.GetFormation(true), slot));
    }
}
