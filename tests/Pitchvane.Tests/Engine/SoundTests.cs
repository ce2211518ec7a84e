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

    /// <summary>Whoever answers a caller in the middle of a sentence would hear him mumble for the rest of the evening.</summary>
    [Fact]
    public void A_loop_that_begins_again_is_heard_once()
    {
        SoundManager.CreateInstance();
        var first = SoundManager.PlaySoundEffect(SFX.phoneCall, loop: true)!;
        var second = SoundManager.PlaySoundEffect(SFX.phoneCall, loop: true)!;
        SoundManager.StopSoundEffect(SFX.phoneCall);
        Audio.Update(1);
        Assert.False(first.IsPlaying || second.IsPlaying);
        Objects.Destroy(SoundManager.Get()!.Owner);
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
