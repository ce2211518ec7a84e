using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>Stands from one level of a building to another.</summary>
internal readonly record struct BuildingPiece(int First, int Last, Action<GroundModel> Build)
{
    public bool StandsAt(int level) => level >= First && level <= Last;
}

/// <summary>The five buildings round the stadium, each on a plot of its own with its front to the south.</summary>
internal static partial class BuildingPieces
{
    private const float quarter = MathF.PI / 2;

    /// <summary>How much of its plot a building takes at each level.</summary>
    private static readonly float[] shares = [0.64f, 0.78f, 0.94f, 1, 1, 1];

    public static (float Width, float Depth) PlotOf(FocusTarget building, int level)
    {
        var (_, width, depth) = Of(building);
        return (width * shares[level - 1], depth * shares[level - 1]);
    }

    /// <param name="standing">The level that is there today, when this one is only looked at; 0 otherwise.</param>
    public static void Build(GroundModel model, FocusTarget building, int level, int standing)
    {
        if (building != FocusTarget.Facilities) Fence(model, building, level);
        foreach (var piece in Of(building).Pieces)
        {
            if (!piece.StandsAt(level)) continue;
            model.IsPreview = standing > 0 && !piece.StandsAt(standing);
            piece.Build(model);
        }
        model.IsPreview = false;
    }

    private static (BuildingPiece[] Pieces, float Width, float Depth) Of(FocusTarget building) => building switch
    {
        FocusTarget.Facilities => (fanFacilities, 108, 46),
        FocusTarget.YouthGround => (academy, 92, 76),
        FocusTarget.TrainingGround => (trainingGround, 156, 92),
        FocusTarget.FitnessCenter => (fitnessCentre, 76, 70),
        _ => (medicalCentre, 66, 66),
    };

    /// <summary>A rail at first, then a hedge with a gate. Only the fans' square is open.</summary>
    private static void Fence(GroundModel model, FocusTarget building, int level)
    {
        const float Gate = 5;
        var (_, width, depth) = Of(building);
        var (w, d) = ((width - 2) * shares[level - 1], (depth - 2) * shares[level - 1]);
        model.Flat(0, 0, w, d, building == FocusTarget.TrainingGround ? Meadow : Lawn);
        if (level > 1)
        {
            model.Yard(w, d);
            return;
        }
        (w, d) = (w / 2, d / 2);
        foreach (var side in new[] { -1, 1 })
        {
            model.Rail(side * w, d, side * Gate, d, 1.3f, 4, thickness: 0.2f);
            model.Rail(side * w, -d, side * w, d, 1.3f, 4, thickness: 0.2f);
        }
        model.Rail(-w, -d, w, -d, 1.3f, 4, thickness: 0.2f);
    }
}
