namespace Pitchvane.Game;

/// <summary>The game's logo, dark on paper and light at night.</summary>
public sealed class LogoUtility(float height) : Image(AvatarManager.GetLogo(), height: height)
{
    protected override void Paint(Canvas canvas, Rect box) =>
        canvas.Draw(TextColor == Palette.Ink ? Picture : Picture.Load("art/logo/logo-night.svg"), Inner);
}
