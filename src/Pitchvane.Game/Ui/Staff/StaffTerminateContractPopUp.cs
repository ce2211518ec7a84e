namespace Pitchvane.Game;

/// <summary>An agent says what it costs to let his client go before the contract ends.</summary>
public sealed class StaffTerminateContractPopUp : BasePanel
{
    private Staff? staff;
    private Player? player;

    public void SetStaffType(StaffType newStaffType) => Set(MyClub?.GetStaffMember(newStaffType), null);

    /// <summary>Comes before it is brought in.</summary>
    public void SetPlayer(Player newplayer) => Set(null, newplayer);

    protected override bool HasPurse => true;

    protected override Element Layout()
    {
        if (MyClub is not { } club) return new Column();
        return player is not null
            ? Sheet(player._playerName, player._wage, player._preferredPlaystyle,
                player.GetRemainingContractMonths(), club._squadController.GetDefaultSeverence(player),
                () => PlayerContractReplies.ReleaseOnRequest(player))
            : staff is not null
            ? Sheet(staff._name, staff._wage, staff._preferredPlaystyle,
                staff.GetRemainingContractMonths(), staff.GetDefaultSeverence(),
                () => StaffDismissal.Propose(staff, severance: true))
            : new Column();
    }

    private SpeakingSheet Sheet(string name, int wage, int style, int months, int severance, Func<Outcome> accept)
    {
        PurseBelow!.Show(PurseChange.Pay(severance, -wage), Texts.Get("UI_IfYouAgree"));
        return new SpeakingSheet(SpeakerData.OfAgent(Utils.GetAgent(style), name),
            Texts.Get("UI_PartAsFriends", months, Money(wage)),
            [new Button("Reject", Dismiss), new Button("Accept", () => OnAccept(accept), ButtonStyle.Danger)])
        {
            SpeakingSheet.Number(severance, Texts.Get("UI_FreeToGo", name)),
        };
    }

    /// <summary>The board's answer is in the inbox.</summary>
    private void OnAccept(Func<Outcome> accept)
    {
        var outcome = accept();
        Dismiss();
        PanelManager.ShowNotification(Texts.Get(MailManager.GetFromMyClubAddress()), Texts.Get("ReceivedRequest"), doWaitForDismiss: false);
        if (outcome.Way is { } way) Destinations.Go(way);
    }

    private void Set(Staff? member, Player? footballer)
    {
        (staff, player) = (member, footballer);
        Outdate();
    }
}
