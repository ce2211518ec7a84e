namespace Pitchvane.Game;

public static partial class SocialManager
{
    /// <summary>The window as it stands, as a file of the user's; another program gets it too where the machine offers one.</summary>
    public static void ShareScreenshot()
    {
        var file = $"{Files.PictureFolder}/{Clock.LocalNow:yyyy-MM-dd HH.mm.ss}.png";
        using var picture = Ui.TakePicture();
        if (Files.Try(() => Files.WriteBytes(file, picture.ToPng())) is { } error)
        {
            Log.Error($"A picture could not be written: {error}");
            PanelManager.ShowNotification(Texts.Get("UI_PictureNotSaved"), error, false);
            return;
        }
        PanelManager.ShowNotification(Texts.Get("UI_PictureSaved"), Path.GetFullPath(file), false);
        if (Platform.Sharing.IsAvailable)
            Platform.Sharing.Show(file, "", Addresses.Community, "",
                (result, app) => Log.Info($"Share result: {result}, selected app: {app}"));
    }
}
