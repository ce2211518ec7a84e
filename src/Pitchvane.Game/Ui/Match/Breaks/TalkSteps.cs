namespace Pitchvane.Game;

/// <summary>How far the team talk has got: to everybody, to one man, about the game with the ball and without it.</summary>
internal sealed class TalkSteps : Row
{
    private const float size = 28;

    private static readonly Phrase[] names = ["UI_TalkEverybody", "UI_TalkOne", "UI_TalkWithBall", "UI_TalkWithoutBall"];

    public TalkSteps(int now) : base(gap: Ui.IsUpright ? 12 : 20)
    {
        for (var i = 0; i < names.Length; i++)
        {
            var (isDone, isNow) = (i < now, i == now);
            var ground = isNow ? Palette.Lime : isDone ? Theme.Night.Track : Color.None;
            var mark = new Row(justify: Justify.Centre, width: size, height: size, fill: ground) { Corner = size / 2 };
            if (!isNow && !isDone) mark.Frame(Theme.Night.FieldEdge);
            mark.Add(isDone
                ? new Icon("check", 16, Palette.Lime)
                : new Text($"{i + 1}", Font.Bold14, isNow ? Palette.Ink : Theme.Night.Soft));
            Add(new Row(gap: 8) { mark, new Label(names[i], isNow ? Font.Bold15 : Font.Text15) { IsSoft = !isNow } });
        }
    }
}
