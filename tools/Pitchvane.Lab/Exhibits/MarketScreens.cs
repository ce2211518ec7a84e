using static Pitchvane.Game.PlayerScoutReport.PlayerScoutReportType;

namespace Pitchvane.Lab;

/// <summary>Where players are looked for, in an open window.</summary>
internal static class MarketScreens
{
    private static readonly DateTime summer = new(2023, 8, 20);

    public static void Define()
    {
        Define<TransferMarket_Panel>("market", _ => { });
        Define<TransferMarketMain_Panel>("transfers", Trade);
        DefineOutOfWork<TransferMarketMain_Panel>("transfers-no-club");
        DefineOutOfWork<ScoutHubPanel>("scouting-no-club");
        Define<TransferMarketMain_Panel>("transfers-empty", _ => TransferMarket.ClearTransferHistory());
        Define<ScoutHubPanel>("scouting", SendScouts);
        Define<ScoutHubPanel>("scouting-three", SendThreeScouts);
        Define<ScoutHubPanel>("scouting-empty", club =>
        {
            foreach (var post in new[] { StaffType.HeadScout, StaffType.OverseasScout, StaffType.YouthScout })
                club._staffController._allStaff[(int)post] = null;
        });
        Define<TransferMarketShortlist_Panel>("shortlist", SendScouts);
        Define<TransferMarketShortlist_Panel>("shortlist-one", x => Note(x, 1));
        Define<TransferMarketShortlist_Panel>("shortlist-three", x => Note(x, 3));
        Define<TransferMarketShortlist_Panel>("shortlist-empty", _ => TransferMarket.ClearShortlistedPlayers());
        Define<LoanOffersPanel>("loan-offers", AskForLoans);
        Define<LoanOffersPanel>("loan-offers-one", x => AskForLoans(x, 1));
        Define<LoanOffersPanel>("loan-offers-two", x => AskForLoans(x, 2));
        Define<LoanOffersPanel>("loan-offers-empty", _ => { });
        Define<LoanWatchPanel>("loan-watch", LendOut);
        Exhibits.Define("loan", () => Open(x => Borrow(x, SquadStatus.Prospects)));
        Exhibits.Define("loan-unwanted", () => Open(x => Borrow(x, SquadStatus.Surplus)));
        Define<NotEnoughFundsPopUp>("short-of-money", _ => { });
        Exhibits.Define("purchase", () => Open(_ => PurchasePopup.Show(StoreManager.PurchaseID.MoraleCamp)));
        Exhibits.Define("purchase-investor", () => Open(_ => PurchasePopup.Show(StoreManager.PurchaseID.GlobalInvestment)));
        Exhibits.Define("purchases", () =>
        {
            MidSeason.Open(day: summer);
            return Purchases();
        });
        Define<ScoutSpeedupPurchase_Popup>("speed-up", SendScouts);
        Define<HireAgentPopUp>("agents", _ => { });
        Exhibits.Define("asking-price",
            () => Open(x => Destinations.Go(new Way(Destination.AskingPrice, x._squadController._allPlayers.MaxBy(y => y._overall)))));
        Exhibits.Define("scout-search",
            () => Open(club => Destinations.Go(new Way(Destination.ScoutSearch, Staff: club.GetStaffMember(StaffType.HeadScout)))));
    }

    private static void Borrow(Club club, SquadStatus status)
    {
        var player = DataManager.Players.First(x => x._currentClub is { } now && now != club && x.GetRoundedOverallRating() > 70
            && x._playerName.Length > 10);
        player._squadStatus = status;
        var talks = new LoanTalks(player, club);
        talks.Open();
        talks.NameTerms();
        Bring<LoanAgreement_Popup>(x => x.SetTalks(talks));
    }

    private static void Bring<T>(Action<T> prepare) where T : BasePanel
    {
        var panel = PanelManager.Get<T>()!;
        prepare(panel);
        panel.BringIn();
    }

    private static void AskForLoans(Club club) => AskForLoans(club, 5);

    internal static void AskForLoans(Club club, int offers)
    {
        var borrowers = DataManager.Clubs.Where(x => x != club && x._countryID == club._countryID && x._tier == 2).Take(offers);
        foreach (var (borrower, player) in borrowers.Zip(club._squadController._allPlayers.OrderBy(x => x._overall)))
            DataManager.CurrentUser!.AddLoanOffer(player, borrower, 12, 0, 0, 0);
    }

