namespace Pitchvane.Game;

public static partial class CompetitionManager
{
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
        return fixture._homeTeam is { } home && Catalogue.GreatMarkets.Contains(home._countryID) ? money : money / 2;
    }

    /// <summary>What each of the two gets of it.</summary>
    public static int GetTVShare(Fixture fixture) => GetBroadcastMatchTVMoney(fixture) / 2;

    /// <summary>Prize of a tie: <paramref name="result"/> is +1 for the club that went through, -1 for the other.</summary>
    public static int GetDomesticCupAwardMoney(int cupTier, int round, int totalRounds, int result)
    {
        var toFinal = totalRounds - round;
        var prizes = GetCupMoney(cupTier).Prizes;
        if (result == 1) return toFinal >= 0 && toFinal < prizes.Length ? prizes[toFinal] : prizes[^1];
        return result == -1 && (toFinal == 0 || toFinal == 1 && cupTier == 1) ? prizes[toFinal] / 2 : 0;
    }

    /// <summary>Prize in a continental competition. The results above 1 stand for places in the groups.</summary>
    public static int GetInternationalCupAwardMoney(string compID, int round, int result) =>
        FindContinental(compID)?.Plan.GetPrize(round, result) ?? 0;

    private static (int[] Prizes, int[] Television) GetCupMoney(int cupTier) =>
        Catalogue.CupMoney[Math.Clamp(cupTier, 1, Catalogue.CupMoney.Length) - 1];

    private static int GetCupTVMoney(CupData cup, Fixture fixture)
    {
        var toFinal = cup.GetRoundCount() - fixture._round;
        var money = GetCupMoney(cup._tier).Television.ElementAtOrDefault(toFinal);
        return fixture.IsReturn ? money / 2 : money;
    }

    private static bool IsTelevised(Fixture fixture, out bool automatically)
    {
        automatically = true;
        if (fixture._fixtureType is FixtureType.Playoffs or FixtureType.SuperCup) return true;
        if (fixture._fixtureType != FixtureType.DomCup || FindCup(fixture._compID) is not { } cup) return false;
        if (cup.GetRoundCount() - fixture._round is var toFinal and <= 1) return toFinal < GetCupMoney(cup._tier).Television.Length;
        automatically = false;
        return GetBroadcastMatchTVMoney(fixture) > 0 && (IsPickedFromRound(fixture) || IsAnnounced(fixture));
    }

    /// <summary>The user has read that it will be. The clubs may have bought and sold since.</summary>
    private static bool IsAnnounced(Fixture fixture) => MailManager.GetMail(unreadOnly: false)
        .Exists(x => x._mailType == Mail.MailType.CupGameTV && NextMatch.Of(x) == fixture);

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
            else if (other._round == fixture._round && other.IsReturn == linked)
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
