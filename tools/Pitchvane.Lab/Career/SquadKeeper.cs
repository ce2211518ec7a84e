namespace Pitchvane.Lab;

/// <summary>Keeps the user's squad together by the talks that a player has: renewals in spring, free agents where few are left.</summary>
internal static class SquadKeeper
{
    private const int FewestPlayers = 22, LastMonths = 18, MostRounds = 10;

    public static void Keep()
    {
        if (GameController.Instance!._myClub is not { } club) return;
        foreach (var player in club._squadController._allPlayers.ToList())
            if (player.GetRemainingContractMonths() <= LastMonths && ContractInvitation.IsAccepted(player))
                Agree(new PlayerClient(player, club));
        var free = TransferMarket.GetAvailablePlayers(new PlayerFilter { _status = PlayerFilterStatus.Free }) ?? [];
        foreach (var player in free.OrderByDescending(x => x._overall).Take(FewestPlayers))
        {
            if (club._squadController.GetPlayerCount() >= FewestPlayers) return;
            Sign(player, club);
        }
    }

    /// <summary>Somebody who needs to ask nobody, if he and his agent will talk.</summary>
    public static void Sign(Player player, Club club)
    {
        if (PlayerApproach.CanOfferContract(player) && PlayerApproach.IsWelcome(player) && ContractInvitation.IsAccepted(player))
            Agree(new PlayerClient(player, club));
    }

    /// <summary>Offers what is asked, and takes the last word.</summary>
    public static void Agree(ContractClient client)
    {
        var talks = new ContractTalks(client);
        while (talks.IsIntroduction) talks.GoOn();
        for (var round = 0; round < MostRounds && !talks.IsOver; round++)
        {
            for (var wage = -1; talks.IsOpen && talks.OfferedWage < talks.AskedWage && wage != talks.OfferedWage; talks.IncreaseWage())
                wage = talks.OfferedWage;
            for (var term = -1; talks.IsOpen && talks.Term < talks.AskedTerm && term != talks.Term; talks.IncreaseTerm()) term = talks.Term;
            talks.Submit();
        }
        if (!talks.IsOver) talks.Decline();
    }
}
