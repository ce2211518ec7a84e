using System.Globalization;

namespace Pitchvane.Game;

/// <summary>The account: who is signed in, and under which name and face others see him.</summary>
public static partial class CloudDataManager
{
    /// <summary>So many digits of a display name are the code of the face.</summary>
    private const int avatarIdStringLength = 10;

    public static bool IsSignedIn => Platform.Backend.IsLoggedIn;

    /// <summary>Deletes the account and all that it keeps; support hears of it when others are involved.</summary>
    public static void DeleteUserData(Action<string> onFailed) =>
        Platform.Backend.DeleteAccount(Platform.Backend.AccountId, TellSupport, (_, report) =>
        {
            Log.Error($"DeleteUserData - DeleteAccount failed with error - {report}");
            onFailed(report);
        });

    private static void TellSupport(IReadOnlyList<string> titles, string receipt)
    {
        if (receipt.Length == 0) return;
        var lines = titles.Select(x => "player removed from " + x).Append("JobReceiptId = " + receipt);
        Links.Open(SupportMail.Compose("PVN24 ACCOUNT DELETION", string.Join("\r\n", lines) + "\r\n"));
    }

    public static void UpdateDisplayName()
    {
        if (DataManager.CurrentUser is { } user) UpdateDisplayName(user.GetFormalName(), user._avatar);
    }

    public static void UpdateDisplayName(string playerName, int avatarId)
    {
        if (!IsSignedIn) Log.Info("UpdateDisplayName, player not logged in!");
        else Platform.Backend.SetDisplayName(avatarId.ToString("D" + avatarIdStringLength, CultureInfo.InvariantCulture) + playerName,
            () => Log.Info("Display name updated"), (_, report) => Log.Warning(report));
    }

    /// <summary>Takes a stranger's display name apart; the name is to be shown as plain text.</summary>
    public static bool GetPlayerDetailsFromDisplayName(string? displayName, out int avatarId, out string playerName)
    {
        (avatarId, playerName) = (-1, displayName ?? "");
        if (playerName.Length < avatarIdStringLength) return false;
        playerName = displayName![avatarIdStringLength..];
        return int.TryParse(displayName.AsSpan(0, avatarIdStringLength),
            NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out avatarId);
    }
}
