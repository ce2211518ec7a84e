using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Who only tells something leans out from behind the card with "Next day". Several say in one sentence each what they have come for,
/// and more to whoever presses it. They hold nobody up: whom the user can't have read when he goes on leaves a letter.
/// </summary>
public sealed class LookingIn : Layers
{
    private const int shortSpeech = 80;
    private const float comes = 0.25f, behindCard = 150, letterTime = 0.003f, glance = 0.3f, readingALetter = 0.02f;
    private const float besideTalk = 616, besideTalkInLow = 508, besideTalkUpright = 138, besideWords = 32, belowWords = 30, wayOn = 28;
    private const int mostLines = 3, mostAtOnce = 4;

    /// <summary>The middle of each from the card's edge, his hair above the strip of days, and pixels a unit.</summary>
    private static readonly (float X, float Y, float Size, float Facing)[] places =
        [(60, 230, 0.86f, -14), (168, 146, 0.58f, 6), (236, 116, 0.45f, 8)];

    private readonly StandingFigure[] figures = [.. places.Select(x => new StandingFigure { Units = x.Y / x.Size, Facing = x.Facing })];
    private readonly TypedText words = new(letterTime, Font.Bold17);
    private readonly Text name = new(Font.Text14) { IsName = true };
    private readonly Row doors = new(gap: 16);
    private readonly Element speech;
    private readonly Bubble bubble, all;

    /// <summary>Since when the words of each could be read.</summary>
    private readonly Dictionary<string, double> shownSince = [];

    private List<Visitor> waiting = [];
    private Visitor? speaking;

    /// <summary>The words of the one who says all that he has to say.</summary>
    private string? opened;

    public LookingIn()
    {
        Clips = true;
        var scale = IsNarrow ? 0.72f : 1;
        Add(figures.Zip(places, (figure, place) => figure.Size(260 * place.Size * scale, place.Y * scale)
            .At(right: (place.X - 130 * place.Size) * scale, bottom: 0)).Reverse());
        bubble = IsNarrow ? new Bubble(BubbleTip.Right, at: 0.3f, gap: 4) : new Bubble(BubbleTip.Below, at: 0.82f, gap: 4);
        speech = new Tile(() => HearThem()) { bubble.Padding((12, 16)).With(x => x.Add([words, name.Soft(), doors])) };
        Add(IsNarrow ? speech.At(right: 152, bottom: 16) : speech.At(right: 16, bottom: places[0].Y + 24));
        all = new Bubble(BubbleTip.Right, at: IsNarrow ? 0.35f : 0.8f, gap: 0, width: WidthOfAll).Padding((4, 0));
        Add(all.At(right: IsNarrow ? 152 : 300, bottom: 8));
    }

    /// <summary>What they say lies over the ground.</summary>
    public bool HideGround => all.Visible || IsNarrow && speech.Visible;

    public bool IsAnybodyThere => speaking is not null;

    /// <summary>Then his words stand beside him, and nobody behind him.</summary>
    private static bool IsNarrow => Ui.IsLow || Ui.IsUpright;

    private static float WidthOfAll => IsNarrow ? 380 : 420;

    /// <summary>As many as there is room for below the name of the next opponent, but two at least. Whoever says all stays.</summary>
    private List<Visitor> Shown
    {
        get
        {
            var shown = waiting.Take(mostAtOnce).ToList();
            while (shown.Count > 2 && shown.Sum(HeightOf) > Room) shown.Remove(shown.Last(x => x.Words != opened));
            return shown;
        }
    }

    private static float Room => Ui.IsUpright ? HomeScreen_Panel.GroundUpright - besideTalkUpright
        : Ui.Size.Y - (Ui.IsLow ? besideTalkInLow : besideTalk);

    /// <summary>Only at home somebody can look in. In another room he says at once what the user has to know there.</summary>
    public static bool Hears(TickerTapeEntry talk) => MyClub is not null && PanelManager.Get<HomeScreen_Panel>() is { } home
        && (home.IsShown || talk.delay >= 0) && Visitor.IsOne(talk);

    /// <summary>The days stand still: whoever has come speaks.</summary>
    public void Greet()
    {
        waiting = Visitor.FindAll();
        Show();
    }

    /// <summary>The user lets the days pass.</summary>
    public void LetGo()
    {
        var read = FindRead();
        var unread = waiting.Except(read).ToList();
        SendAway(read);
        unread.ForEach(x => x.LeaveLetter());
        Greet();
    }

    /// <summary>The user goes to another room. Whoever he has not read yet is still there when he comes back.</summary>
    public void Pause() => SendAway(FindRead());

