/*
 * Prints the mail of a career day by day until 7 June, choosing a random answer wherever a letter
 * offers any. Run seeds the game and its own source of chance alike, so a seed repeats the choices
 * too. Each day it finds a job if there is none, reads the unread mail, clears what still waits
 * and plays on.
 */
namespace Pitchvane.Lab;

/// <summary>A season's post as the user reads it, answered at random.</summary>
public static class MailsCommand
{
    private static readonly RandomSource chance = new(1);

    public static int Run(Arguments arguments)
    {
        if (!Enum.TryParse<PVXUser.UserRole>(arguments.Get("role") ?? "director", ignoreCase: true, out var role))
        {
            Console.Error.WriteLine($"Nobody works as {arguments.Get("role")}");
            return 2;
        }
        using var data = new OwnData();
        var seed = arguments.GetInt("seed", 1);
        Rng.Seed(seed);
        chance.Seed(seed);
        NewCareer.Begin(role);
        var name = string.Join(' ', arguments.Words);
        // The first club whose name contains the words is taken; without words or a match, the
        // loop below finds a job.
        if (name.Length > 0 && DataManager.Clubs.Find(x => x._clubName.Contains(name, StringComparison.OrdinalIgnoreCase)) is { } club)
            NewCareer.TakeJob(club);
        do
        {
            if (GameController.Instance!._myClub is null) NewCareer.TakeJob();
            // Must precede NewCareer.Answer, which marks waiting mail as done without choosing an
            // answer.
            foreach (var mail in MailManager.GetMail(unreadOnly: true)) Read(mail);
            NewCareer.Answer();
            NewCareer.PlayDay();
        }
        while (DateManager.gameDate is not { Month: 6, Day: 7 });
        return 0;
    }

    private static void Read(Mail mail)
    {
        var letter = Letter.Of(mail);
        letter.Open();
        Console.WriteLine($"{Locale.ShortDateWithWeekday(mail._appearDate)}  {mail._sender}  [{mail._mailType}, {letter.Beside}]");
        Console.WriteLine($"  {letter.Header.ToUpperInvariant()}");
        Console.WriteLine("  " + letter.Text.Replace("\n", "\n  "));
        if (letter.Answers.Count == 0) letter.Leave();
        else Answer(letter);
        Console.WriteLine();
    }

    private static void Answer(Letter letter)
    {
        // One draw per letter: a refused answer is printed with its reason and no other is tried.
        var answer = letter.Answers[chance.Next(0, letter.Answers.Count)];
        var outcome = answer.Choose();
        var captions = string.Join(" | ", letter.Answers.Select(x => x.Caption));
        Console.WriteLine($"  ({captions})  > {answer.Caption}{(outcome.IsRefused ? $": {outcome.Reason}" : "")}");
    }
}
