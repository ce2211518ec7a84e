using System.Collections;

namespace Pitchvane.Game;

/// <summary>One line of the <see cref="Timetable"/>. What is not done at once is returned.</summary>
internal sealed record Step(string Name, Func<bool> IsDue, Func<GameController, IEnumerator?> Work)
{
    public IEnumerator Run(GameController game)
    {
        if (IsDue()) yield return Work(game);
    }
}

/// <summary>Says on which days something is due, and for whom.</summary>
internal sealed class Days(Predicate<DateTime> includes)
{
    private const int PlayersAtOnce = 500;

    private static DateTime Today => DateManager.gameDate;

    /// <summary>Only while the user has a club.</summary>
    public Days WhileEmployed => And(_ => MyClub != null);

    /// <summary>Only while he looks for one.</summary>
    public Days OutOfWork => And(_ => MyClub == null);

    /// <summary>Only for a director or chairman.</summary>
    public Days InBoardroom => And(_ => DataManager.CurrentUser is { InBoardroom: true });

    /// <summary>Not in the first season, which had no season before it.</summary>
    public Days LaterYears => And(x => x.Year > DateManager.startYear);

    /// <summary>Only for those whom a board holds to its budgets.</summary>
    public Days UnderABoard => And(_ => DataManager.CurrentUser is { userRole: not PVXUser.UserRole.Chairman });

    public Days From(int first, int last, int month) => And(x => x.Month == month && x.Day >= first && x.Day <= last);

    public Days In(params int[] months) => And(x => months.Contains(x.Month));

    public Days NotIn(params int[] months) => And(x => !months.Contains(x.Month));

    public Days And(Predicate<DateTime> condition) => new(x => includes(x) && condition(x));

    public Days Except(Days others) => And(x => !others.Includes(x));

    public Step Do(string name, Action work) => Do(name, _ => work());

    public Step Do(string name, Action<GameController> work) => Run(name, game =>
    {
        work(game);
        return null;
    });

    public Step Run(string name, Func<GameController, IEnumerator?> work) => new(name, () => includes(Today), work);

    public Step ForMyClub(string name, Action<Club> work) => Do(name, game =>
    {
        if (game._myClub is { } club) work(club);
    });

    public Step ForClubs(string name, Action<Club> work) => Run(name, _ => Mishaps.ForEach(DataManager.Clubs, work, rule: name));

    public Step ForOtherClubs(string name, Action<Club> work) => Run(name, game => Mishaps.ForEach(DataManager.Clubs, club =>
    {
        if (club != game._myClub) work(club);
    }, rule: name));

    public Step ForPlayers(string name, Action<Player> work) =>
        Run(name, _ => Mishaps.ForEach(DataManager.Players, work, PlayersAtOnce, name));

    public bool Includes(DateTime day) => includes(day);
}
