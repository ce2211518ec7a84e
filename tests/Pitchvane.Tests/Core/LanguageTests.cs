namespace Pitchvane.Tests.Core;

public sealed class LanguageTests
{
    [Theory]
    [InlineData("en", "en-GB"), InlineData("en-GB", "en-GB"), InlineData("en-AU", "en-US"), InlineData("C", "en-US"), InlineData("", "en-US")]
    [InlineData("xx-YY", "en-US"), InlineData("de-AT", "de-DE"), InlineData("pt-BR", "pt"), InlineData("zh-TW", "zh-CN")]
    public void A_new_player_is_addressed_in_the_language_of_his_machine(string machine, string code) => Assert.Equal(code, Languages.Suggest(machine));
}
