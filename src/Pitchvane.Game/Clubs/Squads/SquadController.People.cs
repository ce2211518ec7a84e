namespace Pitchvane.Game;

/// <summary>The players who stand out.</summary>
public partial class SquadController
{
    public Player? GetHighestRatedPlayer() => Best(_allPlayers, x => x.GetRoundedOverallRating());

    /// <summary>The user's choice while he is still here, else the best player.</summary>
    public Player? GetCaptain() => (IsOurs ? GetChosen(DataManager.UserMsgData()?.UserSetClubCaptain) : null) ?? GetHighestRatedPlayer();

    public Player? GetPenaltyTaker()
    {
        if (IsOurs && GetChosen(DataManager.UserMsgData()?.UserSetClubPenaltyTaker) is { } chosen) return chosen;
        return Best(_allPlayers, x => x.GetFinishing()) is { } best && best.GetFinishing() > 0 ? best : null;
    }

    /// <summary>Who talks to the press after a match.</summary>
    public Player? GetLastMatchSpokesman(bool useCaptainIfPlayed)
    {
        var (captain, starters) = (GetCaptain(), GetStartersStillHere().ToList());
        if (useCaptainIfPlayed && captain != null && starters.Contains(captain)) return captain;
        return Best(starters, x => x._personality) ?? captain;
    }

    public Player? GetBiggestPersonality() => Best(_allPlayers, x => x._personality);

    private Player? GetChosen(int? id) => id is null or -1 ? null : _allPlayers.Find(x => x._pID == id);

    /// <summary>The first among equals.</summary>
    private static Player? Best(List<Player> players, Func<Player, float> by)
    {
        Player? best = null;
        var most = float.NegativeInfinity;
        foreach (var player in players)
        {
            if (player is null) continue; // a side can be a man short
            var value = by(player);
            if (value > most) (best, most) = (player, value);
        }
        return best;
    }
}
