using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class SettingsPanel
{
    private Toggle audio = null!, fullScreen = null!;
    private Slider music = null!, effects = null!;
    private DropDown windowSize = null!;
    private List<Vector2> windowSizes = [];
    private CountryPicker? countries;
    private Choice? speed, highlights;
    private Text noLink = null!;
    private Text? lastSave;

    protected override Element Layout() => new Column(fill: Palette.Paper)
    {
        new TitleBand("UI_Settings", GoToLastPanel,
            actions: HasUser ? [new Button("UI_SaveAndLeave", OnSaveAndQuit, ButtonStyle.Strong)] : null),
        new ScrollArea(padding: new Sides(24, 20, 24, 24))
        {
            new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 1 : 3)], gap: 16, align: Align.Start)
            {
                new Column(gap: 16) { Speech(), HasUser ? Match() : null },
                new Column(gap: 16) { Sound(), HasUser ? Career() : null },
                new Column(gap: 16) { Screen(), Help() },
            },
        },
    };

    private Card Speech() => Board(SettingsArt.Flags, "UI_LanguageAndCountry",
        new Field("UI_Language", Languages.Choice()),
        HasUser ? new Field("UI_WhereToWork", countries = new CountryPicker(OnChangePrefferedCountry, columns: 5)) : null);

    private Card Sound() => Board(SettingsArt.Speaker, "UI_Sound",
        audio = new Toggle("Audio", OnChangeAudio, style: ToggleStyle.Switch),
        new Field("UI_Music", music = new Slider(0, 100, 100, x => SoundManager.Get()?.SetMusicVolume(x / 100))),
        new Field("UI_Effects", effects = new Slider(0, 100, 100, x => SoundManager.Get()?.SetSFXVolume(x / 100))));

    private Card Screen() => Board(SettingsArt.Camera, "UI_Window",
        fullScreen = new Toggle("FullScreen", on => Window.IsFullScreen = on, style: ToggleStyle.Switch),
        new Field("UI_WindowShape", new Choice(["UI_Wide", "UI_Upright"], OnTurnWindow, Ui.IsUpright ? 1 : 0, ToggleStyle.Segment)),
        new Field("UI_WindowSize", windowSize = new DropDown([], OnChangeResolution)));

    private Card Match() => Board(SettingsArt.Watch, "UI_Matches",
        new Field("UI_MatchSpeed",
            speed = new Choice(["GameSpeedSlow", "GameSpeedNormal", "GameSpeedFast", "GameSpeedUltra"], OnChangeGameSpeed,
        style: ToggleStyle.Segment)),
        new Field("UI_Highlights", highlights = new Choice(["Highlightson", "Highlightspartial", "Highlightsoff"], OnChangeHighlights,
            style: ToggleStyle.Segment)).Shown(HighlightViewer.HasClips));

    private Card Career() => Board(SettingsArt.Cabinet, "UI_Career",
        lastSave = new Text("", Font.Text15, lines: 0),
        new Row { new Button("UI_SaveNow", PanelManager.DoNotifiedSave, icon: "save") });

    private Card Help() => Board(SettingsArt.Telephone, "UI_Help",
        new Text(Texts.Get("UI_Version", SupportMail.Version, Platform.Backend.AccountId), Font.Text15).Soft(),
        new Row(gap: 8, wraps: true)
        {
            Link("UI_WriteToSupport", Addresses.Support, SupportMail.Address, "mail"),
            Link("UI_Feedback", Addresses.Feedback, SupportMail.Feedback),
            Link("UI_Community", Addresses.Community), Link("UI_News", Addresses.News),
            Link("UI_Forum", Addresses.Forum), Link("UI_Privacy", Addresses.Privacy),
        },
        Debugger.IsOn && HasUser ? new Row { new Button("UI_Developers", PanelManager.Show<DebugPanel>, icon: "tools") } : null,
        noLink = new Text("", Font.Text14, lines: 0) { Visible = false, IsSoft = true },
        new Row { new Button("UI_DeleteData", OnDeleteUserData, ButtonStyle.Danger, "delete") });

    private Button? Link(Phrase caption, string address, string? opens = null, string? icon = null) =>
        address.Length == 0 ? null : new Button(caption, () => Open(opens ?? address), icon: icon);

    /// <summary>A sheet under a painted board that shows what it is about.</summary>
    private static Card Board(Action<Canvas, Rect> art, Phrase heading, params Element?[] content) => new Card(padding: 0, gap: 0)
    {
        new Scenery(art).Height(96),
        new Column(gap: 16, padding: (16, 18)) { new Label(heading, Font.Head22), content },
    };

    private void OnTurnWindow(int chosen)
    {
        DataManager.SwitchOrientation(landscape: chosen == 0);
        ShowWindowSizes();
    }

    private void OnChangeResolution(int option) => Window.Resize(windowSizes[option]);

    private void ShowVolumes()
    {
        music.Enabled = effects.Enabled = audio.IsOn;
        (music.Value, effects.Value) = (100 * (SoundManager.Get()?.MusicVolume ?? 1), 100 * (SoundManager.Get()?.SFXVolume ?? 1));
    }

    private void ShowWindowSizes()
    {
        windowSizes = WindowShape.Sizes(Ui.IsUpright, Window.Screen);
        var current = Window.Size == default ? Ui.Size : Window.Size;
        if (!windowSizes.Contains(current)) windowSizes.Add(current);
        windowSize.SetOptions(windowSizes.Select(x => $"{x.X:0} x {x.Y:0}"), windowSizes.IndexOf(current));
    }

    private void ShowLastSave() => lastSave!.Value = DataManager.CurrentUser?.lastSaveDate is { Length: > 0 } date
        ? Texts.Get("UI_LastSaved", SaveSlot.InWords(date))
        : Texts.Get("UI_NeverSaved");
}
