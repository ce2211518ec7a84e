/*
 * Builds the settings screen and refreshes what its controls show. Layout picks Wide or Upright by
 * the window's orientation, and both put together the same group builders, which also store the
 * controls in fields for later. Groups that need a career are built only while HasUser holds, so
 * speed, highlights, countries and lastSave stay null without one. The Show methods then copy the
 * current state of sound, window and career into those fields, and must run only after Layout has
 * filled them.
 */
namespace Pitchvane.Game;

/// <summary>Everything at once and nothing to scroll: the tiles share what height the window has.</summary>
public sealed partial class SettingsPanel
{
    private const float Gap = 8, BetweenGroups = 24, Desk = 360;

    private Toggle audio = null!;
    private Fader music = null!, effects = null!;
    private Text musicShown = null!, effectsShown = null!, sizeShown = null!;
    private TileChoice? speed, highlights;
    private TileChoice window = null!;
    private DropDown windowSize = null!;
    private CountryPicker? countries;
    private Text? lastSave;
    private KeyStrip keys = null!;

    /// <summary>So high are the pictures on the tiles.</summary>
    private static float PictureHigh => Ui.IsUpright ? 56 : HasUser ? Math.Clamp((Ui.Size.Y - 400) / 5, 44, 72) : 120;

    private static float IconSize => Ui.Size.Y < 720 ? 34 : 44;

    protected override Element Layout()
    {
        keys = new KeyStrip();
        var band = new TitleBand("UI_Settings", GoToLastPanel, Ui.IsUpright ? null : Texts.Get("UI_CountsAtOnce"),
            HasUser ? [new Button("UI_SaveAndLeave", OnSaveAndQuit, ButtonStyle.Strong, "quit")] : null);
        return new Column(fill: Color.Hex(0xE6DDC9)) { band, Ui.IsUpright ? Upright() : Wide(), keys };
    }

    /// <summary>
    /// The numbers given to Share are weights, not heights: with a career the rows stand 126 : 126
    /// : 204, so the last gets about 45 percent of what is free. Without one there are two equal
    /// rows.
    /// </summary>
    private Row Wide() => new(gap: 16, padding: new Sides(20, 14, 20, 16), align: Align.Stretch, grow: 1)
    {
        new Column(width: Ui.Size.X < 1340 ? Desk - 40 : Desk) { new Announcer().Grow(), Sound() },
        new Column(gap: 10, grow: 1)
        {
            HasUser ? Share(126, Speed(), Highlights()) : null,
            HasUser ? Share(126, WindowShapes(), Speech()) : Share(126, WindowShapes()),
            HasUser ? Share(204, Work(), Career()) : Share(126, Speech()),
        },
    };

    /// <summary>
    /// The groups are stacked in an area that scrolls, so High gives them fixed heights instead of
    /// weights.
    /// </summary>
    private ScrollArea Upright() => new(gap: 12, padding: 16)
    {
        HasUser ? new Row(align: Align.Stretch, height: 236) { new Announcer().Part(1), Sound().Part(1) }
            : new Column(grow: 1) { new Announcer().Least(height: 200).Grow(), Sound() },
        HasUser ? High(128, Speed()) : null,
        HasUser ? High(128, Highlights()) : null,
        High(140, WindowShapes()),
        HasUser ? High(180, Work()) : null,
        new Row(gap: BetweenGroups, align: Align.Stretch, height: 140) { Speech().Part(1), HasUser ? Career().Part(1) : null },
    };

    private static Column High(float height, Column group) => group.With(x => (x.Grow, x.Basis) = (0, height));

    private static Row Share(float height, params ReadOnlySpan<Element> groups)
    {
        var row = new Row(gap: BetweenGroups, align: Align.Stretch).Part(height);
        foreach (var group in groups) row.Add(group);
        return row;
    }

    /// <summary>
    /// The width is a share too: Speed with 4 beside Highlights with 3 gets about four sevenths of
    /// the row.
    /// </summary>
    private static Column Group(Phrase heading, float width, Element tiles) =>
        new Column(gap: 5) { new Label(heading, Font.Head22), tiles.Grow() }.Part(width);

