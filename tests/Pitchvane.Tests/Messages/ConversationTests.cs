using System.Text.RegularExpressions;
using Pitchvane.Tests.Squads;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages;

public sealed class ConversationTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(1), theirs = SquadWorld.AddClub(2);
    private readonly Staff manager;

    public ConversationTests()
    {
        SquadWorld.FillSquad(ours);
        SquadWorld.Start(ours);
        manager = ours.GetStaffMember(StaffType.Manager)!;
        for (short id = 1; id <= 2; id++) DataManager.Staffs.Add(DataManager.GetClub(id)!.GetStaffMember(StaffType.Manager)!);
        manager.SetRating(70, StaffType.Manager);
        User._firstName = "Ada";
    }

    private static PVXUser User => DataManager.CurrentUser!;

    private Player Striker => ours._squadController._allPlayers[10];

    public void Dispose() => world.Dispose();

    /// <summary>As a save keeps it.</summary>
    private TickerTapeEntry Entry(Kind kind, int p1 = 1, int p2 = 1, int p3 = 1)
    {
        var entry = Json.Read<TickerTapeEntry>($"{{\"param1\":{p1},\"param2\":{p2},\"param3\":{p3}}}")!;
        (entry.panelType, entry.stringParam, entry.staffID, entry.clubID, entry.agent) = (kind, "!", 1, 1, 1);
        entry.SetMsgStaff(manager);
        return entry;
    }

    /// <summary>Every kind finds a text in the files, and all the text's gaps are filled.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director)]
    [InlineData(PVXUser.UserRole.Manager)]
    public void Everybody_has_something_to_say(PVXUser.UserRole role)
    {
        User.userRole = role;
        (DataManager.Players[0]._injuryIndex, DataManager.Players[0]._fitness) = (3, 10);
        Kind[] needMore =
        [
            ManagerRequestSpecialistTraining, NoManagerIntroduction, PromoteAssistantManagerToManager,
            PromoteAssistantManagerToManagerAllSeason, MakeAssistantManagerPromotionPermenant,
            BoardDisapointedCupExit, BoardDelightedCupWin, EndSeasonReviewCupTargetMissed,
            StaffNotGoodEnough, BoardTargetForSlot, PlayerChangePlaystyle, PLIambetter,
        ];
        foreach (var kind in Enum.GetValues<Kind>())
        {
            if (kind.ToString().StartsWith("Reserved", StringComparison.Ordinal) || needMore.Contains(kind)) continue;
            var text = Entry(kind).GetMessage();
            Assert.False(string.IsNullOrEmpty(text), $"{kind} says nothing");
            Assert.False(Regex.IsMatch(text, @"\{\d\}"), $"{kind}: {text}");
            Assert.True(text == "!" || text.Contains(' '), $"{kind}: {text}");
        }
    }

    [Theory]
    [InlineData(BoardWelcome, "BoardWelcome", "BoardWelcomeRoleManager", "BoardWelcomeRoleHeadCoach", null)]
    [InlineData(PlayerLikesManager, "PlayerLikesManager", "PlayerLikesManagerManager", "PlayerLikesManagerManager", "PlayerLikesManager")]
    public void The_words_depend_on_the_users_role(Kind kind, string director, string manager, string coach, string? chairman)
    {
        foreach (var (role, key) in new[]
        {
            (PVXUser.UserRole.Director, director), (PVXUser.UserRole.Manager, manager), (PVXUser.UserRole.Coach, coach),
            (PVXUser.UserRole.Chairman, chairman),
        })
        {
            User.userRole = role;
            Assert.Equal(key == null ? null : Texts.Get(key), Entry(kind).GetMessage());
        }
    }

    /// <summary>The parameters: a number outside of those that mean something leaves nothing to say.</summary>
    [Theory]
    [InlineData(ManagerPlayerNotInPlans, 1, 3, "ManagerPlayerNotInPlansOverBudget")]
    [InlineData(ManagerPlayerNotInPlans, 1, 4, null)]
    [InlineData(ManagerPlayerNotInPlans, 999, 3, null)]
    [InlineData(EndSeasonReviewCupWin1, -1, 0, null)]
    [InlineData(EndSeasonReviewCupTargetMissed, 25, 0, null)]
    [InlineData(EndSeasonReviewCupTargetMissed, 28, 0, "EndSeasonReviewCupTargetMissed")]
    [InlineData(ManagerRequestSpecialistTraining, 1, 1, null)]
    [InlineData((Kind)999, 1, 1, null)]
    [InlineData(PlanForNextMonth, 6, 1, "PlanForPreSeason")]
    [InlineData(PlanForNextMonth, 7, 1, "PlanForNextMonth")]
    public void Some_numbers_choose_the_sentence(Kind kind, int p1, int p2, string? key)
    {
        var cup = key == "EndSeasonReviewCupTargetMissed"
            ? CompetitionManager.GetCompetitionName("COPA_1")
            : DataManager.Players[0]._playerName;
        Assert.Equal(key == null ? null : Texts.Get(key, cup), Entry(kind, p1, p2).GetMessage());
    }

    [Fact]
    public void Amounts_appear_where_they_belong()
    {
        Assert.Equal(Texts.Get("NEWBillionaireInvestment", Utils.GetFormattedCurrency(5_000_000), Utils.GetFormattedCurrency(5_000_000), 3),
            Entry(NewBillionaireInvestment, 5_000_000, 3, 8).GetMessage());
        Assert.Equal(Texts.Get("Tomanyplayers23managerhired", 31, 4, 4), Entry(TooManyPlayersNoU23Manager, 31, 4, 9).GetMessage());
        Assert.Equal(21_666, new ChairmanLoan(300_000, 90_000, 30, 12_000, 18).MonthlyPayment);
        var vanished = new TickerTapeEntry { panelType = PostponeRetiring, staffID = 888 };
        Assert.Equal(Texts.Get("PostponeRetiring", Utils.GetFormattedCurrency(0), 0), vanished.GetMessage());
    }

    [Fact]
    public void The_injured_are_spoken_of_while_they_are_injured()
    {
        var id = Striker._pID;
        Assert.All([PlayerInjured1, PlayerInjuredTraining], x => Assert.Null(Entry(x, id).GetMessage()));
        Striker._injuryIndex = 3;
        Assert.All([PlayerInjured1, PlayerInjuredTraining], x => Assert.Null(Entry(x, id).GetMessage()));
        while (Striker.GetEstimatedDaysLeftUntilRecovery() < 3) Striker._fitness -= 0.1f;
        Assert.All([PlayerInjured1, PlayerInjuredTraining], x => Assert.NotNull(Entry(x, id).GetMessage()));
        Assert.Equal(Texts.Get("SpecialistRehabText"), Entry(SpecialistRehab, id).GetMessage());
        while (Striker.GetEstimatedDaysLeftUntilRecovery() > 2) Striker._fitness += 0.1f;
        Assert.Equal(Texts.Get("ConvincePlayerText"), Entry(SpecialistRehab, id).GetMessage());
    }

    [Fact]
    public void Staff_who_left_and_caretakers_dont_speak_for_the_club()
    {
        var entry = Entry(ManagerAdoptPlaystyle);
        Assert.NotNull(entry.GetMessage());
        manager._staffID = -1;
        Assert.Null(entry.GetMessage());
        manager._staffID = 1;
        manager._currentClub = theirs;
        Assert.Null(entry.GetMessage());
        Assert.Null(Entry(ManagerContractUp).GetMessage());
        Assert.NotNull(Entry(CoachAdoptPlaystyle).GetMessage());
    }

    [Fact]
    public void Without_a_club_nobody_speaks_of_it()
    {
        GameController.Instance!._myClub = null;
        Kind[] ofClubs = [BoardTargetSet, BoardBudgetsSet, ManagersThoughts1, BankLoanApplied, ContractOfferWithAgent, ManagerContractUp];
        foreach (var kind in ofClubs)
            Assert.Null(Entry(kind).GetMessage());
        Assert.NotNull(Entry(AgentOffer).GetMessage());
    }

    [Fact]
    public void Prices_are_written_as_everywhere()
    {
        Assert.Contains("20,000", Entry(FundRaiserConfirm, 20_000).GetMessage(), StringComparison.Ordinal);
    }

    [Fact]
    public void Weak_staff_are_listed_by_name()
    {
        Assert.Null(Entry(StaffNotGoodEnough).GetMessage());
        foreach (var (role, name) in new[] { (StaffType.Physiotherapist, "P.One"), (StaffType.SportsScientist, "S.Two") })
        {
            var weak = new Staff { _staffID = (short)(50 + role), _name = name, _currentClub = ours, _clubID = 1, _position = role };
            weak.SetRating(20, role);
            weak.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddYears(1));
            ours._staffController._allStaff[(int)role] = weak;
        }
        var low = ours._staffController.GetLowRatedStaff();
        Assert.Equal(2, low.Count);
        Assert.Equal(Texts.Get("StaffNotGoodEnough", "P.One (physiotherapist), S.Two (sports scientist)"),
            Entry(StaffNotGoodEnough).GetMessage());
    }
}
