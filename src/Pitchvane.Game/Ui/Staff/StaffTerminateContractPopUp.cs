namespace Pitchvane.Game;

/// <summary>An agent says what it costs to let his client go before the contract ends, and the game what else it does.</summary>
public sealed class StaffTerminateContractPopUp : BasePanel
{
    private Parting? parting;

    protected override bool HasPurse => true;

    /// <summary>Between the seasons nobody is let go.</summary>
    public static void ShowFor(Parting parting)
    {
        if (DateManager.IsOutOfSeason()) PanelManager.ShowWarning(MyClub, Texts.Get("NoTransactions"));
        else PanelManager.Show<StaffTerminateContractPopUp>(x => x.SetParting(parting));
    }

    protected override Element Layout()
    {
        if (parting is not { } deal) return new Column();
        PurseBelow!.Show(PurseChange.Pay(deal.Price, -deal.Saving), Texts.Get("UI_IfYouAgree"));
        return new SpeakingSheet(SpeakerData.OfAgent(Utils.GetAgent(deal.Style), deal.Name), deal.AgentsWords,
            [new Button("Reject", Dismiss), new Button("Accept", OnAccept, ButtonStyle.Danger)])
        {
            SpeakingSheet.Number(deal.Price, Texts.Get("UI_FreeToGo", deal.Name)),
            new Column(gap: 6) { deal.Effects.Select(x => new Text(x, Font.Text15, lines: 0)) },
        };
    }

    /// <summary>The board's answer is in the inbox.</summary>
    private void OnAccept()
    {
        parting!.Agree();
        Dismiss();
        PanelManager.ShowNotification(Texts.Get(MailManager.GetFromMyClubAddress()), Texts.Get("ReceivedRequest"), doWaitForDismiss: false);
        PanelManager.Show<HomeScreen_Panel>();
    }

    private void SetParting(Parting proposed)
    {
        parting = proposed;
        Outdate();
    }
}
