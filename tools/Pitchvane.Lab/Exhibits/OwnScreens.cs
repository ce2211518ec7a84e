namespace Pitchvane.Lab;

/// <summary>What the user makes of the world: a club, its kit, and the names and faces of everybody.</summary>
internal static class OwnScreens
{
    public static void Define()
    {
        Exhibits.Define("found-club", () => Open(_ =>
        {
            GameController.Instance!._myClub = null;
            DataManager.CurrentUser!._club = PVXUser.OutOfWork;
        }, _ => PanelManager.Show<ClubCreation_Panel>()));
        Exhibits.Define("names", () => Open(null, _ => PanelManager.Show<EditorMain>()));
        Exhibits.Define("names-club", () => Open(null, ClubOverviewEditorPanel.Open));
        Exhibits.Define("name-packs", () => Open(null, _ => PanelManager.Show<EditorImport>()));
        Exhibits.Define("kit-editor", () => Open(null, own =>
        {
            PanelManager.Get<KitEditor>()!.SetEditClub(own, isHomeKit: true);
            PanelManager.Show<KitEditor>();
        }));
    }

    private static void Open(Action<Club>? prepare, Action<Club> show)
    {
        var club = MidSeason.Open(tier: 3, role: PVXUser.UserRole.Director);
        prepare?.Invoke(club);
        HubScene.Open();
        show(club);
    }
}
