using System.Diagnostics.CodeAnalysis;

namespace Pitchvane.Game;

/// <summary>
/// How somebody feels at the user's club who has no record of his own: the user as its manager, and whoever looks after a post for a time.
/// </summary>
internal sealed class MoodAtPost : IRecord
{
    private StaffType post;
    private float morale, moraleChange;

    public static List<MoodAtPost> Keep() =>
    [
        .. from member in MyClub?._staffController._allStaff ?? []
           where HasNoRecord(member)
           select new MoodAtPost { post = member._position, morale = member.morale, moraleChange = member._moraleChange },
    ];

    public static void Recall() => DataManager.CurrentUser?.moodsAtPosts.ForEach(x => x.RecallOne());

    public void PassFields(RecordPass pass)
    {
        pass.Code(ref post);
        pass.Float(ref morale);
        pass.Float(ref moraleChange);
    }

    private static bool HasNoRecord([NotNullWhen(true)] Staff? member) => member is { IsCaretaker: true } or { IsYourself: true };

    private void RecallOne()
    {
        if (MyClub?.GetStaffMember(post) is var member && HasNoRecord(member))
            (member.morale, member._moraleChange) = (morale, moraleChange);
    }
}
