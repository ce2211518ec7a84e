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
        new Label("UI_OverwriteKept", Font.Text15, lines: 0).Soft(),
    };

    protected override void Fill()
    {
        var slot = SaveSlot.Read(saveSlot);
        lost.Value = slot is { HasClub: true }
            ? Utils.StringFormat(Texts.Get("UI_OverwriteClub"), slot.Club, SaveSlot.InWords(slot.GameDate))
            : Texts.Get("UI_OverwriteNoClub");
    }

    private void OnStartNewGame()
    {
        Dismiss();
        PanelManager.Get<SelectDataSetPanel>()?.Show(saveSlot);
    }
}
