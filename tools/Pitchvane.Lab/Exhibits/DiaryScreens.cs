namespace Pitchvane.Lab;

/// <summary>The diary and the training ground, for a club in the middle of a season and in summer.</summary>
internal static class DiaryScreens
{
    public static void Define()
    {
        Exhibits.Define("diary", () => Show(Destination.Diary));
        Exhibits.Define("diary-plan", () => Show(Destination.Diary, value: 1));
        Exhibits.Define("diary-friday", () => Show(Destination.Home, new DateTime(2023, 10, 20)));
        Exhibits.Define("diary-summer", () => Show(Destination.Diary, new DateTime(2023, 6, 15), 1));
        Exhibits.Define("training", () => Show(Destination.TrainingPlanner, new DateTime(2023, 10, 16)));
        Exhibits.Define("training-sunday", () => Show(Destination.TrainingPlanner, new DateTime(2023, 10, 15)));
        Exhibits.Define("training-schedule", () => Show(Destination.TrainingSchedule, new DateTime(2023, 10, 20)));
        Exhibits.Define("training-director", () => Show(Destination.TrainingSchedule, role: PVXUser.UserRole.Director));
        Exhibits.Define("training-tactics", () =>
        {
            Show(Destination.TrainingPlanner);
            var learnt = DataManager.CurrentUser!.diary;
            (learnt.attackingCrossesTE, learnt.defendingSetPlaysTE, learnt.highPressTE, learnt.passingPossessionTE) =
                (1.1f, 1.04f, 0.98f, 1);
            PanelManager.Show<TacticalEffectivenessPanel>();
        });
        Exhibits.Define("under-23-squad", () => Show(Destination.U23Squad));
    }

    private static void Show(Destination room, DateTime? day = null, int value = 0, PVXUser.UserRole role = PVXUser.UserRole.Manager)
    {
        MidSeason.Open(tier: 2, day: day, role: role);
        var user = DataManager.CurrentUser!;
        user._coins = 30_000;
        user.diary.InitialiseDiary();
        user.diary.PlanWeekAhead(DateManager.gameDate.AddDays(-(int)DateManager.gameDate.DayOfWeek));
        HubScene.Open();
        Destinations.Go(new Way(room, Value: value));
    }
}
