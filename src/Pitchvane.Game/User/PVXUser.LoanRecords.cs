namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>A player of the user out on loan, and what he did there.</summary>
    public sealed class LoanedPlayerData
    {
        internal const int SmallestSize = 6;

        public int playerID;
        public readonly List<LoanedPlayerMatchStats> matchStats = [];

        public void Serialize(RecordWriter writer)
        {
            writer.Int32(playerID);
            writer.Int16((short)matchStats.Count);
            foreach (var match in matchStats) match.Serialize(writer);
        }

        public static LoanedPlayerData Deserialize(ref RecordReader reader)
        {
            var player = new LoanedPlayerData { playerID = reader.Int32() };
            for (var left = reader.Count(reader.Int16(), LoanedPlayerMatchStats.recordSize); left > 0; left--)
                player.matchStats.Add(LoanedPlayerMatchStats.Deserialize(ref reader));
            return player;
        }
    }

    /// <summary>One match of his; nothing but zeros when he sat it out.</summary>
    public sealed record LoanedPlayerMatchStats(int minutesPlayed, int goals, int assists, bool startPlayer, float rating)
    {
        internal const int recordSize = 17;

        public void Serialize(RecordWriter writer)
        {
            writer.Int32(minutesPlayed);
            writer.Int32(goals);
            writer.Int32(assists);
            writer.Bool(startPlayer);
            writer.Float(rating);
        }

        public static LoanedPlayerMatchStats Deserialize(ref RecordReader reader) =>
            new(reader.Int32(), reader.Int32(), reader.Int32(), reader.Bool(), reader.Float());
    }

    /// <summary>A club wants to borrow a player of the user; the offer stands for three days.</summary>
    public sealed class LoanOffer
    {
        internal const int recordSize = 28;

        public int playerID;
        public int clubID;
        public int daysRemaining;
        public int expiryMonth;

        /// <summary>The fee it starts with, the steps in which it goes up, and the most it pays.</summary>
        public int baseWage, increments, maxOffer;

        public void Serialize(RecordWriter writer)
        {
            writer.Int32(playerID);
            writer.Int32(clubID);
            writer.Int32(daysRemaining);
            writer.Int32(expiryMonth);
            writer.Int32(baseWage);
            writer.Int32(increments);
            writer.Int32(maxOffer);
        }

        public static LoanOffer Deserialize(ref RecordReader reader) => new()
        {
            playerID = reader.Int32(),
            clubID = reader.Int32(),
            daysRemaining = reader.Int32(),
            expiryMonth = reader.Int32(),
            baseWage = reader.Int32(),
            increments = reader.Int32(),
            maxOffer = reader.Int32(),
        };
    }
}