    /// <summary>
    /// Both faders look up the SoundManager each time they move, so one that is missing when the
    /// screen is built can still be used later. While there is none, only the number changes.
    /// </summary>
    private Column Sound() => new Column(gap: 12, padding: new Sides(18, 10, 18, 14), fill: Color.Hex(0x2A3530))
    {
        new Row(gap: 10)
        {
            new Label("UI_YouHear", Font.Head22).Grow(),
            (audio = new Toggle("Audio", OnChangeAudio, style: ToggleStyle.Switch)),
        },
        Volume("music", "UI_Music", musicShown = new Text(Font.Head22),
            music = new Fader(x => Turn(musicShown, x, SoundManager.Get() is { } sound ? sound.SetMusicVolume : null))),
        Volume("sound", "UI_Effects", effectsShown = new Text(Font.Head22),
            effects = new Fader(x => Turn(effectsShown, x, SoundManager.Get() is { } sound ? sound.SetSFXVolume : null))),
    }.In(Theme.On(Color.Hex(0x2A3530)));

    private static Column Volume(IconName icon, Phrase caption, Text shown, Fader fader) => new(gap: 2)
    {
        new Row(gap: 8) { new Icon(icon, 20), new Label(caption, Font.Bold15).Grow(), shown }, fader,
    };

    private Column Speed() => Group("UI_HowFast", 4, speed = new TileChoice(OnChangeGameSpeed,
        (new Icon("speed-slow", IconSize), "GameSpeedSlow"), (new Icon("speed-normal", IconSize), "GameSpeedNormal"),
        (new Icon("speed-fast", IconSize), "GameSpeedFast"), (new Icon("speed-ultra", IconSize), "GameSpeedUltra")));

    private Column Highlights() => Group("UI_WhenPitch", 3, highlights = new TileChoice(OnChangeHighlights,
        (new Icon("highlights", IconSize), "Highlightson"), (new Icon("highlights-partial", IconSize), "Highlightspartial"),
        (new Icon("highlights-off", IconSize), "Highlightsoff"))).Shown(HighlightViewer.HasClips);

    private Column WindowShapes()
    {
        // The places matter: OnChangeWindow and ShowWindow take 0 for wide, 1 for upright and 2
        // for full screen.
        window = new TileChoice(OnChangeWindow, (WindowPicture.Wide(PictureHigh), "UI_Wide"),
            (WindowPicture.Upright(PictureHigh), "UI_Upright"), (WindowPicture.Full(PictureHigh), "FullScreen"));
        sizeShown = new Text(Font.Head28, align: TextAlign.Centre, lines: 2);
        // The position picked is looked up in windowSizes at that moment, so the list and the
        // options must change together, as they do in ShowWindow.
        windowSize = new DropDown([], x => Window.Resize(windowSizes[x]));
        PressTile size = null!;
        size = new PressTile(() => windowSize.Open(size), sizeShown, "UI_WindowSize").Choose(false);
        // Added behind the three choices, the size tile gets index 3. ShowWindow selects 0 to 2
        // only, so this tile stays unchosen, and pressing it opens the list instead of calling
        // OnChangeWindow.
        window.Add(size.Part(1));
        return Group("UI_YourWindow", 4, window);
    }

    private static Column Speech()
    {
        var languages = Languages.Choice();
        PressTile speech = null!;
        speech = new PressTile(() => languages.Open(speech))
        {
            new Row(gap: 10, justify: Justify.Centre)
            {
                new Icon("language", 32), new Text(languages.Options[Math.Max(0, languages.Selected)], Font.Bold20),
            },
            new Row(gap: 4, justify: Justify.Centre) { new Label("UI_AndOthers", Font.Text15).Soft(), new Icon("chevron-down", 16) },
        };
        // Without a career the delete tile stands here, since the Career group that otherwise
        // holds it is left out.
        return Group("UI_WeSpeak", 3, new Row(gap: Gap, align: Align.Stretch)
        {
            speech.Choose(false).Part(2), Help().Part(1), HasUser ? null : DeleteData().Part(1),
        });
    }

