namespace Pitchvane.Game;

/// <summary>
/// The rooms of the game that an answer can lead to. Which screen serves a room is the interface's business; an answer to
/// a room that has none yet is not offered.
/// </summary>
public enum Destination
{
    Nowhere,
    Player,

    [NotYet("the page of one of the staff")]
    Staff,

    Squad,
    Inbox,
    Home,
    You,
    Leagues,

    /// <summary>The club wants to know more about the user before it employs him; the value is the term on offer.</summary>
    [NotYet("the talk about a job")]
    Interview,

    Fixtures,

    /// <summary>Strengths and gaps of a squad, the user's or an opponent's.</summary>
    [NotYet("what the staff think of a squad")]
    SquadReport,

    [NotYet("everybody who works at the club")]
    StaffRoom,

    [NotYet("the scholars")]
    Academy,

    [NotYet("the ledger of the season")]
    Finances,

    [NotYet("ways out of debt")]
    RaiseFinance,

    [NotYet("what a season ticket costs")]
    TicketPrices,

    [NotYet("the job market; the mail says which jobs the agent looked for")]
    Jobs,

    /// <summary>A bidder and the user haggle over one of his players; the mail has the offer.</summary>
    [NotYet("the talks about a bid for one of the user's players")]
    BidTalks,

    /// <summary>The mail has the offer.</summary>
    [NotYet("a sponsor on the phone, who is asked for more")]
    SponsorCall,

    [NotYet("who would borrow the user's players")]
    LoanOffers,

    /// <summary>The month's or the week's, as the mail says.</summary>
    [NotYet("honours with their winners")]
    Awards,

    /// <summary>The value is the country.</summary>
    [NotYet("a national squad")]
    NationalSquad,

    [NotYet("who of the first team plays with the under-23s")]
    U23Squad,

    [NotYet("today's under-23 match")]
    U23Match,

    [NotYet("the manager is told how to play")]
    ForceTactics,

    /// <summary>This career ends and another begins; with a value of 1 the user keeps his reputation.</summary>
    NewCareer,
}

/// <summary>The way to a room, and about whom or what.</summary>
public readonly record struct Way(Destination To, Player? Player = null, Staff? Staff = null, Club? Club = null, int Value = 0, Mail? Mail = null);
