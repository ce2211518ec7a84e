namespace Pitchvane.Game;

/// <summary>Somebody who stands before the user: who he is, where he stands and what he does.</summary>
public sealed partial class Avatar3D
{
    /// <summary>The place behind him.</summary>
    public enum AvatarBackground { LockerRoom, Office, Advertisers, StadiumBox, TreatmentRoom, None }

    public enum AvatarAnimation { Idle, Silent1, Silent2, Talk1, Talk2, Talk3, Talk4, Talk5, Talk6 }

    /// <summary>He looks different.</summary>
    public event Action? Changed;

    /// <summary>He does something else.</summary>
    public event Action? Moved;

    public Person Person { get; private set; } = Person.Of(0);

    /// <summary>As he is seen: nobody plays in glasses.</summary>
    public Person Shown => IsWearingKit() ? Person with { Look = Person.Look with { Accessory = Appearance.None } } : Person;

    public AvatarAnimation Animation { get; private set; }

    /// <summary>Women are never shown in kit.</summary>
    public void Show(Person person)
    {
        if (person.Look.Gender == 1 && person.Outfit.Shirt != Outfit.Everyday) person = person with { Outfit = Outfit.Plain };
        if (person == Person) return;
        Person = person;
        Changed?.Invoke();
    }

    /// <summary>In everyday clothes as they are painted.</summary>
    public void SetFromSeed(int code) => Show(Person.Of(code));

    public int GetSeed() => Person.Look.Pack();

    public void WearKit(Player player) => WearKit(Outfit.KitOf(player));

    public void WearKit(Outfit kit)
    {
        if (Person.Look.Gender == 0) Show(Person with { Outfit = kit });
    }

    public bool IsWearingKit() => Person.Outfit.Shirt != Outfit.Everyday;

    /// <summary>His face changes, and he goes on with what he does.</summary>
    public void Feel(Mood mood) => Show(Person with { Mood = mood });

    public void PlayAnimation(AvatarAnimation animation)
    {
        Animation = animation;
        Moved?.Invoke();
    }

    /// <summary>Before the press nobody moves like the one before him.</summary>
    public void SpeakPress(bool speak) =>
        PlayAnimation(speak ? AvatarAnimation.Talk1 + Rng.Show.Next(0, 600) / 100 : AvatarAnimation.Idle);
}
