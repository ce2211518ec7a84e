namespace Pitchvane.Game;

public sealed partial class MyStaffDataCard
{
    private TitleBand band = null!;
    private Row actions = null!;
    private Element body = null!;

    /// <summary>An upright band has no room for what can be done.</summary>
    protected override Element Layout()
    {
        actions = new Row(gap: 10, wraps: Ui.IsUpright);
        body = new Column(grow: 1);
        return new Column(fill: Palette.Paper)
        {
            (band = new TitleBand("UI_Staff", GoToLastPanel, actions: Ui.IsUpright ? null : [actions])),
            Ui.IsUpright ? actions.Padding(16) : null, body,
        };
    }

    protected override void Fill()
    {
        if (staffMember is not { } member) return;
        var isManager = member.GetStaffRole(true) == StaffType.Manager;
        band.Title = IsOurs && isManager ? "UI_ManagersOffice" : Phrase.Plain(Utils.GetRoleString(member));
        band.Note.Value = IsOurs && !isManager ? "" : IsOurs ? Locale.Date(DateManager.gameDate)
            : member._currentClub?._clubName ?? Texts.Get("FreeAgent");
        band.Wear(member._currentClub);
        actions.Replace(Staff.IsReal(member) && !member.IsYourself ? IsOurs ? OwnActions(member) : [ApproachButton(member)] : []);
        body.Replace([IsOurs && !isManager && !isChoosingPost ? new Reception(member, Tasks(member)) : Talk(member)]);
    }

    /// <summary>Somebody whom one talks to about himself, or who answers for the team.</summary>
    private Reception Talk(Staff member)
    {
        List<Element> agenda = isChoosingPost ? [Posts(member)] : [];
        if (!IsOurs) agenda.AddRange(Candidate(member));
        else if (member.GetStaffRole(true) == StaffType.Manager) agenda.AddRange(ManagerAgenda.Of(member, Renew, OnDemoteStaffMember));
        var words = isChoosingPost ? Texts.Get("UI_WhatInMind") : IsOurs ? ManagerAgenda.Greeting : CandidateCard.Answer(member);
        return new Reception(member, [], (StaffOffice.Of(member, agenda), words));
    }

    private IEnumerable<Element?> OwnActions(Staff member)
    {
        foreach (var special in Special(member.GetStaffRole(true))) yield return special;
        yield return new Button("UI_Release", () => StaffTerminateContractPopUp.ShowFor(Parting.With(member)));
        yield return new Button(StaffDealings.CanTrain(member) ? "Train Staff" : "Training_NA",
            () => StaffDealings.Train(member))
        { Interactable = StaffDealings.CanTrain(member) };
        yield return StaffRecruitment.GetPostsFor(member).Count == 0 ? null
            : new Button("UI_OtherPost", OnOfferNewRole) { Interactable = !isChoosingPost };
        yield return new Button("UI_RenewContract", OnClickRenewContract, ButtonStyle.Strong);
    }

    private Button ApproachButton(Staff member) =>
        new(StaffRecruitment.IsFreeToTalk(member) ? "Offer Contract" : "Make Approach", OnMakeApproach, ButtonStyle.Strong)
        {
            Interactable = !isChoosingPost,
        };

    private AgendaCard Posts(Staff member) => new("UI_WhichPost",
        StaffRecruitment.GetPostsFor(member).Select(x => new Tile(() => OnDoOfferNewRole(x.Post), gap: 14, padding: (6, 18), height: 56)
    {
        new Text(Utils.GetRoleString(x.Post), Font.Bold17).Grow(), IsOurs ? null : StaffTransferMarket_ListItem.Mark(member, x.Post),
        new RatingColour(x.Rating, Font.Head20, 40, 28), new Icon("chevron-right", 20, Palette.InkFaint),
    }));

    /// <summary>What only he can do for the club.</summary>
    private IEnumerable<Element?> Special(StaffType post)
    {
        switch (post)
        {
            case StaffType.Physiotherapist when StaffDealings.CanSendSquadToRehab:
                yield return new PricedButton("UI_SquadRehab", StoreManager.GetBasePrice(StoreManager.PurchaseID.SquadRehabilitation), () =>
                {
                    StaffDealings.SendSquadToRehab();
                    Renew();
                }).Tip(Texts.Get("UI_SquadRehabText"));
                break;
            case StaffType.AcademyManager:
                yield return new Button("UI_TheScholars", () => Destinations.Go(new Way(Destination.Academy)));
                break;
            case StaffType.HeadScout or StaffType.OverseasScout or StaffType.YouthScout when TransferMarket.GetScoutSearch(post) is null:
                yield return new Button("UI_NewSearch", () => Destinations.Go(new Way(Destination.ScoutSearch, Staff: staffMember)),
                    ButtonStyle.Strong);
                break;
            case StaffType.HeadScout or StaffType.OverseasScout or StaffType.YouthScout:
                yield return new Button("UI_CancelSearch", () =>
                {
                    TransferMarket.CancelScoutSearch(post);
                    Renew();
                });
                yield return new Button("UI_SeeShortlist", () => Destinations.Go(new Way(Destination.Targets)), ButtonStyle.Strong);
                break;
        }
    }

    /// <summary>What one of the user's own can be asked to do, or where his work can be changed.</summary>
    private List<StickyNote> Tasks(Staff member)
    {
        List<StickyNote> notes = [];
        var post = member.GetStaffRole(true);
        if (StaffDealings.CanPromote(member)) Add("UI_TakeTheTeam", Texts.Get("UI_TakeTheTeamText"), () => StaffDealings.Promote(member));
        if (post == StaffType.HeadCoach)
            Add("UI_CoachMyFootball", Utils.GetPlayingStyleString(DataManager.CurrentUser!.PreferredPlaystyle),
                () => StaffDealings.SetPlayingStyle(member));
        AddRoom(StaffType.HeadCoach, Destination.TrainingSchedule, "UI_TrainingPlan", "UI_TrainingPlanText");
        AddRoom(StaffType.CommercialManager, Destination.Commerce, "FanbaseImprovements", "UI_FanCampaignsText");
        AddRoom(StaffType.CommercialManager, Destination.Finances, "UI_TheBooks", "UI_TheBooksText");
        return notes;

        void Add(Phrase name, string words, Action settle) => notes.Add(new StickyNote(name, words, settle, notes.Count));

        void AddRoom(StaffType whose, Destination to, Phrase name, Phrase words)
        {
            if (post == whose) Add(name, $"{words}", () => Destinations.Go(new Way(to)));
        }
    }

    private IEnumerable<Element> Candidate(Staff member)
    {
        yield return CandidateCard.Compared(member);
        if (quickTerms is { } terms) yield return CandidateCard.Quick(terms, OnQuickHire);
    }
}
