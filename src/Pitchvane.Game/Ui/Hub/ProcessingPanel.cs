namespace Pitchvane.Game;

/// <summary>While the new season is prepared it says what is being done.</summary>
public sealed class ProcessingPanel : BasePanel
{
    private const int done = 5;

    private static readonly Phrase[] stages = ["Preparing Fixtures", "Initialising Budgets", "Resolving Contracts", "Updating Rosters",
        "Cleaning Up"];

    private Text currentStage = null!;

    protected override bool AllowBackOnEsc => false;

    protected override Element Layout() => new Layers
    {
        new PopUpSheet("UI_NewSeason", []) { (currentStage = new Text(Font.Text20)) },
    };

    protected override void Fill() => StageUpdated(0);

    protected override void Created()
    {
        base.Created();
        PanelManager.ProcessingStarted += BringIn;
        GameController.ProcessingStageChanged += StageUpdated;
    }

    private void StageUpdated(int stage)
    {
        if (!IsShown) return;
        if (stage == done) Dismiss();
        else currentStage.Value = Texts.Get(stage >= 0 && stage < stages.Length ? stages[stage] : "Please Wait Processing");
    }
}
