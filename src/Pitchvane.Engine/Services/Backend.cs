namespace Pitchvane.Engine;

/// <summary>Called when a service says no: a code of the service, and what it reported.</summary>
public delegate void ServiceFailure(int code, string report);

/// <summary>
/// The player's account with its small values and files. Files travel in three steps: open the uploads, put the bytes to
/// the addresses given, finish. Every answer arrives on the game's one thread.
/// </summary>
public interface IBackend
{
    /// <summary>An earlier upload was neither finished nor aborted.</summary>
    const int UploadsPending = 1350;

    bool IsLoggedIn { get; }

    string AccountId { get; }

    void LogIn(string customId, Action ok, ServiceFailure fail);

    void LogOut();

    void ReadData(Action<Dictionary<string, string>> ok, ServiceFailure fail);

    void WriteData(Dictionary<string, string> values, Action ok, ServiceFailure fail);

    void OpenUploads(string entity, IReadOnlyList<string> names, Action<Dictionary<string, string>> ok, ServiceFailure fail);

    void FinishUploads(string entity, IReadOnlyList<string> names, Action ok, ServiceFailure fail);

    void AbortUpload(string entity, string name, Action ok, ServiceFailure fail);

    /// <summary>Name and address of every file there.</summary>
    void ListFiles(string entity, Action<Dictionary<string, string>> ok, ServiceFailure fail);

    void DeleteFiles(string entity, IReadOnlyList<string> names, Action ok, ServiceFailure fail);

    void SetDisplayName(string text, Action ok, ServiceFailure fail);

    void DeleteAccount(string id, Action<IReadOnlyList<string>, string> ok, ServiceFailure fail);
}

/// <summary>Figures of all who play the game with an account.</summary>
public interface ILeaderboards
{
    void PostScore(string leaderboard, int score, Action ok, ServiceFailure fail);

    /// <summary>From the first place down.</summary>
    void ReadLeaderboard(string leaderboard, int most, Action<List<LeaderboardEntry>> ok, ServiceFailure fail);

    /// <summary>The player's own place, however far down; empty while he has none.</summary>
    void ReadOwnPlace(string leaderboard, Action<List<LeaderboardEntry>> ok, ServiceFailure fail);
}

public sealed record LeaderboardEntry(string AccountId, int Position, string DisplayName, int Value);

/// <summary>Moves whole files to and from addresses that the backend gave.</summary>
public interface ITransfers
{
    void Put(string address, byte[] bytes, Action ok, Action<string> fail);

    void Get(string address, Action<byte[]> ok, Action<string> fail);
}
