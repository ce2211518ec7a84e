using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>One conversation waiting to be held: a speaker, a kind and what the kind needs.</summary>
public sealed partial class TickerTapeEntry
{
    public int staffID = -1;
    public int playerID = -1;
    public int clubID = -1;

    /// <summary>0 to 4 are agents, above that the outside contacts.</summary>
    public int agent = -1;
    public TickerTapePanelType panelType;
    public Phrase backBtnText;
    public Phrase advanceBtnText;

    /// <summary>Whole days until it is due; -1 is due and goes first.</summary>
    public int delay;
    [JsonProperty] internal int param1 = -1, param2 = -1, param3 = -1;
    public string? stringParam;

    /// <summary>Which of several texts it is, 0 for the first. Higher numbers of old files go round.</summary>
    public int wording;

    [JsonIgnore] private Staff? staff;
    [JsonIgnore] private Player? player;
    [JsonIgnore] private Club? club;

    /// <summary>What an only answer says.</summary>
    internal Phrase Yes => advanceBtnText.IsNothing ? "ButtonOkay" : advanceBtnText;

    /// <summary>Who speaks. Somebody who is gone is nobody, but for an agent.</summary>
    [JsonIgnore]
    public Voice Voice
    {
        get => GetMsgStaff() is { } member ? member
            : GetMsgPlayer() is { } footballer ? footballer
            : GetMsgClub() is { } board ? board : agent;
        set
        {
            SetMsgStaff(value.Staff);
            SetMsgPlayer(value.Player);
            SetMsgClub(value.Club);
            (staffID, playerID) = (value.Staff?._staffID ?? -1, value.Player?._pID ?? -1);
            (clubID, agent) = (value.Club?._clubID ?? -1, value.Agent ?? -1);
        }
    }

    public Staff? GetMsgStaff() => staff ??= GetStaff(staffID);

    public Player? GetMsgPlayer() => player ??= GetPlayer(playerID);

    public Club? GetMsgClub() => club ??= GetClub(clubID);

    public void SetMsgStaff(Staff? speaker) => staff = speaker;

    public void SetMsgPlayer(Player? speaker) => player = speaker;

    public void SetMsgClub(Club? speaker) => club = speaker;

    public static Staff? GetStaff(int id) => id < 0 ? null : DataManager.GetStaff(id);

    public static Player? GetPlayer(int id) => id < 0 ? null : DataManager.GetPlayer(id);

    public static Club? GetClub(int id) => id < 0 ? null : DataManager.GetClub(id);

    /// <summary>What is said; null when it can no longer be told.</summary>
    public string? GetMessage()
    {
        try
        {
            return Talk.Find(this);
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"{panelType} failed with exception {e.Message}", e);
        }
    }

    // Whom it is about, for kinds that are about somebody. Who is gone is nobody.
    [JsonIgnore] public Player? AboutPlayer => GetPlayer(param1);

    [JsonIgnore] public Staff? AboutStaff => GetStaff(param1);

    [JsonIgnore] public Club? AboutClub => GetClub(param1);

    /// <summary>Whoever it is, two who speak of the same one have the same number.</summary>
    private int AboutWhom => param1;

    /// <summary>Players who speak of the same, and of the same person or club, can speak for each other. Nobody else does.</summary>
    internal string Matter => Voice.Player is null ? "" : $"{panelType} {AboutWhom}";

    /// <summary>The ids that the file keeps, from the speakers as they are now.</summary>
    internal void RefreshIds()
    {
        clubID = GetMsgClub()?._clubID ?? -1;
        playerID = GetMsgPlayer()?._pID ?? -1;
        staffID = GetMsgStaff()?._staffID ?? -1;
    }
}
