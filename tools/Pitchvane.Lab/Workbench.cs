using System.Globalization;
using Pitchvane.Lab.Clips;

namespace Pitchvane.Lab;

/// <summary>The workbench: one file a command, each a class with a <c>Run</c> that returns the exit code.</summary>
public static class Workbench
{
    private static readonly Dictionary<string, (string Usage, Func<Arguments, int> Run)> commands = new()
    {
        ["screens"] = ("screens                      what can be shown", ScreensCommand.Run),
        ["shot"] = ("shot NAME FILE.png [--size 1440x900] [--scale 1] [--press WHAT]..., or shot all FOLDER", ShotCommand.Run),
        ["rooms"] = ("rooms FOLDER --data CAREER [--room Jobs] [--size 1440x900]... [--press WHAT]...   "
            + "the rooms of the office over a saved career", RoomsCommand.Run),
        ["fits"] = ("fits [SCREEN]...             "
            + "draws every screen, and finds texts that are cut or leave their box, and buttons that are cut or covered", FitsCommand.Run),
        ["window"] = ("window NAME                  one screen in a window, to try it by hand", WindowCommand.Run),
        ["windows"] = ("windows [--all] [--shots FOLDER]   "
            + "real windows on virtual screens: whether every pixel is drawn, and what is under the pointer lights up", WindowsCommand.Run),
        ["firstday"] = ("firstday PROGRAM [--shot FAILED.png]   "
            + "the published game in a real window: to a new career, its first match, and out again", FirstDayCommand.Run),
        ["club"] = ("club NAME [--cast 2]         one club with its people, money and ground", ClubCommand.Run),
        ["match"] = ("match CLUB CLUB [--watch] [--times N], or match --equal --times N   "
            + "one match as text, or many with their averages", MatchCommand.Run),
        ["marks"] = ("marks [--weeks 20]           what marks out of ten players get, and whether they say something", MarksCommand.Run),
        ["styles"] = ("styles [--times 16000]       "
            + "what each style of play is worth with the same men, and whether one is a trap", StylesCommand.Run),
        ["shirts"] = ("shirts                       which two sides of a division can't be told apart by their shirts", ShirtsCommand.Run),
        ["season"] = ("season [--seed N] [--years N] [--country C]   "
            + "whole seasons of the world, with tables and winners", SeasonCommand.Run),
        ["year"] = ("year [CLUB] [--years 1] [--world]  "
            + "lets years pass: a club's diary, or how all clubs are; "
            + "or year CLUB --staff 50   what staff as good as that make of it", YearCommand.Run),
        ["career"] = ("career [--years N] [--until 2026-02-14] [--role manager] [--seed N] [--random] [--log trust]   "
            + "a whole career without a window, a page for each season, "
            + "or line by line who trusts whom and why, or with --log talks who speaks; "
            + "or career --skill good|average|hopeless [--times 20]   "
            + "how somebody gets on who runs his club that well, and what becomes of most of them; "
            + "or career --worth [--role manager] [--skill average] [--times 8] [--years 0] [--season 1]   "
            + "what users of all kinds are worth to clubs of all levels, in points of each of their first seasons there, "
            + "and whether that is fair; career --skill average --season 3 asks it of one kind only; "
            + "with --idle only those who leave everything to their staff; "
            + "or career --first [--country Brazil] [--role coach] [--times 4]   "
            + "who keeps the first job that newcomers read about, and whether most of them do", CareerCommand.Run),
        ["deal"] = ("deal [--buyer rich|fair|stingy] [--times 20] [--seed N]   "
            + "whole deals from the first bid to the signature, and what they cost", DealCommand.Run),
        ["play"] = ("play [--years N] [--role director] [--country Turkey] [--seed N] [--shot FAILED.png]   "
            + "a career by what is on the screen, from the title on, in windows of all sizes, "
            + "once a month through every room, and every day what must always hold", PlayCommand.Run),
        ["aloud"] = ("aloud [--role director] [--seed N] [--until 2024-07-01] [--watch] [--skip]   "
            + "a season as it is read on the screen, word for word; with --watch the matches minute by minute, "
            + "with --skip only their results", AloudCommand.Run),
        ["matchday"] = ("matchday FOLDER [--seed N] [--role manager] [--speed fast]   "
            + "the first league match from the team sheet to the press, by its buttons; "
            + "every screen as a picture", MatchDayCommand.Run),
        ["mails"] = ("mails [CLUB] [--role director] [--seed N]   "
            + "a season's post as the user reads it, answered at random", MailsCommand.Run),
        ["saves"] = ("saves [--times 100] [--disk FOLDER]   tries to lose a career; on a small disk it fills that too", SavesCommand.Run),
        ["world"] = ("world [FOLDER]               makes the world a new game begins with", WorldCommand.Run),
        ["texts"] = ("texts                        "
            + "finds texts and icons that are missing or that nobody asks for, and translations that are wrong", TextsCommand.Run),
        ["say"] = ("say KIND [--role manager] [--agent] [--shot FILE.png]   "
            + "one message with its answers, as each role reads it", SayCommand.Run),
        ["says"] = ("says                         says everything to everybody, and finds what is missing", SaysCommand.Run),
        ["lines"] = ("lines [--role manager]       what stands at home of every letter and remark, to be read without the rest",
            LinesCommand.Run),
        ["answers"] = ("answers [--role R] [--part 1/8]   "
            + "gives every answer to every message, and finds those that break or do nothing", AnswersCommand.Run),
        ["clips"] = ("clips [FOLDER] [--try MOVE]  "
            + "makes all clips of shots and goals, and proves them; "
            + "or how often a move is made until it is believed", ClipsCommand.Run),
        ["highlight"] = ("highlight [--kind Goal] [--shot Corner] [--clip N] [--strip FILE.png] [--frames FOLDER]   "
            + "a clip's moments side by side, or all of them", HighlightCommand.Run),
    };

    public static int Run(string[] args)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        Log.Written += (level, text) =>
        {
            if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {text}");
        };
        if (args.Length > 0 && commands.TryGetValue(args[0], out var command))
        {
            var arguments = new Arguments(args[1..]);
            Texts.Code = arguments.Get("language") ?? Texts.Code;
            return command.Run(arguments);
        }
        Console.WriteLine("lab COMMAND [--json] [--language de-DE]");
        foreach (var (usage, _) in commands.Values) Console.WriteLine("  " + usage);
        return args.Length == 0 ? 0 : 2;
    }
}
