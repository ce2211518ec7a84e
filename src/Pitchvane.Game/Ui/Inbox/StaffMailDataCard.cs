namespace Pitchvane.Game;

/// <summary>Who a member of staff is, where he works, and for what.</summary>
public sealed class StaffMailDataCard : Card
{
    public StaffMailDataCard(Staff member) : base(padding: 0, gap: 0)
    {
        var status = new ContractStatusColour();
        status.SetContractStatus(member);
        var hasContract = member._currentClub is not null;
        Add(new Tile(() => Destinations.Go(new Way(Destination.Staff, Staff: member))) { PersonHead.Of(member).Grow() });
        Add(new Column(gap: 8, padding: new Sides(16, 10, 16, 14))
        {
            new Row(gap: 8)
            {
                member._currentClub is { } club ? new ClubBadge(club, 26) : null,
                new Text(member._currentClub?._clubName ?? "", Font.Bold15).Grow(), status,
            },
            hasContract ? new Line() : null,
            hasContract ? Facts.Line("UI_WageAWeek", Money(member._wage)) : null,
            hasContract ? Facts.Line("Contract Exp", member.GetContractExpiryYearString()) : null,
        });
    }
}
