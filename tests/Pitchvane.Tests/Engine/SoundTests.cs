using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Tests.Engine;

public sealed class SoundTests
{
    [Theory]
    [InlineData("effects/buttonclick3", 0.5f)]
    [InlineData("effects/incommingMail", 1.4f)]
    [InlineData("match/Goal", 12.5f)]
    public void A_sound_counts_as_playing_until_it_has_faded_from_the_ear(string name, float seconds)
    {
        var source = Audio.Play(AudioClip.Load($"sounds/{name}.ogg")!);
        Audio.Update(seconds - 0.1f);
        Assert.True(source.IsPlaying);
        Audio.Update(0.2f);
        Assert.False(source.IsPlaying);
    }

    /// <summary>Without one its moment would be silent, and nobody misses what he never heard.</summary>
    [Fact]
    public void Every_sound_has_its_file()
    {
        var effects = Enum.GetValues<SFX>().Where(x => x != SFX.COUNT).Select(x => $"effects/{x}");
        Assert.All(effects.Concat(Enum.GetNames<MatchSound>().Select(x => $"match/{x}")),
            x => Assert.True(Assets.Exists($"sounds/{x}.ogg"), x));
    }
}
