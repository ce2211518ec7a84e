using Newtonsoft.Json;

namespace Pitchvane.Lab;

/// <summary>Each change of the user's job: what he had just heard, and how often his board had warned him in sixty days.</summary>
internal sealed class CareerJobs : IDisposable
{
    private const int DaysOfWarning = 60;

    private readonly List<DateTime> warnings = [];
    private readonly List<Change> changes = [];
    private string lastHeard = "";
    private int calls;

    public CareerJobs() => GameController.ClubChanged += Note;

    public sealed record Change(
        [property: JsonProperty("date")] string Date,
        [property: JsonProperty("club")] string? Club,
        [property: JsonProperty("reason")] string Reason,
        [property: JsonProperty("warnings")] int Warnings)
    {
        /// <summary>June's review ends contracts; that is no sacking.</summary>
        [JsonIgnore]
        public bool IsOutOfTheBlue => Reason == nameof(BoardCall) && Warnings == 0;

        public override string ToString() => Club is null ? $"{Date}: out of work ({Reason}, {Warnings} warnings)" : $"{Date}: to {Club}";
    }

    public void Dispose() => GameController.ClubChanged -= Note;

    public void Hear(string what)
    {
        lastHeard = what;
        if (what == nameof(TickerTapeEntry.TickerTapePanelType.BoardConfidenceInYou)) warnings.Add(DateManager.gameDate);
    }

    /// <summary>A better club would like to have him.</summary>
    public void Call() => calls++;

    /// <summary>How often better clubs have asked since the last time.</summary>
    public int TakeCalls() => Interlocked.Exchange(ref calls, 0);

    /// <summary>Since the last time somebody asked.</summary>
    public List<Change> Take()
    {
        List<Change> taken = [.. changes];
        changes.Clear();
        return taken;
    }

    private void Note()
    {
        var today = DateManager.gameDate;
        var club = GameController.Instance?._myClub;
        changes.Add(new($"{today:yyyy-MM-dd}", club is null ? null : $"{club._clubName}, {club._currentLeague?.Name}",
            club is null ? lastHeard : "", club is null ? warnings.Count(x => (today - x).Days <= DaysOfWarning) : 0));
    }
}
