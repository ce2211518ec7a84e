namespace Pitchvane.Game;

/// <summary>The chairman names the price at which another club lets one of its staff go.</summary>
public sealed class StaffAgreeCompensationPopUp : BasePanel
{
    private Staff? staff;

    public void SetStaffType(StaffType newStaffType) => SetStaffMember(MyClub?.GetStaffMember(newStaffType));

    /// <summary>Comes before it is brought in.</summary>
    public void SetStaffMember(Staff? newStaffMember)
    {
        staff = newStaffMember;
        Outdate();
    }

    protected override bool HasPurse => true;

    protected override Element Layout()
    {
        if (staff is null || MyClub is not { } club) return new Column();
        var (bid, board) = (new CompensationBid(staff, club), new Portrait(112));
        board.Avatar.Show(BoardMember.ChairmanOf(club).Person);
        var price = Utils.GetFormattedCurrency(bid.Amount);
        PurseBelow!.Show(PurseChange.Pay(bid.Amount), Texts.Get("UI_IfTheyAgree", staff._currentClub?._clubName));
        return new PopUpSheet(Phrase.Plain(Texts.Get("ForHeader", staff._name)),
            [new Button("UI_GoBack", Dismiss), new Button("SUBMIT OFFER", () => Submit(bid), ButtonStyle.Strong)], width: 600)
        {
            new Row(gap: 20)
            {
                board, new Column(gap: 8, grow: 1)
                {
                    new Text(staff._currentClub?._clubName ?? "", Font.Bold15).Soft(),
                    new Text(Texts.Get("StaffUnderContractDiscussedCompensation", price), Font.Text17, lines: 0),
                },
            },
            new Text(price, Font.Head66.AsWritten, align: TextAlign.Centre),
        };
    }

    private void Submit(CompensationBid bid)
    {
        bid.Submit();
        Dismiss();
    }
}
