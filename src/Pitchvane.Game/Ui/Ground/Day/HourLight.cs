using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A part of the day, as it falls on a ground.</summary>
public enum DayHour { Morning, Noon, Evening, Night }

/// <summary>Sky and light of an hour, or of a day on which it rains or snows.</summary>
/// <param name="Sky">From the top down, in flat bands.</param>
/// <param name="Haze">What lies far away fades into it.</param>
/// <param name="Sun">Where it stands.</param>
/// <param name="Hills">At the horizon.</param>
/// <param name="Dark">What no floodlight reaches sinks into it.</param>
internal sealed record HourLight(Color[] Sky, Color Haze, (int Color, float Strength) All, (int Color, float Strength) Beam, Vector3 Sun,
    Color Hills, Color? Dark = null)
{
    /// <summary>How much of the night lies over an evening without sun.</summary>
    private const float dusk = 0.55f;

    private static readonly HourLight morning = new([Color.Hex(0xBFDDE8), Color.Hex(0xD3E6E6), Color.Hex(0xF0E7D2)], Color.Hex(0xDDE5DA),
        (0xEAF0EC, 1.7f), (0xFFF0D2, 2.1f), new(-130, 90, 60), Color.Hex(0xB4CDBF));
    private static readonly HourLight noon = new([Color.Hex(0xA9D2E2), Color.Hex(0xBFDDE8), Color.Hex(0xDCEBEA)], Color.Hex(0xCFE0D8),
        (0xEAF0EC, 1.75f), (0xFFF6E2, 2.15f), new(90, 150, 70), Color.Hex(0xB4CDBF));
    private static readonly HourLight evening = new([Color.Hex(0x8FB4C4), Color.Hex(0xE9C79B), Color.Hex(0xF3DDAF)], Color.Hex(0xE6CFA6),
        (0xE9D9CF, 1.45f), (0xFFD79A, 2.3f), new(170, 62, 40), Color.Hex(0xC9B48C));
    private static readonly HourLight night = new([Color.Hex(0x0B1F18), Color.Hex(0x12302A), Color.Hex(0x1C453B)], Color.Hex(0x1A3F36),
        (0xDDE8E2, 1.9f), (0xFFFFFF, 1.5f), new(20, 190, 60), Color.Hex(0x173E34), Color.Hex(0x0F2A2B));
    private static readonly HourLight rain = new([Color.Hex(0x8A9CA0), Color.Hex(0x9DAEB0), Color.Hex(0xB4C0BE)], Color.Hex(0xA9B7B3),
        (0xE2E9EA, 2.1f), (0xE8EEF0, 0.75f), new(60, 170, 60), Color.Hex(0x93A8A0));
    private static readonly HourLight snow = new([Color.Hex(0xB9C7CC), Color.Hex(0xCBD6D8), Color.Hex(0xE2E8E6)], Color.Hex(0xDDE4E2),
        (0xEDF2F4, 1.95f), (0xFFFFFF, 1.5f), new(90, 140, 70), Color.Hex(0xC3D0CE));

    /// <summary>Clouds take the sun away, but not the night.</summary>
    public static HourLight Of(DayHour hour, Weather weather) => hour switch
    {
        DayHour.Night => night,
        DayHour.Evening when weather != Weather.Fine => Of(DayHour.Noon, weather).Dim(),
        _ when weather == Weather.Rain => rain,
        _ when weather == Weather.Snow => snow,
        DayHour.Morning => morning,
        DayHour.Evening => evening,
        _ => noon,
    };

    /// <summary>Nobody sees the sun go down behind the clouds; it only gets darker.</summary>
    private HourLight Dim() => this with
    {
        Sky = [.. Sky.Select(x => Color.Lerp(x, night.Sky[2], dusk))],
        Haze = Color.Lerp(Haze, night.Haze, dusk),
        Hills = Color.Lerp(Hills, night.Hills, dusk),
        All = All with { Strength = All.Strength * 0.6f },
        Beam = Beam with { Strength = Beam.Strength * 0.6f },
    };

    /// <summary>The floodlights are on.</summary>
    public bool IsDark => Dark is not null;

    /// <summary>Words on the sky are ink by day, and white by night and on an evening without sun.</summary>
    public bool NeedsWhite => Palette.TextOn(Sky[0]) == Color.White;

    public Vector3 Skylight => Shine(All);

    public Vector3 Sunlight => Shine(Beam);

    private static Vector3 Shine((int Color, float Strength) light)
    {
        var color = Color.Hex(light.Color);
        return new Vector3(MathF.Pow(color.R, 2.2f), MathF.Pow(color.G, 2.2f), MathF.Pow(color.B, 2.2f)) * (light.Strength / MathF.PI);
    }
}
