namespace Pitchvane.Tests;

public sealed class WidgetTests : IDisposable
{
    public void Dispose() => Ui.Reset();

    [Theory]
    [InlineData(85, 0x006A01)]
    [InlineData(84, 0x00BC00)]
    [InlineData(70, 0x00BC00)]
    [InlineData(69, 0xA99036)]
    [InlineData(54, 0xDD7205)]
    [InlineData(45, 0xDD7205)]
    [InlineData(44, 0xC61A00)]
    public void Ratings_have_their_colours(int rating, int colour)
    {
        var plate = new RatingColour(rating);
        Assert.Equal((rating.ToString(), Color.Hex(colour)), (plate.Words.Value, plate.Background));
        plate.SetText("?");
        Assert.Equal(Color.White, plate.Background);
    }

    [Fact]
    public void A_letter_without_a_result_keeps_the_colour()
    {
        var slot = new FormSlot(Texts.Get("LostShort")[0]);
        Assert.Equal(Color.Bytes(208, 6, 0), slot.Background);
        slot.SetForm('-');
        Assert.Equal(("-", Color.Bytes(208, 6, 0)), (slot.Words.Value, slot.Background));
    }

    [Fact]
    public void A_contract_status_needs_somebody()
    {
        var status = new ContractStatusColour();
        status.SetContractStatus(new Staff());
        var (words, colour) = (status.Words.Value, status.Background);
        Assert.Equal(Utils.GetContractStatusColour(Utils.ContractStatus.FreeAgent), colour);
        status.SetContractStatus((Player?)null);
        Assert.Equal((words, colour), (status.Words.Value, status.Background));
    }

    /// <summary>Leagues and clubs are called what their user likes.</summary>
    [Fact]
    public void A_long_title_leaves_the_buttons_beside_it_in_the_window()
    {
        Button[] buttons = [new("Continue"), new("Continue"), new("Continue")];
        Ui.Resize(720, 1280);
        Ui.Root.Add(new Column { new TitleBand(Phrase.Plain(new string('M', Renaming.Longest)), () => { }, actions: buttons) });
        Ui.Layout();
        Assert.InRange(buttons[^1].InWindow.Right, 0, 720);
    }

    [Theory]
    [InlineData("Spain", true, false)]
    [InlineData("EuropaLeague", false, true)]
    [InlineData("GroupStage", true, true)]
    public void Options_bring_their_flag_or_badge(string key, bool flag, bool badge)
    {
        var (image, competition) = (new Image(null), new CompetitionBadge());
        CountryDropDown.SetBadge(Texts.Get(key), competition, image);
        Assert.Equal((flag, badge), (image.Visible, competition.Visible));
    }
}
