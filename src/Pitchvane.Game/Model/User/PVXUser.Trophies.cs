namespace Pitchvane.Game;

public sealed partial class PVXUser
{
    /// <summary>Who holds the domestic cups when a career begins.</summary>
    private static readonly (string Cup, int Club)[] firstHolders =
    [
        ("E_1C", 36), ("F_1C", 8), ("I_1C", 14), ("G_1C", 781), ("S_1C", 45), ("B_1C", 201), ("A_1C", 169), ("M_1C", 293),
        ("U_1C", 810), ("SC1C", 52), ("P_1C", 64), ("R_1C", 172), ("T_1C", 455), ("N_1C", 47), ("W_1C", 960),
    ];

    /// <summary>The club that holds a domestic cup; -1 for none.</summary>
    public int GetDomCupWinner(string cupID)
    {
        if (domCupWinners.Count == 0) SetInitialDomCupWinners();
        return domCupWinners.GetValueOrDefault(cupID, -1);
    }

    public void SetDomCupWinner(string comp, int clubID) => domCupWinners[comp] = clubID;

    public void SetInitialDomCupWinners()
    {
        foreach (var (cup, club) in firstHolders) domCupWinners[cup] = club;
    }

    [NotYet("records, achievements and rewards of a title")]
    public void IncreaseLeagueTitles(string leagueID, int year) => trophiesWon.Add(new(leagueID, year));

    [NotYet("records, achievements and rewards of a cup")]
    public void IncreaseCupWins(string cupID, int year) => trophiesWon.Add(new(cupID, year));

    public void IncreaseWinnersCupWins(string cupID, int year) => IncreaseCupWins(cupID, year);
}
