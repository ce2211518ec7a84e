namespace Pitchvane.Tests.Messages;

public sealed class FirstSentenceTests
{
    [Theory]
    [InlineData("They offer £11,000,000. Reject, and he stays.", "They offer £11,000,000.")]
    [InlineData("They offer £40. Reject, and he stays.", "They offer £40.")]
    [InlineData("It ended 4-4. Nobody was happy.", "It ended 4-4.")]
    [InlineData("Er kommt am 5. März. Bis dahin warten wir.", "Er kommt am 5. März.")]
    [InlineData("5. sıradayız. Yetmez.", "5. sıradayız.")]
    [InlineData("“Well.” That was all.", "“Well.”")]
    public void A_sum_ends_a_sentence_and_a_date_does_not(string words, string first) => Assert.Equal(first, Sentences.Open(words).First);
}
