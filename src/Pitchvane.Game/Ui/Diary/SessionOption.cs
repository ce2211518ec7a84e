namespace Pitchvane.Game;

/// <summary>A session that could take another's place, with what it asks of the players and gives them.</summary>
public static class SessionOption
{
    private const float figureWidth = 42, faceWidth = 30, rowHeight = 36;
    private const int dots = 4;

    public static Row Head() => new(height: 34, fill: Theme.Paper.SheetAlt, padding: new Sides(Left: 18, Right: 10))
    {
        new Label("UI_Instead", Font.Bold14).Soft().Grow(), Mark("fitness", figureWidth, "UI_Effort"),
        Mark("sharpness", figureWidth, "UI_Sharpness"),
        Mark("morale-happy", faceWidth, "UI_Mood"),
        Mark("tactics", faceWidth, "UI_Tactics"),
    };

    public static Tile Of(DiarySession session, bool isChosen, Action<DiarySession> chosen)
    {
        var effects = TrainingEffects.Of(session);
        var load = Math.Clamp(effects.Intensity, 0, 4);
        return new Tile(() => chosen(session), height: rowHeight, padding: new Sides(Left: 18, Right: 10))
        {
            new Element().Fill(DiaryManager.GetSessionColour(session)).At(left: 0, top: 0, bottom: 0).Width(6),
            new Text(session == DiarySession.none ? Texts.Get("UI_FreeDay") : DiaryManager.GetDiarySessionDetails(session),
                isChosen ? Font.Bold15 : Font.Text15).Grow(),
            Level(Math.Min(load / 2, 1), isGood: false), Level(Math.Min(load / 3, 1), isGood: true),
            new Row(justify: Justify.Centre, width: faceWidth)
            {
                PlayerInfoEntry.MoodIcon((Utils.MoraleState)effects.GetMood(isWholeDay: false), 18),
            },
            new Row(justify: Justify.Centre, width: faceWidth) { effects.Tactical > 0 ? new Icon("check", 18, Palette.Good) : null },
            new Line().At(left: 0, right: 0, bottom: 0),
        }.With(x => x.Selected = isChosen);
    }

    private static Row Mark(IconName icon, float width, Phrase what) =>
        new Row(justify: Justify.Centre, width: width) { new Icon(icon, 17, Palette.InkSoft) }.Tip($"{what}");

    /// <summary>A heavy load is red; a session that makes sharp is green.</summary>
    private static Row Level(float part, bool isGood)
    {
        var row = new Row(gap: 2, justify: Justify.Centre, width: figureWidth);
        var heat = isGood ? 1 - part : part;
        var colour = heat < 0.5f ? Color.Lerp(Palette.Good, Palette.Warn, heat * 2) : Color.Lerp(Palette.Warn, Palette.Bad, heat * 2 - 1);
        for (var i = 0; i < dots; i++)
            row.Add(new Element().Size(7, 10).Corner(1).Fill(i < MathF.Ceiling(part * dots) ? colour : Theme.Paper.Track));
        return row;
    }
}
