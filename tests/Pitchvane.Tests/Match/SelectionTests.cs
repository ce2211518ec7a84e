using Pitchvane.Tests.Squads;
using static Pitchvane.Game.SquadController;

namespace Pitchvane.Tests.Match;

/// <summary>Who is picked, and what a match leaves behind.</summary>
public sealed class SelectionTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);
    private readonly SquadController squad;

    public SelectionTests()
    {
        squad = club._squadController;
        SquadWorld.FillSquad(club);
        SquadWorld.Start(null);
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// The squad is made for 4-4-2. Only a manager who lacks three men or more thinks again, and only for something better;
    /// nobody overrules the user.
    /// </summary>
    [Theory]
    [InlineData(FormationID.Preset_4222, true, FormationID.Preset_442)]
    [InlineData(FormationID.Preset_4222, false, FormationID.Preset_4222)]
    [InlineData(FormationID.Preset_424, true, FormationID.Preset_424)]
    [InlineData(FormationID.Preset_4141, true, FormationID.Preset_4141)]
    public void A_side_that_does_not_fit_falls_back_on_the_second_formation(FormationID preferred, bool resets, FormationID played)
    {
        var manager = club.GetStaffMember(StaffType.Manager)!;
        (manager._preferredFormation, manager._mentality, manager._tactic) = (preferred, Mentality.Cautious, DefensiveTactic.DropOff);
        squad._matchSquad.SetFormation(preferred);
        squad._matchSquad.SetMentality(Mentality.Attacking);
        squad.AutoSelectSquad(SelectionPreference.Default, resets);
        var sheet = squad._matchSquad;
        Assert.Equal((played, resets ? Mentality.Cautious : Mentality.Attacking), (sheet._formation, sheet._mentality));
        Assert.Equal(18, sheet._activePlayers.Concat(sheet._reserves).Distinct().Count(x => x is not null));
    }

    /// <summary>A squad made for 4-4-2 has to improvise in these.</summary>
    [Theory]
    [InlineData(FormationID.Preset_424)]
    [InlineData(FormationID.Preset_4222)]
    [InlineData(FormationID.Preset_352)]
    public void No_two_men_of_a_side_would_do_better_in_each_other_s_places(FormationID formation)
    {
        foreach (var player in squad._allPlayers) player.SetDefending(Rng.Next(45, 80));
        squad._matchSquad.SetFormation(formation);
        squad.AutoSelectSquad(SelectionPreference.Default, resetPrefs: false);
        var side = squad._matchSquad._activePlayers;
        Assert.Equal(11, side.Distinct().Count(x => x is not null));
        for (var first = 1; first < side.Length; first++)
            for (var second = 1; second < first; second++)
                Assert.True(Rate(first, second) + Rate(second, first) <= Rate(first, first) + Rate(second, second));

        int Rate(int man, int slot) => side[man]!.GetSelectionRating(
            FormationManager.GetPositionOrigin(squad._matchSquad.GetFormation(true), slot), SelectionPreference.Default);
    }

    /// <summary>Neither of the two changes alone would make the side better.</summary>
    [Fact]
    public void A_third_man_fills_the_gap_that_a_better_one_leaves()
    {
        var eleven = squad._allPlayers.FindAll(x => x._position != PlayingPosition.GK).Take(12).ToList();
        var (poor, versatile, spare) = (eleven[3], eleven[7], eleven[11]);
        var (side, others) = (eleven.Take(11).ToArray(), (List<Player>)[spare]);
        SecondLook.Improve(side, others, (x, slot) => x == poor ? slot == 3 ? 46 : 10
            : x == versatile ? slot is 3 or 7 ? 72 : 10
            : x == spare ? slot == 7 ? 65 : 10
            : Array.IndexOf(side, x) == slot ? 70 : 10);
        Assert.Equal((versatile, spare, poor), (side[3], side[7], Assert.Single(others)));
    }

    [Fact]
    public void The_bench_covers_every_line()
    {
        SquadWorld.AddPlayer(club, PlayingPosition.LB, 69.5f);
        squad.AutoSelectSquad(SelectionPreference.None);
        Assert.Equal([PlayerRole.GoalKeeper, PlayerRole.Defender, PlayerRole.Defender, PlayerRole.Midfielder, PlayerRole.Midfielder,
            PlayerRole.Forward, PlayerRole.Defender], squad._matchSquad._reserves.Select(x => x.GetRole()));
        Assert.Equal(5, squad._backupPlayers.Count);
    }

    /// <summary>Eighteen are enough. Others take a free agent who is not too good, the user's club brings up its youth.</summary>
    [Theory]
    [InlineData(18, false, 22, false)]
    [InlineData(17, false, 23, true)]
    [InlineData(17, true, 23, false)]
    public void A_thin_squad_is_topped_up(int fit, bool isOurs, int size, bool takesFreeAgent)
    {
        var tooGood = SquadWorld.AddPlayer(null, PlayingPosition.CM, 90);
        var keeper = SquadWorld.AddPlayer(null, PlayingPosition.GK, 65);
        var freeAgent = SquadWorld.AddPlayer(null, PlayingPosition.CM, 65);
        if (isOurs) SquadWorld.Start(club);
        foreach (var player in squad._allPlayers[fit..]) player._banDuration = 1;
        squad.AutoSelectSquad(SelectionPreference.Default);
        Assert.Equal(size, squad.GetPlayerCount());
        Assert.Equal(takesFreeAgent, squad._allPlayers.Contains(freeAgent));
        Assert.DoesNotContain(squad._allPlayers, x => x == tooGood || x == keeper);
        Assert.Equal(7, squad._matchSquad._reserves.Count);
    }

    [Theory]
    [InlineData(0, -1, 5400, 9)]
    [InlineData(0, 1800, 5400, 3)]
    [InlineData(4200, -1, 5400, 2)]
    [InlineData(0, -1, 7200, 10)]
    [InlineData(-1, -1, 5400, -4)]
    public void Minutes_on_the_pitch_make_sharp(short start, short end, int duration, int change)
    {
        var player = PutOnSheet();
        player._matchSharpness = 80;
        player._lastClubMatchStartTime = start;
        player._lastMatchStats!._endTime = end;
        squad.PostMatchUpdate(true, false, false, duration, null, 1);
        Assert.Equal(80 + change, player._matchSharpness);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_match_without_him_is_a_rest_and_no_cure(bool isHurt)
    {
        PutOnSheet();
        var idle = SquadWorld.AddPlayer(club, PlayingPosition.CM);
        SquadWorld.Start(club);
        if (isHurt) idle.InjurePlayer(1);
        else idle._fitness = 50;
        var before = idle._fitness;
        squad.PostMatchUpdate(false, false, true, 5400, null, 1);
        Assert.Equal(isHurt, idle._fitness == before);
    }

    /// <summary>
    /// By the cards of the season, this match's included. A ban is served from the next match on, and after the last one there is none.
    /// </summary>
    [Theory]
    [InlineData(4, false, 1)]
    [InlineData(5, false, 0)]
    [InlineData(9, false, 2)]
    [InlineData(14, false, 3)]
    [InlineData(4, true, 0)]
    [InlineData(4, false, 0, 5)]
    public void Every_fifth_yellow_card_means_a_ban(byte cardsBefore, bool friendly, int ban, int month = 10)
    {
        DateManager.SetDate(new DateTime(2024, month, 26));
        var player = PutOnSheet();
        player._seasonStats._yellowCards = cardsBefore;
        player._lastMatchStats!._yellowCards = 1;
        squad.PostMatchUpdate(friendly, false, !friendly, 5400, null, 1);
        Assert.Equal(ban, player.GetBanDuration());
        squad.PostMatchUpdate(friendly, false, !friendly, 5400, null, 1);
        Assert.Equal(ban is 0 ? 0 : ban - 1, player.GetBanDuration());
    }

    private Player PutOnSheet()
    {
        squad.AutoSelectSquad(SelectionPreference.Default);
        squad.StoreMatchLineup();
        return squad._matchSquad._activePlayers[5]!;
    }
}
