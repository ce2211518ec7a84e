namespace Pitchvane.Game;

/// <summary>A session on the colour of what it is about.</summary>
public static class SessionPlate
{
    private const float stripe = 6;

    public static Row Of(DiarySession session) => Of(session, null);

    /// <param name="time">The part of the day, where it matters.</param>
    public static Row Of(DiarySession session, Phrase? time) =>
        new Row(gap: 8, padding: new Sides(stripe + 8, 5, 8, 5), fill: Ground(session))
    {
        new Element().Fill(DiaryManager.GetSessionColour(session)).At(left: 0, top: 0, bottom: 0).Width(stripe),
        new Text(DiaryManager.GetDiarySessionDetails(session), Font.Bold14).Grow(),
        time is { } when ? new Label(when, Font.Text12).Soft() : null,
    }.Corner(3).Clip();

    public static Color Ground(DiarySession session) => Color.Lerp(Palette.Sheet, DiaryManager.GetSessionColour(session), 0.14f);
}
