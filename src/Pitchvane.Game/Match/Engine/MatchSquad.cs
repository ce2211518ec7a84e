using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>One side of a match: who leads it, how it is set up and who plays.</summary>
public sealed partial class MatchSquad
{
    /// <summary>So many play, and so many sit on the bench.</summary>
    public const int Slots = 11, Bench = 7;

    public Staff? _manager;
    public Staff? _assManager;
    public Staff? _coach;
    public FormationID _formation;
    public PlayStyle _playStyle;
    public DefensiveTactic _defenseTactic;
    public Mentality _mentality;
    public ShootingTactic _shooting;
    public Final3rdTactic _final3rd;
    public ExploitTactic _exploit;

    /// <summary>Who is on the pitch, by slot; slot 0 is the goalkeeper.</summary>
    public Player?[] _activePlayers = new Player?[Slots];

    /// <summary>The bench, and whoever was taken off.</summary>
    public List<Player> _reserves = [];

    /// <summary>A selection has filled the sheet.</summary>
    public bool _initialised;

    /// <summary>What the staff makes of the side, before its limits; 0 until somebody asks.</summary>
    public float _staffMod;

    public GamePlan gamePlan = GamePlan.Normal;
    public bool ignoreGamePlan;
    public bool planAlteredPreMatch;

    /// <summary>While it is above 7, nobody else of the side tires or gets hurt.</summary>
    public int _injuries;

    public MatchStats _stats = new();

    /// <summary>Somebody set the formation or a tactic.</summary>
    public static event Action? TacticsChanged;

    public static void HardReset() => TacticsChanged = null;

    /// <summary>-1 when he isn't on the pitch.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public int SlotOf(Player player)
    {
        for (var slot = 0; slot < Slots; slot++)
            if (_activePlayers[slot] == player) return slot;
        return -1;
    }
}
