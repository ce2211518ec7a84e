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

    protected override Element Layout() => new Column(fill: Color.Hex(0xDDD3BD))
    {
        new TitleBand("UI_Settings", GoToLastPanel, Ui.IsUpright ? null : Texts.Get("UI_CountsAtOnce"),
            HasUser ? [new Button("UI_SaveAndLeave", OnSaveAndQuit, ButtonStyle.Strong)] : null),
        new ScrollArea(gap: 16, padding: new Sides(24, 16, 24, 16))
        {
            Desk(SettingsPeople.Announcer(), [Sound(), HasUser ? Match() : null, Screen()]),
            Desk(SettingsPeople.Secretary(HasUser ? "UI_SecretaryFiled" : "UI_SecretaryWaits"),
                [Speech(), HasUser ? Work() : null, HasUser ? Career() : null]),
        },
    };

    /// <summary>Somebody, and what he looks after.</summary>
    private static Card Desk(Element who, IEnumerable<Column?> parts)
    {
        var columns = parts.OfType<Column>().ToList();
        Element content = Ui.IsUpright ? new Column(gap: 28, padding: 24)
            : new Row(gap: 27, padding: new Sides(27, 22, 27, 22), align: Align.Stretch, grow: 1);
        foreach (var column in columns)
        {
            if (!Ui.IsUpright && column != columns[0]) content.Add(new Element().Width(1).Fill(Palette.Rule));
            content.Add(Ui.IsUpright ? column : column.With(x => (x.Grow, x.Basis) = (1, 0)));
        }
        return Ui.IsUpright
            ? new Card(padding: 0, gap: 0) { who.Height(SettingsPeople.High), content }
            : new Card(padding: 0, gap: 0)
            {
                new Row(align: Align.Stretch) { who.Width(SettingsPeople.Width), content }.Least(height: SettingsPeople.High),
            };
    }

    private Column Sound() => Part("UI_YouHear",
        audio = new Toggle("Audio", OnChangeAudio, style: ToggleStyle.Switch),
        new Field("UI_Music", music = new Slider(0, 100, 100, x => SoundManager.Get()?.SetMusicVolume(x / 100))),
        new Field("UI_Effects", effects = new Slider(0, 100, 100, x => SoundManager.Get()?.SetSFXVolume(x / 100))));

    private Column Match() => Part("UI_YouWatch",
        new Field("UI_MatchSpeed", speed = new Choice(["GameSpeedSlow", "GameSpeedNormal", "GameSpeedFast", "GameSpeedUltra"],
            OnChangeGameSpeed, style: ToggleStyle.Segment)),
        new Field("UI_Highlights", highlights = new Choice(["Highlightson", "Highlightspartial", "Highlightsoff"], OnChangeHighlights,
            style: ToggleStyle.Segment)).Shown(HighlightViewer.HasClips));

    private Column Screen() => Part("UI_YourWindow",
        new Field("UI_WindowShape", new Choice(["UI_Wide", "UI_Upright"], OnTurnWindow, Ui.IsUpright ? 1 : 0, ToggleStyle.Segment)),
        fullScreen = new Toggle("FullScreen", on => Window.IsFullScreen = on, style: ToggleStyle.Switch),
        new Field("UI_WindowSize", windowSize = new DropDown([], OnChangeResolution)));

    private Column Speech() => Part("UI_WeSpeak",
        Languages.Choice(),
        new Line(),
        new Label("UI_Help", Font.Head22),
        new Row(gap: 8, wraps: true)
        {
            Link("UI_WriteToSupport", Addresses.Support, SupportMail.Address, "mail"),
            Link("UI_Feedback", Addresses.Feedback, SupportMail.Feedback),
            Link("UI_Community", Addresses.Community), Link("UI_News", Addresses.News),
            Link("UI_Forum", Addresses.Forum), Link("UI_Privacy", Addresses.Privacy),
        },
        Debugger.IsOn && HasUser ? new Row { new Button("UI_Developers", PanelManager.Show<DebugPanel>, icon: "tools") } : null,
        noLink = new Text("", Font.Text14, lines: 0) { Visible = false, IsSoft = true },
        new Text(Texts.Get("UI_Version", SupportMail.Version, Platform.Backend.AccountId), Font.Text14).Soft(),
        new Spacer(),
        HasUser ? null : DeleteData());

    private Column Work() => Part("UI_WhereToWork", (countries = new CountryPicker(OnChangePrefferedCountry, columns: 4)).Grow());

    private Column Career() => Part("UI_Career",
        lastSave = new Text("", Font.Text17, lines: 0),
        new Button("UI_SaveNow", PanelManager.DoNotifiedSave, ButtonStyle.Strong, "save", ButtonSize.Large),
        new Spacer(),
        new Line(),
        DeleteData());

    private static Button DeleteData() => new("UI_DeleteData", OnDeleteUserData, ButtonStyle.Danger, "delete");

    private static Column Part(Phrase heading, params ReadOnlySpan<Element?> content)
    {
        var part = new Column(gap: 18) { new Label(heading, Font.Head22) };
        foreach (var element in content) part.Add(element);
        return part;
    }

    private Button? Link(Phrase caption, string address, string? opens = null, string? icon = null) =>
        address.Length == 0 ? null : new Button(caption, () => Open(opens ?? address), icon: icon);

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
