namespace Pitchvane.Game;

/// <summary>Who a member of staff is, where he works, and for what.</summary>
public sealed class StaffMailDataCard : Card
{
    public StaffMailDataCard(Staff member) : base(padding: 0, gap: 0)
    {
        var status = new ContractStatusColour();
        status.SetContractStatus(member);
        var head = PersonHead.Of(member);
        Add(Destinations.CanGo(Destination.Staff)
            ? new Tile(() => Destinations.Go(new Way(Destination.Staff, Staff: member))) { head.Grow() }
            : head);
        Add(new Column(gap: 12, padding: (16, 18))
        {
            new Row(gap: 10)
            {
                member._currentClub is { } club ? new ClubBadge(club, 32) : null,
                new Column(gap: 3, align: Align.Start, grow: 1) { new Text(member._currentClub?._clubName ?? "", Font.Bold15), status },
            },
            new Line(),
            new Grid([Length.Auto, Length.Rest], gap: 12, rowGap: 6)
            {
                Facts.Cells("UI_WagesAWeek", Utils.GetFormattedCurrency(member._wage)),
                Facts.Cells("Contract Exp", member.GetContractExpiryYearString()),
            },
        });
    }
}
