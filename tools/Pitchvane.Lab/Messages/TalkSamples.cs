using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Lab;

/// <summary>One conversation of every kind, about people with long names and money in millions.</summary>
internal static class TalkSamples
{
    private static readonly Dictionary<Kind, TalkUse> uses = TalkUses.Find();

    public static IEnumerable<string> Kinds =>
        Enum.GetNames<Kind>().Where(x => !x.StartsWith("Reserved") && x != nameof(ManagerRequestSpecialistTraining));

    public static Said Of(string name)
    {
        if (Find(name) is not var (talk, about) || Conversation.Of(talk) is not { } held) return new(name, "", "", []);
        List<Answer> answers = [.. held.Answers];
        if (held.Back is { } back) answers.Add(back);
        return new(name, $"{held.Speaker?.Name}, {held.Speaker?.Title}", held.Text, answers, () => TickerTapeList.NewMessage(
            talk.Voice, talk.panelType, talk.backBtnText, talk.advanceBtnText, -1, about, talk.stringParam));
    }

    /// <summary>Null when nobody would say it now.</summary>
    public static (TickerTapeEntry Talk, ITalkContent About)? Find(string name)
    {
        var kind = Enum.Parse<Kind>(name);
        Messages.FillPost(isVacant: kind is NoManagerIntroduction or PromoteAssistantManagerToManager
            or PromoteAssistantManagerToManagerAllSeason);
        var use = uses.GetValueOrDefault(kind) ?? new("", null, null, "ButtonOkay");
        Voice[] speakers = [SpeakerOf(kind, use), Messages.Club]; // some things a manager says to a director, and the board to a manager
        var tries = from speaker in speakers
                    from content in TalkContents.Of(kind, Messages.Club)
                    select (Talk: Begin(kind, speaker, use, content), content);
        return tries.Where(x => x.Talk.GetMessage() is not null).Select(x => ((TickerTapeEntry, ITalkContent)?)x).FirstOrDefault();
    }

    private static TickerTapeEntry Begin(Kind kind, Voice speaker, TalkUse use, ITalkContent about)
    {
        var talk = new TickerTapeEntry
        {
            panelType = kind,
            Voice = speaker,
            backBtnText = use.Back,
            advanceBtnText = use.Advance,
            stringParam = Texts.Get("AlreadySearchingForPlayersChangeCriteria"),
        };
        about.WriteTo(talk);
        return talk;
    }

    private static Voice SpeakerOf(Kind kind, TalkUse use)
    {
        var (name, club) = (kind.ToString(), Messages.Club);
        return use.Speaker switch
        {
            nameof(Club) => club,
            nameof(Player) => Somebody(club, 1),
            nameof(Int32) => use.Agent ?? 1,
            nameof(Staff) => club.GetStaffMember(RoleOf(name)),
            _ when name.StartsWith("Agent") => 1,
            _ when name.Contains("Retiring") || name.Contains("StaffRoleWanted") || name.StartsWith("Player") || name.StartsWith("PL")
                || name.StartsWith("PlA") => Somebody(club, 1),
            _ when name.StartsWith("Manager") || RoleOf(name) != StaffType.Manager => club.GetStaffMember(RoleOf(name)),
            _ => club,
        };
    }

    private static StaffType RoleOf(string kind) =>
        kind.Contains("Scout") ? StaffType.HeadScout
        : kind.StartsWith("Academy") || kind.StartsWith("Youth") ? StaffType.AcademyManager
        : kind.StartsWith("Physio") ? StaffType.Physiotherapist
        : kind.StartsWith("Sports") || kind.StartsWith("SS") ? StaffType.SportsScientist
        : kind.StartsWith("Coach") || kind.StartsWith("Staff") || kind.StartsWith("Role") || kind.StartsWith("Potential")
            ? StaffType.HeadCoach
        : kind.StartsWith("Com") || kind.StartsWith("Fan") ? StaffType.CommercialManager
        : kind.StartsWith("Assistant") ? StaffType.AssistantManager1
        : StaffType.Manager;

    /// <summary>Those with the longest names come first.</summary>
    private static Player Somebody(Club club, int place) =>
        club._squadController._allPlayers.OrderByDescending(x => x._playerName.Length).ElementAt(place);
}
