namespace Pitchvane.Game;

/// <summary>How hard a job is: the more stars, the less time for sleep.</summary>
internal sealed class DifficultyStars : Row
{
    private static readonly Color lit = Color.Hex(0xC79A12), unlit = Color.Hex(0xDDD5C2);

    public DifficultyStars(Club club, float size) : base(gap: 2)
    {
        var difficulty = club.GetJobDifficulty();
        for (var star = 0; star < 5; star++) Add(new Icon("star-filled", size, difficulty > 20 * star ? lit : unlit));
    }
}
