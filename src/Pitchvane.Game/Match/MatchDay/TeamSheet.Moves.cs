namespace Pitchvane.Game;

/// <summary>Players change their places by hand.</summary>
public sealed partial class TeamSheet
{
    public enum SelectionState { StartingEleven, Substitute, Unpicked }

    /// <summary>A place on the sheet. One past the last of the bench or of the unpicked is still free.</summary>
    public readonly record struct Spot(SelectionState State, int Index);

    public Player? At(Spot spot) => spot.State switch
    {
        SelectionState.StartingEleven => Squad._activePlayers[spot.Index],
        SelectionState.Substitute => Squad._reserves.ElementAtOrDefault(spot.Index),
        _ => Unpicked.ElementAtOrDefault(spot.Index),
    };

    public Spot? Find(Player player)
    {
        if (Array.IndexOf(Squad._activePlayers, player) is var slot and >= 0) return new(SelectionState.StartingEleven, slot);
        if (Squad._reserves.IndexOf(player) is var seat and >= 0) return new(SelectionState.Substitute, seat);
        return Unpicked.IndexOf(player) is var index and >= 0 ? new(SelectionState.Unpicked, index) : null;
    }

    /// <summary>To another place; whoever holds it takes his. False when that changes nothing, or the bench is full.</summary>
    public bool Move(Player player, Spot to)
    {
        if (Find(player) is not { } from || from == to) return false;
        var other = At(to);
        if (from.State == to.State
            && (other is null ? from.State != SelectionState.StartingEleven : from.State == SelectionState.Unpicked)) return false;
        if (other is null && to.State == SelectionState.Substitute && Squad._reserves.Count >= MatchSquad.Bench) return false;
        if (other is null) TakeAway(from);
        else Put(other, from);
        Put(player, to);
        Interfere();
        Squad.UpdateActivePlayers();
        return true;
    }

    /// <summary>Whoever is left out goes to the end of the list.</summary>
    private void Put(Player player, Spot spot)
    {
        if (spot.State == SelectionState.StartingEleven) Squad._activePlayers[spot.Index] = player;
        else if (spot.State == SelectionState.Unpicked)
        {
            if (spot.Index < Unpicked.Count) Unpicked.RemoveAt(spot.Index);
            Unpicked.Add(player);
        }
        else if (spot.Index < Squad._reserves.Count) Squad._reserves[spot.Index] = player;
        else Squad._reserves.Add(player);
    }

    private void TakeAway(Spot spot)
    {
        if (spot.State == SelectionState.StartingEleven) Squad._activePlayers[spot.Index] = null;
        else (spot.State == SelectionState.Substitute ? Squad._reserves : Unpicked).RemoveAt(spot.Index);
    }
}
