using System.Globalization;
using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>A club as the world's list describes it, beside the record the game keeps.</summary>
public sealed record ClubPlan(Club Club, Country Home, int TargetRating, bool IsAcademy, bool HasLeftTheTop)
{
    public bool IsInLeague => Club._tier <= CompetitionManager.GetLeagueCountForCountry(Club._countryID);
}

/// <summary>Makes the clubs' records from assets/world/clubs.csv.</summary>
public static partial class ClubList
{
    /// <summary>Cash in shares of the club's money threshold, by financial health from 1 to 5.</summary>
    private static readonly (float Least, float Most)[] cash = [(3.2f, 4.5f), (1.7f, 2.7f), (0.2f, 1.3f), (-2.6f, -1.7f), (-3.6f, -3.1f)];

    public static List<ClubPlan> Read(string path)
    {
        var lines = File.ReadAllLines(path);
        var columns = lines[0].Split(',').Index().ToDictionary(x => x.Item, x => x.Index);
        var clubs = lines.Skip(1).Where(x => x.Length > 0).Select(x => Make(new Row(Split(x), columns))).ToList();
        CushionFalls(clubs);
        return clubs;
    }

    /// <summary>Who went down from the top division still gets a share of its television money, as in any later season.</summary>
    private static void CushionFalls(List<ClubPlan> clubs)
    {
        foreach (var plan in clubs.Where(x => x.HasLeftTheTop))
        {
            var fans = clubs.Where(x => x.Club._countryID == plan.Club._countryID && x.Club._tier == 1).Sum(x => (long)x.Club._fanbase);
            var money = fans * FinanceController.GetTVModifier(1);
            plan.Club._financeController.SetSupplementaryPayment((int)Utils.RoundToSignificantFigure(0.6f * money));
        }
    }

    /// <summary>A cell with a comma in it stands in quotes.</summary>
    private static string[] Split(string line) => [.. Cell().Matches(line).Select(x => x.Groups[1].Value.Trim('"'))];

    [GeneratedRegex("(?:^|,)(\"[^\"]*\"|[^,]*)")]
    private static partial Regex Cell();

    private static ClubPlan Make(Row row)
    {
        var club = new Club
        {
            _clubID = (short)row.Number("id"),
            _clubName = row["name"],
            _ground = row["ground"],
            _countryID = (Country)row.Number("country_id"),
            _tier = row.Small("tier"),
            _lastTier = row.Small("tier"),
            _lastSeasonRank = row.Small("last_rank"),
            _expectedRank = row.Small("expected_rank"),
            _oldRank = row.Small("expected_rank"),
            _color1 = row["colour1"],
            _color2 = row["colour2"],
            _color3 = row["colour3"],
            _kitStyle = row.Small("kit_style"),
            _boardStyle = row.Small("board_style"),
            _boardType = row.Small("board_type"),
            _playingStyle = row.Small("playing_style"),
            _fanbase = row.Number("fanbase"),
            _stadiumLevel = row.Small("stadium_level"),
            _facilitiesLevel = row.Small("facilities_level"),
            _trainingLevel = row.Small("training_level"),
            _youthLevel = row.Small("youth_level"),
            _fitnessLevel = row.Small("fitness_level"),
            _medicalLevel = row.Small("medical_level"),
        };
        FillPurse(club, row.Small("financial_health"));
        return new(club, Enum.Parse<Country>(row["home_country"]), row.Number("target_rating"),
            IsAcademy: club._clubID == TransferMarket.YouthPoolClubID, HasLeftTheTop: row["last_tier"] == "1");
    }

    private static void FillPurse(Club club, sbyte health)
    {
        var threshold = club._fanbase * (club._tier == 1 ? 20L : 5);
        var (least, most) = cash[health - 1];
        club._financeController._financialHealth = health;
        club._financeController._balance = (int)Math.Clamp(threshold * Rng.Next(least, most), -900_000_000, 900_000_000);
    }

    private readonly struct Row(string[] cells, Dictionary<string, int> columns)
    {
        public string this[string column] => cells[columns[column]];

        public int Number(string column) => int.Parse(this[column], CultureInfo.InvariantCulture);

        public sbyte Small(string column) => (sbyte)Number(column);
    }
}
