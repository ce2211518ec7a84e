namespace Pitchvane.Game;

/// <summary>The assistant goes through his notes in the dressing room.</summary>
public sealed class PostMatchFeedbackPanel : TodaysMatchPanel
{
    private const int room = 5;

    /// <summary>In a small window there is only room for his notes.</summary>
    private static bool IsNarrow => !IsTall && Ui.Size.X < 1000;

    private List<(string Words, bool IsPraise)> remarks = [];

    internal override void BringIn(bool calledByManager)
    {
        if (Today is { } fixture && MyClub is { } club) remarks = MatchReview.Of(fixture, club, room);
        base.BringIn(calledByManager);
    }

    protected override IEnumerable<Element?> Show(Fixture fixture, Club club)
    {
        var assistant = club.GetAssistantManager();
        var figure = new StandingFigure { Units = IsTall ? 300 : 430, Top = 40, Facing = 14 };
        if (assistant is not null) figure.Avatar.Show(Person.Of(assistant) with { Mood = Feelings.After(fixture, club) });
        var notes = new Clipboard
        {
            new Row(gap: 12, align: Align.Baseline)
            {
                new Text(assistant?._name ?? "", Font.Head28) { IsName = true }, new Label("Assistant Manager", Font.Text15).Soft(),
            }.Shown(assistant is not null),
            remarks.Select(x => InTurn(new PostMatchFeedbackMessage(x.Words, x.IsPraise))),
            Onwards(Continue).Margin(new Sides(Top: 16)),
        };
        yield return MatchBand.Final(fixture);
        yield return new Layers(grow: 1)
        {
            new Scenery((canvas, box) => Backdrop.PaintBehindSpeaker(canvas, box, Avatar3D.AvatarBackground.LockerRoom)),
            (IsTall ? figure.At(0, 0, 0).Height(Length.Part(0.4f)) : figure.At(0, 0, Length.Part(0.62f), 0))
                .Shown(assistant is not null && !IsNarrow),
            IsTall
                ? notes.At(left: 20, right: 20, bottom: 20).Least(height: (Ui.Size.Y - ScoreBand.Tall) * 0.62f)
                : notes.At(Length.Part(IsNarrow ? 0.05f : 0.38f), 32, Length.Part(0.05f), 32),
        }.Clip();
    }

    private static void Continue() => PostMatchScene.Show<PMResults_Panel>();
}
