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

    protected override Element Layout()
    {
        if (staffMember is not { } member) return new Element();
        Button[] buttons = [new("Back", Dismiss),
            new(StaffRecruitment.IsFreeToTalk(member) ? "Offer Contract" : "Make Approach", OnMakeApproach, ButtonStyle.Strong)];
        var speaker = new SpeakerData(Person.Of(member), member._name, member._currentClub?._clubName ?? Texts.Get("FreeAgent"),
            Avatar3D.AvatarBackground.Office, member._currentClub);
        return new SpeakingSheet(speaker, CandidateCard.Answer(member), buttons)
        {
            Known(member), CandidateCard.Comparison(member, Font.Text15),
        };
    }

    /// <summary>Pressed, it leads to his page.</summary>
    private static Tile Known(Staff member) =>
        new(() => Destinations.Go(new Way(Destination.Staff, Staff: member)), gap: 12, padding: (8, 0))
        {
            new RatingColour(member.GetRating(), Font.Head28, 48, 40),
            new Column(grow: 1)
            {
                new Text($"{Utils.GetRoleString(member)} · {member.GetAge()}", Font.Bold17) { IsName = true },
                new Text(member._currentClub is null ? member.GetQualification() : Texts.Get("UI_WageUntil",
                    Money(member._wage), StaffDataCard.LastMonthOf(member)), Font.Text14).Soft(),
            },
            PlayerInfoEntry.Flag(member._countryID, 24), new Icon("chevron-right", 20, Palette.InkFaint),
        };

    private void OnMakeApproach()
    {
        Dismiss();
        Destinations.Go(new Way(Destination.Approach, Staff: staffMember, Value: (int)StaffType.Max));
    }
}
