using static Pitchvane.Game.AgendaCard;

namespace Pitchvane.Game;

public sealed partial class MyStaffDataCard
{
    private Page page = null!;
    private Row actions = null!;
    private Element content = null!;

    /// <summary>An upright band has no room for what can be done.</summary>
    protected override Element Layout()
    {
        actions = new Row(gap: 10, wraps: Ui.IsUpright);
        return page = Ui.IsUpright
            ? new Page("UI_Staff", GoToLastPanel) { actions, (content = new Column(gap: 16)) }
            : new Page("UI_Staff", GoToLastPanel, actions: [actions]) { (content = new ScrollArea(gap: 16)) };
    }

    protected override void Fill()
    {
        if (staffMember is not { } member) return;
        var club = member._currentClub;
        page.Band.Title = IsOurs && member.GetStaffRole(true) == StaffType.Manager ? "UI_ManagersOffice"
            : Phrase.Plain(Utils.GetRoleString(member, showFavouredRole: true));
        page.Band.Note.Value = StaffOffice.IsTight ? ""
            : IsOurs ? Locale.Date(DateManager.gameDate)
            : club?._clubName ?? Texts.Get("FreeAgent");
        page.Band.Wear(club);
        actions.Replace(Staff.IsReal(member) ? IsOurs ? OwnActions(member) : [ApproachButton(member)] : []);
        var agenda = (isChoosingPost ? [Posts(member)] : Array.Empty<Element>())
            .Concat(!IsOurs ? Candidate(member) : member.GetStaffRole(true) == StaffType.Manager ? ManagersAgenda(member)
            : StaffWork.Of(member, Tasks(member), Renew)).ToList();
        content.Replace([StaffOffice.Of(member),
            Ui.IsUpright ? new Column(gap: 16) { agenda }
                : new Grid([.. agenda.Select(_ => Length.Rest)], gap: 16, align: Align.Start) { agenda }]);
    }

    private IEnumerable<Element?> OwnActions(Staff member)
    {
        yield return new Button("UI_Release", () => StaffDealings.Release(member));
        yield return new Button(StaffDealings.CanTrain(member) ? "Train Staff" : "Training_NA",
            () => StaffDealings.Train(member))
        { Interactable = StaffDealings.CanTrain(member) };
        yield return StaffRecruitment.GetPostsFor(member).Count == 0 ? null : new Button("UI_OtherPost", OnOfferNewRole);
        yield return new Button("UI_RenewContract", OnClickRenewContract, ButtonStyle.Strong);
    }

    private Button ApproachButton(Staff member) =>
        new(StaffRecruitment.IsFreeToTalk(member) ? "Offer Contract" : "Make Approach", OnMakeApproach, ButtonStyle.Strong);

    private AgendaCard Posts(Staff member) => new("UI_WhichPost",
        StaffRecruitment.GetPostsFor(member).Select(x => new Tile(() => OnDoOfferNewRole(x.Post), gap: 14, padding: (6, 18), height: 56)
    {
        new Text(Utils.GetRoleString(x.Post), Font.Bold17).Grow(), IsOurs ? null : StaffTransferMarket_ListItem.Mark(member, x.Post),
        new RatingColour(x.Rating, Font.Head20, 40, 28), new Icon("chevron-right", 20, Palette.InkFaint),
    }));

    private IEnumerable<Element> ManagersAgenda(Staff manager)
    {
        if (!StaffDealings.IsInterimManager(manager)) return ManagerAgenda.Of(manager, Renew);
        return [new AgendaCard("InterimManager",
            Point(true, "UI_BackToAssistant", Texts.Get("UI_BackToAssistantText"), OnDemoteStaffMember)),
            .. ManagerAgenda.Of(manager, Renew)];
    }

    /// <summary>What one of the user's own can be asked to do.</summary>
    private IEnumerable<Element?> Tasks(Staff member) =>
    [
        Point(StaffDealings.CanPromote(member), "UI_TakeTheTeam", Texts.Get("UI_TakeTheTeamText"), () => StaffDealings.Promote(member)),
        Point(member.GetStaffRole(true) == StaffType.HeadCoach, "UI_CoachMyFootball",
            Utils.GetPlayingStyleString(DataManager.CurrentUser!.PreferredPlaystyle), () => StaffDealings.SetPlayingStyle(member)),
        Room(StaffType.AcademyManager, Destination.Academy, "UI_TheScholars", "UI_TheScholarsText"),
        Room(StaffType.HeadCoach, Destination.TrainingSchedule, "UI_TrainingPlan", "UI_TrainingPlanText"),
        Room(StaffType.CommercialManager, Destination.Commerce, "FanbaseImprovements", "UI_FanCampaignsText"),
        Room(StaffType.CommercialManager, Destination.Finances, "UI_TheBooks", "UI_TheBooksText"),
    ];

    /// <summary>Where his work can be seen, and changed.</summary>
    private Tile? Room(StaffType post, Destination to, Phrase name, Phrase note) =>
        Point(staffMember!.GetStaffRole(true) == post && Destinations.CanGo(to), name, $"{note}", () => Destinations.Go(new Way(to)));

    private IEnumerable<Element> Candidate(Staff member)
    {
        yield return CandidateCard.Compared(member);
        if (quickTerms is { } terms) yield return CandidateCard.Quick(terms, OnQuickHire);
    }
}