    private static void LendOut(Club club)
    {
        AskForLoans(club);
        LoanBid.All.ForEach(x => x.Accept());
        foreach (var data in DataManager.CurrentUser!.loanedPlayerData)
            for (var i = 0; i < data.playerID % 5; i++) data.matchStats.Add(new()
            {
                minutesPlayed = 30 + i * 20,
                goals = i % 2,
                assists = i / 3,
                startPlayer = i == 2,
                rating = 5.5f + i
            });
    }

    /// <summary>Everything that costs coins, as the club's rooms offer it.</summary>
    private static ScrollArea Purchases() => new(gap: 8, padding: 24)
    {
        Enum.GetValues<StoreManager.PurchaseID>().Where(x => StoreManager.GetPurchaseData(x)._name.Length > 0)
            .Select(x => new PurchasePopup_Button(x)),
        new Row(gap: 8)
        {
            new PurchaseButton(StoreManager.PurchaseID.PRCampaign),
            new PurchaseButton(StoreManager.PurchaseID.ClubRepBoost, style: ButtonStyle.Strong),
        },
    };

    /// <summary>Nobody to buy for.</summary>
    private static void DefineOutOfWork<T>(string name) where T : BasePanel => Exhibits.Define(name, () => Open(_ =>
    {
        GameController.Instance!._myClub = null;
        PanelManager.Show<T>();
    }));

    private static void Define<T>(string name, Action<Club> prepare) where T : BasePanel =>
        Exhibits.Define(name, () => Open(_ => PanelManager.Show<T>(), prepare));

    private static void Open(Action<Club> show, Action<Club>? prepare = null)
    {
        var club = MidSeason.Open(day: summer, role: PVXUser.UserRole.Chairman);
        prepare?.Invoke(club);
        TickerTapeList.ClearAllMessages();
        HubScene.Open();
        show(club);
    }

    private static void Trade(Club club)
    {
        var rivals = DataManager.Clubs.Where(x => x != club && x._countryID == club._countryID).Take(8).ToArray();
        foreach (var rival in rivals[..4]) Move(club, rival);
        foreach (var rival in rivals[4..]) Move(rival, club);

        static void Move(Club from, Club to)
        {
            var player = from._squadController._allPlayers[^1];
            to._squadController.Hire(player, player._wage, player.GetGenericPlayerValuation(), 3, 0);
        }
    }

    private static void Note(Club club, int players) =>
        DataManager.Players.Where(x => x._currentClub is { } other && other != club).Take(players).ToList()
            .ForEach(x => TransferMarket.AddShortlistedPlayer(x, StaffType.Max));

    /// <summary>The head scout has been on the road for a week and has asked for a closer look at some.</summary>
    internal static void SendScouts(Club club)
    {
        var scout = club.GetStaffMember(StaffType.HeadScout)!;
        var brief = new SearchBrief(scout, club);
        brief.Toggle(PlayingPosition.GK);
        brief.Toggle(PlayingPosition.LB);
        brief.Toggle(PlayingPosition.CF);
        brief.Request.GoTo(Country.Spain);
        (brief.Request.tier, brief.Request._age, brief.Request._mentalityAtributes, brief.Request.playStyle) = (1, 0, 2, PlayStyle.max);
        brief.Request._maxWage = brief.WageLimits[^1];
        brief.Send();
        for (var day = 0; day < 7; day++) TransferMarket.UpdateScoutSearches();
        var days = 1;
        foreach (var player in DataManager.Players.Where(x => x._currentClub is not null && x._currentClub != club && x.GetAge() < 22)
            .Take(9))
        {
            TransferMarket.AddScoutReport(player._pID, days % 3 == 0 ? PotentialReport : ScoutReport, StaffType.HeadScout, days);
            TransferMarket.AddShortlistedPlayer(player, days % 2 == 0 ? StaffType.Max : StaffType.HeadScout);
            days += days % 2 + 1;
        }
    }

    /// <summary>Nobody is left in the office.</summary>
    private static void SendThreeScouts(Club club)
    {
        SendScouts(club);
        foreach (var post in new[] { StaffType.OverseasScout, StaffType.YouthScout })
        {
            var scout = DataManager.Staffs.First(x => x._position == StaffType.HeadScout && x._currentClub != club);
            (scout._position, scout._currentClub) = (post, club);
            club._staffController._allStaff[(int)post] = scout;
            var brief = new SearchBrief(scout, club);
            brief.Toggle(PlayingPosition.LB);
            brief.Send();
        }
    }
}
