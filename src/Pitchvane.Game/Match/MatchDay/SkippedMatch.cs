namespace Pitchvane.Game;

/// <summary>The user's match as he plays it who hands in the team sheet of his staff and skips everything from the first minute.</summary>
public static class SkippedMatch
{
    /// <param name="setUp">What he changes on the sheet that his staff has filled.</param>
    public static void Play(GameController game, Action<TeamSheet>? setUp = null)
    {
        game._matchDay = false;
        LongWork.Finish(game.KickOffEverywhere());
        Play(game._todaysFixture!, game._myClub!, setUp);
    }

    public static void Play(Fixture fixture, Club club, Action<TeamSheet>? setUp = null)
    {
        var sheet = new TeamSheet(fixture, club);
        setUp?.Invoke(sheet);
        sheet.Squad.UpdateActivePlayers();
        DataManager.CurrentUser!.StoreLastMatchTactics(sheet.Squad);
        var match = new MatchEngine();
        match.PrepFixture(fixture);
        match.AddMeddling(sheet.ChangesCost);
        match.StartMatch();
        match.SkipToEnd();
        ForcedLoss.Lift(); // he has stayed to the end
    }
}
