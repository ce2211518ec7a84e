namespace Pitchvane.Lab;

/// <summary>Talks with agents, and what comes of them.</summary>
internal static class ContractScreens
{
    private static readonly DateTime summer = new(2023, 8, 20);

    public static void Define()
    {
        DefineTalks("contract", club => new PlayerClient(Wanted(club), club));
        DefineTalks("contract-renewal",
            club => new PlayerClient(club._squadController._allPlayers.MaxBy(x => x._playerName.Length)!, club));
        DefineTalks("contract-staff", club => new StaffClient(club.GetStaffMember(StaffType.HeadScout)!, StaffType.HeadScout, club));
        DefineTalks("contract-manager", club =>
        {
            DataManager.CurrentUser!.managerInterviewConditions = PVXUser.ManagerControl.Youth;
            var manager = DataManager.Staffs.Where(x => x.IsFreeAgent && x.GetStaffType() == StaffType.Manager).MaxBy(x => x.GetRating())!;
            return new StaffClient(manager, StaffType.Manager, club);
        });
        DefineTalks("contract-rivals", club =>
        {
            var player = Wanted(club);
            var rival = DataManager.Clubs.First(x => x != club && x != player._currentClub);
            TransferMarket.MakeOffer(player,
                new PlayerTransferOffer { _linkedRequestID = -1, _club = rival, _clubID = rival._clubID, _wageAmount = player._wage });
            return new PlayerClient(player, club);
        });
        DefineTalks("contract-last-word", club => new PlayerClient(Wanted(club), club), talks => Sink(talks));
        DefineTalks("contract-signed", club => new PlayerClient(Wanted(club), club), talks =>
        {
            Sink(talks);
            talks.Submit();
        });
        Exhibits.Define("bid", () => DefineBid(0.85f));
        Exhibits.Define("bid-last-word", () => DefineBid(0.8f, bids: 2));
        Exhibits.Define("bid-into-debt", () => DefineBid(0.85f, isRich: false));
        Exhibits.Define("offer", () => DefineOffer(rejections: 0));
        Exhibits.Define("offer-raised", () => DefineOffer(rejections: 1));
        Exhibits.Define("signing", () =>
        {
            var club = Open();
            var story = DataManager.UserMsgData()!;
            HubScene.Open();
            story.ShowNewSigningPlayerID = club._squadController._allPlayers.MaxBy(x => x._overall)!._pID;
            PanelManager.Get<NewSigningPanel>()!.ShowNext();
        });
    }

    /// <summary>His club has turned down a part of what it wants, or a little more the second time.</summary>
    private static void DefineBid(float part, int bids = 1, bool isRich = true)
    {
        var club = Open();
        if (!isRich) MidSeason.LeadIntoDebt(club, 123_456_789);
        var player = DataManager.Players.First(x => x._currentClub is { } now && now != club && !x.IsStarPlayer()
            && x.GetRoundedOverallRating() > 80
            && x._playerName.Length > 11);
        var talks = new PlayerBidTalks(player, (int)(part * player.GetMinFeeThatTheClubWillAccept()));
        talks.Open();
        for (; bids > 0; bids--)
        {
            talks.Submit();
            talks.IncreaseOffer();
        }
        TickerTapeList.ClearAllMessages();
        HubScene.Open();
        var panel = PanelManager.Get<TransfersMakeOfferPopUp>()!;
        panel.SetTalks(talks);
        panel.BringIn();
    }

    /// <summary>A club from abroad wants the man with the longest name.</summary>
    private static void DefineOffer(int rejections)
    {
        var club = Open();
        var player = club._squadController._allPlayers.MaxBy(x => x._playerName.Length)!;
        var bidder = DataManager.Clubs.Where(x => x._countryID == Country.Spain).MaxBy(x => x.GetClubRating())!;
        var talks = new ReceivedOfferTalks(new Mail(Mail.MailType.TransferOfferReceived1, "", 7, Mail.DecideNow, 0, player, null, bidder,
            new Bid(2 * player.GetGenericPlayerValuation(), player._wage)));
        talks.Open();
        for (; rejections > 0; rejections--) talks.Reject();
        TickerTapeList.ClearAllMessages();
        HubScene.Open();
        var panel = PanelManager.Get<TransfersRecieveOfferPopUp>()!;
        panel.SetTalks(talks);
        panel.BringIn();
    }

    private static void DefineTalks(string name, Func<Club, ContractClient> sit,
        Action<ContractTalks>? haggle = null) => Exhibits.Define(name, () =>
    {
        var club = Open();
        var talks = new ContractTalks(sit(club));
        while (talks.IsIntroduction) talks.GoOn();
        haggle?.Invoke(talks);
        TickerTapeList.ClearAllMessages();
        DataManager.UserMsgData()!.ShowNewSigningPlayerID = 0;
        HubScene.Open();
        var panel = PanelManager.Get<StaffRenewContractPopUp>()!;
        panel.SetTalks(talks);
        panel.BringIn();
    });

    private static Club Open()
    {
        var club = MidSeason.Open(day: summer, role: PVXUser.UserRole.Chairman);
        Utils.ResetAllAgentsConfidenceInYou();
        return club;
    }

    /// <summary>Somebody whose club has agreed a fee.</summary>
    private static Player Wanted(Club club)
    {
        var player = DataManager.Players.Find(x => x._currentClub is { } now && now != club
            && x.GetRoundedOverallRating() > club.GetClubRating() - 4
            && !x.IsTransferLocked())!;
        TransferMarket.PlayerTransferBidMade(player, player.GetGenericPlayerValuation(), accepted: true, newBid: true);
        return player;
    }

    /// <summary>Offers so little that the agent loses his patience.</summary>
    private static void Sink(ContractTalks talks)
    {
        for (var i = 0; i < 40 && !talks.IsLastWord; i++)
        {
            talks.DecreaseWage();
            talks.DecreaseSigningFee();
            talks.Submit();
            if (talks.State == WageOfferState.increaseTerm) talks.IncreaseTerm();
            if (talks.State == WageOfferState.decreaseTerm) talks.DecreaseTerm();
        }
    }
}
