namespace Pitchvane.Engine;

/// <summary>What happens when a part of a screen fails: it is noted, the screen says so, and everything else goes on.</summary>
public static partial class Ui
{
    private const float NoticeTime = 5;
    private static Element? notice;

    /// <summary>Notes a failure with the name of what failed, and tells the user once.</summary>
    public static void Report(string what, Exception e)
    {
        Log.Error($"{what}: {e}");
        if (notice is not null) return;
        notice = new Row(gap: 12, padding: (12, 18), fill: Palette.Bad)
        {
            new Icon("warning"), new Label("UI_PartFailed"),
        }.Corner(4).In(Theme.On(Palette.Bad)).With(x => x.Place = new(Length.Part(0.5f), default, default, 24, 0.5f));
        Top.Add(notice);
        Countdown.Start(NoticeTime, () =>
        {
            notice?.Remove();
            notice = null;
        });
    }

    /// <summary>A handler that throws must not take the others down.</summary>
    private static void Guard(Control control, Action<Control> act)
    {
        try
        {
            act(control);
        }
        catch (Exception e)
        {
            Report(NameOf(control), e);
        }
    }

    /// <summary>"Button 'Save'", as a log can use it.</summary>
    internal static string NameOf(Element element) =>
        element.Find<Text>() is { Value.Length: > 0 } text ? $"{element.GetType().Name} '{text.Value}'" : element.GetType().Name;
}
