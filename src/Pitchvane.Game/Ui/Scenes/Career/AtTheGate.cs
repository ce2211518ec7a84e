using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The user before the gate of a club, and what this does to his name.</summary>
internal abstract class AtTheGate : CareerMoment
{
    protected const float Size = 1.42f, Hair = 168;

    private readonly ReputationBar? reputation;
    private readonly float told;
    private Bitmap? dull, bright;

    /// <param name="change">Of his reputation; 0 in a boardroom, where nobody keeps one.</param>
    /// <param name="told">When the band comes in.</param>
    protected AtTheGate(Club? club, int change, bool isNight, float seconds, float told, bool isOver, (float, SFX)[] sounds)
        : base(seconds, told, isOver, sounds)
    {
        (Club, IsNight, this.told) = (club, isNight, told);
        if (change != 0 && DataManager.CurrentUser?.GetReputation(false) is { } now) reputation = new(now - change, now);
    }

    protected override float High => ClubGate.Foot;

    protected Club? Club { get; }

    protected bool IsNight { get; }

    protected Element? Reputation => reputation is null ? null
        : new Column(padding: (8, 16), width: Ui.IsUpright ? Length.Part(1) : 320, fill: Palette.Sheet) { reputation }
            .Corner(4).In(Theme.Paper);

    protected override void MoveParts()
    {
        base.MoveParts();
        reputation?.MoveTo(Easing.Out(Easing.Part(Now, told + 0.2f, told + 0.8f)));
    }

    protected override void Prepare()
    {
        if (Club is not { } club) return;
        dull = PaintGate(club, IsNight ? ClubGate.Light.NightDull : ClubGate.Light.Dull);
        bright = PaintGate(club, IsNight ? ClubGate.Light.Night : ClubGate.Light.Day);
    }

    protected override void Forget()
    {
        base.Forget();
        dull?.Dispose();
        bright?.Dispose();
        (dull, bright) = (null, null);
    }

    protected void PaintDull(Canvas canvas) => Copy(canvas, dull);

    protected void PaintBright(Canvas canvas) => Copy(canvas, bright);

    private void Copy(Canvas canvas, Bitmap? picture)
    {
        if (picture is not null) canvas.Draw(picture, Stage);
    }

    private Bitmap PaintGate(Club club, ClubGate.Light light) => PaintOnce(canvas =>
    {
        GoToStage(canvas);
        ClubGate.Paint(canvas, club, light);
        canvas.Restore();
    });
}
