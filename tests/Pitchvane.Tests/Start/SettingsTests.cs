using System.Numerics;

namespace Pitchvane.Tests.Start;

public sealed class SettingsTests
{
    [Theory]
    [InlineData(1920, 1080, false, "1280x720 1440x900 1600x900 1920x1080")]
    [InlineData(1920, 1080, true, "720x1000 900x1000")]
    [InlineData(0, 0, false, "1280x720")]
    public void Only_windows_that_fit_the_screen_are_offered(float width, float height, bool upright, string sizes)
    {
        var offered = WindowShape.Sizes(upright, new Vector2(width, height));
        Assert.Equal(sizes, string.Join(' ', offered.Select(x => $"{x.X}x{x.Y}")));
    }

    [Fact]
    public void The_letter_to_support_is_one_safe_address()
    {
        Assert.True(Uri.TryCreate(SupportMail.Address, UriKind.Absolute, out var address));
        Assert.Equal("mailto", address.Scheme);
        Assert.DoesNotContain(' ', SupportMail.Address);
        Assert.Contains("Operating%20System", SupportMail.Address);
    }
}
