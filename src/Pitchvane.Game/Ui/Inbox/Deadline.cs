namespace Pitchvane.Game;

/// <summary>Until when a letter has to be answered.</summary>
internal static class Deadline
{
    private const int mostDays = 7;

    private static readonly Color yellow = Color.Hex(0xF3C13A);

    /// <summary>In a word, the more pressing the louder.</summary>
    public static Label Plate(Mail mail)
    {
        var (says, ground) = mail._requiresAction switch
        {
            Mail.WantsAttention => ("UI_AnswerThis", yellow),
            Mail.DecideNow => ("UI_Today", Palette.Bad),
            1 => ("UI_TomorrowAlone", Palette.Bad),
            < mostDays => (Phrase.Plain(mail.Until), yellow),
            _ => (Phrase.Plain(mail.Until), HomeCards.FaceGround),
        };
        return new Label(says, Font.Bold14, Palette.TextOn(ground)).Padding((0, 8)).Height(24).Fill(ground).Corner(3)
            .With(x => x.Shrink = 0);
    }

    /// <summary>The days that are left, where they can be counted on the fingers.</summary>
    public static Row? Days(Mail mail)
    {
        var (today, last) = (DateManager.gameDate, mail._requiresAction);
        if (last is < 1 or >= mostDays) return null;
        var hasRoom = Ui.Size.X >= 1400 || last < mostDays - 1; // or else only the first and the last are named
        return new Row(gap: 4)
        {
            Enumerable.Range(0, last + 1).Select(x => Day(today.AddDays(x), x == 0, x == last, isNamed: hasRoom || x % last == 0)),
        };
    }

    private static Row Day(DateTime day, bool isToday, bool isLast, bool isNamed)
    {
        var ground = isLast ? yellow : isToday ? Color.White : Palette.Ink;
        return new Row(gap: 6, padding: (0, 10), height: 34, fill: ground)
        {
            Ui.IsUpright || !isNamed ? null : new Text(isToday ? Texts.Get("UI_Today") : Locale.ShortWeekday(day), Font.Bold14),
            new Text($"{day.Day}", Font.Head20),
        }.Corner(3).In(Theme.On(ground));
    }
}
