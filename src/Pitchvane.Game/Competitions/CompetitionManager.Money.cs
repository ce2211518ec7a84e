namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    /// <summary>A televised game of a major cup by rounds to the final.</summary>
    private static readonly int[] tvMoney = [2_000_000, 1_000_000, 400_000, 250_000, 200_000, 150_000, 100_000, 80_000, 75_000];

    /// <summary>The winner's prize by cup tier, then by rounds to the final; the last entry holds for all rounds before.</summary>
    private static readonly int[][] cupPrizes =
    [
        [1_800_000, 900_000, 360_000, 180_000, 90_000, 67_500, 27_000, 18_000],
        [100_000, 25_000, 15_000, 10_000, 7_000, 5_000],
        [50_000, 16_000, 8_000, 7_000, 6_000, 5_000],
        [25_000, 10_000, 5_000, 3_000, 1_000],
    ];

    /// <summary>Whether the game is on television; the user's club hears of it from its commercial manager.</summary>
    public static bool WillFixtureBeTelevised(Fixture? fixture, Club? sendEmailToClub)
    {
        if (fixture is null || !IsTelevised(fixture, out var automatically)) return false;
        if (sendEmailToClub?._staffController.GetStaffMember(StaffType.CommercialManager) is { } sender)
        {
            MailManager.AddMail(
                automatically ? Mail.MailType.CupGameAutoTV : Mail.MailType.CupGameTV, sender._name, 7, 0, Mail.WantsAttention,
                club: sendEmailToClub, carries: new NextMatch(fixture));
        }
        return true;
    }

    /// <summary>What television pays for a game, to be shared by the two clubs.</summary>
    public static int GetBroadcastMatchTVMoney(Fixture fixture)
    {
        if (fixture._fixtureType == FixtureType.SuperCup) return 1_000_000;
        var money = fixture._fixtureType switch
        {
            FixtureType.Playoffs => fixture._round == 2 ? 1_000_000 : 2_000_000,
            FixtureType.DomCup when FindCup(fixture._compID) is { } cup => GetCupTVMoney(cup, fixture),
            _ => 0,
        };
        var bigMarket = fixture._homeTeam?._countryID is Country.Argentina or Country.Brazil or Country.US or Country.England
            or Country.France or Country.Germany or Country.Italy or Country.Spain;
        return bigMarket ? money : money / 2;
    }

    /// <summary>Prize of a tie: <paramref name="result"/> is +1 for the club that went through, -1 for the other.</summary>
    public static int GetDomesticCupAwardMoney(int cupTier, int round, int totalRounds, int result)
    {
        var toFinal = totalRounds - round;
        var prizes = cupPrizes[cupTier is >= 1 and <= 3 ? cupTier - 1 : 3];
        if (result == 1) return toFinal >= 0 && toFinal < prizes.Length ? prizes[toFinal] : prizes[^1];
        return result == -1 && (toFinal == 0 || toFinal == 1 && cupTier == 1) ? prizes[toFinal] / 2 : 0;
    }

    /// <summary>Prize in a continental competition. The results above 1 stand for places in the groups.</summary>
    public static int GetInternationalCupAwardMoney(string compID, int round, int result) => (compID, round, result) switch
    {
        ("UEFA_1", 1, 1) => 380_000,
        ("UEFA_1", 2, 1) => 15_250_000,
        ("UEFA_1", 2, -1) => 480_000,
        ("UEFA_1", 3, 1) => 2_700_000,
        ("UEFA_1", 3, 0) => 900_000,
        ("UEFA_1", 3, 100) => 9_500_000,
        ("UEFA_1", 4, 1) => 10_500_000,
        ("UEFA_1", 5, 1) => 12_000_000,
        ("UEFA_1", 7, 1) => 19_000_000,
        ("UEFA_1", 7, -1) => 15_000_000,
        ("UEFA_2", 0, _) => 2_920_000,
        ("UEFA_2", 1, 1) => 570_000,
        ("UEFA_2", 1, 0) => 190_000,
        ("UEFA_2", 1, 100 or 102) => 500_000,
        ("UEFA_2", 1, 101) => 1_000_000,
        ("UEFA_2", 2, 1) => 1_100_000,
        ("UEFA_2", 3, 1) => 1_500_000,
        ("UEFA_2", 4, 1) => 2_400_000,
        ("UEFA_2", 6, 1) => 8_500_000,
        ("UEFA_2", 6, -1) => 4_500_000,
        ("COPA_1", 0, _) => 3_000_000,
        ("COPA_1", 1, 100) => 1_050_000,
        ("COPA_1", 1, _) => 1_000_000,
        ("COPA_1", 2, 1) => 1_200_000,
        ("COPA_1", 3, 1) => 1_750_000,
        ("COPA_1", 5, 1) => 12_000_000,
        ("COPA_1", 5, -1) => 6_000_000,
        _ => 0,
    };

    private static int GetCupTVMoney(CupData cup, Fixture fixture)
    {
        var toFinal = cup.GetRoundCount() - fixture._round;
        if (cup._tier > 2) return toFinal == 0 ? cup._tier switch { 3 => 150_000, 4 => 100_000, _ => 0 } : 0;
        if (toFinal < 0 || toFinal >= tvMoney.Length) return 0;
        return !fixture.IsReturn ? tvMoney[toFinal] : tvMoney[toFinal] / 2;
    }

    private static bool IsTelevised(Fixture fixture, out bool automatically)
    {
        automatically = true;
        if (fixture._fixtureType is FixtureType.Playoffs or FixtureType.SuperCup) return true;
        if (fixture._fixtureType != FixtureType.DomCup || FindCup(fixture._compID) is not { } cup) return false;
        var toFinal = cup.GetRoundCount() - fixture._round;
        if (cup._tier > 2) return toFinal == 0;
        if (toFinal <= 1) return true;
        automatically = false;
        return GetBroadcastMatchTVMoney(fixture) > 0 && IsPickedFromRound(fixture);
    }

    /// <summary>The broadcaster takes the games with the widest gap between the clubs: four of a round, two of its replays.</summary>
    private static bool IsPickedFromRound(Fixture fixture)
    {
        var linked = fixture.IsReturn;
        var gap = GetRatingGap(fixture);
        var ahead = 0;
        var passed = false;
        foreach (var other in FixtureManager.InCompetition(fixture._compID))
        {
            if (other == fixture) passed = true;
            else if (other._round == fixture._round && (!linked || other.IsReturn))
            {
                var otherGap = GetRatingGap(other);
                if (otherGap > gap || otherGap == gap && !passed) ahead++;
            }
        }
        return ahead < (linked ? 2 : 4);
    }

    private static int GetRatingGap(Fixture fixture) =>
        Math.Abs((fixture._homeTeam?.GetClubRating() ?? 0) - (fixture._awayTeam?.GetClubRating() ?? 0));
}
