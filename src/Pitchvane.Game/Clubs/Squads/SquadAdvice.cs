namespace Pitchvane.Game;

/// <summary>
/// A manager's view of his squad: the best eleven and its cover, who is surplus, where it is weak and whom to buy.
/// </summary>
public sealed partial class SquadAdvice
{
    public enum Verdict { Upgrade, OneToWatch, Sell, Release, Star, None }

    /// <summary>A place in the side. The upgrade value runs from 0, good enough, to 1; nobody there is 2.</summary>
    public sealed class Place(PlayingPosition need)
    {
        /// <summary>What was asked for, whoever stands there in the end.</summary>
        public readonly PlayingPosition Need = need;

        public Player? Player;
        public float Upgrade = nobody;
    }

    /// <summary>How near a player must come to his best to cover another position.</summary>
    public const float outOfPositionAllowance = 0.95f;

    /// <summary>Below this the manager would be glad to see one or two of them go, however well they play.</summary>
    private const int sourRoom = 45;

    private const int mostTargets = 6;

    private const float nobody = 2;

    /// <summary>Nobody expects more of a man on the bench.</summary>
    private const float mostForCover = 0.3f;

    private readonly Club club;
    private readonly int clubRating;
    private readonly List<Player> pool;
    private readonly List<Place> reserveNeeds = [];
    private readonly List<PlayingPosition> secondaryExtras = [];

    /// <summary>The bench behind the eleven, without what only the second formation asks for.</summary>
    private readonly Place[] cover;

    public SquadAdvice(Club club)
    {
        this.club = club;
        clubRating = club.GetClubRating();
        pool = [.. club._squadController._allPlayers];
        var manager = club.GetStaffMember(StaffType.Manager);
        Eleven = ReadFormations(manager?._preferredFormation ?? FormationID.Preset_433,
            manager?.GetSecondaryFormation() ?? FormationID.Preset_433);
        cover = [.. reserveNeeds];
        foreach (var extra in secondaryExtras) reserveNeeds.Add(new Place(extra));

        foreach (var place in Eleven) TakeNatural(place, true, 18);
        foreach (var place in Eleven.Reverse()) TakeBetter(place, 18);
        foreach (var place in reserveNeeds) TakeNatural(place, false, 19);
        foreach (var place in cover.Reverse()) TakeBetter(place, 19);

        Reserves = [.. reserveNeeds.OrderByDescending(x => x.Upgrade)];
        Surplus = pool.ConvertAll(x => (x, Judge(x)));
        FirstThought = GetFirstThought();
        SecondThought = GetSecondThought();
    }

    public Place[] Eleven { get; }

    /// <summary>The gaps first, then the weakest.</summary>
    public List<Place> Reserves { get; }

    public List<(Player Player, Verdict Verdict)> Surplus { get; }

    /// <summary>What the manager has to say.</summary>
    public Phrase FirstThought { get; }

    public Phrase SecondThought { get; }

    /// <summary>Up to six positions to strengthen, most urgent first.</summary>
    public static List<PlayingPosition> GetTransferTargets(Club club) => new SquadAdvice(club).GetTransferTargets();

    public List<PlayingPosition> GetTransferTargets() => GetNeeds().ConvertAll(x => x.Need);

    /// <summary>Where the first eleven falls shortest of the club's level, beginning with places that nobody can fill.</summary>
    public List<Place> GetCostliestPlaces(int most) => [.. WeakStarters.Take(most)];

    /// <summary>
    /// The same, and then the bench: whom it lacks, and who would be a burden if he had to play. So whoever is asked names the same
    /// places, the more the longer he speaks.
    /// </summary>
    public List<Place> GetNeeds() => [.. WeakStarters.Concat(WeakCover).DistinctBy(x => x.Need).Take(mostTargets)];

    private IEnumerable<Place> WeakStarters => Eleven.Where(x => x.Upgrade > 0).OrderByDescending(x => x.Upgrade).DistinctBy(x => x.Need);

    private IEnumerable<Place> WeakCover => cover.Where(x => x.Upgrade > mostForCover).OrderByDescending(x => x.Upgrade);
}
