namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A player of the user out on loan, and what he did there.</summary>
    public sealed class LoanedPlayerData : IRecord
    {
        public int playerID;
        public readonly List<LoanedPlayerMatchStats> matchStats = [];

        public void PassFields(RecordPass pass)
        {
            pass.Int32(ref playerID);
            pass.Records(matchStats);
        }
    }

    /// <summary>One match of his; nothing but zeros when he sat it out.</summary>
    public sealed class LoanedPlayerMatchStats : IRecord
    {
        public int minutesPlayed, goals, assists;
        public bool startPlayer;
        public float rating;

        public void PassFields(RecordPass pass)
        {
            pass.Int32(ref minutesPlayed);
            pass.Int32(ref goals);
            pass.Int32(ref assists);
            pass.Bool(ref startPlayer);
            pass.Float(ref rating);
        }
    }

    /// <summary>A club wants to borrow a player of the user; the offer stands for three days, and a no is remembered for a month.</summary>
    public sealed class LoanOffer : IRecord
    {
        public const int DaysToAnswer = 3;

        private const int DaysOfPeace = 28;

        public int playerID;
        public int clubID;
        public int daysRemaining;
        public int expiryMonth;

        /// <summary>The fee it starts with, the steps in which it goes up, and the most it pays.</summary>
        public int baseWage, increments, maxOffer;

        public bool IsOpen => daysRemaining > 0;

        public bool IsForgotten => daysRemaining <= -DaysOfPeace;

        public void PassFields(RecordPass pass)
        {
            pass.Int32(ref playerID);
            pass.Int32(ref clubID);
            pass.Int32(ref daysRemaining);
            pass.Int32(ref expiryMonth);
            pass.Int32(ref baseWage);
            pass.Int32(ref increments);
            pass.Int32(ref maxOffer);
        }
    }
}
