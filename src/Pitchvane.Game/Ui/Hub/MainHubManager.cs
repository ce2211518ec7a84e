namespace Pitchvane.Game;

/// <summary>The user himself: who he has become, what football he stands for, and the ways out of his job and his career.</summary>
public sealed partial class MainHubManager : BasePanel
{
    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>Nobody can dismiss a chairman, himself included: he would have to sell.</summary>
    private static bool CanResign => MyClub is not null && User.userRole != PVXUser.UserRole.Chairman;

    protected override void Fill()
    {
        ShowUser();
        if (MyClub is { } club) ShowClub(club);
        (football.Visible, job.Visible) = (MyClub is not null, CanResign);
    }

    private void OnChangePhilosophy(int choice)
    {
        var style = choice + 1;
        if (CareerChoices.NeedsManagersWord(style))
        {
            styles.Selected = User.PreferredPlaystyle - 1;
            Question_Panel.Ask("UI_ChangeAnyway", "ManagerReactionPhilosophyChange", "Change_Philosophy", () =>
            {
                CareerChoices.ForcePhilosophy(style);
                Fill();
            });
        }
        else CareerChoices.SetPhilosophy(style);
    }

    private void OnResign()
    {
        if (!User.CanResignFromJob()) PanelManager.ShowNotification(Texts.Get("UI_Resign"), Texts.Get("ResignationRequestRejected"), false);
        else
        {
            Question_Panel.Ask("UI_Resign", "BoardResignAccept", "BtnYes", () =>
            {
                CareerChoices.LeaveClub(fired: false);
                PanelManager.Show<HomeScreen_Panel>();
            });
        }
    }

    private static void OnRestartGame(bool keepReputation)
    {
        var rating = keepReputation ? User.GetRatingAfterSoftRestart() : PVXUser.GetRatingAfterHardRestart();
        var title = keepReputation ? "SoftRestartTitle" : "FullRestartTitle";
        Question_Panel.Ask(title, "RestartTextNew", "UI_BeginAgain", () =>
            {
                if (User.SpendCoins(CareerChoices.GetRestartCost(keepReputation))) Restart.RestartCareer(keepReputation);
            },
            Phrase.Plain(Utils.StringFormat(Texts.Get("UI_RestartLeaves"), (int)rating, Locale.Number(CareerChoices.GetRestartCost(keepReputation)))));
    }
}
