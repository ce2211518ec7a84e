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
}
