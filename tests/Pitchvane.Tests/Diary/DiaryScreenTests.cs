using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests.Diary;

/// <summary>The month's page and the training ground, by mouse and by keyboard.</summary>
public sealed class DiaryScreenTests : IDisposable
{
    private readonly HubWorld hub = new();

    public DiaryScreenTests() => Talks.HearOut(hub.Host);

    public void Dispose() => hub.Dispose();

    /// <summary>What the club has booked takes place without a coin of the user's, unless he takes it off the month.</summary>
    [Fact]
    public void Escape_leaves_the_month_as_it_was()
    {
        var user = DataManager.CurrentUser!;
        user._coins = 0;
        foreach (var day in user.diary.nextMonthsDiary) day.SetEvent(DiaryEvent.none, 0);
        user.diary.nextMonthsDiary[3].SetEvent(DiaryEvent.trainingCamp, DiaryEntry.clubsTrip);
        var diary = Go<DiaryPanel>(Destination.Diary, 1);
        Remove();
        hub.Host.Press(Key.Escape);
        hub.Host.Tick(1);
        Assert.Equal((false, DiaryEvent.trainingCamp), (diary.IsShown, user.diary.nextMonthsDiary[3].todaysEvent));

        Go<DiaryPanel>(Destination.Diary, 1);
        Remove();
        hub.Host.Click(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_ConfirmMonth")!);
        hub.Host.Tick(1);
        Assert.Equal((false, 0), (diary.IsShown, user._coins));
        Assert.DoesNotContain(user.diary.nextMonthsDiary, x => x.Away != DiaryEvent.none);

        void Remove()
        {
            hub.Host.Click(Ui.Root.Find<Button>(x => x.IsShown && x.Tip == "Remove")!);
            hub.Host.Tick(0.1f);
            Assert.Null(Ui.Root.Find<Button>(x => x.IsShown && x.Tip == "Remove"));
        }
    }

    [Fact]
    public void A_camp_is_dragged_to_another_day()
    {
        DataManager.CurrentUser!._coins = 100_000;
        foreach (var day in DataManager.CurrentUser.diary.nextMonthsDiary) day.SetEvent(DiaryEvent.none, 0);
        DataManager.CurrentUser.diary.nextMonthsDiary[9].SetEvent(DiaryEvent.trainingCamp, -1);
        Go<DiaryPanel>(Destination.Diary); // lies open when he is asked to plan
        Go<DiaryPanel>(Destination.Diary, 1);
        hub.Host.PointTo(Ui.Root.Find<Text>(x => x.IsShown && x.Value == "Training camp")!);
        hub.Host.Hold();
        hub.Host.PointTo(Ui.Root.Find<DiaryPanelEntry>(x => x.IsShown && x.Date.Day == 20)!);
        hub.Host.LetGo();
        Assert.Equal(DiaryEvent.trainingCamp, Ui.Root.Find<DiaryPanelEntry>(x => x.IsShown && x.Date.Day == 20)!.Entry.todaysEvent);
    }

    [Fact]
    public void Planning_goes_on_by_keyboard_after_a_friendly_is_arranged()
    {
        Go<DiaryPanel>(Destination.Diary, 1);
        hub.Host.Click(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_Choose")!);
        hub.Host.Tick(1);
        hub.Host.Click(Ui.Root.Find<PopUpSheet>(x => x.IsShown)!.Find<Label>(x => x.Value == "UI_HomeShort")!);
        hub.Host.Tick(1);
        Assert.Equal(DiaryEvent.friendly, Assert.IsType<DiaryPanelEntry>(Ui.Focus).Entry.todaysEvent);
    }

    [Fact]
    public void A_plan_survives_a_look_at_what_the_side_has_learnt()
    {
        var planner = Go<TrainingPlannerPanel>(Destination.TrainingPlanner);
        hub.Host.Click(Ui.Root.Find<Label>(x => x.IsShown && x.Value == "UI_WhatWeDoWell")!);
        hub.Host.Tick(1);
        Assert.True(PanelManager.Get<TacticalEffectivenessPanel>()!.IsShown);
        hub.Host.Press(Key.Escape);
        hub.Host.Tick(1);
        Assert.True(planner.IsShown);
    }

    [Theory]
    [InlineData(Destination.Diary, 0)]
    [InlineData(Destination.Diary, 1)]
    [InlineData(Destination.TrainingSchedule, 0)]
    [InlineData(Destination.TrainingPlanner, 0)]
    [InlineData(Destination.U23Squad, 0)]
    public void Whatever_is_pressed_nothing_breaks(Destination room, int value)
    {
        DataManager.CurrentUser!._coins = 1_000_000;
        using var hand = new RestlessHand(hub.Host);
        hand.Press(150, seed: 3, () =>
        {
            if (PanelManager.Foremost is not HomeScreen_Panel) return;
            Destinations.Go(new Way(room, Value: value));
            hub.Host.Tick(1);
        });
    }

    private T Go<T>(Destination room, int value = 0) where T : BasePanel
    {
        Destinations.Go(new Way(room, Value: value));
        hub.Host.Tick(1);
        return PanelManager.Get<T>()!;
    }
}
