namespace Pitchvane.Game;

/// <summary>Another club names the price at which it lets one of its staff go.</summary>
public sealed class StaffAgreeCompensationPopUp : BasePanel
{
    private Staff? staff;

    /// <summary>Comes before it is brought in.</summary>
    public void SetStaffMember(Staff newStaffMember)
    {
        staff = newStaffMember;
        Outdate();
    }

    protected override bool HasPurse => true;

    protected override Element Layout()
    {
        if (staff is not { _currentClub: { } theirs } || MyClub is not { } club) return new Column();
        var bid = new CompensationBid(staff, club);
        PurseBelow!.Show(PurseChange.Pay(bid.Amount), Texts.Get("UI_IfTheyAgree", theirs._clubName));
        return new SpeakingSheet(SpeakerData.OfBoard(theirs),
            bid.IsUnwelcome ? Texts.Get("StaffApproachBigComp", staff._name, Money(bid.Amount))
                : Texts.Get("UI_ThenPayForIt", staff._name, staff.GetContractExpiryYearString()),
            [new Button("UI_GoBack", Dismiss), new Button("SUBMIT OFFER", () => Submit(bid), ButtonStyle.Main)])
        {
            SpeakingSheet.Number(bid.Amount, Texts.Get("UI_InOneSum")),
        };
    }

    private void Submit(CompensationBid bid)
    {
        bid.Submit();
        Dismiss();
    }
}
