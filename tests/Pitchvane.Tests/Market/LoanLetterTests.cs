namespace Pitchvane.Tests.Market;

public class LoanLetterTests
{
    [Theory]
    [InlineData(0, 0, 0, 0, 0, "LoanLetterNew")]
    [InlineData(4, 0, 0, 0, 0, "LoanLetterNeverPlays")]
    [InlineData(4, 100, 2, 1, 8, "LoanLetterHardlyPlays")]
    [InlineData(4, 300, 2, 1, 8, "LoanLetterScores")]
    [InlineData(4, 300, 1, 1, 5, "LoanLetterStar")]
    [InlineData(4, 300, 1, 0, 7.2f, "LoanLetterGoesWell")]
    [InlineData(4, 300, 1, 0, 5.9f, "LoanLetterIsHard")]
    [InlineData(4, 300, 1, 0, 6.5f, "LoanLetterPlays")]
    public void He_writes_what_moves_him_most(int games, int minutes, int goals, int stars, float average, string letter)
    {
        var (one, other) = (Write(new Player { _pID = 2 }), Write(new Player { _pID = 3 }));
        Assert.Equal((Said(letter), Said($"{letter}2")), (one, other));

        string Write(Player player) => LoanLetter.Of(new(player, games, minutes, goals, 0, stars, average));
        string Said(string key) => Texts.Get(key, letter switch
        {
            "LoanLetterNeverPlays" => games,
            "LoanLetterHardlyPlays" => minutes,
            _ => goals,
        });
    }
}
