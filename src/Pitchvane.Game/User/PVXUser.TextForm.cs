using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>The user's record as a text with everything in it but the money.</summary>
public sealed partial class PVXUser
{
    public const string userText = "User.txt";

    /// <summary>The last day of the contract; rules only know its year.</summary>
    public string contractExpiryDate => contractExpiry == 0 ? "" : Write(new DateTime(contractExpiry, 6, 30));

    public void SaveClassObject(Action<bool> callback)
    {
        try
        {
            _gameDate = Write(DateManager.gameDate);
            DataManager.WriteDataFile(userText, DataManager.ToJSON(this), isWritten =>
            {
                if (isWritten) ForgetBackup();
                callback(isWritten);
            });
        }
        catch (JsonException e)
        {
            Log.Error($"An error occurred saving the user : {e.Message}");
            callback(false);
        }
    }

    /// <summary>Hands over the record, or nothing when there is none or it cannot be read.</summary>
    public static void LoadUser(Action<PVXUser?> callback)
    {
        PVXUser? user = null;
        try
        {
            var text = Files.ReadText(DataManager.GlobalFilePath + userText);
            var read = new PVXUser();
            Json.ReadInto(text, read);
            if (TryReadDate(Json.Read<ContractEnd>(text)?.contractExpiryDate ?? "", out var end)) read.contractExpiry = end.Year;
            user = read;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{userText} could not be read: {e.Message}");
        }
        callback(user);
    }

    private sealed record ContractEnd(string? contractExpiryDate);
}
