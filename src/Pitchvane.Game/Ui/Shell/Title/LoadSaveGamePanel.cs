namespace Pitchvane.Game;

/// <summary>
/// The title: two places for a career, and one copy that can be brought back. It only asks for loads and copies; the
/// world store and the account do them.
/// </summary>
public sealed partial class LoadSaveGamePanel : BasePanel
{
    private enum LoadSaveState { none, loading, uploading, uploadFinished, refreshing }

    /// <summary>Why the title comes up again: to begin anew in the same slot, or to choose a slot.</summary>
    public enum RestartCycle { Default, GameRestart, GameReload }

    public static RestartCycle restartCycle;

    /// <summary>What the loader has to say in place of "Loading".</summary>
    public static string overrideTitleMsg = "";

    private readonly SaveSlot?[] slots = new SaveSlot?[DataManager.SAVE_SLOTS];
    private SaveCopy? copy;
    private LoadSaveState currentState;
    private float timeInState;
    private string titleString = "";
    private int saveSlot;

    private bool HasLocalSave => slots.Any(x => x is not null);

    private void OnLoadLocalSave(int slot)
    {
        saveSlot = slot;
        StartLoad(local: true);
    }

    /// <summary>A slot that holds a career asks first.</summary>
    private void OnStartNewGame(int slot)
    {
        saveSlot = slot;
        if (slots[slot - 1] is null) DataManager.BeginCareer(slot);
        else PanelManager.Get<StartNewGameWarning>()?.Show(slot);
    }

    /// <summary>The load gave up; everything can be pressed again.</summary>
    public void OnLoadFailed(string reason)
    {
        (currentState, titleString) = (LoadSaveState.none, reason);
        ShowState();
    }

    /// <summary>Work goes on when the window is turned meanwhile.</summary>
    protected override void Fill()
    {
        if (currentState is not (LoadSaveState.loading or LoadSaveState.uploading))
            (currentState, timeInState, titleString, overrideTitleMsg) = (LoadSaveState.none, 0, Describe(Files.FindTrouble()), "");
        for (var slot = 1; slot <= slots.Length; slot++) slots[slot - 1] = SaveSlot.Read(slot);
        ground.Show(slots.OfType<SaveSlot>().MaxBy(x => x.Saved));
        FindCopy();
        ShowSlots();
        ShowState();
    }

    /// <summary>What the disk has against careers, for the player; nothing when there is nothing.</summary>
    internal static string Describe(string? trouble) => trouble is null ? "" : Texts.Get("UI_NothingKept", trouble);

    protected override void ActivePanelUpdate()
    {
        timeInState += Clock.FrameTime;
        switch (currentState)
        {
            case LoadSaveState.loading:
                titleString = overrideTitleMsg.Length > 0 ? overrideTitleMsg : Waiting(Loading_Panel.Step);
                ground.Progress = Loading_Panel.Progress;
                break;
            case LoadSaveState.uploading:
                titleString = Waiting("SavingGamePlain");
                break;
        }
        ground.Message = titleString;
    }

    private void StartLoad(bool local)
    {
        EnterState(LoadSaveState.loading);
        DataManager.PostLogin(local, saveSlot);
    }

    private void EnterState(LoadSaveState state)
    {
        (currentState, timeInState) = (state, 0);
        ShowState();
    }

    /// <summary>A growing row of dots, with as many unseen ones in front so that the word stays where it is.</summary>
    private string Waiting(Phrase work)
    {
        var dots = new string('.', (int)(2 * timeInState) % 4);
        return $"<color=#00000000>{dots}</color>{work}{dots}";
    }
}
