using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>Who speaks, how he is announced, and from which room: one of the user's club, unless he has another host.</summary>
public readonly record struct SpeakerData(Person Who, string Name, string Title, AvatarBackground Room, Club? Host = null)
{
    /// <summary>Null for an agent who was never chosen: then whoever spoke last goes on speaking.</summary>
    public static SpeakerData? Of(TickerTapeEntry talk) =>
        VoiceOf(talk) is { } speaker ? speaker with { Who = speaker.Who.Saying(talk) } : null;

    /// <summary>For the board whoever speaks to the user about football.</summary>
    public static SpeakerData OfBoard(Club club)
    {
        var (name, role, who) = BoardMember.SpokesmanOf(club);
        return new(who, name, club == MyClub ? $"{role}" : $"{role} · {club._clubName}", AvatarBackground.StadiumBox, club);
    }

    /// <summary>Whoever holds that post, or else the board.</summary>
    public static SpeakerData OfStaff(Club club, StaffType post) => club.GetStaffMember(post) is { } member && Staff.IsReal(member)
        ? new(Person.Of(member), member._name, Utils.GetRoleString(member), RoomOf(post))
        : OfBoard(club);

    public static SpeakerData OfAgent(int agent, string client) => new(Person.OfAgent(agent), Utils.GetAgentName(agent),
        Texts.Get("UI_AgentOf", client), AvatarBackground.Office);

    private static AvatarBackground RoomOf(StaffType post) => post is StaffType.Physiotherapist or StaffType.SportsScientist
        ? AvatarBackground.TreatmentRoom
        : AvatarBackground.Office;

    private static SpeakerData? VoiceOf(TickerTapeEntry talk) => talk.Voice switch
    {
        { Staff: { } staff } => new(Person.Of(staff), staff._name, TitleOf(staff, talk), RoomOf(staff.GetStaffRole(true))),
        { Player: { } player } => new(Person.Of(player), player._playerName, Texts.Get(player.RoleInWords), AvatarBackground.LockerRoom),
        { Club: { } club } => OfBoard(club),
        { Agent: { } agent and not -1 } => new(Person.OfAgent(agent), Utils.GetAgentName(agent),
            Texts.Get(Utils.IsBanker(agent) ? "BankManager" : "Agent"), AvatarBackground.Office),
        _ => null,
    };

    /// <summary>A player who has to give up is spoken for by somebody else.</summary>
    private static string TitleOf(Staff staff, TickerTapeEntry talk) =>
        talk is { panelType: TickerTapeEntry.TickerTapePanelType.PlayerRetiresDueToInjury, AboutPlayer: { } player } && MyClub is not null
            ? Texts.Get(player.RoleInWords)
            : Utils.GetRoleString(staff);
}
