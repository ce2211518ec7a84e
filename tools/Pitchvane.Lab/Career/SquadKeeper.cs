namespace Pitchvane.Lab;

/// <summary>Keeps the user's people together by the talks that a player has: renewals, and free agents where few are left.</summary>
internal static class SquadKeeper
{
    public const int FewestPlayers = 22;

    private const int LastMonths = 6, MostRounds = 10;

    /// <summary>Whoever would leave this summer: the staff, then the players, the best first, since money may be short.</summary>
    public static void Keep()
    {
        if (GameController.Instance!._myClub is not { } club) return;
        var buyer = Buyer.Of("fair")!;
        foreach (var member in club._staffController.GetAllStaff().ToList())
            if (member is { IsYourself: false } && Staff.IsReal(member) && IsLeaving(member.GetRemainingContractMonths())
                && ContractInvitation.IsAccepted(member))
                buyer.Haggle(new ContractTalks(new StaffClient(member, member.GetStaffRole(true), club)));
        foreach (var player in club._squadController._allPlayers.OrderByDescending(x => x._overall).ToList())
            if (IsLeaving(player.GetRemainingContractMonths()) && ContractInvitation.IsAccepted(player))
                buyer.Haggle(new ContractTalks(new PlayerClient(player, club)));
        var free = TransferMarket.GetAvailablePlayers(new PlayerFilter { _status = PlayerFilterStatus.Free }) ?? [];
        foreach (var player in free.OrderByDescending(x => x._overall).Take(FewestPlayers))
        {
            if (club._squadController.GetPlayerCount() >= FewestPlayers) return;
            Sign(player, club);
        }
    }

    private static bool IsLeaving(int months) => months <= LastMonths;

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
