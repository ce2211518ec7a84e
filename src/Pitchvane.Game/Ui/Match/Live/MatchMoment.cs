using System.Collections;
using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// A goal, a red card, a penalty, the last whistle: first, where there is something to see, how it happened, from the lawn. Then the
/// pitch is dark, the stand stands behind whom it happened to, and the score turns over. Two seconds later all of it slips back into
/// its place.
/// </summary>
public sealed class MatchMoment : Ceremony
{
    private const float dark = 0.1f, rises = 0.15f, risen = 0.5f, back = 2, end = 2.3f;

    /// <summary>The sizes below are those of a stage this wide and high.</summary>
    private const float stageWide = 1440, stageHigh = 796, uprightWide = 900;

    private const float heroSize = 1.62f, otherSize = 0.6f, floor = 130, nearRow = 54, halfHead = 13;

    private static readonly Color night = Color.Hex(0x07140F), grass = Color.Hex(0x154D36), darkGrass = Color.Hex(0x0E3428),
        warm = Color.Hex(0xF8E3A0), cold = Color.Hex(0x9FC0D8), red = Color.Hex(0xD8342A), yellow = Color.Hex(0xFFEB04);

    /// <summary>What hurts comes more slowly.</summary>
    private static readonly Beat glad = new(0.12f, 0.38f, 0.7f, 0.3f, 0.62f, 0.75f), sad = new(0.2f, 0.5f, 0.95f, 0.4f, 0.85f, 1);

    private static readonly Pose
        cheers = new()
        {
            Turn = -10,
            Lean = -2,
            Left = ArmPose.To(new(212, 150, 50), new(0.4f, 1, -0.2f), new(0.8f, -0.5f, 0.2f), new(0, -0.3f, 1), HandShape.Open),
            Right = ArmPose.To(new(170, 40, 30), new(1, 0.1f, -0.3f), new(0.1f, -1, 0.1f), new(0, 0, 1), HandShape.Fist),
            Head = new(Turn: -9, Tilt: -5, Talk: 1, Brow: 4, Gaze: new(0, -1)),
        },
        suffers = new()
        {
            Turn = -8,
            Lean = 1.5f,
            Head = new(Turn: -14, Tilt: 6, Nod: 9, Gaze: new(-1, 3), Brow: -2.5f),
        };

    private Story? story;
    private CloseScene? opening;
    private CrowdRows? ours, theirs;
    private PosedFigure? hero, other;
    private PaperShower? paper;
    private IEnumerator? making;
    private float madeFor;

    private sealed record Beat(float Grow, float Turn, float Turned, float Face, float Faced, float Words);

    /// <summary>What has happened.</summary>
    /// <param name="Words">Asked for when it is shown: the commentator has found them by then.</param>
    /// <param name="IsGood">For the user's side; null for neither good nor bad.</param>
    /// <param name="Hero">Who is seen, on which side, and whether he is glad.</param>
    /// <param name="Other">Somebody of the other side who is glad at his cost.</param>
    /// <param name="Home">What turns over in place of the home side's goals, from what to what.</param>
    public sealed record Story(string Title, Func<string> Words, bool? IsGood, (Player Who, bool AtHome, bool IsGlad) Hero, Player? Other,
        (string From, string To) Home, (string From, string To) Away)
    {
        /// <summary>1 for a yellow card that turns red, 2 for a red one; it is shown in place of the score.</summary>
        public int Card { get; init; }

        /// <summary>Nobody will forget it.</summary>
        public bool HasPaper { get; init; }
    }

    /// <summary>Nothing of what lies below is to be seen.</summary>
    public bool HidesMatch => IsPlaying && (IsOpening || SinceOpening is >= risen and < back);

    private bool IsOpening => opening is not null && Time is >= 0 and < CloseScene.Lasts;

    /// <summary>After it everything stands in its place already.</summary>
    private float SinceOpening => opening is null ? Time : Time - CloseScene.Lasts + risen;

    /// <param name="story">Null when nothing more is to be said than what is seen.</param>
    /// <param name="opening">What is seen first.</param>
    public void Play(Story? story, Action over, IReadOnlyList<(float At, SFX Sound)> sounds, float after = 0, CloseScene? opening = null)
    {
        var seconds = opening is null ? end : story is null ? CloseScene.Lasts : CloseScene.Lasts - risen + end;
        Play(seconds, over, opening is null ? sounds : [.. opening.Sounds, .. sounds.Select(x => (opening.Climax + x.At, x.Sound))], after);
        (this.story, this.opening) = (story, opening);
    }

