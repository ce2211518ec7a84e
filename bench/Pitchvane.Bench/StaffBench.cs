using System.Diagnostics;

/// <summary>What the staff of 835 clubs and the market for it cost from June to June.</summary>
static class StaffBench
{
    private static readonly StaffType[] posts =
        [StaffType.Manager, StaffType.AssistantManager1, StaffType.HeadCoach, StaffType.AcademyManager];

    public static void Run()
    {
        Rng.Seed(1);
        DateManager.SetDate(new DateTime(2024, 6, 7));
        SquadBench.MakeWorld();
        foreach (var club in DataManager.Clubs) club._squadController.Initialise(club);
        foreach (var club in DataManager.Clubs)
        {
            foreach (var role in posts) AddStaff(role, club._clubID, club.GetClubRating());
            if (club._clubID % 2 == 0) AddStaff(posts[club._clubID / 2 % posts.Length], Club.FREE_AGENT, club.GetClubRating());
        }
        DataManager.OrderManagers();
        Stopwatches.Measure("fill the slots", () => DataManager.Clubs.ForEach(x => x._staffController.Initialise(x)));

        PlayYear();
        var (mean, worst) = PlayYear();
        Console.WriteLine($"{"a day of the staff market, mean",-40}{mean,9:F2} ms");
        Console.WriteLine($"{"its worst day",-40}{worst,9:F2} ms");
    }

    private static (double Mean, double Worst) PlayYear()
    {
        double total = 0, worst = 0;
        for (var day = 1; day <= 365; day++)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            var watch = Stopwatch.StartNew();
            PlayDay(DateManager.gameDate);
            total += watch.Elapsed.TotalMilliseconds;
            worst = Math.Max(worst, watch.Elapsed.TotalMilliseconds);
        }
        return (total / 365, worst);
    }

    private static void PlayDay(DateTime today)
    {
        StaffTransferMarket.DailyUpdate();
        if (today is { Month: 6, Day: 9 })
            DataManager.Clubs.ForEach(x => x._staffController.RenegotiateContractsAndDetermineRetirees(false));
        if (today is { Month: 6, Day: >= 8 })
        {
            for (var pass = 0; pass < 2; pass++)
            {
                StaffTransferMarket.ProcessSearches();
                DataManager.Clubs.ForEach(x => x._staffController.ProcessSearchRequests());
            }
            StaffTransferMarket.ProcessOffers();
        }
        else if (DateManager.dayIndex % 3 == 0)
        {
            StaffTransferMarket.ProcessOffers();
        }
        else
        {
            StaffTransferMarket.ProcessSearches();
        }
        DataManager.Clubs.ForEach(x => x._staffController.ProcessStaffActions(false));
    }

    private static void AddStaff(StaffType role, short clubID, int clubRating)
    {
        var staff = new Staff { _staffID = (short)(DataManager.Staffs.Count + 1) };
        staff.InitialiseAsNewStaffMember("A.Person", Math.Clamp(clubRating + Rng.Next(-4, 5), 49, 95), Country.England, role);
        staff._clubID = clubID;
        staff.SetContract(new DateTime(2021, 7, 1), new DateTime(Rng.Next(2024, 2028), 6, 30));
        staff._wage = (int)staff.GetMinimumWage();
        DataManager.Staffs.Add(staff);
    }
}
