using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Messages;

public sealed class MessageFileTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly string folder = Directory.CreateTempSubdirectory("pitchvane").FullName + "/";
    private readonly Player player;

    public MessageFileTests()
    {
        var ours = SquadWorld.AddClub(1);
        player = SquadWorld.AddPlayer(ours, PlayingPosition.CF);
        player._pID = 0;   // a value that files leave out
        SquadWorld.Start(ours);
    }

    public void Dispose()
    {
        Directory.Delete(folder, true);
        world.Dispose();
    }

    [Fact]
    public void Mail_returns_to_the_list_it_came_from()
    {
        MailManager.AddMail(Mail.MailType.ManagerStaffRecommend, "Ada", mailDelay: 2, player: player,
            carries: new Post(StaffType.HeadScout));
        MailManager.AddMail(Mail.MailType.PlayerSuspended, "", 9, player: player, fixedString: "1,2");
        File.WriteAllText(folder + MailManager.FileName, MailManager.Describe());
        MailManager.ClearMail();
        MailManager.Load(folder);
        var mail = Assert.Single(MailManager.GetMail(false));
        Assert.Equal((Mail.MailType.PlayerSuspended, 9, "1,2", "", player, null),
            (mail._mailType, mail._mailExpiry, mail._fixedString1, $"{mail._sender}", mail.GetPlayer(), mail.GetClub()));
        Assert.True(MailManager.DoesMailForPostExist(Mail.MailType.ManagerStaffRecommend, StaffType.HeadScout));

        File.WriteAllText(folder + "Mailbox.txt", "[null,{\"_mailID\"");
        Assert.ThrowsAny<Exception>(() => MailManager.Load(folder));
        Assert.Same(mail, Assert.Single(MailManager.GetMail(false)));
        File.WriteAllText(folder + "Mailbox.txt", "[null,{\"_mailID\":7}]");
        MailManager.Load(folder);
        Assert.Equal(8u, MailManager.GetNewMailID());
    }

    /// <summary>A save can come from somebody else.</summary>
    [Fact]
    public void Nobody_smuggles_in_what_the_game_does_not_know()
    {
        File.WriteAllText(folder + "TickerMessage.txt",
            """{"$type":"System.IO.FileInfo","$values":[{"$type":"Any","agent":1,"panelType":196},{"panelType":999},{"panelType":-1}]}""");
        TickerTapeList.Load(folder);
        Assert.Equal(TickerTapeEntry.TickerTapePanelType.AgentNo, Assert.Single(TickerTapeList.Messages).panelType);
        File.WriteAllText(folder + "TickerMessage.txt", $"[{string.Join(',', Enumerable.Repeat("{}", 20_000))}]");
        Assert.ThrowsAny<Exception>(() => TickerTapeList.Load(folder));
        Assert.Single(TickerTapeList.Messages);
    }

    [Fact]
    public void Conversations_keep_their_order_and_speakers()
    {
        TickerTapeList.NewMessage(player, TickerTapeEntry.TickerTapePanelType.Hints, "No", "Yes", 4, new SquadSize(0, Enough: 1), null);
        TickerTapeList.NewMessage(3, TickerTapeEntry.TickerTapePanelType.AgentYes, null, null, -1, new SquadSize(0, Enough: 0), "text");
        File.WriteAllText(folder + TickerTapeList.FileName, TickerTapeList.Describe());
        TickerTapeList.HardReset();
        TickerTapeList.Load(folder);
        Assert.Equal([(3, -1, 0, "text", null), (-1, 4, 1, null, player)],
            TickerTapeList.Messages.Select(x => (x.agent, x.delay, SquadSize.Of(x).Enough, x.stringParam, x.GetMsgPlayer())));
    }
}
