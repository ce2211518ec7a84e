namespace Pitchvane.Game;

public sealed partial class Club
{
    [NotYet("what the user's club has to tell him each day")]
    public void CheckDailyMessage() { }

    [NotYet("what people say every other Monday")]
    public void CheckForBiWeeklyFeedbackMessages(bool inTransferWindow) { }

    [NotYet("the board chooses what the squad works on before the next match")]
    public void CheckTrainingFocus(Fixture? nextFixture) { }

    [NotYet("what the user's club has to tell him at the end of a month")]
    public void CheckForMonthlyMessages() { }

    [NotYet("the manager looks over his tactics in summer")]
    public void CheckManagersTacticsStartOfSeason() { }

    [NotYet("the manager looks over his tactics in winter")]
    public void CheckManagersTacticsMidSeason() { }
}
