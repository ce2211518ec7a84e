namespace Pitchvane.Game;

/// <summary>The rooms of the game that an answer can lead to. Which screen serves a room is the interface's business.</summary>
public enum Destination
{
    Nowhere,
    Player,

    Staff,

    Squad,
    Inbox,
    Home,
    You,
    Leagues,

    /// <summary>The club wants to know more about the user before it employs him; the value is the term on offer.</summary>
    Interview,

    Fixtures,

    /// <summary>Strengths and gaps of a squad: the user's own, unless a club is named.</summary>
    SquadReport,

    StaffRoom,

    Academy,

    /// <summary>What the club has, where it comes from and where it goes.</summary>
    Finances,

    /// <summary>Ways out of debt.</summary>
    RaiseFinance,

    /// <summary>What a season ticket costs; the mail has asked for it.</summary>
    TicketPrices,

    /// <summary>The job market; the mail says which jobs the agent looked for.</summary>
    Jobs,

    /// <summary>The user asks another club for its price.</summary>
    PlayerBid,

    /// <summary>A bidder and the user haggle over one of his players; the mail has the offer.</summary>
    BidTalks,

    /// <summary>The mail has the offer.</summary>
    SponsorCall,

    /// <summary>Who would borrow the user's players.</summary>
    LoanOffers,

    /// <summary>What the user wants for one of his players.</summary>
    AskingPrice,

    /// <summary>On what terms another club would lend a player.</summary>
    LoanTalks,

    /// <summary>How the user's players get on where they are on loan.</summary>
    LoanWatch,

    /// <summary>The month's or the week's, as the mail says.</summary>
    Awards,

    /// <summary>The mail says whose.</summary>
    NationalSquad,

    /// <summary>Who of the first team plays with the under-23s.</summary>
    U23Squad,

    /// <summary>Today's match of the under-23s.</summary>
    U23Match,

    /// <summary>The manager is told how to play.</summary>
    ForceTactics,

    /// <summary>The ground, and what can be built there.</summary>
    Stadium,

    Editor,

    /// <summary>What the board expects, and how far it trusts.</summary>
    Board,

    /// <summary>How much goes into fees and how much into wages.</summary>
    Budgets,

    /// <summary>Rich friends, fans and companies with money for the club.</summary>
    Investors,

    /// <summary>What a match day brings, and who could be won as a fan.</summary>
    Commerce,

    /// <summary>The agents who would work for the user.</summary>
    Agents,

    /// <summary>Hints for newcomers.</summary>
    Hints,

    /// <summary>What the squad works on, week by week.</summary>
    TrainingSchedule,

    /// <summary>The sessions of this week's days.</summary>
    TrainingPlanner,

    /// <summary>The diary of this month; with a value of 1 the next one, to be planned.</summary>
    Diary,

    /// <summary>What a scout is sent to look for.</summary>
    ScoutSearch,

    /// <summary>Where the scouts are.</summary>
    Scouting,

    /// <summary>The players whom the scouts have found.</summary>
    Targets,

    /// <summary>
    /// The user has paid to be listened to. The value is the post that somebody is wanted for, or <see cref="StaffType.Max"/>.
    /// </summary>
    Approach,

    /// <summary>His club has agreed a fee, or he has none. For one of the staff the value is the post.</summary>
    ContractTalks,

    /// <summary>With a value of 1 it is about another post.</summary>
    Renewal,

    /// <summary>The value is what he may decide himself, a <see cref="PVXUser.ManagerControl"/>.</summary>
    ManagersTerms,

    /// <summary>This career ends and another begins; with a value of 1 the user keeps his reputation.</summary>
    NewCareer,

    /// <summary>Every line of the season's books.</summary>
    Ledger,

    /// <summary>Who pays to be seen at the club.</summary>
    Sponsors,

    TransferMarket,

    /// <summary>What coins can do for the club today.</summary>
    Boosts,

    Settings,
}

/// <summary>The way to a room, and about whom or what.</summary>
public readonly record struct Way(Destination To, Player? Player = null, Staff? Staff = null, Club? Club = null, int Value = 0,
    Mail? Mail = null)
{
    /// <summary>Whoever picks the side wants to know about the next opponent, and a scout has watched him.</summary>
    public static Way ToMatch(Fixture match) => DataManager.CurrentUser is { InBoardroom: false } && MyClub is { } club
        && match._fixtureType != FixtureType.Friendly && FixtureManager.GetNextFixtureForClub(club) == match
        ? new(Destination.SquadReport, Club: match.GetOpponentOf(club))
        : new(Destination.Fixtures);
}
