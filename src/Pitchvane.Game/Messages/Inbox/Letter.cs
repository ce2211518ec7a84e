namespace Pitchvane.Game;

/// <summary>A mail as it is read: its words, what lies beside them, and the answers it wants.</summary>
public sealed partial record Letter(Mail Mail, string Header, string Text, Letter.Enclosure Beside = Letter.Enclosure.Nothing)
{
    /// <summary>What a mail shows beside its words.</summary>
    public enum Enclosure
    {
        Nothing, Player, Staff, Comparison, Sponsor, StaffList, PlayerList, PlayerAndClub, SoldPlayer, EndingContracts, LoanBids,
    }

    public int Sponsor { get; init; } = -1;

    /// <summary>From left to right, two at the most; a single one stands on the right.</summary>
    public IReadOnlyList<Answer> Answers { get; init; } = [];

    /// <summary>For the lists, who is on them.</summary>
    public IReadOnlyList<Player> Players { get; init; } = [];

    public IReadOnlyList<Staff> Applicants { get; init; } = [];

    /// <summary>What somebody bids for one of the user's players; 0 for letters about anything else.</summary>
    public int Bid { get; init; }

    /// <summary>What the club's purse gains and loses if the user says yes.</summary>
    public PurseChange Change { get; init; }
}