    protected override void Forget()
    {
        ForgetPictures();
        opening?.Dispose();
    }

    private void ForgetPictures()
    {
        IDisposable?[] painted = [ours, theirs, hero, other];
        foreach (var picture in painted) picture?.Dispose();
        (ours, theirs, hero, other, paper, madeFor) = (null, null, null, null, null, 0);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        if (IsOpening) opening!.Paint(canvas, box, Time);
        if (story is not { } now || box.IsEmpty) return;
        var time = SinceOpening;
        var unit = Math.Min(box.Height / stageHigh, box.Width / (Ui.IsUpright ? uprightWide : stageWide));
        if (madeFor != unit)
        {
            ForgetPictures();
            (madeFor, making) = (unit, Make(now, unit, box));
        }
        else making!.MoveNext();
        if (IsOpening) return;
        while (time > rises && making!.MoveNext()) { }
        var (beat, stays) = (now.IsGood == false ? sad : glad, 1 - Easing.Both(Easing.Part(time, back, end)));
        canvas.Fill(box, night.Fade(Easing.Both(Easing.Part(time, dark, dark + 0.25f)) * stays));
        var rise = Easing.Out(Easing.Part(time, rises, risen - 0.05f)) * stays;
        if (rise <= 0) return;
        canvas.Save();
        canvas.Move(0, (1 - rise) * box.Height);
        PaintStand(canvas, box, unit, isGood: now.IsGood != false);
        canvas.Restore();
        paper?.Paint(canvas, time - beat.Face);
        PaintPeople(canvas, box, unit, Easing.Back(Easing.Part(time, beat.Face, beat.Faced)) * stays);
        var grown = Easing.Back(Easing.Part(time, beat.Grow, beat.Grow + 0.26f)) * stays;
        PaintBoard(canvas, box, unit, now, grown, Easing.Both(Easing.Part(time, beat.Turn, beat.Turned)));
        PaintWords(canvas, unit, now, Easing.Out(Easing.Part(time, beat.Words, beat.Words + 0.25f)) * stays);
    }

    /// <summary>One after the other while there is something else to see: together they would take longer than a frame.</summary>
    private IEnumerator Make(Story now, float unit, Rect box)
    {
        var isAtHome = GameController.Instance?._todaysFixture?._homeTeam == MyClub;
        var (own, guests) = isAtHome ? (MatchKits.Home, MatchKits.Away) : (MatchKits.Away, MatchKits.Home);
        var mood = now.IsGood switch { true => ClipTerrace.Mood.Glad, false => ClipTerrace.Mood.Sad, _ => ClipTerrace.Mood.Waits };
        ours = new(own, mood, halfHead * unit, now.IsGood == false ? 0.78f : 0.55f);
        yield return null;
        if (now.IsGood == false) theirs = new(guests, ClipTerrace.Mood.Glad, halfHead * unit, 0.6f);
        yield return null;
        var (who, heroAtHome, isGlad) = now.Hero;
        hero = Stand(who, heroAtHome, isGlad, heroSize * unit, tall: 470);
        yield return null;
        if (now.Other is { } scorer) other = Stand(scorer, !heroAtHome, isGlad: true, otherSize * unit, tall: 700);
        if (now.HasPaper) paper = new(200, box, own.color1, own.color2, Palette.Sheet);
    }

    private static PosedFigure Stand(Player who, bool atHome, bool isGlad, float size, float tall) => new(
        Person.Of(who) with { Outfit = MatchKits.Of(who, atHome), Mood = isGlad ? Mood.Overjoyed : Mood.Worried },
        isGlad ? cheers : suffers, size, tall);

