namespace Pitchvane.Game;

/// <summary>Across the table sits an agent, between him and the user the contract of a player or of one of the staff.</summary>
public sealed partial class StaffRenewContractPopUp : BasePanel
{
    private const float timeToNextLetter = 0.013f, timeBeforeGreeting = 0.5f, timeToThink = 2;

    private ContractTalks? talks;

    protected override bool HasPurse => true;

    /// <summary>Escape is the back button.</summary>
    protected override bool AllowBackOnEsc => talks is null;

    public void SetPlayer(Player player) => Begin(club => new PlayerClient(player, club));

    public void SetStaffMember(Staff member, StaffType role) => Begin(club => new StaffClient(member, role, club));

    /// <summary>Talks may have begun elsewhere.</summary>
    public void SetTalks(ContractTalks begun)
    {
        talks = begun;
        Outdate();
    }

    protected override void Fill()
    {
        if (talks is null) return;
        ShowTerms(talks);
        if (talks.State != WageOfferState.introPause) Speak(talks);
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        if (talks is { State: WageOfferState.introPause } now) GoOnAfter(timeBeforeGreeting, now);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapePopUp.PlayerChanged();
        TickerTapeList.ShowNextMessage();
    }

    protected override void ActivePanelUpdate()
    {
        if (!Keys.IsBack || talks is not { IsIntroduction: false }) return;
        Input.Clear();
        if (talks.IsOver) OnAccept();
        else OnDecline();
    }

    private void Begin(Func<Club, ContractClient> sit)
    {
        if (MyClub is { } club) SetTalks(new(sit(club)));
    }

    private void OnAccept()
    {
        if (talks is not { } now) return;
        if (now.IsOver)
        {
            Dismiss();
            PanelManager.Show<HomeScreen_Panel>();
            return;
        }
        mine.Sign();
        now.Submit();
        if (now.State == WageOfferState.blocked) Dismiss();
        else Fill();
    }

    private void OnDecline()
    {
        talks?.Decline();
        Dismiss();
    }

    /// <summary>A figure on the table has changed.</summary>
    private Action Change(Action<ContractTalks> change) => () =>
    {
        if (talks is not { } now) return;
        change(now);
        mine.Show(false); // another sheet
        ShowTerms(now);
    };

    private void Speak(ContractTalks now)
    {
        speaker.Say(now.Words);
        words.Font = Ui.IsUpright ? DealTable.FontFor(now.Words, Ui.Size.X - 90, 88)
            : DealTable.FontFor(now.Words, 0.46f * Ui.Size.X - 110, Ui.IsLow ? 84 : 160);
        words.Type(now.Words, () =>
        {
            speaker.Listen();
            if (now.IsIntroduction) GoOnAfter(timeToThink, now);
        });
    }

    private void GoOnAfter(float seconds, ContractTalks now) => Countdown.Start(seconds, () =>
    {
        if (talks != now || !IsShown || !now.IsIntroduction) return;
        now.GoOn();
        Fill();
    });
}
