using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;

namespace Pitchvane.Engine;

/// <summary>An account on this machine alone: a folder beside the saves.</summary>
public sealed class LocalBackend : IBackend, ITransfers, ILeaderboards
{
    private const string Scheme = "local:";

    private readonly HashSet<string> pending = [];

    public bool IsLoggedIn => AccountId.Length > 0;

    public string AccountId { get; private set; } = "";

    private static string Folder => Files.DataFolder + "/account";

    private static string DataPath => Folder + "/values.json";

    private static string ScorePath => Folder + "/scores.json";

    public void LogIn(string customId, Action ok, ServiceFailure fail)
    {
        AccountId = NameOf(customId);
        ok();
    }

    public void LogOut() => AccountId = "";

    public void ReadData(Action<Dictionary<string, string>> ok, ServiceFailure fail) =>
        Try(() => ReadMap<string>(DataPath), ok, fail);

    public void WriteData(Dictionary<string, string> values, Action ok, ServiceFailure fail) => Try(() =>
    {
        var all = ReadMap<string>(DataPath);
        foreach (var (key, value) in values) all[key] = value;
        Files.WriteText(DataPath, JsonConvert.SerializeObject(all));
    }, ok, fail);

    public void OpenUploads(string entity, IReadOnlyList<string> names, Action<Dictionary<string, string>> ok, ServiceFailure fail)
    {
        if (names.Any(pending.Contains))
        {
            fail(IBackend.UploadsPending, "An upload of this file is still open");
            return;
        }
        pending.UnionWith(names);
        ok(names.ToDictionary(x => x, x => Scheme + x + ".upload"));
    }

    public void FinishUploads(string entity, IReadOnlyList<string> names, Action ok, ServiceFailure fail) => Try(() =>
    {
        foreach (var name in names.Where(x => File.Exists(PathOf(x + ".upload")))) // some may have moved before the machine went off
            Files.ReplaceFile(PathOf(name), PathOf(name + ".upload"));
        pending.ExceptWith(names);
    }, ok, fail);

    public void AbortUpload(string entity, string name, Action ok, ServiceFailure fail) => Try(() =>
    {
        pending.Remove(name);
        File.Delete(PathOf(name + ".upload"));
    }, ok, fail);

    public void ListFiles(string entity, Action<Dictionary<string, string>> ok, ServiceFailure fail) => Try(() =>
        Files.FilesIn(Folder + "/files").Select(x => Path.GetFileName(x)).Where(x => !x.EndsWith(".upload"))
            .ToDictionary(x => x, x => Scheme + x), ok, fail);

    public void DeleteFiles(string entity, IReadOnlyList<string> names, Action ok, ServiceFailure fail) => Try(() =>
    {
        foreach (var name in names) File.Delete(PathOf(name));
    }, ok, fail);

    public void SetDisplayName(string text, Action ok, ServiceFailure fail) => WriteData(new() { ["displayName"] = text }, ok, fail);

    public void DeleteAccount(string id, Action<IReadOnlyList<string>, string> ok, ServiceFailure fail) => Try(() =>
    {
        if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
        LogOut();
    }, () => ok([], ""), fail);

    /// <summary>The best one stays, whichever career it is from.</summary>
    public void PostScore(string leaderboard, int score, Action ok, ServiceFailure fail) => Try(() =>
    {
        var scores = ReadMap<int>(ScorePath);
        if (scores.TryGetValue(leaderboard, out var best) && best >= score) return;
        scores[leaderboard] = score;
        Files.WriteText(ScorePath, JsonConvert.SerializeObject(scores));
    }, ok, fail);

    public void ReadLeaderboard(string leaderboard, int most, Action<List<LeaderboardEntry>> ok, ServiceFailure fail) => Try(() =>
    {
        var name = ReadMap<string>(DataPath).GetValueOrDefault("displayName", "");
        return ReadMap<int>(ScorePath).TryGetValue(leaderboard, out var value)
            ? new List<LeaderboardEntry> { new(AccountId, 0, name, value) }
            : [];
    }, ok, fail);

    public void ReadOwnPlace(string leaderboard, Action<List<LeaderboardEntry>> ok, ServiceFailure fail) =>
        ReadLeaderboard(leaderboard, 1, ok, fail);

    public void Put(string address, byte[] bytes, Action ok, Action<string> fail) =>
        Try(() => Files.WriteBytes(PathOf(address), bytes), ok, (_, report) => fail(report));

    public void Get(string address, Action<byte[]> ok, Action<string> fail) =>
        Try(() => Files.ReadBytes(PathOf(address)), ok, (_, report) => fail(report));

    /// <summary>The key opens the account and stays secret; its name may be shown.</summary>
    private static string NameOf(string key) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)), 0, 4);

    /// <summary>Only plain names: an address can't lead out of the folder.</summary>
    private static string PathOf(string address)
    {
        var name = address.StartsWith(Scheme) ? address[Scheme.Length..] : address;
        if (name.Length == 0 || name != Path.GetFileName(name) || name.Contains('\\'))
            throw new IOException($"{address} is no file of this account");
        return $"{Folder}/files/{name}";
    }

    private static Dictionary<string, T> ReadMap<T>(string path) =>
        Files.Exists(path) ? JsonConvert.DeserializeObject<Dictionary<string, T>>(Files.ReadText(path)) ?? [] : [];

    private static void Try(Action work, Action ok, ServiceFailure fail) =>
        Try(() =>
        {
            work();
            return true;
        }, _ => ok(), fail);

    private static void Try<T>(Func<T> work, Action<T> ok, ServiceFailure fail)
    {
        T result;
        try
        {
            result = work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            fail(1, Files.Explain(e));
            return;
        }
        ok(result);
    }
}
