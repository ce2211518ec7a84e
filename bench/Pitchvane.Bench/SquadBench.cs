/// <summary>What the squads of the whole world cost: 835 clubs, 23,000 players.</summary>
static class SquadBench
{
    public static void Run()
    {
        Rng.Seed(1);
        DateManager.SetDate(DateManager.GetGameStartDate());
        MakeWorld();
        var squads = DataManager.Clubs.ConvertAll(x => x._squadController);
        Stopwatches.Measure("initialise squads", () =>
        {
            var players = DataManager.Players.ToLookup(x => x._clubID);
            foreach (var club in DataManager.Clubs) club._squadController.Initialise(club, players[club._clubID]);
        });
        Stopwatches.Measure("squad statuses", () => squads.ForEach(x => x.UpdateSquadStatuses(false)));
        Stopwatches.Measure("squad statuses and numbers", () => squads.ForEach(x => x.UpdateSquadStatuses(true)));
        Stopwatches.Measure("month end: growth", () => DataManager.Players.ForEach(x => x.ApplyGrowth()));
        Stopwatches.Measure("month end: loans and ratings", () => DataManager.Clubs.ForEach(x =>
        {
            x._squadController.RetrieveLoans(false);
            x.UpdateClubRating();
        }));
        Stopwatches.Measure("valuations", () => DataManager.Players.ForEach(x => x.GetGenericPlayerValuation()));
        Stopwatches.Measure("renewals", () => squads.ForEach(x => x.RenegotiateContracts()));
        Stopwatches.Measure("nine selection ratings a player", () => DataManager.Players.ForEach(x =>
        {
            for (var row = 6; row < 24; row += 2)
                x.GetSelectionRating(new PitchCoord(10, row), SquadController.SelectionPreference.Default);
        }));
        byte[] file = [];
        Stopwatches.Measure("write all players", () =>
        {
            var pass = new RecordPass(1 << 22);
            DataManager.Players.ForEach(x => x.PassFields(pass));
            file = pass.Bytes.ToArray();
        });
        Stopwatches.Measure("read all players", () =>
        {
            for (var pass = new RecordPass(file); pass.Left > 0;) new Player().PassFields(pass);
        });
    }

    public static void MakeWorld()
    {
        DataManager.Clubs.Clear();
        DataManager.Players.Clear();
        for (short id = 1; id <= 835; id++)
        {
            var club = new Club { _clubID = id, _clubName = $"Club {id}", _countryID = Country.England, _tier = 1, _fanbase = 300_000 };
            club._staffController._parentClub = club;
            club._financeController.Initialise(club);
            club._financeController._financialHealth = 3;
            club._financeController._wageBudget = 20_000_000;
            DataManager.Clubs.Add(club);
            var level = Rng.Next(55, 85);
            for (var i = 0; i < 27; i++)
            {
                var player = new Player { _pID = (short)DataManager.Players.Count, _dominantFoot = (Side)Rng.Next(0, 4) };
                var position = i < 3 ? PlayingPosition.GK : (PlayingPosition)Rng.Next(1, 14);
                player.GenerateAsNewPlayer(level + Rng.Next(-4, 5), position, Country.England, Rng.Next(17, 34), false);
                player._clubID = id;
                player._contractEnd = (short)Rng.Next(2024, 2028);
                DataManager.Players.Add(player);
            }
        }
    }
}
