namespace Pitchvane.Lab;

/// <summary>The way from the title to a career, each screen by itself.</summary>
internal static class StartScreens
{
    public static void Define()
    {
        Exhibits.Define("title", () => Title(["Harrowgate Vale"]));
        Exhibits.Define("title-first", () => Title([]));
        Exhibits.Define("title-full", () => Title(["Harrowgate Vale", "Universitatea Cetatea Nouă"]));
        Exhibits.Define("title-copy", TitleWithCopy);
        Exhibits.Define("title-overwrite", () =>
        {
            Title(["Harrowgate Vale"]);
            PanelManager.Get<StartNewGameWarning>()!.Show(1);
        });
        Exhibits.Define("title-corrupt", () => Title(["Harrowgate Vale"], PanelManager.Show<CorruptData>));
        Exhibits.Define("title-locked", TitleOfLockedFolder);
        Exhibits.Define("title-damaged", () => Title(["Harrowgate Vale"], PanelManager.Show<DamagedSave>));
        Exhibits.Define("already-open", AlreadyOpen_Panel.Open);
        Exhibits.Define("settings-title", () => Alone(new SettingsPanel()));
        Exhibits.Define("settings", () => Alone(new SettingsPanel(), new PVXUser { lastSaveDate = "Saturday, 14 October 2023" }));
        Exhibits.Define("notice", () =>
        {
            Alone(new SettingsPanel());
            PanelManager.ShowProcessingMessage();
        });
        Exhibits.Define("loading", () =>
        {
            DataManager.ProgressText = "LoadingPlayers";
            Alone(new Loading_Panel());
        });
        Exhibits.Define("not-saved", () =>
        {
            var (loading, failed) = (new Loading_Panel(), new SaveFailed_Panel());
            PanelManager.Open(loading, new PanelGroup { loading }, new PanelGroup(isPopupGroup: true) { failed });
            failed.Show(new LoadingScene(), Texts.Get("UI_DiskFull"));
        });
        Exhibits.Define("first-club", () => FirstClub(PVXUser.UserRole.Manager, Country.Brazil));
        Exhibits.Define("first-club-owner", () => FirstClub(PVXUser.UserRole.Director, Country.Mexico));
        Exhibits.Define("first-club-coach", () => FirstClub(PVXUser.UserRole.Coach, Country.England));
        Exhibits.Define("first-evening", () => FirstEvening(PVXUser.UserRole.Manager));
        Exhibits.Define("first-evening-director", () => FirstEvening(PVXUser.UserRole.Director));
        Exhibits.Define("first-evening-chairman", () => FirstEvening(PVXUser.UserRole.Chairman));
        Exhibits.Define("first-evening-coach", () => FirstEvening(PVXUser.UserRole.Coach));
        Exhibits.Define("newgame", () => Alone(new NewGame_Panel()));
        Exhibits.Define("looks", () => Looks(PanelManager.ShowAvatarEditorPopUp));
        Exhibits.Define("looks-player",
            () => Looks(() => PanelManager.ShowAvatarEditorPopUp(new Player
            {
                _playerName = "K.Osei",
                _avatarID = Avatar.GetRandomBlackSeed(24),
                _dob = DateManager.gameDate.AddYears(-24),
                _morale = 70,
            })));
    }

    private static void FirstClub(PVXUser.UserRole role, Country country)
    {
        NewWorld.Open();
        Alone(new JobsScreen_Panel(), new PVXUser { managerialRating = 45, _coins = 40_000, userRole = role, _prefCountry = country });
    }

    private static void FirstEvening(PVXUser.UserRole role)
    {
        NewWorld.Open();
        DataManager.CurrentUser = new PVXUser { _firstName = "Sam", _lastName = "Whitlock", userRole = role };
        UserCreation.CreateUser("Sam", "Whitlock", Country.Brazil, "Brazil");
        GameController.Create().SetClub(DataManager.Clubs.Find(x => x._clubName == "Goitacá-Mirim"), 2, false, false, role);
        HubScene.Open();
        PanelManager.Get<FirstEvening_Panel>()!.ShowNext();
    }

    private static void Looks(Action open)
    {
        Rng.Seed(5);
        DataManager.CurrentUser = new PVXUser { _firstName = "Alex", _lastName = "Morgan", _avatar = Avatar.GetRandomWhiteSeed(30) };
        var form = new NewGame_Panel();
        PanelManager.Open(form, new PanelGroup { form, new AvatarCreationPanel_3D() });
        open();
    }

    private static void Alone(BasePanel panel, PVXUser? user = null)
    {
        DataManager.CurrentUser = user;
        PanelManager.Open(panel, new PanelGroup { panel });
    }

    private static void Title(string[] clubs, Action? then = null)
    {
        DataManager.CurrentUser = null;
        string[] badges = ["24 8E1B2E F3C13A", "11 123D7A FFFFFF"];
        for (var slot = 1; slot <= clubs.Length; slot++)
        {
            Files.WriteText($"{Files.DataFolder}/{slot}/{PVXUser.userBinary}", "");
            Settings.SetString(slot == 1 ? DataManager.localSaveClubPref : DataManager.localSaveClubPref2, clubs[slot - 1]);
            Settings.SetString(slot == 1 ? DataManager.localSaveGameDatePref : DataManager.localSaveGameDatePref2, "10/14/2023");
            Settings.SetString(DataManager.localSaveBadgePref + slot, badges[slot - 1]);
            Settings.SetString(DataManager.localSaveGroundPref + slot, "3 4 3 3 3 3 3");
        }
        Settings.SetInt("Orientation", 0);
        Account.LogIn();
        StartupScene.Open();
        then?.Invoke();
    }

    /// <summary>Nothing can be kept below a file.</summary>
    private static void TitleOfLockedFolder()
    {
        Files.WriteText(Files.DataFolder + "/file", "");
        Files.UseFolder(Files.DataFolder + "/file");
        Settings.SetInt("Orientation", 0);
        StartupScene.Open();
    }

    private static void TitleWithCopy()
    {
        Account.LogIn();
        Platform.Backend.WriteData(new()
        {
            ["saveDate"] = "3/12/2026",
            ["club"] = "Harrowgate Vale",
            ["gameDate"] = "10/14/2023",
            ["saveVersion"] = "1",
            ["saveSlot"] = "1",
            ["integrityCheck1"] = "1",
            ["integrityCheck2"] = "1",
        }, () => { }, (_, _) => { });
        Settings.SetInt("Orientation", 0);
        StartupScene.Open();
    }
}
