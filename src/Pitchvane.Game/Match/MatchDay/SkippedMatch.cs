namespace Pitchvane.Game;

/// <summary>The user's match as he plays it who hands in a team sheet, his own or that of his staff, and wants only the result.</summary>
public static class SkippedMatch
{
    /// <param name="setUp">What he changes on the sheet that his staff has filled.</param>
    public static void Play(GameController game, Action<TeamSheet>? setUp = null)
    {
        game._matchDay = false;
        LongWork.Finish(game.KickOffEverywhere());
        Play(game._todaysFixture!, game._myClub!, setUp);
    }

    /// <summary>The sheet is complete.</summary>
    public static void Play(GameController game, TeamSheet sheet)
    {
        LongWork.Finish(game.KickOffEverywhere());
        Play(sheet);
    }

    public static void Play(Fixture fixture, Club club, Action<TeamSheet>? setUp = null)
    {
        var sheet = new TeamSheet(fixture, club);
        setUp?.Invoke(sheet);
        Play(sheet);
    }

    private static void Play(TeamSheet sheet)
    {
        sheet.Squad.UpdateActivePlayers();
        if (!sheet.IsU23) DataManager.CurrentUser!.StoreLastMatchTactics(sheet.Squad);
        if (sheet.Fixture.IsCompetitive) MatchDayPrePressConference.DropPendingQuestion();
        var match = new MatchEngine();
        match.PrepFixture(sheet.Fixture);
        if (GameController.Instance is { } game) game.Notes = new(match);
        match.AddMeddling(sheet.ChangesCost);
        match.StartMatch();
        match.SkipToEnd();
        ForcedLoss.Lift(); // he has stayed to the end
    }
}
