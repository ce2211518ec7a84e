namespace Pitchvane.Tests;

public sealed class TweenerTests
{
    [Fact]
    public void Every_curve_starts_at_the_start_and_ends_at_the_end()
    {
        foreach (var curve in Enum.GetValues<Tweener.Type>())
        {
            Assert.Equal(5, Tweener.Tween(curve, 0, 5, 3, 2), 0.01f);
            Assert.Equal(8, Tweener.Tween(curve, 2, 5, 3, 2), 0.01f);
        }
    }

    [Theory]
    [InlineData(Tweener.Type.None, 0.5f, 0.5f)]
    [InlineData(Tweener.Type.Bounce_EaseOut, 0.5f, 0.765625f)]
    [InlineData(Tweener.Type.Cubic_EaseOut, 0.5f, 0.875f)]
    [InlineData(Tweener.Type.Back_EaseOut, 0.5f, 0.875f)]
    [InlineData(Tweener.Type.Quadratic_EaseInOut, 0.25f, 0.125f)]
    [InlineData(Tweener.Type.Quartic_EaseInOut, 0.75f, 0.96875f)]
    [InlineData(Tweener.Type.Sinusoidal_EaseInOut, 0.5f, 0.5f)]
    [InlineData(Tweener.Type.Elastic_EaseOut, 0.1f, 1.25f)]
    [InlineData(Tweener.Type.Elastic_EaseInOut, 0.6f, 1.1175f)]
    public void Curves_have_their_shape(Tweener.Type curve, float time, float expected) =>
        Assert.Equal(expected, Tweener.Tween(curve, time, 0, 1, 1), 0.001f);

    [Fact]
    public void No_duration_is_the_end_at_once() => Assert.Equal(8, Tweener.Tween(Tweener.Type.Cubic_EaseIn, 0, 5, 3, 0));
}
