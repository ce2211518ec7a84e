using static Pitchvane.Game.Mail;

namespace Pitchvane.Tests.Squads;

public sealed class ContractCycleTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);

    public ContractCycleTests() => SquadWorld.Start(ours);

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_good_player_asks_and_asks_again_before_his_contract_ends()
    {
        SquadWorld.FillSquad(ours);
        StaffWorld.AddStaff(StaffType.Manager, ours);
        ours._staffController.Initialise(ours);
        var player = SquadWorld.AddPlayer(ours, PlayingPosition.CF, 71.5f, 30);
        foreach (var other in ours._squadController._allPlayers) other._contractEndDate = new DateTime(2030, 6, 30);
        MakeAttractive(ours);
        // His deadline is 71 + 15 + 30 days before the end.
        var mails = new Dictionary<int, MailType>();
        for (var left = 160; left > 90; left--)
        {
            MailManager.HardReset();
            player._contractEndDate = DateManager.gameDate.AddDays(left);
            ours._squadController.CheckForAndWarnAboutEndingContracts();
            foreach (var kind in SquadWorld.Mails()) mails.Add(left, kind);
            if (MailManager.GetMail(MailType.ManagerNewPlayerDealRequest) is { } letter)
                Assert.Contains(Locale.Date(player._contractEndDate.AddDays(-116)), letter.GetBody());
        }
        Assert.Equal(new Dictionary<int, MailType>
        {
            [151] = MailType.ManagerNewPlayerDealRequest,
            [146] = MailType.PlayerWantsDeal,
            [115] = MailType.PlayerUnhappyNoDeal,
        }, mails);
    }

    /// <summary>Nobody is blamed for an offer that only his predecessor was asked for.</summary>
    [Theory]
    [InlineData(1, 120, MailType.PlayerWantsDeal)]
    [InlineData(1, 116, MailType.PlayerWantsDeal)]
    [InlineData(1, 115, null)]
    [InlineData(1, 147, null)]
    [InlineData(2, 120, null)]
    public void On_his_first_morning_a_new_man_is_asked_by_whoever_waits_for_a_contract(int days, int left, MailType? mail)
    {
        SquadWorld.FillSquad(ours);
        StaffWorld.AddStaff(StaffType.Manager, ours);
        ours._staffController.Initialise(ours);
        var player = SquadWorld.AddPlayer(ours, PlayingPosition.CF, 71.5f, 30);
        foreach (var other in ours._squadController._allPlayers) other._contractEndDate = new DateTime(2030, 6, 30);
        MakeAttractive(ours);
        var start = DateManager.gameDate.AddDays(-days).ToString("M/d/yyyy", DataManager.DateCulture);
        DataManager.CurrentUser!._currentClubRecords = new() { _startDate = start };
        player._contractEndDate = DateManager.gameDate.AddDays(left);
        MailManager.HardReset();
        ours._squadController.CheckForAndWarnAboutEndingContracts();
        Assert.Equal(mail, SquadWorld.Mails().Select(x => (MailType?)x).SingleOrDefault());
    }

    /// <summary>It comes out of his budgets, and in June a whole week passes at once.</summary>
    [Fact]
    public void A_manager_reads_a_week_later_whose_contract_his_club_has_extended()
    {
        SquadWorld.FillSquad(ours);
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Manager;
        DateManager.SetDate("6/14/2025");
        var star = SquadWorld.AddPlayer(ours, PlayingPosition.CF, 90, 25);
        star.SetContract(new DateTime(2022, 7, 1), new DateTime(2026, 6, 30));
        ours._squadController.ExtendTopPlayerDeals();
        for (var day = 0; day < 7; day++) MailManager.AdvanceDate(1);
        var letter = MailManager.GetMail(MailType.ContractRenewalAccepted)!;
        Assert.Equal((2028, star, new ContractTerms(star._wage, Years: 2)),
            (star.GetContractExpiryYear(), letter.GetPlayer(), ContractTerms.Of(letter)));
    }

    [Fact]
    public void On_30_June_whoever_has_not_signed_leaves_and_the_user_reads_the_names()
    {
        SquadWorld.FillSquad(ours);
        var squad = ours._squadController;
        DateManager.SetDate("6/30/2025");
        foreach (var player in (Player[])[squad._allPlayers[3], squad._allPlayers[7]])
        {
            player.SetContract(new DateTime(2022, 7, 1), new DateTime(2025, 6, 30));
            player._wontRenew = true;
        }
        squad.ResolveRemainingContracts();
        Assert.Equal(20, squad.GetPlayerCount());
        Assert.Equal("P.Player8, P.Player4", MailManager.GetMail(MailType.ContractExpired)!._fixedString1);
        SquadWorld.AssertInStep();
    }

    /// <summary>Not whom nobody needs, whom the user has let go, who doesn't want to stay, or who can't be paid.</summary>
    [Fact]
    public void Whom_the_user_has_forgotten_his_people_keep()
    {
        SquadWorld.FillSquad(ours);
        var squad = ours._squadController;
        MakeAttractive(ours);
        DateManager.SetDate("6/30/2025");
        foreach (var i in (int[])[1, 2, 3, 4, 5]) squad._allPlayers[i].SetContract(new DateTime(2022, 7, 1), new DateTime(2025, 6, 30));
        var (kept, unwilling, weak, dear) = (squad._allPlayers[1], squad._allPlayers[2], squad._allPlayers[3], squad._allPlayers[4]);
        var letGo = squad._allPlayers[5];
        ours._financeController._transferBudget = 100_000_000;
        unwilling._wontRenew = letGo._isToLeave = true;
        weak._overall = 50;
        dear._wage = 10_000_000;
        squad.ResolveRemainingContracts();
        Assert.Equal((ours, 2028), (kept._currentClub, kept.GetContractExpiryYear()));
        Assert.All([unwilling, weak, dear, letGo], x => Assert.Null(x._currentClub));
        Assert.True(MailManager.DoesMailExist(MailType.ContractRenewalAccepted));
        SquadWorld.AssertInStep();
    }

    [Fact]
    public void Whoever_has_let_half_his_squad_go_gets_free_agents_before_boys()
    {
        MakeAttractive(ours);
        for (var i = 0; i < 15; i++) SquadWorld.AddPlayer(ours, FormationManager.GetRoleForPos(FormationID.Preset_442, i % 11));
        Player free = SquadWorld.AddPlayer(null, PlayingPosition.CM, 66), tooGood = SquadWorld.AddPlayer(null, PlayingPosition.CM, 95);
        ours._squadController.FillUp();
        Assert.Equal((ours, null), (free._currentClub, tooGood._currentClub));
        Assert.Equal(18, ours._squadController.GetPlayerCount());
        SquadWorld.AssertInStep();
    }

    private static void MakeAttractive(Club club)
    {
        club._clubRating = 70;
        club.GetStaffMember(StaffType.Manager)!.SetRating(70, StaffType.Manager);
    }

    /// <summary>The letter waits for him until the eve of the last day, and one press signs a man for what he asks.</summary>
    [Fact]
    public void From_March_on_a_letter_names_whose_contracts_end_and_for_what_they_would_stay()
    {
        SquadWorld.FillSquad(ours);
        MakeAttractive(ours);
        DateManager.SetDate("6/8/2025");
        var squad = ours._squadController;
        foreach (var i in (int[])[3, 7]) squad._allPlayers[i].SetContract(new DateTime(2022, 7, 1), new DateTime(2025, 6, 30));
        squad.ResolveContracts();
        squad.RemindOfEndingContracts();
        var letter = MailManager.GetMail(MailType.BoardContractsExpiring)!;
        Assert.Equal((21, Texts.Get("EH_ContractsEnd", "2")), (letter._requiresAction, letter.GetHeader()));

        var offer = Renewal.Of(squad._allPlayers[3], ours);
        var (before, spent) = (offer.Player.GetContractExpiryYear(), ours._financeController.GetPromised());
        Assert.Equal((offer, null), (Renewal.Of(offer.Player, ours), offer.Veto));
        offer.Sign();
        Assert.Equal((offer.Wage, before + offer.Years), (offer.Player._wage, offer.Player.GetContractExpiryYear()));
        Assert.Equal(offer.Fees, ours._financeController.GetPromised() - spent);
        squad.RemindOfEndingContracts();
        for (var day = 8; day < 29; day++) MailManager.AdvanceDate(1);
        letter = MailManager.GetMail(MailType.BoardContractsExpiring)!;
        Assert.Equal((DecideNow, Texts.Get("EH_ContractsEnd", "1")), (letter._requiresAction, letter.GetHeader()));
        Renewal.Of(squad._allPlayers[7], ours).Sign();
        squad.CheckForAndWarnAboutEndingContracts();
        Assert.False(MailManager.DoesMailExist(MailType.BoardContractsExpiring));
    }

    [Theory]
    [InlineData(1, 2, 20_000)]
    [InlineData(2, 3, 32_000)]
    [InlineData(2, 1, 60_000)]
    [InlineData(3, 2, 48_000)]
    public void Another_division_means_another_wage(sbyte before, sbyte now, int wage)
    {
        DateManager.SetDate("6/7/2025");
        SquadWorld.FillSquad(ours);
        (ours._lastTier, ours._tier) = (before, now);
        var player = ours._squadController._allPlayers[4];
        player._wage = 40_000;
        ours._squadController.ResolveContracts();
        Assert.Equal(wage, player._wage);
    }

    [Fact]
    public void December_clears_the_computers_squads_but_never_below_twenty()
    {
        SquadWorld.FillSquad(theirs);
        for (var i = 0; i < 6; i++) SquadWorld.AddPlayer(theirs, PlayingPosition.CM, 50);
        foreach (var player in theirs._squadController._allPlayers) player._contractEndDate = new DateTime(2025, 6, 30);
        theirs.UpdateClubRating();
        theirs._squadController.ForceReleaseSurplus();
        Assert.InRange(theirs._squadController.GetPlayerCount(), 19, 22);
        Assert.DoesNotContain(theirs._squadController._allPlayers, x => x._squadStatus == SquadStatus.Surplus && x._overall == 50);
        SquadWorld.AssertInStep();
    }

    [Fact]
    public void Older_players_retire_by_their_years()
    {
        for (var i = 0; i < 400; i++)
            SquadWorld.AddPlayer(theirs, i < 200 ? PlayingPosition.CM : PlayingPosition.GK, 60, 35);
        theirs._squadController.DetermineRetirees();
        var retiring = theirs._squadController._allPlayers.FindAll(x => x._retiring);
        Assert.InRange(retiring.Count(x => x._position == PlayingPosition.CM), 88, 128);
        Assert.InRange(retiring.Count(x => x._position == PlayingPosition.GK), 42, 78);
    }

    [Fact]
    public void In_December_the_user_gets_the_ids_of_expiring_players()
    {
        SquadWorld.FillSquad(ours);
        foreach (var i in (int[])[11, 6, 2]) ours._squadController._allPlayers[i]._contractEndDate = new DateTime(2025, 6, 30);
        ours._squadController.MidSeasonCOntractReminder();
        Assert.Equal("3,7,12", MailManager.GetMail(MailType.ContractsExpiringEndSeason)!._fixedString1);
    }
}
