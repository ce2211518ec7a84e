namespace Pitchvane.Game;

/// <summary>Somebody who stands before the user: who he is, what he wears, where he stands and what he does.</summary>
public sealed partial class Avatar3D
{
    /// <summary>The place behind him.</summary>
    public enum AvatarBackground { LockerRoom, Office, Advertisers, StadiumBox, None }

    public enum AvatarAnimation { Idle, Silent1, Silent2, Talk1, Talk2, Talk3, Talk4, Talk5, Talk6 }

    /// <summary>He looks different.</summary>
    public event Action? Changed;

    /// <summary>He does something else.</summary>
    public event Action? Moved;

    public Appearance Appearance { get; private set; }

    /// <summary>As he is seen: nobody plays in glasses.</summary>
    public Appearance Shown => IsWearingKit() ? Appearance with { Accessory = Appearance.None } : Appearance;

    public Outfit Outfit { get; private set; } = Outfit.Plain;

    public AvatarAnimation Animation { get; private set; }

    /// <summary>In everyday clothes as they are painted.</summary>
    public void SetFromSeed(int code) => Dress(Appearance.Unpack(code), Outfit.Plain);

    public int GetSeed() => Appearance.Pack();

    public void Show(int code, Outfit outfit)
    {
        var look = Appearance.Unpack(code);
        if (outfit.Shirt == Outfit.Everyday) Dress(look, outfit);
        else
        {
            Dress(look, Outfit.Plain);
            WearKit(outfit);
        }
    }

    public void WearKit(Player player) => WearKit(Outfit.KitOf(player));

    /// <summary>Women are never shown in kit.</summary>
    public void WearKit(Outfit kit)
    {
        if (Appearance.Gender == 0) Dress(Appearance, kit);
    }

    public bool IsWearingKit() => Outfit.Shirt != Outfit.Everyday;

    public void PlayAnimation(AvatarAnimation animation)
    {
        Animation = animation;
        Moved?.Invoke();
    }

    public void Speak(bool speak) => PlayAnimation(speak ? AvatarAnimation.Talk3 : AvatarAnimation.Idle);

    /// <summary>Before the press nobody moves like the one before him.</summary>
    public void SpeakPress(bool speak) =>
        PlayAnimation(speak ? AvatarAnimation.Talk1 + Rng.Show.Next(0, 600) / 100 : AvatarAnimation.Idle);

    private void Dress(Appearance look, Outfit outfit)
    {
        if (look == Appearance && outfit == Outfit) return;
        (Appearance, Outfit) = (look, outfit);
        Changed?.Invoke();
    }
}
