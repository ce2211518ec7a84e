using System.Diagnostics;

/// <summary>Both transfer windows of a year in the packaged world.</summary>
static class MarketBench
{
    public static void Run()
    {
        Rng.Seed(1);
        DataManager.OpenDataSet(1);
        DataManager.CurrentUser = new PVXUser();
        var game = new GameController();
        PlayWindow(game, new DateTime(2023, 6, 30), false);
        PlayWindow(game, new DateTime(2023, 12, 31), true);
        PlayWindow(game, new DateTime(2024, 6, 30), true);
    }

    private static void PlayWindow(GameController game, DateTime eve, bool print)
    {
        List<double> plans = [], searches = [], deals = [];
        DateManager.SetDate(eve);
        var opening = Time(() => LongWork.Finish(game.OpenTransferWindow(eve.AddDays(1))));
        while (true)
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            if (TransferMarket.GetDaysLeftOfTransferWindow() == 0) break;
            for (var steps = DateManager.gameDate.Day <= 7 ? 3 : 1; steps > 0; steps--)
                (TransferMarket.s_searchDay switch { 0 => plans, 1 => searches, _ => deals })
                    .Add(Time(TransferMarket.TransferWindowUpdate));
        }
        var closing = Time(() => LongWork.Finish(game.CloseTransferWindow()));
        if (!print) return;
        Console.WriteLine($"window of {eve.AddDays(1):MMMM yyyy}: opening {opening:F1} ms, closing {closing:F1} ms");
        Print("squad plans", plans);
        Print("search pass", searches);
        Print("offers", deals);
    }

    private static double Time(Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalMilliseconds;
    }

    private static void Print(string what, List<double> times) =>
        Console.WriteLine($"  {what,-20}{times.Average(),8:F1} ms on average, {times.Max(),8:F1} ms at worst");
}
