namespace Pitchvane.Game;

/// <summary>A candidate in short, above whatever screen is open. Whoever is asked is asked on his own page.</summary>
public sealed class StaffSearchDataCard : HubPopUp
{
    private Staff? staffMember;

    /// <summary>Comes before it is brought in.</summary>
    public void SetStaff(Staff candidate)
    {
        staffMember = candidate;
        Outdate();
    }

    protected override void Created()
    {
        base.Created();
        StaffTransferMarket.StaffCompensationAgreed += Outdate;
    }

    protected override void Destroyed()
    {
        StaffTransferMarket.StaffCompensationAgreed -= Outdate;
        base.Destroyed();
    }

    protected override Element Layout()
    {
        if (staffMember is not { } member) return new Element();
        Button[] buttons = [new("Back", Dismiss),
            new(StaffRecruitment.IsFreeToTalk(member) ? "Offer Contract" : "Make Approach", OnMakeApproach, ButtonStyle.Strong)];
        return new PopUpSheet(Phrase.Plain(member._name), buttons, width: 560)
        {
            new StaffMailDataCard(member), CandidateCard.Compared(member),
        };
    }

    private void OnMakeApproach()
    {
        Dismiss();
        Destinations.Go(new Way(Destination.Approach, Staff: staffMember, Value: (int)StaffType.Max));
    }
}
