namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>The club's results and crowds of this season.</summary>
    public sealed class SeasonStats
    {
        public sbyte played;
        public sbyte won;
        public sbyte drawn;
        public sbyte lost;
        public int highestAttendance;
        public int lowestAttendance;

        /// <summary>By competition id.</summary>
        public readonly Dictionary<string, short> goalsScored = [];
    }
}
