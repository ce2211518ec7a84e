using static Pitchvane.Game.PlayerRetrainingTimer;

namespace Pitchvane.Game;

/// <summary>What a player could learn in three months, and for how much. A press begins it.</summary>
public sealed class PlayerRetraining_Popup : BasePanel
{
    private static readonly Phrase[] attributes =
        ["UI_HandlingLong", "UI_DefendingLong", "UI_PassingLong", "UI_AttackingLong", "UI_FinishingLong"];

    private Player? player;

    /// <summary>A course was paid for.</summary>
    public event Action? RetrainTriggered;

    internal static Phrase NameOf(TrainingType attribute) => attributes[attribute - TrainingType.attributeGK];

    public void SetPlayer(Player trainee)
    {
        player = trainee;
        Outdate();
    }

    protected override Element Layout() => new Layers
    {
        player is not { } trainee ? null : new PopUpSheet("UI_Retrain", [new Button("Cancel", Dismiss)], 560)
        {
            new Row(gap: 12)
            {
                PlayerInfoEntry.Face(trainee, 56), new Text(trainee._playerName, Font.Head22), new Spacer(),
                new Text(Texts.Get("LoanMonths", Retraining.Days / 30)).Soft(),
            },
            new Column { Retraining.GetCourses(trainee).SelectMany(x => new Element[] { new Line(), Course(trainee, x) }) },
        },
    };

    private Tile Course(Player trainee, Retraining.Course course) => new(() => Begin(trainee, course), gap: 12, padding: (0, 8), height: 48)
    {
        course.Type == TrainingType.newPosition
            ? new Row(gap: 12, grow: 1)
            {
                PlayerInfoEntry.PositionPlate(course.Position, 44, 26), new Label(Player.GetRoleInWords(course.Position)).Grow(),
                new RatingColour(course.Now),
            }
            : new Row(gap: 8, grow: 1)
            {
                new Label(NameOf(course.Type)).Grow(),
                new RatingColour(course.Now), new Icon("arrow-right", 18),
                new RatingColour(course.After),
            },
        new Row(gap: 6, justify: Justify.End, width: 88)
        {
            new Icon("coin", 18, Palette.Warn), new Text(Locale.Number(course.Price), Font.Bold15),
        },
    };

    private void Begin(Player trainee, Retraining.Course course)
    {
        if (!Retraining.Begin(trainee, course))
        {
            PanelManager.ShowNotification(Texts.Get("UI_NotEnoughCoins"), "", false);
            return;
        }
        Dismiss();
        RetrainTriggered?.Invoke();
    }
}
