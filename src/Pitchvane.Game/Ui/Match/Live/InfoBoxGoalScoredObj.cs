using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A goal: everything else goes dark, and the scorer has the pitch to himself.</summary>
public sealed class InfoBoxGoalScoredObj : PitchPopUp
{
    private const float startDelayTime = 0.1f, screenTime = 1.6f, tall = 132, faceWidth = 190;

    private readonly Portrait scorerAvatar = new(tall + 24);
    private readonly Text scorerName = new(Font.Head66) { IsName = true }, minute = new(Font.Head28.Counting);
    private readonly Label title = new("Goal", Font.Head28);
    private readonly Element tag;
    private (Color First, Color Second) colours;
    private Cloth cloth;

    public InfoBoxGoalScoredObj()
    {
        Flow = Flow.Layers;
        Add(new Drawing(PaintBar).At(0, default, 0, 0).Height(tall));
        Add(scorerAvatar.At(left: 16, bottom: 0));
        Add(tag = new Element { title }.Padding((4, 16)).At(left: faceWidth + 58, bottom: tall));
        Add(new Row(gap: 16, height: tall) { scorerName.Grow(), minute }.At(faceWidth + 74, default, 30, 0));
    }

    public void ShowGoal(Player player, bool homeTeam, string when)
    {
        var kit = homeTeam ? MatchKits.Home : MatchKits.Away;
        colours = (kit.color1, kit.color1.Contrast(kit.color2) < 1.3f ? Palette.TextOn(kit.color1) : kit.color2);
        cloth = Cloth.Of(Kit.Of(kit), player._currentClub?._clubID ?? 0);
        scorerAvatar.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, homeTeam), Mood = Mood.Overjoyed });
        (scorerName.Value, minute.Value) = (player.GetSurname(), when);
        scorerName.Color = minute.Color = colours.First.Contrast(colours.Second) >= 3 ? colours.Second : Palette.TextOn(colours.First);
        var isAgainst = MyClub is { } club && player._currentClub != club;
        (tag.Background, title.Color) = isAgainst ? (Palette.Night, Palette.NightText) : (Palette.Lime, Palette.Ink);
        Show(screenTime, startDelayTime);
    }

    protected override void Paint(Canvas canvas, Rect box) => canvas.Fill(box, Palette.Night.Fade(0.6f));

    /// <summary>The shirt's second colour behind the face, then its first, leaning forward.</summary>
    private void PaintBar(Canvas canvas, Rect box)
    {
        const float lean = 46;
        canvas.Fill(box, cloth.Ground);
        cloth.Draw(canvas, new(box.Width * 0.6f, 0, box.Width * 0.4f, box.Height), isUnderWords: true, lean: lean);
        canvas.FillShape(Shape.Polygon(Vector2.Zero, new(faceWidth + lean, 0), new(faceWidth, box.Height), new(0, box.Height)),
            colours.Second);
        canvas.FillShape(Shape.Polygon(new(faceWidth + lean, 0), new(faceWidth + lean + 12, 0), new(faceWidth + 12, box.Height),
            new(faceWidth, box.Height)), Color.White);
    }
}
