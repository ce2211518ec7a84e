namespace Pitchvane.Game;

/// <summary>Asks before a new career takes the place of an old one.</summary>
public sealed class StartNewGameWarning : BasePanel
{
    private int saveSlot;
    private Text lost = null!;

    public void Show(int slot)
    {
        saveSlot = slot;
        BringIn();
    }

    protected override Element Layout() => new PopUpSheet("UI_OverwriteTitle",
        [new Button("UI_KeepCareer", Dismiss), new Button("UI_ReplaceCareer", OnStartNewGame, ButtonStyle.Danger)])
    {
        (lost = new Text(Font.Text17, lines: 0)),
    };

    protected override void Fill()
    {
        var slot = SaveSlot.Read(saveSlot);
        lost.Value = Texts.Get("UI_OverwriteText", slot?.Name, SaveSlot.InWords(slot?.GameDate ?? ""));
    }

    private void OnStartNewGame()
    {
        Dismiss();
        DataManager.BeginCareer(saveSlot);
    }
}
