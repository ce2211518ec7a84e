namespace Pitchvane.Game;

/// <summary>The league in a few rows: its head, its foot, and the user's club between its neighbours.</summary>
public sealed class HomeTable : Column
{
    private const int formLength = 5;

    /// <param name="height">What there is room for.</param>
    public HomeTable(League league, Club club, float height) : base(gap: 6)
    {
        var isSummer = league.IsBetweenSeasons && club.LastSeason.Played > 0;
        if (isSummer) league = CompetitionManager.GetLeague(club._countryID, club.LastSeason.Tier) ?? league;
        Add(new Row(gap: 8, height: 26)
        {
            new Text(CompetitionManager.GetCompetitionName(league._compID), Font.Head22) { IsName = true, Grow = 1 },
            isSummer ? new Label("UI_LastSeason", Font.Text14).Soft() : Ui.IsUpright || Ui.IsLow ? null : new Row(gap: 3)
            {
                club.GetMatchHistory(formLength).Replace(" ", "")
                    .Select(x => new FormSlot(x, 18).With(slot => slot.Words.Font = Font.Head14.AsWritten)),
            },
            HomeCards.WayTo("UI_FullTable", () => PanelManager.Show<CompetitionDisplay_Panel>(x => x.SetStartLeague(club, 0))),
        });
        var clubs = isSummer ? LastSeason.GetTable(club) : league.GetLeagueTable();
        var rows = new Column();
        var (count, before) = ((int)((height - 32) / RowHeight), -1);
        foreach (var place in Choose(clubs.Count, clubs.IndexOf(club), count))
        {
            rows.Add(Row(league, clubs, place, club, isAfterGap: place > before + 1, isSummer)
                .Since($"home {clubs[place]._clubID}", rows.Children.Count, RowHeight));
            before = place;
        }
        Add(rows.Clip());
    }

    private static float RowHeight => Ui.IsLow && !Ui.IsUpright ? 28 : 27;

    /// <summary>Ours between its neighbours, the first and the last, then those beside these, then who is nearest.</summary>
    public static IEnumerable<int> Choose(int clubs, int ours, int rows)
    {
        return Enumerable.Range(0, clubs).OrderBy(Rank).ThenBy(x => Math.Abs(x - ours)).Take(rows).Order();

        int Rank(int place) => Math.Abs(place - ours) <= 1 ? 0 : Math.Min(3, 1 + Math.Min(place, clubs - 1 - place));
    }

    private static Tile Row(League league, List<Club> clubs, int place, Club ours, bool isAfterGap, bool isSummer)
    {
        var (club, isOurs) = (clubs[place], clubs[place] == ours);
        var font = isOurs ? Font.Bold14 : Font.Text14;
        var points = isSummer ? club.LastSeason.Points : club._leagueInfo.points;
        var row = new Row(gap: 8, padding: (0, 10), grow: 1)
        {
            new Element().Size(4, RowHeight - 6).Corner(2).Fill(LeagueBand.Of(league, clubs.Count, place).Colour ?? Color.None),
            new Text($"{place + 1}", Font.Head15.AsWritten, align: TextAlign.Right).Width(20),
            new ClubBadge(club, 17) { IsOnCloth = isOurs },
            new Text(club._clubName, font) { IsName = true, Grow = 1 },
            isSummer ? Fate(club, isOurs) : new Text($"{club._leagueInfo.goalDiff:+0;−0;0}", font, align: TextAlign.Right).Width(34),
            new Text($"{points}", Font.Bold14, align: TextAlign.Right).Width(30),
        };
        if (isOurs) row.Fill(Cloth.Of(club).Ground).In(Cloth.Of(club).Colours);
        return new Tile(() => Destinations.Go(new Way(Destination.Squad, Club: club)), height: RowHeight)
        {
            row, place == 0 || isOurs ? null : new Line(color: isAfterGap ? Palette.InkSoft : null).At(10, 0, 10),
        };
    }

    /// <summary>What its place has meant, if anything.</summary>
    private static Label? Fate(Club club, bool isOnCloth) => (club.GetTier(false) - club.LastSeason.Tier) switch
    {
        _ when club.LastSeason.Place == 1 => new Label("UI_Champions", Font.Bold14, isOnCloth ? null : Palette.Good),
        < 0 => new Label("UI_WentUp", Font.Bold14, isOnCloth ? null : Palette.Good),
        > 0 => new Label("UI_WentDown", Font.Bold14, isOnCloth ? null : Palette.Bad),
        _ => null,
    };
}
