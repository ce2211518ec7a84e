using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Clubs;

public sealed class GroundScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    private static Stadium_Panel Screen => PanelManager.Get<Stadium_Panel>()!;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Seats_are_chosen_paid_and_built_within_four_presses()
    {
        Talks.HearOut(world.Host);
        (world.Club._stadiumLevel, world.Club._financeController._balance, DataManager.CurrentUser!.userRole) =
            (6, 900_000_000, PVXUser.UserRole.Chairman);
        world.Host.Click(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_Ground")!);
        world.Host.Tick(1);
        Press(Ui.Root.Find<StepButton>(x => x.IsShown && x.IsActive));
        Press(Find("Upgrade Seating"));
        Press(Find("UI_ClubPaysAll"));
        Assert.Equal(2, ConstructionController.GetJob(world.Club._clubID, ConstructionType.seating)!._newLevel);
        DataManager.CurrentUser._coins = 50_000;
        Press(Find("UI_SpeedUp"));
        Press(Find("UI_PayFor"));
        Assert.True(ConstructionController.GetJob(world.Club._clubID, ConstructionType.seating)!._expedited);
        Assert.Null(Find("UI_SpeedUp"));
    }

    [Fact]
    public void Escape_leaves_the_plan_for_a_stadium_first()
    {
        Talks.HearOut(world.Host);
        world.Club._stadiumLevel = 6;
        Destinations.Go(new Way(Destination.Stadium));
        world.Host.Tick(1);
        Press(Find("Develop New Stadium"));
        Assert.NotNull(Find("UI_BuildThisStadium"));
        world.Host.Press(Key.Escape);
        world.Host.Tick(1);
        Assert.Equal((true, true), (Screen.IsShown, Find("UI_BuildThisStadium") is null));
        world.Host.Press(Key.Escape);
        world.Host.Tick(1);
        Assert.False(Screen.IsShown);
    }

    [Fact]
    public void The_ground_turns_under_the_hand_and_then_rests()
    {
        Talks.HearOut(world.Host);
        Destinations.Go(new Way(Destination.Stadium));
        world.Host.Tick(1);
        var before = world.Host.Picture().PixelAt(1000, 180);
        world.Host.PointTo(900, 400);
        world.Host.Hold();
        world.Host.PointTo(1100, 420);
        world.Host.LetGo();
        world.Host.TurnWheel(3);
        world.Host.Tick(3);
        Assert.NotEqual(before, world.Host.Picture().PixelAt(1000, 180));
        world.Host.Tick(1);
        world.Host.Draw(); // sharp by now
        for (var i = 0; i < 30; i++)
        {
            world.Host.Tick();
            Assert.False(world.Host.Draw());
        }
        Press(Find("UI_InFigures"));
        Press(Find("UI_UpgradeBuilding"));
        Assert.True(PanelManager.Get<FacilitiesUpgradePopUp>()!.IsShown);
    }

    [Fact]
    public void Whoever_loses_his_club_finds_no_ground_to_walk_through()
    {
        Talks.HearOut(world.Host);
        Destinations.Go(new Way(Destination.Stadium));
        world.Host.Tick(1);
        Screen.GoToLastPanel();
        world.Host.Tick(1);
        CareerChoices.LeaveClub(fired: false);
        Screen.BringIn();
        world.Host.Tick(1);
        Assert.NotNull(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_NoGroundWithoutClub"));
    }

    /// <summary>Whatever a club has built, it can be shown, and quickly enough.</summary>
    [Fact]
    public void Every_ground_has_its_model()
    {
        for (var level = 1; level <= 35; level++)
        {
            var club = new Club { _stadiumLevel = (sbyte)level };
            var others = Math.Min(6, (level + 4) / 5);
            var plan = new GroundPlan(club.GetStadiumTier(), club.GetSeatingTier(), others, others, others, others, others);
            var model = StadiumController.ModelOf(plan);
            Assert.InRange(model.Corners.Count / 3, 10_000, 55_000);
            Assert.DoesNotContain(model.Corners, x => !float.IsFinite(x.X + x.Y + x.Z));
        }
    }

    private static Button? Find(Phrase caption) => Ui.Root.Find<Button>(x => x.IsShown && x.IsActive && x.Caption == caption);

    private void Press(Button? button)
    {
        Assert.NotNull(button);
        world.Host.Click(button);
        world.Host.Tick(1);
    }
}
