using static Pitchvane.Game.MatchDayPrePressConference;

namespace Pitchvane.Game;

/// <summary>Somebody who will take an answer to heart: his face when he hears it, and how far it moves him.</summary>
internal sealed class Consequence : Row
{
    private static readonly Color wall = Color.Hex(0xE4DCC9);

    public Consequence(Listener listener, float by, Club club) : base(gap: 10, grow: 1)
    {
        var (who, name) = Find(listener, club);
        var face = new Portrait(Ui.IsLow || TodaysMatchPanel.IsTall ? 40 : 56);
        if (who is { } person) face.Avatar.Show(person with { Mood = by > 0 ? Mood.Content : Mood.Worried });
        Basis = 0;
        Add(face.Fill(wall).Corner(4).Clip().With(x => x.Shrink = 0).Shown(who is not null));
        Add(new Text(name) { IsName = true, Grow = 1 });
        Add(new Text($"{by:+0;−0}", Font.Head22.Counting, by > 0 ? Palette.Good : Palette.Bad));
    }

    /// <summary>For the whole dressing room its captain stands.</summary>
    private static (Person? Who, string Name) Find(Listener listener, Club club) => listener switch
    {
        Listener.Fans => (Person.OfFans(club), Texts.Get("UI_Fans")),
        Listener.Board => (BoardMember.ChairmanOf(club).Person, Texts.Get("UI_Board")),
        Listener.Players => (Of(club._squadController.GetCaptain()), Texts.Get("UI_Players")),
        Listener.Subject => (Of(Subject), Subject?.GetSurname() ?? ""),
        Listener.Staff => (Of(club.GetAssistantManager()), Texts.Get("UI_Staff")),
        _ => (Of(club.GetStaffMember(StaffType.Manager)), Texts.Get("Manager")),
    };

    private static Person? Of(Player? player) => player is null ? null : Person.Of(player);

    private static Person? Of(Staff? member) => member is null ? null : Person.Of(member);
}
