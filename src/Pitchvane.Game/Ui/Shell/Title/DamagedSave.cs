namespace Pitchvane.Game;

/// <summary>Nobody goes on from another save than his last without being told, nor from one that could not be checked.</summary>
public sealed class DamagedSave : BasePanel
{
    private Text what = null!;

    protected override bool AllowBackOnEsc => false;

    protected override Element Layout() => new PopUpSheet("UI_DamagedSave", [new Button("UI_GoOnFromThere", GoOn, ButtonStyle.Strong)])
    {
        (what = new Text(Font.Text17, lines: 0)),
    };

    protected override void Fill()
    {
        var loaded = Locale.FullDateWithinSentence(DateManager.gameDate);
        what.Value = DataManager.LastLoad == DataManager.LoadResult.UnsealedSave
            ? Texts.Get("UI_UnsealedSave", loaded)
            : Texts.Get("UI_EarlierSave", SaveSlot.Read(DataManager.currentSaveSlot)?.LastDay, loaded);
    }

    private void GoOn()
    {
        Dismiss();
        WorldLoader.OpenOffice();
    }
}