    /// <summary>It jumps, or sits down while one corner sings.</summary>
    private void PaintStand(Canvas canvas, Rect box, float unit, bool isGood)
    {
        var edge = box.Height - floor * unit;
        var hop = story!.IsGood == true ? 1 - Easing.Part(SinceOpening, 1.5f, back) : 0;
        ours!.Paint(canvas, box with { Height = edge }, nearRow * unit, SinceOpening, hop);
        if (theirs is not null)
        {
            var corner = new Rect(0, 0, 330 * unit, 330 * unit);
            theirs.Paint(canvas, corner, nearRow * unit, SinceOpening, 1);
            canvas.Fill(new(corner.Right, 0, 5 * unit, corner.Height), Palette.Warn);
        }
        canvas.Fill(new(0, edge, box.Width, floor * unit), isGood ? grass : darkGrass);
        canvas.Fill(new(0, edge - 2, box.Width, 4), Palette.NightSoft.Fade(isGood ? 1 : 0.4f));
        if (isGood) // words are read before it
            canvas.FillShape(Shape.Polygon(default, new(700 * unit, 0), new(560 * unit, edge), new(0, edge)), night.Fade(0.5f));
        Vector2 lamp = new(box.Width - 190 * unit, 0), feet = new(box.Width - 390 * unit, box.Height - 24 * unit);
        Spotlight.Paint(canvas, lamp, feet, 330 * unit, (isGood ? warm : cold).Fade(isGood ? 0.2f : 0.12f));
        if (isGood) Spotlight.Paint(canvas, lamp - new Vector2(370 * unit, 0), feet, 330 * unit, warm.Fade(0.1f));
    }

    private void PaintPeople(Canvas canvas, Rect box, float unit, float part)
    {
        if (part <= 0) return;
        var isGood = story!.IsGood == true;
        var run = story.Hero.IsGlad ? 6 * MathF.Sin(SinceOpening * 9) * (1 - Easing.Part(SinceOpening, 1.3f, back)) : 0;
        other?.Paint(canvas, At(734, float.Lerp(900, 390, part)));
        if (isGood) Flash.Paint(canvas, At(560, 690), 34 * unit, SinceOpening, 0.7f, 1.28f, 1.7f);
        hero!.Paint(canvas, At(394, float.Lerp(860, isGood ? 146 : 168, part) + run));

        // From the right, and from the lower edge.
        Vector2 At(float x, float y) => new(box.Width - x * unit, box.Height - (stageHigh - y) * unit);
    }

    /// <summary>The score comes down from the head of the page; a card takes its place.</summary>
    private static void PaintBoard(Canvas canvas, Rect box, float unit, Story now, float grown, float turned)
    {
        if (grown <= 0) return;
        var size = float.Lerp(0.3f, 1, grown) * unit;
        var middle = Vector2.Lerp(new(box.Width / 2, -30), new(340 * unit, 226 * unit), grown);
        if (now.Card > 0)
        {
            var (isTurned, wide) = (turned > 0.5f || now.Card == 2, now.Card == 2 ? 1 : MathF.Abs(MathF.Cos(turned * MathF.PI)));
            canvas.Save();
            canvas.Turn(-8, middle.X, middle.Y);
            canvas.Fill(Rect.Around(middle, 176 * size * wide, 250 * size), isTurned ? red : yellow, 10 * size);
            canvas.Restore();
            return;
        }
        foreach (var (isHome, (from, to)) in (ReadOnlySpan<(bool, (string, string))>)[(true, now.Home), (false, now.Away)])
        {
            var ground = MatchColours.ClothOf(isHome).Ground;
            var place = Rect.Around(middle + new Vector2((isHome ? -117 : 117) * size, 0), 190 * size, 240 * size);
            FlapNumber.Paint(canvas, place, from, to, from == to ? 0 : turned, ground, Palette.TextOn(ground));
        }
    }

    private static void PaintWords(Canvas canvas, float unit, Story now, float part)
    {
        if (part <= 0) return;
        var (left, wide) = (128 * unit - 60 * (1 - part), 620 * unit);
        var title = Font.Head66 with { Size = 66 * unit, LineHeight = 66 * unit };
        var colour = now.IsGood == true ? Palette.Lime : Color.White;
        canvas.Write(now.Title, new(left, 392 * unit, wide, 66 * unit), title, colour.Fade(part));
        var words = TextBlock.Fit([new(now.Words())], Font.Text20 with { Size = 22, LineHeight = 28 }, wide * 0.8f, 3);
        canvas.Write(words, new(left, 470 * unit, wide, words.Height), Palette.NightText.Fade(part));
    }
}
