namespace Pitchvane.Game;

/// <summary>The league's television money, shared out by the final table.</summary>
public sealed partial class Club
{
    /// <summary>The champion gets all of the pot, the last club of twenty a twentieth.</summary>
    public int GetTVRewardMoney(int forRank)
    {
        if (_currentLeague is not { } league) return 0;
        var teams = league.GetTeamCount();
        return (int)((teams + 1 - forRank) * _financeController._tvMoney / teams);
    }

    /// <summary>Before the season; a club that no league wants costs the user his job.</summary>
    public void SendTVMoneyEmail()
    {
        if (_currentLeague is not { } league)
        {
            GameController.Instance?.LeaveClubWithoutLeague();
            return;
        }
        MailManager.AddMail(Mail.MailType.TVMoney, MailManager.GetFromMyClubAddress(), 3, 0, Mail.Done,
            carries: new TVShares(GetTVRewardMoney(1), GetTVRewardMoney(league.GetTeamCount())));
    }

    /// <summary>A club below the leagues gets a league's usual share.</summary>
    public int GetFinalTvMoney(int place) => _currentLeague is null ? (int)_financeController._tvMoney : GetTVRewardMoney(place);

    public void AwardFinalTvMoney()
    {
        var amount = GetFinalTvMoney(_leagueRank);
        _financeController.AwardTvMoney(amount);
        if (_currentLeague is not null && IsMyClub)
            MailManager.AddMail(Mail.MailType.TVMoneyAwarded, MailManager.GetFromMyClubAddress(), 3, 0, Mail.WantsAttention, club: this,
                carries: new TVPrize(amount, _leagueRank));
    }
}
