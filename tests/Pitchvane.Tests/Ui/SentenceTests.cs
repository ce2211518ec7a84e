namespace Pitchvane.Tests;

public sealed class SentenceTests : IDisposable
{
    private readonly HeadlessHost host;

    public SentenceTests()
    {
        Ui.Reset();
        host = new HeadlessHost(800, 600);
    }

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    [Theory]
    [InlineData("Looking for {who}[ in {place}][ for less than {fee}].", "who", "Looking for <who>.")]
    [InlineData("Find {who}[ in {place}][ for less than {fee}].", "who place fee", "Find <who> in <place> for less than <fee>.")]
    [InlineData("{place}[, {fee}] {who}", "who place", "<place> <who>")]
    public void Parts_whose_gaps_are_empty_are_not_said(string sentence, string filled, string said) =>
        Assert.Equal(said, string.Concat(GapText.Read(sentence, filled.Split(' ').Contains).Select(x => x.IsGap ? $"<{x.Text}>" : x.Text)));

    [Fact]
    public void A_comma_never_begins_a_line_and_things_keep_the_order_of_the_sentence()
    {
        var sentence = new Sentence(Font.Text20, lineHeight: 40);
        Ui.Root.Add(new Column(align: Align.Start) { sentence });
        var (first, last) = (new Tile(null).Size(120, 30), new Tile(null).Size(120, 30));
        for (var width = 140; width < 700; width += 7)
        {
            sentence.Width = width;
            sentence.Say("Find {last}, who comes from {first}, today.",
                new Dictionary<string, IReadOnlyList<Element>> { ["first"] = [first], ["last"] = [last] });
            host.Tick();
            Assert.All([first, last], x => Assert.Equal(x.InWindow.Centre.Y, After(x).InWindow.Centre.Y, 1f));
            Assert.True(last.InWindow.Y < first.InWindow.Y || last.InWindow.X < first.InWindow.X);
        }

        static Element After(Element thing) => thing.Parent!.Children[thing.Parent.Children.ToList().IndexOf(thing) + 1];
    }
}
