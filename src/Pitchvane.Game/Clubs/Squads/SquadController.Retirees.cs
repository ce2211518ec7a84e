namespace Pitchvane.Game;

/// <summary>Who ends his career, and with whom.</summary>
public partial class SquadController
{
    public void RetirePlayers()
    {
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
            if (IsIDOutlier(_allPlayers[i])) RetireNow(_allPlayers[i]);
    }

    /// <summary>Older players decide whether this contract is their last.</summary>
    public void DetermineRetirees()
    {
        for (var i = _allPlayers.Count - 1; i >= 0; i--)
        {
            var player = _allPlayers[i];
            if (player.IsOnLoan() || player._retiring) continue;
            var yearsOver = player.GetAge() - 32;
            var chance = yearsOver * (player._position == PlayingPosition.GK ? 10 : 18);
            if (IsIDOutlier(player) || (yearsOver > 0 && Rng.Next(0, 100) < chance)) player.SetRetiring(true);
        }
        if (!IsOurs) return;
        foreach (var player in _allPlayers)
            if (player._retiring && player.GetRemainingContractMonths() <= 12 && player.GetRemainingContractDays() > 30)
                MailFromAgent(Mail.MailType.PersonRetiring, player, Mail.WantsAttention);
    }

    public void SeeIfAnyPlayersWantToSignForLife()
    {
        var clubRating = _parentClub.GetClubRating();
        foreach (var player in _allPlayers)
            if (player.GetAge() is >= 27 and <= 30 && player.GetRoundedOverallRating() > clubRating && !player.GetWontRenewContract()
                && player.GetRemainingContractMonths() is >= 2 and <= 24 && player.GetTimeInJob() > 90 && Rng.Next(0, 100) > 50)
                MailFromAgent(Mail.MailType.PlayerWantsToEndCareerWithClub, player, Mail.WantsAttention,
                    new(ContractRules.GetLastWage(player)));
    }

    private void RetireNow(Player player)
    {
        player.SetRetiring(true);
        ReleasePlayer(player, false, null, 0);
    }
}
