namespace Pitchvane.Tests.Own;

/// <summary>Names and looks as a file that people share.</summary>
public sealed class NamePackTests : IDisposable
{
    private readonly CareerWorld world = new("Holmesea");

    private static Club Other => DataManager.Clubs.First(x => x != GameController.Instance!._myClub);

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_pack_brings_back_what_was_called_otherwise()
    {
        var (club, player) = (Other, Other._squadController._allPlayers[0]);
        var member = club.GetStaffMember(StaffType.Manager)!;
        var league = club._currentLeague!._compID!;
        (club._clubName, club._ground, club._color1, player._playerName, player._avatarID, member._name) =
            ("Nova", "The Bowl", "12AB34", "Z.Zed", 77, "M.Boss");
        CompetitionManager.SetCompetitionName(league, "First of all");
        Assert.Null(NamePackFiles.Export("My <names>/.."));
        Assert.Null(NamePackFiles.Export("My <names>/.."));

        (club._clubName, club._ground, club._color1, player._playerName, player._avatarID, member._name) =
            ("x", "x", "000000", "x", 0, "x");
        CompetitionManager.SetCompetitionName(league, "");
        (world.Game._myClub!._clubName, DataManager.CurrentUser!.CustomClub) = ("Mine", world.Game._myClub._clubID);
        var found = NamePackFiles.Find();
        Assert.Equal(2, found.Count);
        Assert.Equal("My <names>/..", found[0].Pack!.Name);
        found[0].Pack!.Apply();
        Assert.Equal(("Nova", "The Bowl", "12AB34", "Z.Zed", 77, "M.Boss"),
            (club._clubName, club._ground, club._color1, player._playerName, player._avatarID, member._name));
        Assert.Equal(("First of all", "Mine", 1), (CompetitionManager.GetCompetitionName(league), world.Game._myClub._clubName,
            DataManager.UserMsgData()!.NamePacksDownloaded));
    }

    /// <summary>Nobody in the world has a name that a pack would cut.</summary>
    [Fact]
    public void A_pack_of_the_untouched_world_changes_nothing()
    {
        var before = NamePack.Write("");
        NamePack.Read(before).Apply();
        Assert.Equal(before, NamePack.Write(""));
    }

    /// <summary>Both keep no more of him than his name and face.</summary>
    [Fact]
    public void Whoever_a_pack_renames_signs_his_letters_and_holds_his_records_under_the_new_name()
    {
        var assistant = world.Game._myClub!.GetAssistantManager()!;
        var (name, look) = (assistant._name, assistant._avatarID);
        var spell = DataManager.CurrentUser!._currentClubRecords!;
        (assistant._name, assistant._avatarID) = ("N.Ew", 77);
        var pack = NamePack.Read(NamePack.Write("Pack"));
        (assistant._name, assistant._avatarID) = (name, look);
        (spell.longestManagerName, spell.longestManagerAvatar) = (name, look);
        MailManager.AddMail(Mail.MailType.TopScorers, Phrase.Plain(name), 7);
        pack.Apply();
        Assert.Equal(("N.Ew", 77), (spell.longestManagerName, spell.longestManagerAvatar));
        Assert.Equal("N.Ew", $"{MailManager.GetMail(Mail.MailType.TopScorers)!._sender}");
    }

    [Fact]
    public void A_broken_pack_says_so_and_changes_nothing()
    {
        var name = Other._clubName;
        Other._clubName = "Nova";
        var pack = NamePack.Write("Good");
        Other._clubName = name;
        var (dice, afterTitle) = (new Random(1), 4 + 2 + 4);
        Directory.CreateDirectory(NamePackFiles.Folder);
        for (var i = 0; i < 40; i++)
        {
            var broken = i < 20 ? pack[..dice.Next(pack.Length)] : [.. pack];
            if (i >= 20) BitConverter.GetBytes(int.MaxValue - i).CopyTo(broken, i % 2 == 0 ? 0 : afterTitle);
            Files.WriteBytes($"{NamePackFiles.Folder}/{i}.names", broken);
        }
        Assert.All(NamePackFiles.Find(), x => Assert.True(x.Pack is null && x.Trouble is not null));
        Assert.Equal(name, Other._clubName);
    }

    [Fact]
    public void Looks_and_names_from_strangers_become_possible_ones()
    {
        var player = Other._squadController._allPlayers[0];
        var (name, look) = (player._playerName, player._avatarID);
        (player._playerName, player._avatarID) = ("\u202E\u0001", -1);
        var pack = NamePack.Read(NamePack.Write("Odd"));
        (player._playerName, player._avatarID) = (name, look);
        pack.Apply();
        Assert.Equal((name, int.MaxValue), (player._playerName, player._avatarID));
    }
}
