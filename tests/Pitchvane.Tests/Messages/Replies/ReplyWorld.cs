using Pitchvane.Tests.Squads;
using static Pitchvane.Game.StaffType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

/// <summary>A league of two clubs in autumn, with a full squad and somebody in every post; the user's club is number 1.</summary>
public abstract class ReplyWorld : IDisposable
{
    private StaffWorld world = null!;

    protected ReplyWorld() => Begin();

    protected static Club Ours => DataManager.Clubs[0];

    protected static Club Theirs => DataManager.Clubs[1];

    protected static PVXUser User => DataManager.CurrentUser!;

    protected static UserMessageData Story => User.userMessageData;

    protected static Player Striker => Ours._squadController._allPlayers[10];

    /// <summary>What people want to say now, the first first, and what comes later.</summary>
    protected static Kind[] Said => [.. TickerTapeList.Messages.Select(x => x.panelType)];

    protected static Mail.MailType[] Mails => [.. MailManager.GetMail(false).Select(x => x._mailType)];

    protected static Newspaper.NewsPaperHeadline[] Pages => [.. Story.newspaperData.Select(x => x.PendingNewsPaperHeadline)];

    public virtual void Dispose()
    {
        world.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Begin()
    {
        world = new StaffWorld();
        for (var id = 1; id <= 2; id++)
        {
            var club = StaffWorld.AddClub(id);
            club._squadController._parentClub = club;
            SquadWorld.FillSquad(club);
            CompetitionManager.Leagues[0]._teams.Add(club);
            for (var post = Manager; post < Max; post++) StaffWorld.AddStaff(post, club);
        }
        StaffWorld.Start(Ours);
        (User._coins, User._directorsPoints) = (1_000_000, 100);
    }

    protected static Staff At(StaffType post) => Ours.GetStaffMember(post)!;

    protected static TickerTapeEntry Talk(Kind kind, Voice speaker, ITalkContent? about = null)
    {
        var talk = new TickerTapeEntry { panelType = kind, Voice = speaker, advanceBtnText = "ButtonOkay", backBtnText = "Back" };
        about?.WriteTo(talk);
        return talk;
    }

    /// <summary>Gives an answer by its number; without one the back button is pressed.</summary>
    protected static Outcome Answer(TickerTapeEntry talk, int? answer = 0)
    {
        var conversation = new Conversation(talk, null, "");
        return answer is { } i ? conversation.Answers.ElementAt(i).Choose() : conversation.Back!.Choose();
    }
}
