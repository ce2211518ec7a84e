using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>Who speaks, how he is announced, and from which room: one of the user's club, unless he has another host.</summary>
public readonly record struct SpeakerData(Person Who, string Name, string Title, AvatarBackground Room, Club? Host = null)
{
    /// <summary>Null for an agent who was never chosen: then whoever spoke last goes on speaking.</summary>
    public static SpeakerData? Of(TickerTapeEntry talk) => talk.Voice switch
    {
        { Staff: { } staff } => new(Person.Of(staff), staff._name, TitleOf(staff, talk), AvatarBackground.Office),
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
            : Utils.GetRoleString(staff, false);

    /// <summary>A chairman has nobody above him, only somebody who advises.</summary>
    private static SpeakerData OfBoard(Club club)
    {
        var (role, isOurs) = (DataManager.CurrentUser?.userRole, club == MyClub);
        Phrase name = !isOurs || role == PVXUser.UserRole.Coach ? "Director of Football"
            : role == PVXUser.UserRole.Chairman ? "Advisor" : "Chairman";
        var title = !isOurs ? club._clubName : role == PVXUser.UserRole.Chairman ? "" : Texts.Get("Board of Directors");
        return new(Person.OfBoard(club), Texts.Get(name), title, AvatarBackground.StadiumBox, club);
    }
}
