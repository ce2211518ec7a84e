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
        Exhibits.Define("squad-proof", SquadProof.Screen);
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
        Exhibits.Define("kits", BadgeSheets.Kits);
        Exhibits.Define("badges", BadgeSheets.Badges);
        Exhibits.Define("flags", BadgeSheets.Flags);
        Exhibits.Define("widgets", WidgetSheet.Screen);
        Exhibits.Define("grounds", BadgeSheets.Grounds);
    }
}
