namespace Pitchvane.Game;

/// <summary>What people do with their arms and heads while they stand, listen and talk.</summary>
public static class Gestures
{
    private static readonly ArmPose
        open = ArmPose.To(new(166, 332, 96), new(0.5f, 1, -0.4f), new(0.72f, -0.5f, 0.45f), new(-0.2f, -0.75f, 0.6f), HandShape.Open),
        low = ArmPose.To(new(160, 380, 68), new(0.2f, 1, -0.6f), new(0.86f, -0.2f, 0.42f), new(0.1f, -0.85f, 0.5f), HandShape.Open),
        counting = ArmPose.To(new(104, 288, 104), new(0.5f, 1, -0.3f), new(0.02f, -1, 0.15f), new(-0.35f, 0.1f, 0.9f), HandShape.Pinching),
        calming = ArmPose.To(new(92, 378, 122), new(0.6f, 0.6f, -0.6f), new(0.2f, -0.1f, 0.95f), new(0, 1, 0.1f), HandShape.Flat),
        onHeart = ArmPose.To(new(-2, 318, 72), new(1, 0.8f, 0), new(-0.85f, -0.5f, 0), new(0, 0, -1), HandShape.Flat),
        pointing = ArmPose.To(new(124, 316, 128), new(0.6f, 1, -0.3f), new(0.62f, -0.5f, 0.6f), new(-0.2f, 0.8f, 0.3f), HandShape.Pointing),
        atChin = ArmPose.To(new(34, 236, 92), new(0.3f, 1, 0.2f), new(-0.45f, -0.85f, 0.1f), new(-0.6f, 0.1f, -0.6f), HandShape.Fist),
        onKnee = ArmPose.To(new(64, 528, 104), new(1, 0.5f, -0.2f), new(0.1f, 0.9f, 0.4f), new(0, 0, -1)),
        inLap = ArmPose.To(new(18, 500, 96), fingers: new(-0.9f, 0.35f, 0.2f), palm: new(0, 0.1f, -1)),
        uponLap = ArmPose.To(new(22, 492, 104), fingers: new(-0.9f, 0.4f, 0.1f), palm: new(0, 0, -1)),
        across = ArmPose.To(new(-80, 350, 62), new(1, 0.6f, -0.2f)) with { Hidden = 1 },
        uponOther = ArmPose.To(new(-44, 318, 78), new(1, 0.6f, -0.2f), new(-1, -0.2f, -0.1f), new(0, 0, -1), HandShape.Flat),
        clasping = ArmPose.To(new(10, 452, 78), fingers: new(-0.9f, 0.35f, 0.2f), palm: new(0, 0.1f, -1)),
        clasped = ArmPose.To(new(16, 446, 86), fingers: new(-0.9f, 0.4f, 0.1f), palm: new(0, 0, -1)),
        behind = ArmPose.To(new(40, 470, -50), new(1, 0, 0.2f)) with { Hidden = 1, Behind = 1 };

    public static readonly Pose
        Stands = new() { Head = new(Tilt: -1) },
        Shifts = new() { Lean = -1.6f, Head = new(Turn: -14, Tilt: 2, Gaze: new(-2, 0)) },
        Listens = new() { Left = clasping, Right = clasped, Head = new(Tilt: 4, Nod: 2) },
        Folds = new() { Left = across, Right = uponOther, Lean = 0.8f, Head = new(Tilt: -2) },
        Thinks = new() { Left = across, Right = atChin, Head = new(Tilt: 4, Turn: 5, Gaze: new(2, -1.6f), Brow: 1) },
        Waits = new() { Left = behind, Right = behind, Head = new(Tilt: 1) },
        Explains = new() { Right = open, Lean = 1, Head = new(Turn: 4, Tilt: 2, Brow: 1.5f) },
        Counts = new() { Right = counting, Head = new(Tilt: -2, Nod: 2) },
        Calms = new() { Left = calming, Right = calming, Head = new(Nod: 3) },
        Reassures = new() { Right = onHeart, Head = new(Tilt: 4, Brow: 1.5f) },
        Asks = new() { Left = low, Right = low, Head = new(Tilt: -4, Brow: 3) },
        Insists = new() { Right = pointing, Lean = 1.5f, Head = new(Turn: 3, Nod: 3, Brow: -1) };

    /// <summary>How somebody sits says how he is: from very happy to very unhappy.</summary>
    public static readonly Pose[] Seated =
    [
        new() { Sits = true, Left = onKnee, Right = onKnee, Lean = -1, Head = new(Turn: 8, Tilt: -4, Brow: 3) },
        new() { Sits = true, Left = inLap, Right = uponLap, Head = new(Tilt: 2, Brow: 1) },
        new() { Sits = true, Left = inLap, Right = uponLap, Head = new(Turn: -6, Tilt: -3, Gaze: new(-2, 0)) },
        new() { Sits = true, Left = across, Right = uponOther, Head = new(Turn: -12, Tilt: 3, Gaze: new(-3, 1), Brow: -2) },
        new() { Sits = true, Left = across, Right = uponOther, Lean = 2, Head = new(Turn: 14, Nod: 9, Tilt: 5, Gaze: new(2, 3), Brow: -3) },
    ];

    public static readonly Pose
        SeatedTired = new() { Sits = true, Left = onKnee, Right = onKnee, Lean = 1.5f, Head = new(Nod: 8, Gaze: new(0, 3)) },
        SeatedHurt = Seated[2];
}
