namespace Pitchvane.Game;

/// <summary>Packs of names: the user's own to pass on, and those of others to play with.</summary>
public sealed class EditorImport : BasePanel
{
    private const float entryHeight = 74;

    private TextField packName = null!;
    private Button export = null!;
    private Text folder = null!;
    private Column found = null!;
    private ScrollArea shelf = null!;

    protected override Element Layout() => new PopUpSheet("UI_NamePacks", [new Button("Back", Dismiss)], width: 720)
    {
        new Label("UI_KeepNamesText", lines: 0),
        new Row(gap: 12, align: Align.End)
        {
            new Field("UI_PackName", packName = new TextField("", _ => ShowWhetherNamed(), maxLength: Renaming.Longest)).Grow(),
            (export = new Button("UI_WritePack", OnExport, ButtonStyle.Strong, "export")).Height(48),
        },
        new Line(),
        new Row { new Label("UI_PacksHere", Font.Head22).Grow(), new Button("UI_LookAgain", Fill, ButtonStyle.Quiet, "refresh") },
        (shelf = new ScrollArea(grow: 0) { (found = new Column()) }),
        new Line(),
        new Label("UI_PackFolder", Font.Text14, lines: 0).Soft(),
        new Row(gap: 12)
        {
            (folder = new Text(Font.Text14, lines: 2)).Grow(),
            new Button("UI_CopyFolder", () => Engine.Clipboard.Text = NamePackFiles.Folder,
                icon: "copy", size: ButtonSize.Small),
        },
    };

    protected override void Fill()
    {
        folder.Value = NamePackFiles.Folder;
        ShowWhetherNamed();
        var packs = NamePackFiles.Find();
        shelf.Height = Math.Clamp(packs.Count, 1, 4) * entryHeight;
        found.Replace(packs.Count == 0 ? [new Label("UI_NoPacks", lines: 0).Soft().Margin((16, 0))] : packs.Select(Entry));
    }

    private static Column Entry(FoundPack file) => new()
    {
        new Line(),
        new Row(gap: 16, height: entryHeight - 1)
        {
            new Column(gap: 2, grow: 1)
            {
                new Text(file.Pack is { Name.Length: > 0 } named ? named.Name : file.File, Font.Bold17),
                file.Pack is { } pack
                    ? new Text(Texts.Get("UI_PackHolds", Locale.Number(pack.Counts.Clubs), Locale.Number(pack.Counts.Players),
                        Locale.Number(pack.Counts.Staff)), Font.Text14, lines: 2).Soft()
                    : new Label("UI_PackBroken", Font.Text14, Palette.Bad, lines: 2).Tip(file.Trouble ?? ""),
            },
            file.Pack is null ? null : new Button("UI_UsePack", () => Question_Panel.Ask("UI_UsePack", "UI_UsePackText", "UI_UsePack",
                () => Import(file.Pack)), icon: "import"),
        },
    };

    private static void Import(NamePack pack)
    {
        pack.Apply();
        HubScene.WearClubColours();
        PanelManager.ShowNotification(Texts.Get("UI_PackUsed"), pack.Name, false);
    }

    private void OnExport()
    {
        if (NamePackFiles.Export(packName.Value) is { } trouble)
            PanelManager.ShowNotification(Texts.Get("UI_PackNotWritten"), trouble, false);
        else packName.Value = "";
        Fill();
    }

    private void ShowWhetherNamed() => export.Enabled = Renaming.Clean(packName.Value) is not null;
}
