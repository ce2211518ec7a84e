namespace Pitchvane.Game;

/// <summary>The board sacks the user. Whoever does not answer hears it to his face tomorrow.</summary>
public sealed class BoardCall(Club club)
    : PhoneCall(CallerData.Of(BoardMember.ChairmanOf(club), club))
{
    public override string Words => Texts.Get("E_BoardSacksYou");

    public override bool CanDisagree => false;

    /// <summary>Until here the call was still to come: nobody keeps his job by leaving the game while the phone rings.</summary>
    public override void End()
    {
        PhoneCallPopUp.SetPendingPhoneCall(PhoneCallPopUp.PhoneCallType.None);
        if (!IsOver && club == MyClub)
            PanelManager.ShowTickerTapeMessage(club, TickerTapeEntry.TickerTapePanelType.BoardSacksYou, null, "ButtonOkay", 1);
    }

    protected override void Accept()
    {
        IsOver = true;
        CareerChoices.LeaveClub(fired: true);
    }
}
