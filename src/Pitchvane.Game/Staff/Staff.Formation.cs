namespace Pitchvane.Game;

public sealed partial class Staff
{
    /// <summary>What a careful and what a bold manager falls back to, by his favourite formation.</summary>
    private static readonly (FormationID Careful, FormationID Bold)[] secondFormations =
    [
        (FormationID.Preset_541, FormationID.Preset_433F),   // 352
        (FormationID.Preset_433, FormationID.Preset_3412),   // 343
        (FormationID.Preset_4321, FormationID.Preset_343),   // 334
        (FormationID.Preset_4132, FormationID.Preset_343),   // 3412
        (FormationID.Preset_4321, FormationID.Preset_4222),  // 3421
        (FormationID.Preset_442D, FormationID.Preset_433F),  // 343D
        (FormationID.Preset_4141, FormationID.Preset_442),   // 451
        (FormationID.Preset_451, FormationID.Preset_433),    // 442
        (FormationID.Preset_3421, FormationID.Preset_4231),  // 442D
        (FormationID.Preset_442, FormationID.Preset_334),    // 424
        (FormationID.Preset_4231, FormationID.Preset_3421),  // 433
        (FormationID.Preset_451, FormationID.Preset_433),    // 4231
        (FormationID.Preset_4411, FormationID.Preset_433F),  // 4321
        (FormationID.Preset_451, FormationID.Preset_433),    // 4411
        (FormationID.Preset_4231, FormationID.Preset_433),   // 4141
        (FormationID.Preset_442, FormationID.Preset_352),    // 4132
        (FormationID.Preset_442, FormationID.Preset_3412),   // 4222
        (FormationID.Preset_4231, FormationID.Preset_3412),  // 433F
        (FormationID.Preset_4231, FormationID.Preset_343D),  // 4213
        (FormationID.Preset_541, FormationID.Preset_343),    // 532
        (FormationID.Preset_4411, FormationID.Preset_532),   // 541
    ];

    public FormationID GetSecondaryFormation()
    {
        if ((uint)_preferredFormation >= (uint)secondFormations.Length) return FormationID.Count;
        var (careful, bold) = secondFormations[(int)_preferredFormation];
        return (int)_mentality + (int)_tactic <= 2 ? careful : bold;
    }
}
