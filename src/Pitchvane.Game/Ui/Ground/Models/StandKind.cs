namespace Pitchvane.Game;

internal enum StandRoof { None, OnPosts, Hanging, Great }

internal enum StandWall { Earth, Timber, Block, Brick, Panel, Fins, Shell }

/// <summary>How a stand is built: its rows on each deck, and what is above and behind them.</summary>
/// <param name="Short">Parts left out at each end of a side.</param>
/// <param name="Open">How much of its depth lies under the sky.</param>
internal sealed record StandKind(int[] Rows, StandRoof Roof, StandWall Wall, int Short = 0, float Open = 0, bool IsTimber = false)
{
    public const float RowDepth = 1.1f;

    private static readonly Dictionary<char, StandKind> kinds = new()
    {
        ['b'] = new([2], StandRoof.None, StandWall.Earth, Short: 3, IsTimber: true),
        ['c'] = new([3], StandRoof.OnPosts, StandWall.Timber, Short: 3, IsTimber: true),
        ['d'] = new([4], StandRoof.None, StandWall.Block, Short: 1),
        ['e'] = new([6], StandRoof.OnPosts, StandWall.Brick, Short: 2),
        ['f'] = new([9], StandRoof.OnPosts, StandWall.Brick, Short: 1),
        ['g'] = new([12], StandRoof.OnPosts, StandWall.Brick),
        ['h'] = new([15], StandRoof.Hanging, StandWall.Panel),
        ['i'] = new([13, 9], StandRoof.Hanging, StandWall.Panel, Open: 0.22f),
        ['j'] = new([14, 13], StandRoof.Hanging, StandWall.Fins, Open: 0.24f),
        ['n'] = new([14, 5, 13], StandRoof.Hanging, StandWall.Fins, Open: 0.26f),
        ['k'] = new([17, 21], StandRoof.Great, StandWall.Shell, Open: 0.26f),
        ['l'] = new([16, 7, 20], StandRoof.Great, StandWall.Shell, Open: 0.3f),
    };

    /// <summary>From the pitch up to the last row.</summary>
    public IReadOnlyList<Deck> Decks { get; } = StackDecks(Rows);

    public float Depth => Decks[^1].Back + 1.2f;

    public float Height => Decks[^1].Top;

    public float RoofHeight => Height + Roof switch { StandRoof.None => 1, StandRoof.OnPosts => 3.6f, _ => 4.4f + Rows.Length };

    /// <summary>Null where nothing stands.</summary>
    public static StandKind? Of(char letter) => kinds.GetValueOrDefault(letter);

    /// <summary>Each deck begins above the last rows of the one below, and is a little steeper.</summary>
    private static Deck[] StackDecks(int[] rows)
    {
        var decks = new Deck[rows.Length];
        var (front, foot) = (0f, 1.2f);
        for (var i = 0; i < rows.Length; i++)
        {
            decks[i] = new(rows[i], 0.7f + i * 0.12f, front, foot);
            (front, foot) = (decks[i].Back - 2.4f, decks[i].Top + 2.9f);
        }
        return decks;
    }
}

/// <summary>Distances count from the first row of the stand, outwards.</summary>
internal readonly record struct Deck(int Rows, float Rise, float Front, float Foot)
{
    public float Back => Front + Rows * StandKind.RowDepth;

    public float Top => Foot + Rows * Rise;

    public float HeightAt(float distance) => Foot + (distance - Front) / StandKind.RowDepth * Rise;
}