    /// <summary>Those who speak are sent away, and the next have their say. False when nobody is there.</summary>
    public bool HearThem()
    {
        if (!IsAnybodyThere) return false;
        SendAway(Shown);
        Greet();
        return true;
    }

    /// <summary>
    /// Where only his first sentences could be read, the others can be looked up. What a visitor does when he leaves may open another
    /// room, so nobody waits any more by then.
    /// </summary>
    private void SendAway(List<Visitor> visitors)
    {
        var areMany = all.Visible;
        waiting = [.. waiting.Except(visitors)];
        foreach (var visitor in visitors)
        {
            if (areMany && visitor.Gist != visitor.Words && visitor.Words != opened) visitor.LeaveLetter(isKnown: true);
            else visitor.Leave();
        }
    }

    /// <summary>Whoever has more to say than one sentence says it first.</summary>
    private void Press(Visitor visitor)
    {
        if (opened == visitor.Words || visitor.Gist == visitor.Words && visitor.Doors.Count == 0)
        {
            visitor.Leave();
            Greet();
            return;
        }
        opened = visitor.Words;
        Show();
    }

    /// <summary>One reads from the top, and each not before he is there.</summary>
    private double EndOfReading(IEnumerable<Visitor> shown) => shown.Aggregate(0.0, (end, x) =>
        Math.Max(end, shownSince.GetValueOrDefault(x.Words, Clock.UnscaledTime)) + glance + x.Gist.Length * readingALetter);

    private List<Visitor> FindRead()
    {
        var shown = Shown;
        return [.. shown.TakeWhile((_, i) => EndOfReading(shown.Take(i + 1)) <= Clock.UnscaledTime)];
    }

    private void Show()
    {
        var people = Shown;
        foreach (var gone in shownSince.Keys.Except(people.Select(x => x.Words)).ToList()) shownSince.Remove(gone);
        foreach (var visitor in people) shownSince.TryAdd(visitor.Words, Clock.UnscaledTime);
        for (var i = 0; i < figures.Length; i++)
        {
            figures[i].Visible = i < people.Count && (i == 0 || !IsNarrow);
            if (i < people.Count) figures[i].Avatar.Show(people[i].Who);
        }
        (speech.Visible, all.Visible) = (people.Count == 1, people.Count > 1);
        var before = speaking?.Words;
        speaking = people.FirstOrDefault();
        if (speaking is null) return;
        if (speaking.Words != before) Motion.Start(comes, x => figures[0].Offset = new Vector2(behindCard * (1 - x), 0));
        if (people.Count > 1) all.Replace(people.Select(Line));
        else if (words.Value != speaking.Words) Speak(speaking);
    }

    private void Speak(Visitor visitor)
    {
        name.Value = visitor.Name;
        var isShort = visitor.Words.Length <= shortSpeech;
        (words.Font, bubble.Width) = (isShort ? Font.Bold17 : Font.Bold15, isShort ? 320 : 362);
        doors.Replace(DoorsOf(visitor));
        doors.Visible = visitor.Doors.Count > 0;
        figures[0].Avatar.PlayAnimation(Motions.For(visitor.Words));
        words.Type(visitor.Words, () => figures[0].Avatar.PlayAnimation(Avatar3D.AvatarAnimation.Idle));
    }

    private float HeightOf(Visitor visitor)
    {
        var width = WidthOfAll - besideWords;
        return belowWords + (visitor.Words != opened ? TextBlock.Set(visitor.Gist, Font.Bold15, width, mostLines).Height
            : TextBlock.Set(visitor.Words, Font.Bold15, width).Height + (visitor.Doors.Count > 0 ? wayOn : 0));
    }

    private Tile Line(Visitor visitor, int index)
    {
        var isOpen = visitor.Words == opened;
        return new Tile(() => Press(visitor), gap: 8, padding: (5, 16))
        {
            new Column(gap: 2, grow: 1)
            {
                new Text(isOpen ? visitor.Words : visitor.Gist, Font.Bold15, lines: isOpen ? 0 : mostLines),
                new Text(visitor.Name, Font.Text14) { IsName = true }.Soft(),
                isOpen && visitor.Doors.Count > 0 ? new Row(gap: 16) { DoorsOf(visitor) } : null,
            },
            index == 0 ? null : new Line().At(0, 0, 0),
        };
    }

    private static IEnumerable<Element> DoorsOf(Visitor visitor) => visitor.Doors.Select(x => HomeCards.WayTo(x.Caption, () => GoTo(x)));

    private static void GoTo(Answer door)
    {
        if (door.Give().Way is { } way) Destinations.Go(way);
    }
}
