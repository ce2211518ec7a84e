namespace Pitchvane.Game;

/// <summary>The user's face, also after he changed it.</summary>
public sealed class UserAvatar(float size = 44) : Portrait(size)
{
    protected override void Entered()
    {
        AvatarCreationPanel_3D.OnUserAvatarChanged += Update;
        Update();
    }

    protected override void Left() => AvatarCreationPanel_3D.OnUserAvatarChanged -= Update;

    private void Update()
    {
        if (DataManager.CurrentUser is { } user) Avatar.Show(Person.Of(user));
    }
}
