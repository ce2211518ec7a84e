namespace Pitchvane.Tests.Engine;

public sealed class RepertoireTests
{
    [Fact]
    public void Everything_has_its_turn_before_anything_is_said_again()
    {
        var repertoire = new Repertoire();
        string[] words = ["one", "two", "three", "four"];
        var said = Enumerable.Range(0, 12).Select(_ => repertoire.Pick(words, x => x)).ToList();
        Assert.Equal(words.Order(), said[..4].Order());
        Assert.Equal(said[..4], said[4..8]);
        Assert.Equal(said[..4], said[8..]);
        Assert.Equal(said[8..], repertoire.Said);
    }
}
