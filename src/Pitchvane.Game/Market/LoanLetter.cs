namespace Pitchvane.Game;

/// <summary>What somebody writes home from the club that borrowed him: whatever moves him most, each in his own way.</summary>
public static class LoanLetter
{
    private const float well = 7, badly = 6, seldom = 0.35f;
    private const int manyGoals = 2;

    public static string Of(LoanRecord his)
    {
        return his switch
        {
            { Games: 0 } => Write("LoanLetterNew", "LoanLetterNew2"),
            { Minutes: 0 } => Write("LoanLetterNeverPlays", "LoanLetterNeverPlays2", his.Games),
            _ when his.Minutes < seldom * his.PossibleMinutes => Write("LoanLetterHardlyPlays", "LoanLetterHardlyPlays2", his.Minutes),
            { Goals: >= manyGoals } => Write("LoanLetterScores", "LoanLetterScores2", his.Goals),
            { Stars: > 0 } => Write("LoanLetterStar", "LoanLetterStar2"),
            { Average: >= well } => Write("LoanLetterGoesWell", "LoanLetterGoesWell2"),
            { Average: < badly } => Write("LoanLetterIsHard", "LoanLetterIsHard2"),
            _ => Write("LoanLetterPlays", "LoanLetterPlays2"),
        };

        string Write(Phrase one, Phrase other, int figure = 0) => Texts.Get(his.Player._pID % 2 == 0 ? one : other, figure);
    }
}
