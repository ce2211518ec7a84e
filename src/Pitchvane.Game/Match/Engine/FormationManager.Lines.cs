using static Pitchvane.Game.FormationID;

namespace Pitchvane.Game;

public static partial class FormationManager
{
    private const int firstMidfieldRow = 10;

    public static int GetDefenderCount(FormationID form) => CountSlots(form, x => GetPositionOrigin(form, x).y < firstMidfieldRow);

    public static int GetForwardCount(FormationID form) => CountSlots(form, x => IsForward(form, x));

    /// <summary>Wing-backs and the men behind the forwards count as midfielders.</summary>
    public static int GetMidfielderCount(FormationID form) =>
        CountSlots(form, x => GetPositionOrigin(form, x).y >= firstMidfieldRow && !IsForward(form, x));

    /// <summary>By the digits that people say; what has no name of its own is a 4-3-3.</summary>
    public static FormationID GetFormationFromString(string? form) => form switch
    {
        "352" => Preset_352,
        "343" => Preset_343,
        "334" => Preset_334,
        "3412" => Preset_3412,
        "3421" => Preset_3421,
        "451" => Preset_451,
        "442" => Preset_442,
        "442D" => Preset_442D,
        "424" => Preset_424,
        "4231" => Preset_4231,
        "4321" => Preset_4321,
        "4411" => Preset_4411,
        "4141" => Preset_4141,
        "532" => Preset_532,
        "541" => Preset_541,
        _ => Preset_433,
    };

    private static bool IsForward(FormationID form, int slot) => Player.GetRole(GetRoleForPos(form, slot)) == PlayerRole.Forward;

    private static int CountSlots(FormationID form, Func<int, bool> belongs) =>
        IsPreset(form) ? Enumerable.Range(1, Slots - 1).Count(belongs) : 0;
}
