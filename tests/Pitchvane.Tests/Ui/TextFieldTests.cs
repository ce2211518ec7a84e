namespace Pitchvane.Tests;

public class TextFieldTests : IDisposable
{
    private readonly HeadlessHost host;

    public TextFieldTests()
    {
        Ui.Reset();
        host = new HeadlessHost(800, 600);
    }

    public void Dispose()
    {
        host.Dispose();
        Ui.Reset();
    }

    /// <summary>A title that is written smaller the longer it gets.</summary>
    [Fact]
    public void A_text_that_has_room_shows_its_beginning()
    {
        var field = Field("");
        (field.Width, field.Font) = (300, Font.Head66);
        host.Tick(0.1f);
        host.Type("Queen's Moss");
        field.Font = Font.Head28;
        host.PointTo(16, 24);
        host.Hold();
        host.LetGo();
        host.Type("St ");
        Assert.Equal("St Queen's Moss", field.Value);
    }

    private TextField Field(string value, TextFieldMode mode = TextFieldMode.Text, int maxLength = 100)
    {
        var field = new TextField(value, mode: mode, maxLength: maxLength);
        Ui.Root.Add(field);
        host.Press(Key.Tab);
        host.Press(Key.End);
        return field;
    }

    private void Command(Key key)
    {
        Input.Set(Key.LeftControl, isDown: true);
        host.Press(key);
        Input.Set(Key.LeftControl, isDown: false);
    }

    [Theory]
    [InlineData("Sam", TextFieldMode.Text, 5, "uel", "Samue")]
    [InlineData("12", TextFieldMode.Number, 9, "a3.4", "1234")]
    [InlineData("", TextFieldMode.Text, 3, "日本語です", "日本語")]
    [InlineData("ab", TextFieldMode.Text, 3, "😀", "ab")]
    public void Typing_keeps_to_the_rules_of_the_field(string before, TextFieldMode mode, int maxLength, string typed, string after)
    {
        var field = Field(before, mode, maxLength);
        host.Type(typed);
        Assert.Equal(after, field.Value);
    }

    [Fact]
    public void The_usual_keys_edit()
    {
        var field = Field("Port Ellery Town");
        Command(Key.Left);
        host.Press(Key.Backspace);
        Assert.Equal("Port ElleryTown", field.Value);
        Command(Key.A);
        Command(Key.X);
        Assert.Equal("", field.Value);
        Command(Key.V);
        Command(Key.V);
        Assert.Equal("Port ElleryTownPort ElleryTown", field.Value);
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied()
    {
        Clipboard.Text = "before";
        Field("secret", TextFieldMode.Password);
        Command(Key.A);
        Command(Key.C);
        Assert.Equal("before", Clipboard.Text);
    }

    /// <summary>The second of two Korean syllables is still being put together, outside the game.</summary>
    [Fact]
    public void Backspace_leaves_alone_what_stands_before_an_unfinished_syllable()
    {
        Press(Key.G);
        Press(Key.K);
        Press(Key.S);
        Press(Key.K, "하");
        Assert.Equal([true, true, false], [Press(Key.Backspace), Press(Key.Backspace), Press(Key.Backspace)]);
        Press(Key.A, "a");
        Assert.False(Press(Key.Backspace));

        static bool Press(Key key, string written = "")
        {
            var isTaken = Composition.Takes(key, written);
            Composition.Hear(written);
            return isTaken;
        }
    }
}
