namespace Pitchvane.Game;

/// <summary>
/// Behind whoever speaks to the press: the home club's badge and two sponsors, its own or, away from home, somebody's.
/// -1 shows the game.
/// </summary>
public readonly record struct PressWall(Club Home, int ShirtSponsor, int KitSponsor)
{
    /// <summary>The sponsors of a ground that the user visits hang there for the whole day.</summary>
    public static PressWall BeforeMatch(Fixture fixture, Club club)
    {
        if (DataManager.UserMsgData() is { } story && fixture._homeTeam != club)
            story.LastMatchShirtSponsor = story.LastMatchKitSponsor = -1;
        return AfterMatch(fixture, club);
    }

    public static PressWall AfterMatch(Fixture fixture, Club club)
    {
        var money = club._financeController;
        int shirt = money.GetSponsor(SponsorshipType.ShirtS), kit = money.GetSponsor(SponsorshipType.Kit);
        if (fixture._homeTeam is not { } home || home == club || DataManager.UserMsgData() is not { } story)
            return new(fixture._homeTeam ?? club, shirt, kit);
        if (story.LastMatchShirtSponsor < 0) story.LastMatchShirtSponsor = SponsorshipManager.GenerateRandomSponsor([shirt, kit]);
        if (story.LastMatchKitSponsor < 0)
            story.LastMatchKitSponsor = SponsorshipManager.GenerateRandomSponsor([shirt, kit, story.LastMatchShirtSponsor]);
        return new(home, story.LastMatchShirtSponsor, story.LastMatchKitSponsor);
    }
}
