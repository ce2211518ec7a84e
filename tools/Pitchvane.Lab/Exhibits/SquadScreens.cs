namespace Pitchvane.Lab;

/// <summary>A squad and its players in October, after the first matches of the season.</summary>
internal static class SquadScreens
{
    private static readonly DateTime today = new(2023, 10, 14);

    public static void Define()
    {
        Exhibits.Define("squad", () => Squad(Best()));
        Exhibits.Define("squad-rival", () =>
        {
            var club = Best();
            Squad(DataManager.Clubs.First(x => x != club && x._currentLeague == club._currentLeague));
        });
        Exhibits.Define("squad-empty", () =>
        {
            var club = Best();
            club._squadController._allPlayers.Clear();
            Squad(club);
        });
    }

    private static void Squad(Club club)
    {
        var (list, profile) = (new SquadList_Panel(), new PlayerInfo_Panel());
        PanelManager.Open(null, new PanelGroup("Main") { list, profile }, new PanelGroup("Pop-ups", isPopupGroup: true));
        list.SetClub(club);
        list.BringIn();
    }

    /// <summary>The user runs the best club of the country, whose league has been played so far.</summary>
    private static Club Best()
    {
        NewWorld.Open();
        Season.Begin(Country.England);
        var club = DataManager.Clubs.Where(x => x._countryID == Country.England).MaxBy(x => x.GetClubRating())!;
        var user = DataManager.CurrentUser!;
        (GameController.Instance!._myClub, GameController.Instance._currentUser, user._club) = (club, user, club._clubID);
        (Palette.Club1, Palette.Club2) = (Utils.HexToColor(club._color1), Utils.HexToColor(club._color2));
        var engine = new MatchEngine();
        for (; DateManager.gameDate < today; DateManager.SetDate(DateManager.gameDate.AddDays(1)))
        {
            foreach (var fixture in FixtureManager.GetFixturesForDate(DateManager.gameDate))
                if (fixture is { _played: false, _homeTeam: { } home, _awayTeam: { } away } && (home == club || away == club))
                    engine.QuickSimFixture(fixture, forceLoss: false, forceDebugSkip: false, simmingMissedFixture: false);
            foreach (var player in club._squadController._allPlayers)
            {
                if (player.IsInjured()) player.UpdateRecovery();
                else player.UpdateFitnessLevelAndSharpness();
            }
        }
        return club;
    }
}
