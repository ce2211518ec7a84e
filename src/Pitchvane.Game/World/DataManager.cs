using System.Globalization;

namespace Pitchvane.Game;

public static partial class DataManager
{
    public static readonly CultureInfo DateCulture = CultureInfo.GetCultureInfo("en-US");

    /// <summary>Records of retired players, to be filled with new people; all of them are in <see cref="Players"/> too.</summary>
    public static List<Player> EmptyPlayers { get; } = [];

    /// <summary>What the user has heard in his career; whoever tells him a thing often chooses his words by it.</summary>
    internal static Repertoire Wordings => CurrentUser?.wordings ?? new();

    public static UserMessageData? UserMsgData() => CurrentUser?.userMessageData;

    public static UserMoraleData? UserMoraleData() => CurrentUser?.userMoraleData;
}
