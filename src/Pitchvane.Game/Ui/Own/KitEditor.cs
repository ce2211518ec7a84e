namespace Pitchvane.Game;

/// <summary>A club gets another kit. Nothing is worn before the user says so, whichever way he leaves.</summary>
public sealed partial class KitEditor : BasePanel
{
    private Club? editClub;
    private bool homeKit = true;
    private Kit worn, kit;

    /// <summary>Somebody wears something new.</summary>
    public static event Action? OnKitChanged;

    /// <summary>An away kit of its own has only the user's club.</summary>
    public void SetEditClub(Club club, bool isHomeKit)
    {
        (editClub, homeKit) = (club, isHomeKit);
        kit = worn = isHomeKit ? Kit.Of(club) : Kit.AwayOf(club);
        Outdate();
    }

    protected override void Fill()
    {
        (inks[0].Color, inks[1].Color, inks[2].Color) = (kit.First, kit.Second, kit.Shorts);
        ShowKit();
    }

    private void SetKitStyle(int style)
    {
        kit = kit with { Style = style };
        ShowKit();
    }

    private void MixColours()
    {
        kit = kit with { First = inks[0].Color, Second = inks[1].Color, Shorts = inks[2].Color };
        ShowKit();
    }

    private void Apply()
    {
        var (first, second, third) = (Utils.ColorToHex(kit.First), Utils.ColorToHex(kit.Second), Utils.ColorToHex(kit.Shorts));
        if (editClub is not null && homeKit)
            (editClub._kitStyle, editClub._color1, editClub._color2, editClub._color3) = ((sbyte)kit.Style, first, second, third);
        else if (editClub is not null && editClub == MyClub && DataManager.UserMsgData() is { } story)
            (story.awayKitStyle, story.awayKitColor1, story.awayKitColor2, story.awayKitColor3) = ((sbyte)kit.Style, first, second, third);
        OnKitChanged?.Invoke();
        Dismiss();
    }
}
