namespace Pitchvane.Game;

public partial class SquadController
{
    /// <summary>The best player of the last line-up and his score; -1 when nobody qualifies.</summary>
    [NotYet("rates the last line-up")]
    public float GetLastMatchStarPlayer(Fixture fixture, out Player? bestPlayer)
    {
        bestPlayer = null;
        return -1;
    }
}
