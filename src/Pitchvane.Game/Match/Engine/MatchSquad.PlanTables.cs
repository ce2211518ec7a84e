using static Pitchvane.Game.FormationID;

namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    /// <summary>What each formation becomes when the side is very defensive, cautious, attacking or throws everything forward.</summary>
    private static readonly FormationID[][] planFormations =
    [
        [Preset_541, Preset_352, Preset_352, Preset_343], // 352
        [Preset_541, Preset_343, Preset_343, Preset_334], // 343
        [Preset_532, Preset_343, Preset_334, Preset_334], // 334
        [Preset_352, Preset_3421, Preset_343, Preset_334], // 3412
        [Preset_541, Preset_3421, Preset_3412, Preset_343], // 3421
        [Preset_541, Preset_343D, Preset_343D, Preset_334], // 343D
        [Preset_541, Preset_451, Preset_442, Preset_433], // 451
        [Preset_541, Preset_442, Preset_442, Preset_433], // 442
        [Preset_451, Preset_442D, Preset_442D, Preset_424], // 442D
        [Preset_4411, Preset_442, Preset_424, Preset_334], // 424
        [Preset_451, Preset_433F, Preset_433, Preset_4213], // 433
        [Preset_451, Preset_4141, Preset_433, Preset_4213], // 4231
        [Preset_451, Preset_4321, Preset_4231, Preset_433], // 4321
        [Preset_451, Preset_4411, Preset_442, Preset_433], // 4411
        [Preset_451, Preset_4141, Preset_433, Preset_433], // 4141
        [Preset_442, Preset_4222, Preset_4132, Preset_352], // 4132
        [Preset_442, Preset_442D, Preset_4222, Preset_433], // 4222
        [Preset_451, Preset_433F, Preset_433, Preset_334], // 433F
        [Preset_451, Preset_4231, Preset_433, Preset_334], // 4213
        [Preset_541, Preset_541, Preset_532, Preset_334], // 532
        [Preset_541, Preset_4411, Preset_532, Preset_343], // 541
    ];

    private static FormationID Bend(FormationID formation, GamePlan plan) =>
        plan == GamePlan.Normal || formation is < 0 or >= Count
            ? formation
            : planFormations[(int)formation][(int)plan - (plan > GamePlan.Normal ? 1 : 0)];

    private static PlayStyle Bend(PlayStyle style, GamePlan plan) => plan switch
    {
        _ when style is < PlayStyle.Possession or > PlayStyle.Counter => style,
        GamePlan.VeryDefensive => PlayStyle.Counter,
        GamePlan.Cautious => style == PlayStyle.Possession ? style : PlayStyle.Counter,
        GamePlan.Attacking => style == PlayStyle.Counter ? PlayStyle.Direct : style,
        GamePlan.AllOutAttack => style == PlayStyle.Possession ? PlayStyle.Direct : PlayStyle.LongBall,
        _ => style,
    };

    /// <summary>How far forward a side defends and plays: 0 deep, 1 balanced, 2 high.</summary>
    private static int BendDaring(int daring, GamePlan plan) => daring > 2 ? daring : plan switch
    {
        GamePlan.VeryDefensive => 0,
        GamePlan.Cautious => Math.Min(daring, 1),
        GamePlan.Attacking => daring == 0 ? 1 : 2,
        GamePlan.AllOutAttack => 2,
        _ => daring,
    };
}
