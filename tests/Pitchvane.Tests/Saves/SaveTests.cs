namespace Pitchvane.Tests.Saves;

/// <summary>Whatever happens to a save, a career is never lost, nor half of one mixed with half of another.</summary>
public sealed class SaveTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea", PVXUser.UserRole.Manager);
    private readonly RandomSource chance = new(3);

    public void Dispose() => world.Dispose();

    /// <summary>A save keeps no more of a contract than its year.</summary>
    [Fact]
    public void Who_signs_or_is_new_is_as_he_would_be_after_a_load()
    {
        world.PlayUntil(new DateTime(2023, 9, 2));
        Assert.All(DataManager.Players.Where(x => x._currentClub is not null),
            x => Assert.Equal((6, 30), (x._contractEndDate.Month, x._contractEndDate.Day)));
        Assert.All(DataManager.Staffs.Where(x => x._currentClub is not null),
            x => Assert.Equal((6, 30), (x._contractEndDate.Month, x._contractEndDate.Day)));
        var newcomer = new Staff();
        newcomer.InitialiseAsNewStaffMember("A.Lee", 60, Country.England, StaffType.Manager);
        Assert.InRange(newcomer._selection, 1, 4);
    }

    [Fact]
    public void A_career_comes_back_as_it_was()
    {
        world.PlayUntil(new DateTime(2023, 7, 2));
        RewardsList.HardReset();
        DataManager.SaveGame();
        var before = Keep();
        world.Reload();
        DataManager.SaveGame();
        foreach (var (name, bytes) in Keep())
            if (name is not (DataManager.staffBinary or "Seal.txt"))
                Assert.True(bytes.AsSpan().SequenceEqual(before[name]), name + " has changed");
        var seal = ReadSave();
        world.Reload();
        DataManager.SaveGame();
        Assert.Equal(seal, ReadSave());
    }

    [Fact]
    public void Rewards_that_nobody_took_are_paid_when_the_career_goes_on()
    {
        RewardsList.HardReset();
        foreach (var type in new[] { Reward.RewardType.WinLeague, Reward.RewardType.Trophy, Reward.RewardType.Daily })
            RewardsList.NewReward(type, 1);
        var coins = DataManager.CurrentUser!._coins;
        RewardsList.Offer();
        DataManager.SaveGame();
        foreach (var _ in Enumerable.Range(0, 2))
        {
            world.Reload();
            Assert.Equal((coins + 1_400, false), (DataManager.CurrentUser!._coins, RewardsList.IsPendingReward()));
        }
        DataManager.SaveGame();
        world.Reload();
        Assert.Equal(coins + 1_400, DataManager.CurrentUser!._coins);
    }

    [Fact]
    public void Whoever_has_paid_to_approach_somebody_may_do_so_after_a_load_too()
    {
        DataManager.CurrentUser!.AddPaidToApproachPlayerStaff(1234);
        DataManager.SaveGame();
        world.Reload();
        Assert.True(DataManager.CurrentUser!.HasPaidToApproachPlayerStaff(1234));
    }

    /// <summary>Nobody knows any more of what was said, so nobody waits for an answer to it.</summary>
    [Fact]
    public void Whoever_closes_the_game_while_he_talks_about_a_contract_can_make_his_offer_again()
    {
        world.PlayUntil(new DateTime(2023, 8, 2));
        var player = DataManager.Players.First(x => x.IsFreeAgent);
        var member = DataManager.Staffs.First(x => x.IsFreeAgent);
        var bidder = world.Game._myClub!;
        new PlayerClient(player, bidder).NoteFirstOffer(FreeAgentBidResponse.ImproveWageOffer);
        new StaffClient(member, StaffType.HeadCoach, bidder).NoteFirstOffer(FreeAgentBidResponse.ImproveWageOffer);
        var waiting = DataManager.Players.Last(x => x.IsFreeAgent);
        var client = new PlayerClient(waiting, bidder);
        client.NoteFirstOffer(FreeAgentBidResponse.ConsideringOffer);
        client.FileOffer(500, term: 2, signingOnFee: 0);
        DataManager.SaveGame();
        world.Reload();
        Assert.False(TransferMarket.IsPlayerBidOpen(DataManager.GetPlayer(player._pID)!, out _));
        Assert.False(StaffTransferMarket.IsPlayerBidOpen(DataManager.GetStaff(member._staffID)!, out _));
        Assert.True(TransferMarket.IsPlayerBidOpen(DataManager.GetPlayer(waiting._pID)!, out _));
    }

    /// <summary>He decides in the next year.</summary>
    [Fact]
    public void Whoever_thinks_an_offer_over_signs_for_what_he_was_offered()
    {
        DateManager.SetDate(new DateTime(2023, 12, 30));
        var id = DataManager.Players.First(x => x.IsFreeAgent)._pID;
        new PlayerClient(DataManager.GetPlayer(id)!, world.Game._myClub!).FileOffer(900_000, term: 5, signingOnFee: 7_000);
        DataManager.SaveGame();
        world.Reload();
        DateManager.SetDate(new DateTime(2024, 1, 2));
        var money = world.Game._myClub!._financeController;
        var paid = money._twTransferCosts;
        LongWork.Finish(TransferMarket.ProcessOffers(false));
        var player = DataManager.GetPlayer(id)!;
        Assert.Equal((world.Game._myClub, 900_000, new DateTime(2028, 6, 30), 7_000),
            (player._currentClub, player._wage, player._contractEndDate, money._twTransferCosts - paid));
    }

    [Fact]
    public void What_no_record_has_room_for_is_there_after_a_load_too()
    {
        var (scorer, member, user) = (DataManager.Players[5]._pID, DataManager.Staffs[5]._staffID, DataManager.CurrentUser!);
        DataManager.GetPlayer(scorer)!._lastMatchStats = new() { _goals = 3, _redCards = 1 };
        DataManager.GetStaff(member)!._moraleChange = -2;
        (user.GetYourselfAsManager().morale, world.Game._myClub!.GetStaffMember(StaffType.AcademyManager)!.morale) = (33, 44);
        (user.playerSales, user._currentClubRecords!.transfersInValue) = (6_000_000_000, 5_000_000_000);
        DataManager.SaveGame();
        world.Reload();
        user = DataManager.CurrentUser!;
        Assert.Equal((6_000_000_000, 5_000_000_000), (user.playerSales, CareerRecords.GetTotal(user).transfersInValue));
        var match = DataManager.GetPlayer(scorer)!._lastMatchStats!;
        Assert.Equal((3, 1, -2f), (match._goals, match._redCards, DataManager.GetStaff(member)!._moraleChange));
        Assert.Equal((33, 44), (user.GetYourselfAsManager().morale, world.Game._myClub!.GetStaffMember(StaffType.AcademyManager)!.morale));
    }

    /// <summary>He is no saved person, but has agreed to it.</summary>
    [Fact]
    public void Whoever_looks_after_the_team_plays_after_a_load_as_he_was_asked_to()
    {
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Director;
        world.Game._myClub!._staffController.RemoveYouAsManager();
        var caretaker = world.Game._myClub!.GetStaffMember(StaffType.Manager)!;
        var (style, formation) = ((sbyte)(caretaker._preferredPlaystyle % 4 + 1), caretaker._preferredFormation ^ (FormationID)1);
        (caretaker._preferredPlaystyle, caretaker._preferredFormation) = (style, formation);
        caretaker._exploitTactic = ExploitTactic.LeftSide;
        DataManager.SaveGame();
        world.Reload();
        caretaker = world.Game._myClub!.GetStaffMember(StaffType.Manager)!;
        Assert.Equal((true, style, formation, ExploitTactic.LeftSide),
            (caretaker.IsCaretaker, caretaker._preferredPlaystyle, caretaker._preferredFormation, caretaker._exploitTactic));
    }

    /// <summary>Whoever closes the game on the evening of his title celebrates it when he comes back.</summary>
    [Fact]
    public void A_title_is_celebrated_after_a_load_too()
    {
        RewardsList.HardReset();
        var final = FixtureManager.AllFixtures.First(x => x._fixtureType == FixtureType.League && x.Involves(world.Game._myClub));
        final._played = true;
        RewardsList.NewReward(Reward.RewardType.WinLeague, 0, final._compID, 0);
        RewardsList.NewReward(Reward.RewardType.Promotion, 0);
        var coins = DataManager.CurrentUser!._coins;
        DataManager.SaveGame();
        world.Reload();
        Assert.Equal(coins, DataManager.CurrentUser!._coins);
        Assert.Equal([Reward.RewardType.Promotion, Reward.RewardType.WinLeague], RewardsList.Unpaid);
        RewardsList.Offer();
        RewardsList.Claim();
        Assert.Equal((Reward.RewardType.WinLeague, final._compID),
            (RewardsList.GetNextEntry()!.rewardtype, RewardsList.GetNextEntry()!.extraRewardInfoString));
    }

    /// <summary>Neither killing the game nor a look into the other slot changes that.</summary>
    [Fact]
    public void A_match_run_away_from_is_lost_once_and_again_until_a_save_knows_of_it()
    {
        DataManager.SaveGame();
        ForcedLoss.Threaten();
        foreach (var isSaved in (bool[])[false, true])
        {
            DataManager.currentSaveSlot = 2;
            Assert.False(ForcedLoss.IsDue);
            world.Reload();
            Assert.True(ForcedLoss.IsDue);
            var match = FixtureManager.AllFixtures.First(x => x._fixtureType == FixtureType.League && x.Involves(world.Game._myClub));
            LongWork.Finish(world.Game.ProcessMatches(match._matchDate));
            Assert.Equal((true, false), (match._played, ForcedLoss.IsDue));
            if (isSaved) DataManager.SaveGame();
            Settings.Reload();
        }
        world.Reload();
        Assert.False(ForcedLoss.IsDue);
    }

    [Fact]
    public void A_damaged_save_gives_way_to_the_one_before_it()
    {
        DataManager.SaveGame();
        var (earlier, date) = (Keep(), DateManager.gameDate);
        world.PlayUntil(date.AddDays(2));
        DataManager.SaveGame();
        var later = Keep();
        Func<byte[], byte[]?>[] damages = [_ => null, _ => [], x => x[..chance.Next(0, x.Length)], Scramble];
        foreach (var name in later.Keys)
        {
            Restore(earlier, later);
            Damage(name, damages[name == "Seal.txt" ? 1 : chance.Next(0, damages.Length)]);
            Assert.Equal((name, DataManager.LoadResult.EarlierSave), (name, CareerWorld.Load()));
            Assert.Equal(date, DateManager.gameDate);
        }
        DataManager.OpenCareer();
        Settings.Reload();
        Assert.Equal($"{date:M/d/yyyy}", Settings.GetString(DataManager.localSaveGameDatePref));
        Assert.Equal((DataManager.LoadResult.Career, date), (CareerWorld.Load(), DateManager.gameDate));
    }

    /// <summary>What was cut or scrambled is never taken for whole; a seal is not the career.</summary>
    [Theory]
    [InlineData(PVXUser.userBinary, DataManager.LoadResult.Failed), InlineData("Seal.txt", DataManager.LoadResult.UnsealedSave)]
    public void Two_damaged_saves_are_lost_only_if_more_than_their_seals_is(string name, DataManager.LoadResult result)
    {
        for (var i = 0; i < 2; i++)
        {
            DataManager.SaveGame();
            Damage(name, Scramble);
        }
        Assert.Equal((result, result != DataManager.LoadResult.Failed), (CareerWorld.Load(), DataManager.Clubs.Count > 0));
    }

    /// <summary>On a stick it keeps them beside the files, and earlier games sealed them: any tidying seemed to damage the save.</summary>
    [Fact]
    public void Notes_of_a_Mac_are_no_part_of_a_save()
    {
        DataManager.SaveGame();
        var seal = ReadSave();
        Files.WriteText(DataManager.GlobalFilePath + "Seal.txt", "{\"._Version.txt\": \"\"," + seal[1..(seal.LastIndexOf('}') + 1)]);
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
    }

    /// <summary>Going on from the older save would soon cost the player the newer one.</summary>
    [Fact]
    public void What_a_newer_game_has_saved_is_left_to_it()
    {
        for (var i = 0; i < 2; i++) DataManager.SaveGame();
        Files.WriteText(DataManager.GlobalFilePath + "Version.txt", $"{DataManager.SAVE_VERSION + 1}");
        Files.DeleteFile(DataManager.GlobalFilePath + "Seal.txt");
        Assert.Equal(DataManager.LoadResult.NewerSave, CareerWorld.Load());
    }

    /// <summary>He could never play it, nor go on without it.</summary>
    [Fact]
    public void A_match_of_no_competition_is_damage()
    {
        DataManager.SaveGame();
        FixtureManager.AllFixtures[7]._compID = "ZZ1";
        DataManager.SaveGame();
        Assert.Equal(DataManager.LoadResult.EarlierSave, CareerWorld.Load());
    }

    [Theory, InlineData("fixtures"), InlineData("a league's fixtures"), InlineData("ids"), InlineData("staff")]
    public void What_could_not_be_loaded_never_replaces_a_good_save(string missing)
    {
        DataManager.SaveGame();
        var before = ReadSave();
        if (missing == "fixtures") FixtureManager.HardReset();
        else if (missing == "ids") FixtureManager.AllFixtures[7]._gameID = FixtureManager.AllFixtures[8]._gameID;
        else if (missing == "staff") DataManager.Staffs.Clear();
        else foreach (var fixture in FixtureManager.GetAllFixturesForCompetition("SC2")) FixtureManager.RemoveFixture(fixture);
        Assert.Throws<IOException>(DataManager.SaveGame);
        Assert.Equal(before, ReadSave());
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
    }

    /// <summary>A file in the place of a folder is what a disk that refuses looks like.</summary>
    [Fact]
    public void A_save_that_fails_says_so_and_spoils_nothing()
    {
        DataManager.SaveGame();
        var before = ReadSave();
        Files.WriteText(Files.DataFolder + "/draft", "");
        Assert.Throws<IOException>(DataManager.SaveGame);
        Assert.Equal(before, ReadSave());
        Assert.Equal(DataManager.LoadResult.Career, CareerWorld.Load());
    }

    /// <summary>What the user is told of the save before, when one has failed.</summary>
    [Fact]
    public void A_save_before_is_called_good_only_while_there_is_one()
    {
        Assert.Equal("UI_NothingSaved", DataManager.FailedSave.Key);
        DataManager.SaveGame();
        Assert.Equal("UI_SaveFailed", DataManager.FailedSave.Key);
        DataManager.SaveGame();
        Damage(PVXUser.userBinary, Scramble);
        Assert.Equal("UI_SaveFailed", DataManager.FailedSave.Key); // there is one more
        Files.DeleteFolder(Files.DataFolder + "/1_2");
        Assert.Equal("UI_NothingSaved", DataManager.FailedSave.Key);
    }

    [Fact]
    public void A_new_career_takes_the_place_of_the_old_one_when_it_is_saved_and_not_before()
    {
        for (var i = 0; i < 2; i++) DataManager.SaveGame();
        (DataManager.CurrentUser!._coins, DataManager.CurrentUser.managerReputation) = (12_000, 80);
        DataManager.Restart(backUpRep: true, saveSlot: 1);
        Assert.Equal((12_000, 76), (UserCreation.StartingCoins, UserCreation.StartingReputation(asDirector: false)));
        BeginAnew();
        Assert.Equal((DataManager.LoadResult.Career, "Sam"), (CareerWorld.Load(), DataManager.CurrentUser!._firstName));

        ForcedLoss.Threaten();
        BeginAnew();
        DataManager.SaveGame();
        Assert.Equal((DataManager.LoadResult.Career, "Ann"), (CareerWorld.Load(), DataManager.CurrentUser!._firstName));
        Assert.False(ForcedLoss.IsDue);
        Damage(PVXUser.userBinary, x => x[..10]);
        Assert.Equal(DataManager.LoadResult.Failed, CareerWorld.Load());
    }

    private static void BeginAnew()
    {
        LongWork.Finish(DataManager.LoadNewGame(1));
        UserCreation.CreateUser("Ann", "Lee", Country.England, "English");
    }

    private static string ReadSave() => Files.ReadText(DataManager.GlobalFilePath + "Seal.txt");

    private static Dictionary<string, byte[]> Keep() =>
        Files.FilesIn(DataManager.GlobalFilePath).ToDictionary(x => Path.GetFileName(x), Files.ReadBytes);

    /// <summary>The later save lies in the first folder: the very first one went into the second.</summary>
    private static void Restore(Dictionary<string, byte[]> earlier, Dictionary<string, byte[]> later)
    {
        foreach (var (name, bytes) in earlier) Files.WriteBytes($"{Files.DataFolder}/1_2/{name}", bytes);
        foreach (var (name, bytes) in later) Files.WriteBytes($"{Files.DataFolder}/1/{name}", bytes);
        Settings.SetInt("LastSave1", 1);
        DataManager.GlobalFilePath = Files.DataFolder + "/1/";
    }

    private static void Damage(string name, Func<byte[], byte[]?> damage)
    {
        var path = DataManager.GlobalFilePath + name;
        if (damage(Files.ReadBytes(path)) is { } bytes) Files.WriteBytes(path, bytes);
        else Files.DeleteFile(path);
    }

    private byte[] Scramble(byte[] bytes)
    {
        var copy = bytes.ToArray();
        copy[chance.Next(0, copy.Length)] ^= 0x15;
        return copy;
    }
}
