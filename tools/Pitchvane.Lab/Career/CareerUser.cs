namespace Pitchvane.Lab;

/// <summary>Who sits at the game: he answers, runs his club and plays its matches as he can. Without a skill he only answers.</summary>
internal sealed class CareerUser(Skill? skill, RandomSource? chance, CareerLog log, bool isLoyal = false) : IDisposable
{
    private readonly Respondent respondent = new(chance, log, skill ?? Skill.Average, isLoyal);
    private readonly CareerLadder ladder = new(skill ?? Skill.Average, log);
    private readonly Office? office = skill is { } his ? new(his) : null;
    private readonly Touchline? touchline = skill is { } his ? new(his) : null;

    public void Dispose() => respondent.Dispose();

    /// <summary>All that he does before he lets the days pass again.</summary>
    public void Work(GameController game)
    {
        respondent.AnswerAll();
        if (game._myClub is not { _currentLeague: not null } club) return;
        ladder.FindAgent();
        office?.Work(club);
        if (!game._matchDay) return;
        if (touchline is null) SkippedMatch.Play(game);
        else touchline.Play(game, club);
    }

    public void FindClub()
    {
        if (skill is null) NewCareer.TakeJob();
        else ladder.FindClub();
    }

    public void KeepSquad()
    {
        if (skill != Skill.Hopeless) SquadKeeper.Keep();
    }
}
