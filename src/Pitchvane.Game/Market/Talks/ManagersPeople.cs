using static Pitchvane.Game.PVXUser;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>Somebody whom a new manager brings along, from where and for what.</summary>
public sealed class Follower
{
    public int staffID;
    public int clubID;
    public StaffType post;
    public int wage;
    public int fee;
}

/// <summary>A manager who may choose his own staff pays off those he finds, and has named those he brings before he signs.</summary>
public sealed class ManagersPeople
{
    private readonly Club club;
    private readonly List<Staff> leaving;

    public ManagersPeople(Staff manager, Club club, ManagerControl promised)
    {
        (this.club, Promised) = (club, promised);
        var posts = GetPostsToClear(promised);
        leaving = FindLeaving(club, posts);
        if (promised > ManagerControl.HireMajorStaff) return;
        List<int> named = [manager._staffID];
        foreach (var post in posts)
        {
            if (StaffTransferMarket.FindNextBestStaffMemberForClub(club, post, named, false, manager) is not { } member) continue;
            member.GetNewMinimumAndAgentDemands(club, post, out _, out var wage);
            named.Add(member._staffID);
            var fee = member.GetFee(club);
            Followers.Add(new() { staffID = member._staffID, clubID = member._clubID, post = post, wage = wage, fee = fee });
        }
    }

    /// <summary>What he may decide himself.</summary>
    public ManagerControl Promised { get; }

    public List<Follower> Followers { get; } = [];

    public int Leaving => leaving.Count;

    public int Severance => GetSeverance(leaving);

    /// <summary>What the club pays every week for the new instead of the old.</summary>
    public int ExtraWage => Followers.Sum(x => x.wage) - leaving.Sum(x => x._wage);

    /// <summary>Whose posts he clears when he comes.</summary>
    public static StaffType[] GetPostsToClear(ManagerControl promised) =>
    [
        .. promised <= ManagerControl.ReleaseStaff ? (StaffType[])[AssistantManager1, AssistantManager2, HeadCoach] : [],
        .. promised <= ManagerControl.HireMinorStaff ? (StaffType[])[AcademyManager, StaffType.U23Manager] : [],
    ];

    /// <summary>Fees for their clubs and agents, and what they get for signing. They stay as long as he does.</summary>
    public int GetFees(int term)
    {
        var money = club._financeController;
        return Followers.Sum(x => x.fee + FinanceController.GetSigningOnFee(x.wage, GetTerm(term), x.clubID != Club.FREE_AGENT)
            + money.GetAgentFee(x.wage, GetTerm(term), Utils.GetAgent(DataManager.GetStaff(x.staffID)!)));
    }

    /// <summary>Whoever has gone elsewhere in the meantime does not come.</summary>
    public static void Bring(Club club, List<Follower> followers, int term)
    {
        foreach (var follower in followers)
        {
            if (DataManager.GetStaff(follower.staffID) is not { } member || member._clubID != follower.clubID) continue;
            club._financeController.WitholdTransferFunds(follower.fee);
            club._staffController.Hire(member, follower.wage, follower.fee, GetTerm(term), -1, follower.post);
            StaffTransferMarket.NotifyActiveOffersOfStaffMovementWhenForceHiring(member);
        }
    }

    /// <summary>What a manager costs who wants no other staff than his own; as a rule he speaks of assistants and coaches.</summary>
    public static int GetSeverance(Club club, ManagerControl promised = ManagerControl.ReleaseStaff) =>
        GetSeverance(FindLeaving(club, GetPostsToClear(promised)));

    private static int GetSeverance(List<Staff> leaving) => leaving.Sum(x => x.GetDefaultSeverence());

    private static List<Staff> FindLeaving(Club club, StaffType[] posts) =>
        [.. posts.Select(x => club._staffController._allStaff[(int)x]).OfType<Staff>().Where(x => !x.IsCaretaker)];

    private static int GetTerm(int managersTerm) => Math.Max(managersTerm, 1);
}
