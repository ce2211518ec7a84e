using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The day on which somebody goes unless he gets what he asks for.</summary>
public sealed record LastDay(DateTime Day) : ITalkContent
{
    /// <summary>Null while he only asks.</summary>
    public static DateTime? Of(TickerTapeEntry talk) =>
        talk.param1 > 0 ? DateOnly.FromDayNumber(talk.param1).ToDateTime(default) : null;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = DateOnly.FromDateTime(Day).DayNumber;
}

/// <summary>The director would offer somebody a post at the user's club.</summary>
public sealed record DirectorsStaffBid(Staff Member, int Wage, StaffType Post) : ITalkContent
{
    public static DirectorsStaffBid? Of(TickerTapeEntry talk) =>
        talk.AboutStaff is { } member ? new(member, talk.param2, (StaffType)talk.param3) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2, talk.param3) = (Member._staffID, Wage, (int)Post);
}

/// <summary>Somebody can be talked round: to come to a post, or to take another one if he is the user's already.</summary>
public sealed record Persuasion(Staff Member, StaffType Post = StaffType.Max, bool IsNewPost = false) : ITalkContent
{
    /// <summary>Null also when an agent or a director speaks of a player.</summary>
    public static Persuasion? Of(TickerTapeEntry talk) => talk.panelType switch
    {
        GenericWarningStaff => talk.AboutStaff is { } member ? new(member, IsNewPost: talk.param2 == 1) : null,
        ThanksPersuade => talk.AboutStaff is { } member ? new(member, (StaffType)talk.param2, talk.param3 == 1) : null,
        AgentBribe => TickerTapeEntry.GetStaff(talk.param2) is { } member ? new(member, IsNewPost: talk.param3 == 1) : null,
        _ => TickerTapeEntry.GetStaff(talk.param2) is { } member ? new(member, (StaffType)talk.param3) : null,
    };

    public void WriteTo(TickerTapeEntry talk)
    {
        var isNew = IsNewPost ? 1 : 0;
        if (talk.panelType == GenericWarningStaff) (talk.param1, talk.param2) = (Member._staffID, isNew);
        else if (talk.panelType == ThanksPersuade) (talk.param1, talk.param2, talk.param3) = (Member._staffID, (int)Post, isNew);
        else (talk.param2, talk.param3) = (Member._staffID, talk.panelType == AgentBribe ? isNew : (int)Post);
    }
}

/// <summary>An assistant is asked to take over: whether he had resigned before that, and for what he would.</summary>
public sealed record AssistantsAnswer(bool HasResigned, int Years = 0, int Wage = 0) : ITalkContent
{
    public static AssistantsAnswer Of(TickerTapeEntry talk) =>
        talk.panelType == AssistantManPromoteNo ? new(talk.param1 == 1) : new(talk.param3 == 1, talk.param1, talk.param2);

    public void WriteTo(TickerTapeEntry talk)
    {
        var resigned = HasResigned ? 1 : 0;
        if (talk.panelType == AssistantManPromoteNo) talk.param1 = resigned;
        else (talk.param1, talk.param2, talk.param3) = (Years, Wage, resigned);
    }
}

/// <summary>How much a manager wants to decide himself before he signs.</summary>
public sealed record ManagersDemand(PVXUser.ManagerControl Control) : ITalkContent
{
    public static PVXUser.ManagerControl Of(TickerTapeEntry talk) => (PVXUser.ManagerControl)talk.param2;

    public void WriteTo(TickerTapeEntry talk) => talk.param2 = (int)Control;
}
