using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// The one large person of a page: he stands before the cloth of his club, in his mood, with his number behind him. Give it
/// room, `new LargeFigure().Size(400, 376)`, or `new LargeFigure(isTall: true).Width(420)`, and tell it who is there with
/// `Show(player)`. Whoever takes another's place steps in from the right.
/// </summary>
public sealed class LargeFigure : Element
{
    private const float StepsIn = 0.2f, Step = 60, TowardsPage = -9, Low = 200;

    private readonly StandingFigure figure = new() { Facing = TowardsPage };
    private readonly float numberSize, numberLeft;
    private Cloth cloth = Cloth.Nobodys;
    private string number = "";
    private Motion? stepping;

    /// <param name="isTall">He stands under his number, not beside it.</param>
    /// <param name="share">Of its width, from the left; on the rest somebody may write.</param>
    public LargeFigure(bool isTall = false, float share = 1)
    {
        (Flow, Clips) = (Flow.Layers, true);
        (figure.Units, figure.Top) = isTall ? (383, 104) : (343, 26);
        (numberSize, numberLeft) = isTall ? (168, 24) : (132, 22);
        Add(figure.At(left: Length.Part((isTall ? 0.12f : 0.23f) * share), top: 0, right: Length.Part(1 - share), bottom: 0));
    }

    public void Show(Player player) => Show(Person.Of(player), player.KitClub, player._shirtNumber);

    public void Show(Staff member) => Show(Person.Of(member), member._currentClub);

    /// <param name="number">On his shirt; 0 for somebody without one.</param>
    public void Show(Person who, Club? club, int number = 0)
    {
        var isAnother = figure.Avatar.Person.Number != who.Number;
        (cloth, this.number) = (Cloth.Of(club), number > 0 ? $"{number}" : "");
        figure.Avatar.Show(who.Before(cloth.Ground));
        Repaint();
        if (!isAnother || !IsShown) return;
        stepping?.Stop();
        stepping = Motion.Start(StepsIn, x => figure.Offset = new Vector2(Step * (1 - x), 0));
    }

    /// <summary>Where there is little room, it goes to his head.</summary>
    protected override void Arranged()
    {
        if (Bounds.Height < Low) (figure.Units, figure.Top) = (230, 8);
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        cloth.Draw(canvas, box, isUnderWords: true);
        if (box.Width < Low) return; // his head would hide it
        var ground = cloth.Ground;
        var colour = cloth.Second.Contrast(ground) >= 2 ? cloth.Second : Palette.TextOn(ground);
        var size = Math.Min(numberSize * (number.Length > 1 && numberLeft > 22 ? 0.8f : 1), MathF.Round(box.Height * 0.52f));
        canvas.Write(number, new(numberLeft, 12, box.Width, size), new Font(Face.Condensed, size, size), colour);
    }
}
