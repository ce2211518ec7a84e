using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>
/// Somebody receives the user where he works: what he looks after stands in the room, and his file lies along its foot.
/// Rooms are drawn <see cref="High"/> units high.
/// </summary>
internal sealed class Reception : Element
{
    public const float High = 724;

    private const float wallsShare = 0.685f, notesFrom = 0.49f, notesTo = 0.68f, margin = 20, hair = 214, personUnits = 455,
        armsReach = 215, uprightScene = 340, uprightWall = 600;

    private readonly Staff member;

    /// <param name="notes">What can be settled with him, stuck to the wall.</param>
    /// <param name="talk">What there is to say about himself, in place of his work.</param>
    public Reception(Staff member, IReadOnlyList<StickyNote> notes, (Element Papers, string Words)? talk = null)
    {
        this.member = member;
        (Grow, Align) = (1, Align.Stretch);
        var (wall, content, words) = talk is { } about ? (StaffRooms.OfficeOf(member), about.Papers, about.Words) : StaffRooms.Of(member);
        if (Ui.IsUpright)
        {
            Add(new ScrollArea
            {
                PersonIn(wall, words).Height(uprightScene).Clip(), (talk is null ? content.Height(uprightWall) : content).Margin(16),
                new Row(gap: 16, padding: new Sides(16, 0, 16, 16), wraps: true) { notes }, new StaffFile(member),
            });
            return;
        }
        var above = content is Ward ? 0 : margin; // its beds stand on the floor
        Add(PersonIn(wall, words,
            content.At(left: margin, top: above, bottom: above).Width(Wide(notes.Count == 0 ? wallsShare : notesFrom) - margin),
            notes.Count == 0 ? null : new Column(gap: 16) { notes }
                .At(left: Wide(notesFrom) + margin, top: margin).Width(Wide(notesTo - notesFrom) - margin)).Grow());
        Add(new StaffFile(member));
    }

    /// <summary>A unit of the room, in pixels.</summary>
    public static float Unit => Ui.IsUpright ? uprightWall / High : (Ui.Size.Y - TitleBand.Tall - StaffFile.Tall) / High;

    /// <summary>How wide the thing on his wall is.</summary>
    public static float WallWidth => Wide(Ui.IsUpright ? 1 : wallsShare) - (Ui.IsUpright ? 2 * 16 : margin);

    /// <summary>Whoever spreads both arms would hold one of them over what is written beside him.</summary>
    private static AvatarAnimation GestureFor(string words) =>
        Motions.For(words) is var gesture and not (AvatarAnimation.Talk3 or AvatarAnimation.Talk5) ? gesture : AvatarAnimation.Talk1;

    private static float Wide(float share) => MathF.Round((Ui.Size.X - NavigationBar.RoomFor(NavigationStyle.Icons).Left) * share);

    /// <summary>He stands before the things on his wall, and both hands find room beside him.</summary>
    private Layers PersonIn(Action<Canvas, float> wall, string words, params Element?[] things)
    {
        var unit = Ui.IsUpright ? uprightScene / High : Unit;
        var top = Ui.IsUpright ? 30 * unit
            : Math.Max(hair * unit, High * unit - personUnits * (Wide(1 - StaffRooms.Middle) - 8) / armsReach);
        var figure = new StandingFigure { Units = personUnits, Top = top, Facing = -9 };
        figure.Avatar.Show(Person.Of(member));
        Countdown.Start(0.3f, () => figure.Avatar.PlayAnimation(GestureFor(words)));
        var speech = new Bubble(Ui.IsUpright ? BubbleTip.Right : BubbleTip.Below, 0.4f)
        {
            new Text(words, Ui.IsLow ? Font.Text17 : Font.Text20, lines: 0),
        };
        return new Layers
        {
            new Scenery((canvas, box) =>
            {
                canvas.Scale(unit);
                wall(canvas, box.Width / unit);
            }).At(0, 0, 0, 0),
            things,
            Ui.IsUpright ? figure.At(left: Length.Part(0.5f), top: 0, right: Length.Part(0.02f), bottom: 0)
                : figure.At(left: Length.Part(wallsShare), top: 0, right: Length.Part(1 + wallsShare - 2 * StaffRooms.Middle), bottom: 0),
            Ui.IsUpright ? speech.At(left: 16, top: 48).Width(Length.Part(0.5f))
                : speech.At(left: Length.Part(0.72f), top: margin, right: margin),
        };
    }
}
