using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Pitchvane.Game;

/// <summary>
/// One side as every step of play needs it: rows of numbers with a column for each man, so that eight of them are reckoned at a time.
/// They hold until somebody changes the players, the formation or the tactics; what a step does to a man he knows at once.
/// </summary>
internal sealed class SideInPlay
{
    /// <summary>Eleven men, and what two vectors hold beside them.</summary>
    public const int Columns = 16;

    /// <summary>Of a man right at the ball; the keeper stands by.</summary>
    private static readonly int[] efforts = [35, .. Enumerable.Repeat(50, Columns - 1)];

    private readonly float[] fitness = new float[Columns], fitnessDecrements = new float[Columns];

    /// <summary>What a man is worth in his place, tired as he is.</summary>
    private readonly float[] values = new float[Columns];

    /// <summary>1 for a man, 0 for the place of somebody who was sent off.</summary>
    private readonly float[] present = new float[Columns];

    /// <summary>How well slots 1 to 10 cover the cell that was last asked about, each with all before him.</summary>
    private readonly float[] cover = new float[Columns];

    private Player?[] men = [];

    public SideShape Shape { get; } = new();

    public SideShape ShapeWithBall { get; } = new();

    public SideShape ShapeWithoutBall { get; } = new();

    public PlayStyle Style { get; private set; }

    public Mentality Mentality { get; private set; }

    /// <summary>With the keeper.</summary>
    public int Count { get; private set; }

    /// <summary>What the staff makes of the side, less a tenth for each man missing in front of the keeper.</summary>
    public float Strength { get; private set; }

    public void Read(MatchSquad squad)
    {
        var formation = squad.GetFormation(true);
        var tactic = squad.GetDefensiveTactic(true);
        Style = squad.GetPlayStyle(true);
        Mentality = squad.GetMentality(true);
        men = squad._activePlayers;
        var outfield = 0;
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var pace = men[slot]?.GetPace() ?? 0;
            var withBall = FormationManager.GetPositionOrigin(formation, slot, Mentality);
            var withoutBall = FormationManager.GetPositionOrigin(formation, slot, tactic);
            Shape.Place(slot, FormationManager.GetPositionOrigin(formation, slot));
            ShapeWithBall.Place(slot, withBall, pace * (withBall.IsWide ? 0.002f : withBall.y >= 19 ? 0.00125f : 0.00075f));
            ShapeWithoutBall.Place(slot, withoutBall, pace * (withoutBall.IsWide ? 0.002f : 0.00075f));
            present[slot] = men[slot] is null ? 0 : 1;
            if (men[slot] is not { } player) continue;
            if (slot > 0) outfield++;
            player.ReadMatchForm();
            fitness[slot] = player._fitness;
            fitnessDecrements[slot] = player._fitnessDecrement;
            values[slot] = player.GetValueInPlay();
        }
        Count = outfield + (men[0] is null ? 0 : 1);
        Strength = squad.GetStaffMod() * outfield * 0.1f;
    }

    /// <summary>A step of play tires those most who are near the ball and don't have it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Tire(PitchCoord ball, bool hasBall)
    {
        var ease = Vector256.Create(hasBall ? 400f : 250);
        for (var i = 0; i < Columns; i += Vector256<float>.Count)
        {
            var effort = Vector256.Max(Vector256.Create(efforts, i) - Shape.GetDistances(i, ball), Vector256<int>.One);
            var left = Vector256.Create(fitness, i)
                + Vector256.ConvertToSingle(effort) * Vector256.Create(fitnessDecrements, i) / ease;
            Vector256.Clamp(left, Vector256<float>.Zero, Vector256.Create(100f)).CopyTo(fitness, i);
        }
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            if (men[slot] is not { } player) continue;
            player.Tire(fitness[slot]);
            values[slot] = player.GetValueInPlay();
        }
    }

    /// <summary>How well the side covers a cell. Each man counts for something, wherever he is.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Cover(PitchCoord cell, bool hasBall, float falloff, float modifier, float help, Player? except)
    {
        var shape = hasBall ? ShapeWithBall : ShapeWithoutBall;
        for (var i = 0; i < Columns; i += Vector256<float>.Count)
        {
            var value = shape.GetNearness(i, cell, falloff) * (Vector256.Create(values, i) * Vector256.Create(modifier));
            var counts = Vector256.Clamp(value, Vector256.Create(0.1f), Vector256.Create(200f)) * Vector256.Create(help);
            (counts * Vector256.Create(present, i)).CopyTo(cover, i);
        }
        var total = 0f;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (except is null || men[slot] != except) total += cover[slot];
            cover[slot] = total;
        }
        return total;
    }

    /// <summary>The first who reaches the roll together with all before him; rounding may leave it just above the last one's.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Player? FindCovering(float roll)
    {
        Player? last = null;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (men[slot] is not { } player) continue;
            last = player;
            if (cover[slot] >= roll) break;
        }
        return last;
    }
}
