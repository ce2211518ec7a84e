namespace Pitchvane.Lab;

/// <summary>What the workbench itself has to show, beside the screens of the game.</summary>
public static class WorkbenchExhibits
{
    public static void Define()
    {
        StartScreens.Define();
        HubScreens.Define();
        JobScreens.Define();
        OwnScreens.Define();
        HonourScreens.Define();
        BreakScreens.Define();
        InboxScreens.Define();
        SquadScreens.Define();
        DiaryScreens.Define();
        MessageScreens.Define();
        ContractScreens.Define();
        MarketScreens.Define();
        StaffScreens.Define();
        ClothSheet.Define();
        ShirtsCommand.Define();
        MoneyScreens.Define();
        MatchDayScreens.Define();
        LiveScreens.Define();
        GroundSheets.Define();
        ExtraScreens.Define();
        Exhibits.Define("controls", ControlShow.Screen);
        Exhibits.Define("test-card", () => new TestCard());
        Exhibits.Define("space", SpaceShow.Screen);
        Exhibits.Define("rows", ControlShow.Rows);
        Exhibits.Define("faces", FaceSheets.People);
        Exhibits.Define("face-styles", FaceSheets.Styles);
        Exhibits.Define("people-heads", PeopleSheets.Heads);
        Exhibits.Define("people-moods", PeopleSheets.Moods);
        Exhibits.Define("people-clothes", PeopleSheets.Clothes);
        Exhibits.Define("large-figure", PeopleSheets.Large);
        Exhibits.Define("figures", FigureSheets.People);
        Exhibits.Define("figure-known", FigureSheets.Known);
        Exhibits.Define("figure-clothes", FigureSheets.Clothes);
        Exhibits.Define("figure-poses", FigureSheets.Poses);
        Exhibits.Define("figure-places", FigureSheets.Places);
        Exhibits.Define("figure-motions", FigureSheets.Motions);
        Exhibits.Define("figure-turns", FigureSheets.Turns);
        Exhibits.Define("figure-stances", CloseSheets.Stances);
        Exhibits.Define("close-goal", () => CloseSheets.Scene((day, home, away) => new CloseGoal(day, home[9], true, away[0], away[3]),
            1, 0.3f, 0.8f, 1.17f, 1.8f));
        Exhibits.Define("close-header", () => CloseSheets.Scene((day, home, away) =>
            new CloseGoal(day, home[9], true, away[0], away[3], isHeader: true), 2, 0.1f, 0.35f, 0.42f, 0.9f));
        Exhibits.Define("close-save", () => CloseSheets.Scene((day, home, away) => new CloseSave(day, home[9], away[0], false),
            3, 0.3f, 0.6f, 0.97f, 1.5f));
        Exhibits.Define("close-foul", () => CloseSheets.Scene((day, home, away) => new CloseFoul(day, away[3], false, home[9]),
            5, 0.1f, 0.6f, 0.9f, 1.75f));
        Exhibits.Define("kits", BadgeSheets.Kits);
        Exhibits.Define("badges", BadgeSheets.Badges);
        Exhibits.Define("flags", BadgeSheets.Flags);
        Exhibits.Define("widgets", WidgetSheet.Screen);
    }
}
