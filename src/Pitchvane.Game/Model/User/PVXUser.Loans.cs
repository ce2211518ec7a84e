namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A player of the user out on loan, and what he did there.</summary>
    public sealed class LoanedPlayerData : IListData
    {
        public int playerID;
        public readonly List<LoanedPlayerMatchStats> matchStats = [];
    }

    public sealed record LoanedPlayerMatchStats(int minutesPlayed, int goals, int assists, bool startPlayer, float rating) : IListData;

    /// <summary>A club wants to borrow a player of the user; the offer stands for three days.</summary>
    public sealed class LoanOffer : IListData
    {
        public int playerID;
        public int clubID;
        public int daysRemaining;
        public int expiryMonth;
        public int baseWage;
        public int increments;
        public int maxOffer;
    }

    public void LoanOutPlayer(Player? player)
    {
        if (player is null || loanedPlayerData.Exists(x => x.playerID == player._pID)) return;
        loanedPlayerData.Add(new LoanedPlayerData { playerID = player._pID });
    }

    public void RecallLoanedPlayer(Player? player)
    {
        if (player is not null && loanedPlayerData.Find(x => x.playerID == player._pID) is { } data) loanedPlayerData.Remove(data);
    }

    public void AddLoanedPlayerMatchData(Player player, int minssPlayed, int goalsScored, int assistsMade, bool wasStartPlayer, float matchRating) =>
        loanedPlayerData.Find(x => x.playerID == player._pID)?.matchStats
            .Add(new LoanedPlayerMatchStats(minssPlayed, goalsScored, assistsMade, wasStartPlayer, matchRating));

    public void ClearLoanOffersForPlayer(Player? player)
    {
        if (player is not null && loanOffers.Count > 0) loanOffers.RemoveAll(x => x.playerID == player._pID);
    }
}
