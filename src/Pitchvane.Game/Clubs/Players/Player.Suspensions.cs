namespace Pitchvane.Game;

public partial class Player
{
    public void SuspendPlayer(int matchCount, bool includesCurrentMatch, int dueToNumYellowCards)
    {
        var matchesMissed = includesCurrentMatch ? matchCount - 1 : matchCount;
        if (matchesMissed > 0 && IsAtOurClub)
        {
            if (includesCurrentMatch) TellAboutBan(Mail.MailType.PlayerSuspended, matchesMissed, 0);
            else TellAboutBan(Mail.MailType.PlayerSuspendedManyYellows, matchesMissed, dueToNumYellowCards);
        }
        _banDuration += (sbyte)matchCount;
    }

    /// <summary>One match served.</summary>
    public void DecrementSuspension()
    {
        if (_banDuration > 0) _banDuration--;
        else Log.Warning("Decrementing suspension of unsuspended player");
    }

    public int GetBanDuration() => _banDuration;

    public bool IsSuspended() => _banDuration > 0;

    public void ForceEndBan() => _banDuration = 0;

    private void TellAboutBan(Mail.MailType kind, int matches, int yellowCards) =>
        MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), 3, 0, Mail.WantsAttention, this,
            carries: new Ban(matches, yellowCards));
}
