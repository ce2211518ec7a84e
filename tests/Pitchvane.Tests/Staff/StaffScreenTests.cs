using Pitchvane.Tests.Messages;

namespace Pitchvane.Tests;

public sealed class StaffScreenTests : IDisposable
{
    private readonly HubWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void An_empty_post_leads_to_somebody_who_takes_it()
    {
        Talks.HearOut(world.Host);
        var staff = world.Club._staffController;
        staff._allStaff[(int)StaffType.YouthScout] = null;
        Destinations.Go(new Way(Destination.StaffRoom));
        world.Host.Tick(1);
        Press("YouthScout");
        Assert.Equal(StaffType.YouthScout, StaffTransferMarket_Panel.GetStaffRoleFilter());
        Press("FreeAgent", inList: true);
        world.Host.Click(FindButton("UI_HireNow")!);
        world.Host.Tick(1);
        Assert.True(Staff.IsReal(staff._allStaff[(int)StaffType.YouthScout]));
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsShown);
    }

    /// <summary>His post, his agent, his signature.</summary>
    [Fact]
    public void A_head_coach_signs_within_a_few_presses()
    {
        Talks.HearOut(world.Host);
        var (club, user) = (world.Club, DataManager.CurrentUser!);
        (user.userRole, club._financeController._wageBudget, club._financeController._transferBudget) =
            (PVXUser.UserRole.Chairman, 900_000_000, 900_000_000);
        club._staffController.Fire(club.GetStaffMember(StaffType.HeadCoach), severance: false, retiring: false, firedByBoard: false);
        TickerTapeList.ClearAllMessages();
        var wishes = new StaffFilter { _staffRole = StaffType.HeadCoach, contractStatus = "Free Agent" };
        var coach = StaffTransferMarket.GetAvailableStaff(wishes).MaxBy(x => x.GetRating())!;
        Destinations.Go(new Way(Destination.Staff, Staff: coach));
        world.Host.Tick(1);
        world.Host.Click(FindButton("Offer Contract")!);
        world.Host.Tick(0.5f);
        Press("Head Coach");
        world.Host.Tick(20);
        for (var i = 0; i < 60 && FindButton("ButtonOkay") is null; i++)
        {
            world.Host.Click(FindButton("Accept") ?? FindButton("SUBMIT OFFER")!);
            world.Host.Tick(0.2f);
            List<StepButton> steppers = [];
            Ui.Root.Find<StepButton>(x =>
            {
                if (x.IsShown) steppers.Add(x);
                return false;
            });
            foreach (var plus in steppers.Where((_, n) => n is 1 or 5)) world.Host.Click(plus);
        }
        Assert.Equal(coach, club.GetStaffMember(StaffType.HeadCoach));
    }

    /// <summary>Neither the key that opened the question nor a second press of the answer does anything more.</summary>
    [Fact]
    public void Somebody_on_the_staff_is_cheered_up_and_yet_dismissed()
    {
        Talks.HearOut(world.Host);
        var (coach, user) = (world.Club.GetStaffMember(StaffType.HeadCoach)!, DataManager.CurrentUser!);
        (DateManager.gameDate, coach.morale, user._coins) = (new DateTime(2023, 8, 20), 30, 250);
        Destinations.Go(new Way(Destination.Staff, Staff: coach));
        world.Host.Tick(1);
        Click(Phrase.Plain("+40"));
        Click("UI_PayFor");
        Assert.Equal((70, 0), (coach.morale, user._coins));
        Talks.HearOut(world.Host);
        Assert.Null(FindButton(Phrase.Plain("+40")));

        Click("UI_Release");
        world.Host.Press(Key.Enter);
        world.Host.Tick(1);
        Assert.Same(world.Club, coach._currentClub);
        Click("UI_Release");
        var told = Parting.With(coach).Effects;
        var yes = FindButton("Accept")!;
        world.Host.Click(yes);
        world.Host.Click(yes);
        world.Host.Tick(1);
        Assert.Null(coach._currentClub);
        Assert.Contains(told, x => x.Contains(world.Club.GetStaffMember(StaffType.HeadCoach)!._name, StringComparison.Ordinal));
        Assert.Single(MailManager.GetMail(false), x => x._mailType == Mail.MailType.TerminateContractAgreed);
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);
    }

    /// <summary>Wherever he was asked from, his card waits behind the price, and goes on from there.</summary>
    [Fact]
    public void Another_clubs_coach_is_bought_out_before_he_chooses_a_post()
    {
        Talks.HearOut(world.Host);
        var club = world.Club;
        (DateManager.gameDate, club._financeController._transferBudget) = (new DateTime(2023, 8, 20), 900_000_000);
        club._staffController.Fire(club.GetStaffMember(StaffType.HeadCoach), severance: false, retiring: false, firedByBoard: false);
        TickerTapeList.ClearAllMessages();
        var coach = DataManager.Staffs.First(x => x.GetStaffRole(false) == StaffType.HeadCoach && x._currentClub is { } now && now != club
            && Math.Abs(x.GetRating() - club.GetClubRating()) < 3
            && x.GetCompensationValue(club, out _) != Staff.StaffCompensationResponse.RejectOffer);
        Destinations.Go(new Way(Destination.Approach, Staff: coach, Value: (int)StaffType.Max));
        world.Host.Tick(1);
        var yes = FindButton("SUBMIT OFFER")!;
        world.Host.Click(yes);
        world.Host.Click(yes);
        world.Host.Tick(1);
        Assert.Equal(1, StaffTransferMarket.GetNumPlayerBids(coach));
        Assert.NotNull(Find("Head Coach"));
    }

    [Fact]
    public void Only_the_users_own_staff_can_be_dealt_with()
    {
        Talks.HearOut(world.Host);
        var other = DataManager.Clubs.Find(x => x != world.Club && x._tier == 1)!;
        Destinations.Go(new Way(Destination.StaffRoom, Club: other));
        world.Host.Tick(1);
        Assert.Null(Find("UI_FindSomebody"));
        world.Host.Click(Ui.Root.Find<Text>(x => x.IsShown && x.Value == other.GetStaffMember(StaffType.HeadCoach)!._name)!);
        world.Host.Tick(1);
        Assert.True(PanelManager.Get<Staff_Panel>()!.IsShown);
    }

    private void Click(Phrase caption)
    {
        world.Host.Click(FindButton(caption)!);
        world.Host.Tick(1);
    }

    private void Press(string words, bool inList = false)
    {
        Element? place = Find(words, inList);
        while (place is not null and not Tile) place = place.Parent;
        world.Host.Click(place!);
        world.Host.Tick(1);
    }

    private static Button? FindButton(Phrase caption) => Ui.Root.Find<Button>(x => x.IsShown && x.Caption == caption);

    private static Text? Find(string words, bool inList = false) =>
        Ui.Root.Find<Text>(x => x.IsShown && x.Shown == Texts.Get(words) && (!inList || x.Parent?.Parent?.Parent is Tile));
}
