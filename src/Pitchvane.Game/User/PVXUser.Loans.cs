namespace Pitchvane.Game;

/// <summary>The user's players at other clubs, and the clubs that would like one.</summary>
public sealed partial class PVXUser
{
    public void LoanOutPlayer(Player? player)
    {
        if (player is null || loanedPlayerData.Exists(x => x.playerID == player._pID)) return;
        loanedPlayerData.Add(new LoanedPlayerData { playerID = player._pID });
    }

    public void RecallLoanedPlayer(Player? player)
    {
        if (player is not null && loanedPlayerData.Find(x => x.playerID == player._pID) is { } data) loanedPlayerData.Remove(data);
    }

    public void AddLoanedPlayerMatchData(Player player,
        int minssPlayed, int goalsScored, int assistsMade, bool wasStartPlayer, float matchRating) =>
        loanedPlayerData.Find(x => x.playerID == player._pID)?.matchStats.Add(new LoanedPlayerMatchStats
        {
            minutesPlayed = minssPlayed,
            goals = goalsScored,
            assists = assistsMade,
            startPlayer = wasStartPlayer,
            rating = matchRating,
        });

    public void ClearLoanPlayerData() => loanedPlayerData.Clear();

    /// <summary>A club asks only once for a player while its offer stands.</summary>
    public void AddLoanOffer(Player? loanee, Club? offerClub, int expireMonth, int baseWage, int increments, int maxOffer)
    {
        if (loanee is null || offerClub is null || FindLoanOffer(loanee, offerClub) is not null) return;
        loanOffers.RemoveAll(x => x.playerID == loanee._pID && !x.IsOpen);
        loanOffers.Add(new LoanOffer
        {
            playerID = loanee._pID,
            clubID = offerClub._clubID,
            daysRemaining = LoanOffer.DaysToAnswer,
            expiryMonth = expireMonth,
            baseWage = baseWage,
            increments = increments,
            maxOffer = maxOffer,
        });
    }

    public void AdvanceLoanOffers(int numDays)
    {
        foreach (var offer in loanOffers) offer.daysRemaining -= numDays;
        ClearLoanOffers(x => x.IsForgotten);
    }

    /// <summary>Somebody was told no, or nothing: for a while no other club asks for him of its own accord.</summary>
    public bool HasRefusedToLend(Player player) => loanOffers.Exists(x => x.playerID == player._pID && !x.IsOpen);

    public void RefuseLoanOffers() => RefuseLoanOffers(_ => true);

    public void RemoveLoanOffer(Player? loanee, Club? offerClub)
    {
        if (loanee is not null && offerClub is not null && FindLoanOffer(loanee, offerClub) is { } offer) RefuseLoanOffers(x => x == offer);
    }

    public int GetNumLoanOffersForPlayer(Player? player) => loanOffers.Count(x => x.playerID == player?._pID && x.IsOpen);

    public void ClearLoanOffers() => ClearLoanOffers(_ => true);

    public void ClearLoanOffersForPlayer(Player? player)
    {
        if (player is not null) ClearLoanOffers(x => x.playerID == player._pID);
    }

    private void ClearLoanOffers(Predicate<LoanOffer> gone)
    {
        loanOffers.RemoveAll(gone);
        ClearLetterAboutLoans();
    }

    private void RefuseLoanOffers(Predicate<LoanOffer> refused)
    {
        foreach (var offer in loanOffers.FindAll(x => x.IsOpen && refused(x))) offer.daysRemaining = 0;
        ClearLetterAboutLoans();
    }

    /// <summary>With the last offer goes the letter that asks about them.</summary>
    private void ClearLetterAboutLoans()
    {
        if (!loanOffers.Exists(x => x.IsOpen)) MailManager.ClearMailOfType(Mail.MailType.LoanOffers);
    }

    private LoanOffer? FindLoanOffer(Player player, Club club) =>
        loanOffers.Find(x => x.playerID == player._pID && x.clubID == club._clubID && x.IsOpen);
}
