using static Pitchvane.Game.PVXUser.UserRole;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Tests.Voices.VoiceWorld;

namespace Pitchvane.Tests.Voices;

/// <summary>Every other Monday.</summary>
public sealed class FortnightTests
{
    private static readonly DateTime oddMonday = new(2023, 10, 9), evenMonday = oddMonday.AddDays(7);

    [Fact]
    public void The_season_begins_with_advice_about_talents_and_even_weeks_are_quiet()
    {
        using var world = new VoiceWorld(Director, evenMonday);
        Ours.CheckForBiWeeklyFeedbackMessages(inTransferWindow: false);
        Assert.Empty(Talks);
        DateManager.SetDate(oddMonday);
        Ours.CheckForBiWeeklyFeedbackMessages(inTransferWindow: false);
        Assert.Equal(ScoutPotentialReport, Talks.Last());
        Assert.Equal(DateManager.GetWeek(), Story.ScoutReportMessageShown);
    }

    /// <summary>A stamp of the season before silences nobody.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(12, false)]
    [InlineData(10, true)]
    [InlineData(47, true)]
    public void Nobody_complains_about_the_coach_every_time(int lastWeek, bool speaks)
    {
        using var world = new VoiceWorld(Manager, oddMonday);
        (Story.ScoutReportMessageShown, Story.PlayerDoesntLikeCoachMessageShown) = (1, lastWeek);
        Ours._leagueRank = 9;
        Story.PlayerStyleMessageShown = Story.PlayerLikesManagerMessageShown = DateManager.GetWeek();
        var coach = Ours.GetStaffMember(StaffType.HeadCoach)!;
        foreach (var player in Ours._squadController._allPlayers) player._preferredPlaystyle = (sbyte)(coach._preferredPlaystyle % 4 + 1);
        Ours.CheckForBiWeeklyFeedbackMessages(inTransferWindow: false);
        Assert.Equal(17, DateManager.GetWeek());
        Assert.Equal(speaks, Talks.Contains(PlayerDislikesCoach));
    }

    /// <summary>Praise comes from people who know whom they praise, and have a reason.</summary>
    [Theory, InlineData(200, 1, true), InlineData(20, 1, false), InlineData(200, 20, false)]
    public void Nobody_praises_a_newcomer_or_the_last_of_the_table(int days, int place, bool isPraised)
    {
        using var world = new VoiceWorld(Manager, oddMonday);
        var start = DateManager.gameDate.AddDays(-days);
        DataManager.CurrentUser!._currentClubRecords!._startDate = FormattableString.Invariant($"{start.Month}/{start.Day}/{start.Year}");
        Ours._leagueRank = (sbyte)place;
        Story.ScoutReportMessageShown = 1;
        Story.PlayerLikesManagerMessageShown = Story.PlayerDoesntLikeCoachMessageShown = Story.PlayerLikesCoachMessageShown
            = DateManager.GetWeek();
        foreach (var player in Ours._squadController._allPlayers)
            (player._preferredPlaystyle, player._squadStatus) =
                (Ours.GetStaffMember(StaffType.Manager)!._preferredPlaystyle, SquadStatus.FirstString);
        Ours.CheckForBiWeeklyFeedbackMessages(inTransferWindow: false);
        Assert.Equal(isPraised, Talks.Contains(PlayerLikesManagerStyle));
    }

    [Theory]
    [InlineData(30, 95, true)]
    [InlineData(20, 50, false)]    // young and patient
    [InlineData(25, 50, false, true)]
    public void Whoever_never_plays_says_so(int age, int behaviour, bool speaks, bool playedLastMatch = false)
    {
        using var world = new VoiceWorld(Director, new DateTime(2023, 11, 20));
        Story.ScoutReportMessageShown = 1;
        foreach (var player in Ours._squadController._allPlayers)
            (player._seasonStats._matchesAvailableForSelection, player._seasonStats._matchesPlayed) = (10, 8);
        var idle = Ours._squadController._allPlayers[3];
        (idle._squadStatus, idle._lastClubMatchStartTime) = (SquadStatus.FirstString, (short)(playedLastMatch ? 0 : -1));
        (idle._seasonStats._matchesPlayed, idle._dob, idle._behaviour) =
            (2, DateManager.gameDate.AddYears(-age).AddDays(-5), (byte)behaviour);
        Ours.CheckForBiWeeklyFeedbackMessages(inTransferWindow: false);
        Assert.Equal(speaks, TickerTapeList.Messages.Any(x => x.panelType == PlayerINeedToPlayMore && x.GetMsgPlayer() == idle));
    }

    [Fact]
    public void That_the_bench_is_short_of_matches_is_only_news_after_a_time_when_it_was_not()
    {
        using var world = new VoiceWorld(Director, oddMonday);
        List<int> told = [];
        for (var fortnight = 0; fortnight < 13; fortnight++)
        {
            Listen();
            DateManager.SetDate(oddMonday.AddDays(14 * fortnight));
            Ours._squadController._allPlayers.ForEach(x => x._matchSharpness = fortnight is 5 or 6 or 12 ? 60 : 95);
            Ours.CheckForBiWeeklyFeedbackMessages(inTransferWindow: false);
            if (Talks.Contains(PlANotSharp)) told.Add(fortnight);
        }
        Assert.Equal([5, 12], told);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]    // nobody borrows him then
    public void A_talent_of_our_own_is_offered_for_loan_while_the_market_is_open(bool isOpen)
    {
        using var world = new VoiceWorld(Director, oddMonday);
        (Story.ScoutReportMessageShown, Story.ScoutReqHireMsgShown) = (1, DateManager.GetWeek());
        Ours._staffController._allStaff[(int)StaffType.U23Manager] = Ours.GetStaffMember(StaffType.HeadCoach);
        Ours._squadController._allPlayers.AddRange(DataManager.GetClub(TransferMarket.YouthPoolClubID)!._squadController._allPlayers);
        var youth = Ours._squadController.GetU23Squad()!;
        var own = youth.Find(x => x.GetAge() < 23);
        youth.FindAll(x => x != own).ForEach(x => x.LoanOut());
        Ours.CheckForBiWeeklyFeedbackMessages(isOpen);
        Assert.Equal(isOpen ? own : null, TickerTapeList.Messages.FirstOrDefault(x => x.panelType == U23Loanplayers)?.AboutPlayer);
    }
}