    /// <summary>The ways to the game's makers, as far as there are any, and the version that they will ask for.</summary>
    private static PressTile Help()
    {
        // Copied to a list once, so that the position picked in the drop-down finds the action
        // belonging to that caption.
        List<(Phrase Caption, Action Go)> ways = [.. FindHelp()];
        var list = new DropDown(ways.Select(x => $"{x.Caption}"), x => ways[x].Go(), selected: -1);
        PressTile tile = null!;
        tile = new PressTile(ways.Count == 0 ? null : () => list.Open(tile))
        {
            new Icon(ways.Count == 0 ? "info" : "mail", IconSize - 8),
            PressTile.Caption(ways.Count == 0 ? "UI_GameVersion" : "UI_Help"),
            new Text(SupportMail.Version, Font.Text14, align: TextAlign.Centre).Soft(),
        };
        return tile.Choose(false);
    }

    private Column Work() => Group("UI_WhereToWork", 5, countries = new CountryPicker(OnChangePrefferedCountry, isLarge: true));

    private Column Career() => Group("UI_Career", 2, new Column(gap: Gap)
    {
        new PressTile(PanelManager.DoNotifiedSave)
        {
            new Row(gap: 12, justify: Justify.Centre) { new ClubBadge(MyClub, 40), new Label("UI_SaveNow", Font.Head28) },
            (lastSave = new Text("", Font.Text14, align: TextAlign.Centre, lines: 2).Soft().Width(Length.Part(1))),
        }.Choose(true).Part(2),
        DeleteData().Part(1),
    });

    private static PressTile DeleteData() => new PressTile(OnDeleteUserData, Palette.Bad)
    {
        new Row(gap: 8, justify: Justify.Centre)
        {
            new Icon("delete", 20, Palette.Bad), new Label("UI_DeleteData", Font.Bold15, Palette.Bad),
        },
    }.Choose(false);

    /// <summary>
    /// Faders count from 0 to 100, the sound manager from 0 to 1: 65 is shown as 65 and passed on
    /// as 0.65.
    /// </summary>
    private static void Turn(Text shown, float volume, Action<float>? set)
    {
        shown.Value = $"{volume:0}";
        set?.Invoke(volume / 100);
    }

    /// <summary>
    /// Reads audio.IsOn, so the switch has to be set first. Without a sound manager both volumes
    /// count as 1 and show as 100.
    /// </summary>
    private void ShowVolumes()
    {
        music.Enabled = effects.Enabled = audio.IsOn;
        (music.Value, effects.Value) = (100 * (SoundManager.Get()?.MusicVolume ?? 1), 100 * (SoundManager.Get()?.SFXVolume ?? 1));
        (musicShown.Value, effectsShown.Value) = ($"{music.Value:0}", $"{effects.Value:0}");
    }

    private void ShowWindow()
    {
        var isFull = Window.IsFullScreen;
        window.Selected = isFull ? 2 : Ui.IsUpright ? 1 : 0;
        windowSizes = WindowShape.Sizes(Ui.IsUpright, Window.Screen);
        // A window size of zero falls back to the size of the interface.
        var current = Window.Size is var size && size == default ? Ui.Size : size;
        // A size that is not on offer is added at the end, so IndexOf finds it and the list shows
        // what is really in use.
        if (!windowSizes.Contains(current)) windowSizes.Add(current);
        windowSize.SetOptions(windowSizes.Select(x => $"{x.X:0} x {x.Y:0}"), windowSizes.IndexOf(current));
        sizeShown.Value = $"{current.X:0}\n{current.Y:0}";
    }

    /// <summary>
    /// Needs lastSave, so call it only when the screen was built with a career. A null or empty
    /// date reads as never saved.
    /// </summary>
    private void ShowLastSave() => lastSave!.Value = DataManager.CurrentUser?.lastSaveDate is { Length: > 0 } date
        ? Texts.Get("UI_LastSaved", SaveSlot.InSentence(date))
        : Texts.Get("UI_NeverSaved");
}
