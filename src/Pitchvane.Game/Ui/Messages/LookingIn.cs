using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Who only tells something leans out from behind the card with "Next day", and others wait their turn behind him. Whatever is
/// pressed next has heard them all. Who did not get his word in says it while the days pass, or once more where they stop.
/// </summary>
public sealed class LookingIn : Layers
{
    private const int shortSpeech = 80;
    private const float comes = 0.25f, behindCard = 150, letterTime = 0.003f, leastReading = 1.2f, readingALetter = 0.03f;

    /// <summary>The middle of each from the card's edge, his hair above the strip of days, and pixels a unit.</summary>
    private static readonly (float X, float Y, float Size, float Facing)[] places =
        [(60, 230, 0.86f, -14), (168, 146, 0.58f, 6), (236, 116, 0.45f, 8)];

    private readonly StandingFigure[] figures = [.. places.Select(x => new StandingFigure { Units = x.Y / x.Size, Facing = x.Facing })];
    private readonly TypedText words = new(letterTime, Font.Bold17);
    private readonly Text name = new(Font.Text14) { IsName = true };
    private readonly Row doors = new(gap: 16);
    private readonly Element speech;
    private readonly Bubble bubble;
    private List<Visitor> waiting = [], unheard = [];
    private Visitor? speaking;
    private Countdown? turn;

    public LookingIn()
    {
        Clips = true;
        var scale = IsNarrow ? 0.72f : 1;
        Add(figures.Zip(places, (figure, place) => figure.Size(260 * place.Size * scale, place.Y * scale)
            .At(right: (place.X - 130 * place.Size) * scale, bottom: 0)).Reverse());
        bubble = IsNarrow ? new Bubble(BubbleTip.Right, at: 0.3f, gap: 4) : new Bubble(BubbleTip.Below, at: 0.82f, gap: 4);
        speech = new Tile(() => HearOne()) { bubble.Padding((12, 16)).With(x => x.Add([words, name.Soft(), doors])) };
        Add(IsNarrow ? speech.At(right: 152, bottom: 16) : speech.At(right: 16, bottom: places[0].Y + 24));
    }

    public bool IsAnybodyThere => speaking is not null;

    /// <summary>Then his words stand beside him, and nobody behind him.</summary>
    private static bool IsNarrow => HomeCards.IsLow || Ui.IsUpright;

    /// <summary>Only at home somebody can look in. In another room he says at once what the user has to know there.</summary>
    public static bool Hears(TickerTapeEntry talk) => MyClub is not null && PanelManager.Get<HomeScreen_Panel>() is { } home
        && (home.IsShown || talk.delay >= 0) && Visitor.IsOne(talk);

    /// <summary>The days stand still, and whoever has come joins those who were not heard.</summary>
    public void Greet()
    {
        turn?.Stop();
        waiting = Visitor.FindAll();
        unheard.RemoveAll(x => x.OnlyOn < DateManager.gameDate);
        Show();
    }

    /// <summary>The user goes on.</summary>
    public void LetGo()
    {
        if (waiting.Count == 0 && unheard.Count == 0) return;
        var heard = waiting;
        (waiting, unheard) = ([], [.. heard.Skip(1)]);
        foreach (var visitor in heard) visitor.Leave();
        Show();
        PassWord();
    }

    /// <summary>The one who speaks is sent away, and the next has his say. False when nobody is there.</summary>
    public bool HearOne()
    {
        if (!IsAnybodyThere) return false;
        if (waiting is [var first, ..])
        {
            waiting.RemoveAt(0);
            first.Leave();
        }
        else unheard.RemoveAt(0);
        Show();
        return true;
    }

    /// <summary>While the days pass, each speaks as long as it takes to read him.</summary>
    private void PassWord()
    {
        turn?.Stop();
        if (speaking is not { Words.Length: var length }) return;
        turn = Countdown.Start(leastReading + length * readingALetter, () =>
        {
            if (IsShown && waiting.Count == 0 && HearOne()) PassWord();
        });
    }

    private void Show()
    {
        var people = waiting.Concat(unheard).DistinctBy(x => x.Name).ToList();
        for (var i = 0; i < figures.Length; i++)
        {
            figures[i].Visible = i < people.Count && (i == 0 || !IsNarrow);
            if (i < people.Count) figures[i].Avatar.Show(people[i].Who);
        }
        speech.Visible = people.Count > 0;
        var before = speaking?.Words;
        speaking = people.FirstOrDefault();
        if (speaking is null || speaking.Words == before) return;
        name.Value = speaking.Name;
        var isShort = speaking.Words.Length <= shortSpeech;
        (words.Font, bubble.Width) = (isShort ? Font.Bold17 : Font.Bold15, isShort ? 320 : 362);
        doors.Replace(speaking.Doors.Select(x => HomeCards.WayTo(x.Caption, () => GoTo(x))));
        doors.Visible = speaking.Doors.Count > 0;
        figures[0].Avatar.PlayAnimation(Motions.For(speaking.Words));
        words.Type(speaking.Words, () => figures[0].Avatar.PlayAnimation(Avatar3D.AvatarAnimation.Idle));
        Motion.Start(comes, x => figures[0].Offset = new Vector2(behindCard * (1 - x), 0));
    }

    private static void GoTo(Answer door)
    {
        if (door.Give().Way is { } way) Destinations.Go(way);
    }
}
