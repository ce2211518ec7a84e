namespace Pitchvane.Tests.Messages;

public sealed class FirstSentenceTests
{
    [Theory]
    [InlineData("They offer £11,000,000. Reject, and he stays.", "They offer £11,000,000.")]
    [InlineData("They offer £40. Reject, and he stays.", "They offer £40.")]
    [InlineData("It ended 4-4. Nobody was happy.", "It ended 4-4.")]
    [InlineData("Er kommt am 5. März. Bis dahin warten wir.", "Er kommt am 5. März.")]
    [InlineData("5. sıradayız. Yetmez.", "5. sıradayız.")]
    [InlineData("Sun, Jul 9: Nadder Vale vs. Dunsfield\nSat, Jul 15: nobody", "Sun, Jul 9: Nadder Vale vs. Dunsfield")]
    [InlineData("“Well.” That was all.", "“Well.”")]
    public void A_sum_ends_a_sentence_and_a_date_does_not(string words, string first) => Assert.Equal(first, Sentences.Open(words).First);

    /// <summary>Nobody reads half a thought, unless he sees that there is more of it.</summary>
    [Theory]
    [InlineData("We are back. It rained. Nobody minded that, and two of them sang.", "We are back. It rained.")]
    [InlineData("Good. I'll go on with what I know, and you get a team that knows it too.", "Good. I'll go on with what I know\u00A0…")]
    [InlineData("A billionaire is putting £125,000,000 into this club, for you to spend.", "A billionaire is putting £125,000,000\u00A0…")]
    [InlineData("我又找了一趟董事会，为了他现在可以出到一百万。行不行？", "我又找了一趟董事会\u00A0…")]
    public void What_there_is_no_room_for_is_left_out_whole(string words, string begun) => Assert.Equal(begun, Sentences.Begin(words, 42));
}
