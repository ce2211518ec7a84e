using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>The career of the person playing: who he is, his job, money, ratings and contract, and all that is saved with them.</summary>
public sealed partial class PVXUser
{
    public enum UserRole { Director, Chairman, Manager, Coach }

    /// <summary>What a manager may decide alone, as agreed when he was hired.</summary>
    public enum ManagerControl { TeamSelection, Youth, Philosophy, HireMinorStaff, HireMajorStaff, ReleaseStaff, None }

    public enum CoinsEarnedMethod { InGame, Ads }

    public const int maxManagerRating = 100;
    public const int maxBusinessRating = 40;
    public const int startingBusinessRating = 10;
    public const int OutOfWork = -100;
    public const int NoCustomClub = -1000;

    private static readonly PhraseFamily<UserRole> roleNames = new("{0}", Enum.GetValues<UserRole>());

    public string _firstName = "";
    public string _lastName = "";
    public string _nationality = "";

    /// <summary>The day of the last save, as it stands in the file; a loaded game goes on from it.</summary>
    public string _gameDate = "";

    /// <summary>Where in the <see cref="Timetable"/> the day was when it was saved.</summary>
    public string _nextStep = "";

    /// <summary>What lay on his desk when he was saved.</summary>
    private List<Reward.RewardType> unpaidRewards = [];

    /// <summary>The adverts that he had read when he was saved.</summary>
    internal List<(int Club, int DaysOpen)> vacancies = [];

    /// <summary>What his league talked about when he was saved.</summary>
    internal List<SavedNews> news = [];

    /// <summary>What the last match had left in people when he was saved.</summary>
    internal List<Aftermath> aftermath = [];

    /// <summary>Of whoever looked after his team when he was saved; none while it had a manager.</summary>
    internal List<CaretakersTactics> caretakersTactics = [];

    /// <summary>Of himself and others at his club who are no saved people, when he was saved.</summary>
    internal List<MoodAtPost> moodsAtPosts = [];

    /// <summary>The season's ceremony waits for him.</summary>
    internal bool areSeasonAwardsPending;

    /// <summary>Where the user would like to work.</summary>
    public Country _prefCountry = Country.England;

    public int _avatar;

    [JsonIgnore]
    public int _coins;

    [JsonIgnore]
    public int _directorsPoints;

    /// <summary>The club's id; means nothing while he <see cref="IsOutOfWork"/>.</summary>
    public int _club;

    public int _clubBadge;

    /// <summary>Kept in the record; no rule reads it.</summary>
    public int _wage;

    /// <summary>The year in which the contract ends.</summary>
    public int contractExpiry;

    /// <summary>Kept in the record; no rule reads it.</summary>
    public int coachingLevel;

    /// <summary>Kept in the record; no rule reads it.</summary>
    public int experience;

    public int managerialRating;
    public int businessRating;
    public long playerSales;
    public long playerPurchases;
    public float dirChairReputation;
    public float managerReputation;
    public float jobStartReputation;
    public int userXP;
    public int repBoosts;

    /// <summary>A <see cref="PlayStyle"/>, 1 to 4.</summary>
    public sbyte PreferredPlaystyle;

    /// <summary>The share of a year's wages promised to the squad for hitting its targets.</summary>
    public float hittingTargetBonus;

    public int ForceManagerToMatchYourPlayStyle;
    public int ForceCoachToMatchYourPlayStyle;

    /// <summary>The club the user made himself; -1000 for none.</summary>
    public int CustomClub = NoCustomClub;

    public bool HitTargets;
    public bool FinanceSuitableForJobOffers;
    public bool DailyBonusStarted;

    /// <summary>For display only.</summary>
    public string lastSaveDate = "";

    public int TrainingFocus;
    public bool RelegatedLastSeason;

    /// <summary>As it stands on a list: the initial and the surname.</summary>
    public string GetFormalName() => _firstName.Length == 0 ? _lastName
        : _lastName.Length == 0 ? _firstName
        : $"{_firstName[0]}.{_lastName}";

    public string GetNationality() => Utils.GetCountryString(_nationality);

    public string GetRoleString() => Texts.Get(roleNames[userRole]);

    public bool IsOutOfWork => _club < 0;

    public bool RunningCustomClub() => _club == CustomClub;
}
