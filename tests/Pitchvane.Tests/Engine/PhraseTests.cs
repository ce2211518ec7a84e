using Newtonsoft.Json;
using Pitchvane.Lab;

namespace Pitchvane.Tests.Engine;

public sealed class PhraseTests
{
    private static readonly List<TextUse> uses = TextUses.Find();

    [Fact]
    public void Whatever_the_game_asks_for_has_a_text_and_translations_fit_it() => Assert.Empty(TextsCommand.FindMistakes(uses));

    [Theory]
    [InlineData("UI_NoPlayers")] // a caption
    [InlineData("UI_Under23")] // one of a choice
    [InlineData("DrawnShort")] // between two others
    [InlineData("AssTactUsLeft")] // chosen by a switch, which may choose nothing
    [InlineData("HealthGood")] // in a table
    [InlineData("Raise Finance")] // on the button of a conversation
    [InlineData("PlayerLikesCoach")] // called like the kind of a conversation
    [InlineData("BoardWelcome1Manager")] // the same to a manager
    [InlineData("TB_FundsEnd")] // a conversation in other words
    [InlineData("PurchaseMoraleCampInfo")] // of a family with a middle
    [InlineData("Hints25")] // of a numbered one
    [InlineData("UI_PartFailed")] // said by the ground itself
    public void Every_sort_of_key_is_seen(string key) => Assert.Contains(uses, x => x.Key == key);

    [Fact]
    public void A_sentence_ends_with_one_full_stop() =>
        Assert.Equal("Television pays 5 Aug.", Texts.Get(Phrase.Plain("Television pays {0}."), "5 Aug."));

    [Fact]
    public void A_file_keeps_the_key_and_old_words_stay_readable()
    {
        Assert.Equal("\"ButtonOkay\"", JsonConvert.SerializeObject((Phrase)"ButtonOkay"));
        Assert.Equal("null", JsonConvert.SerializeObject(default(Phrase)));
        (string Kept, string Said)[] cases =
            [("\"ButtonOkay\"", Texts.Get("ButtonOkay")), ("\"Einverstanden\"", "Einverstanden"), ("null", "")];
        foreach (var (kept, said) in cases)
            Assert.Equal(said, Texts.Get(JsonConvert.DeserializeObject<Phrase>(kept)));
    }
}
