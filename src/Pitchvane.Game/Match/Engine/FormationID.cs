namespace Pitchvane.Game;

/// <summary>The preset formations; <see cref="Count"/> is none.</summary>
public enum FormationID
{
    Preset_352,
    Preset_343,
    Preset_334,
    Preset_3412,
    Preset_3421,
    Preset_343D,
    Preset_451,
    Preset_442,
    Preset_442D,
    Preset_424,
    Preset_433,
    Preset_4231,
    Preset_4321,
    Preset_4411,
    Preset_4141,
    Preset_4132,
    Preset_4222,
    Preset_433F,
    Preset_4213,
    Preset_532,
    Preset_541,
    Count,
}
