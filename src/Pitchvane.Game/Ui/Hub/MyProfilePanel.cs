using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The user himself: his career, his contract, what he leaves to others, and what he tells the press.</summary>
public sealed partial class MyProfilePanel : BasePanel
{
    private static PVXUser User => DataManager.CurrentUser!;

    /// <summary>Nobody can dismiss a chairman, himself included: he would have to sell.</summary>
    private static bool CanResign => MyClub is not null && User.userRole != PVXUser.UserRole.Chairman;

    protected override void Created()
    {
        base.Created();
        TickerTapePopUp.OnUserDataChange += Renew;
        HireAgentPopUp.AgentChangedEvent += Renew;
        TextEntryPopUp.OnYourNameChanged += Renew;
        AvatarCreationPanel_3D.OnUserAvatarChanged += Renew;
        StoreManager.PurchaseMade += Renew;
    }

    /// <summary>Somebody else may have a word in it.</summary>
    private void OnChangePhilosophy(int choice)
    {
        CareerChoices.ChoosePhilosophy(choice + 1);
        Fill();
    }

    private static void OnResign()
    {
        if (User.CanResignFromJob()) PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.ResignationRequestAccept, "Back",
            "BtnYes", -1);
        else PanelManager.ShowTickerTapeMessage(MyClub, TickerTapePanelType.ResignationRequestReject, null, "ButtonOkay", -1);
    }

    private static void OnRestartGame() =>
        PanelManager.ShowTickerTapeMessage(
            MyClub is { } club ? club : Utils.GetRandomAgent(), TickerTapePanelType.Restart, "No Thanks", null, -1);

    private static void OnFindJobs()
    {
        if (!User.InBoardroom) PanelManager.Show<JobsScreen_Panel>();
        else if (User.IsSettlingIn) PanelManager.ShowTickerTapeMessage(User.currentAgent,
            TickerTapePanelType.AgentNoJobs, null, "ButtonOkay", -1);
        else AgentAdvice.AskForWishes(User.currentAgent);
    }

    private static bool IsSearching => MyClub is not null
        && (MailManager.DoesMailExist(Mail.MailType.AgentJobOffer) || MailManager.DoesMailExist(Mail.MailType.AgentJobFind));

    private static void OnViewRecords(PVXUser.ClubRecord? spell) => PanelManager.Show<RecordsPanel>(x => x.SetClubHistory(spell));

    private static void OnEditName(bool surname) => PanelManager.Show<TextEntryPopUp>(x => x.SetUserName(surname));
}
