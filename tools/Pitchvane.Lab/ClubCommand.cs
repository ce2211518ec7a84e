namespace Pitchvane.Lab;

/// <summary>Prints a club as somebody who knows football would want to read it.</summary>
public static class ClubCommand
{
    public static int Run(Arguments arguments)
    {
        NewWorld.Open(arguments.GetInt("cast", 1));
        var name = string.Join(' ', arguments.Words);
        var club = DataManager.Clubs.Find(x => x._clubName.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? DataManager.Clubs.Find(x => x._clubName.Contains(name, StringComparison.OrdinalIgnoreCase));
        if (club is null)
        {
            Console.Error.WriteLine($"No club is called {name}");
            return 2;
        }
        club._squadController.UpdateSquadStatuses(true);
        PrintClub(club);
        PrintPlayers(club);
        PrintStaff(club);
        return 0;
    }

    private static void PrintClub(Club club)
    {
        var money = club._financeController;
        Console.WriteLine($"{club._clubName}, {Utils.GetCountryString(club._countryID)}, division {club._tier}, "
            + $"expected to finish {club._expectedRank}.");
        Console.WriteLine($"Rated {club.GetClubRating()}, staff {club.GetStaffRating()}; {club._fanbase:N0} fans.");
        if (club.GetStaffMember(StaffType.Manager) is { } manager)
            Console.WriteLine($"{Utils.GetPlayingStyleString(club._playingStyle)} football; "
                + $"the manager plays {Utils.GetFormationString(manager._preferredFormation)}.");
        Console.WriteLine($"{club.GetGroundName()}, {club.GetCapacity(false):N0} seats; facilities {club._facilitiesLevel}, "
            + $"training ground {club._trainingLevel}, academy {club._youthLevel}, fitness {club._fitnessLevel}, "
            + $"medical {club._medicalLevel}.");
        Console.WriteLine($"{Money(money._balance)} in the bank ({money.GetFinancialHealthString()}); for transfers "
            + $"{Money(money.GetRemainingTransferBudget(false))}; "
            + $"wages {Money(money.GetTotalWageBill(true))} of {Money(money.GetWeeklyWageBudget())} a week.");
        Console.WriteLine();
    }

    private static void PrintPlayers(Club club)
    {
        club._squadController.UpdateSquadStatuses(setSquadNumbers: true);
        Console.WriteLine("  No  Pos  Name                    Age  Nation            Now  Can         Value      Wage  Until  Status");
        foreach (var player in club._squadController._allPlayers.OrderBy(x => x._position).ThenByDescending(x => x._overall))
            Console.WriteLine($"  {player._shirtNumber,2}  {player._position,-3}  {player._playerName,-22}  {player.GetAge(),3}  "
                + $"{Utils.GetCountryString(player._countryID),-16}  {player._overall,3:F0}  {player.GetPotential(),3:F0}  "
                + $"{Money(player.GetGenericPlayerValuation()),12}  {Money(player._wage),8}  "
                + $"{player._contractEnd,5}  {player._squadStatus}");
        Console.WriteLine();
    }

    private static void PrintStaff(Club club)
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
            if (club._staffController.GetStaffMember(role) is { IsCaretaker: false, IsYourself: false } member)
                Console.WriteLine($"  {Utils.GetRoleString(role),-20}  {member._name,-22}  {member.GetAge(),3}  "
                    + $"{Utils.GetCountryString(member._countryID),-16}  {member.GetRating(),3:F0}  {Money(member._wage),8}");
    }

    private static string Money(long amount) => Utils.GetFormattedCurrency(amount);
}
