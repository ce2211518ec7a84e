using Pitchvane.Lab;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

public sealed class EveryReplyTests : ReplyWorld
{
    private readonly Func<Uri, bool> opener = Links.Opener;

    public override void Dispose()
    {
        Links.Opener = opener;
        base.Dispose();
    }

    /// <summary>Whoever speaks, in every job and without one.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director, true)]
    [InlineData(PVXUser.UserRole.Chairman, true)]
    [InlineData(PVXUser.UserRole.Coach, true)]
    [InlineData(PVXUser.UserRole.Manager, false)]
    public void Every_answer_can_be_given(PVXUser.UserRole role, bool hasClub)
    {
        Links.Opener = _ => true;
        List<string> failed = [];
        foreach (var kind in Enum.GetValues<Kind>())
        {
            for (var speaker = 0; speaker < 4; speaker++)
            {
                for (int? answer = 0; answer is not null;)
                {
                    Begin(role, hasClub);
                    var talk = Talk(kind, SpeakerAt(speaker), TalkContents.Of(kind, Ours).First());
                    var count = new Conversation(talk, null, "").Answers.Count();
                    var pressed = answer < count ? answer : null;
                    try
                    {
                        Answer(talk, pressed);
                    }
                    catch (Exception e)
                    {
                        failed.Add($"{kind} by {speaker}, answer {pressed}: {e}");
                    }
                    answer = pressed + 1;
                }
            }
        }
        Assert.Empty(failed);
    }

    private void Begin(PVXUser.UserRole role, bool hasClub)
    {
        Begin();
        User.userRole = role;
        DataManager.Players[0]._injuryIndex = 3;
        if (!hasClub) StaffWorld.Start();
    }

    private static Voice SpeakerAt(int speaker) => speaker switch
    {
        0 => At(StaffType.Manager),
        1 => Striker,
        2 => Ours,
        _ => 1,
    };
}
