namespace Pitchvane.Tests.Market;

/// <summary>Somebody whose agent always wants the same: 9,500 a week for two years, and 100,000 on signing.</summary>
internal sealed class HagglerClient(Club club, int boardsWage, bool otherOffers = false) : ContractClient(club)
{
    public List<string> Events { get; } = [];

    /// <summary>The least that he takes, each time that it is asked for.</summary>
    public Queue<int> Moods { get; } = [];

    public override string Name => "H.Haggler";

    public override int Style => 1;

    public override bool IsOurs => false;

    public override Club? CurrentClub => null;

    public override int CurrentWage => 0;

    public override DateTime ContractEnd => default;

    public override int Fee => 0;

    public override bool HasOtherOffers => otherOffers;

    public override float WorthConsidering => 1;

    public override int AskedTerm => 2;

    public override (int Min, int Max) DesiredTerm => (2, 3);

    public override int ShortestTerm => 1;

    public override string Introduction => "Hello";

    public override bool CanSign => true;

    public override int GetBoardsWage() => boardsWage;

    public override (int Demand, int Least) GetDemands() => (12_000, Moods.TryDequeue(out var least) ? least : 10_000);

    public override FreeAgentBidResponse GetObstacle(int wageOffer) => FreeAgentBidResponse.None;

    public override void NoteFirstOffer(FreeAgentBidResponse answer) => Events.Add($"{answer}");

    public override void NoteNoDeal() => Events.Add("no deal");

    public override void FileOffer(int wage, int term, int signingOnFee) => Events.Add($"filed {wage} {term} {signingOnFee}");

    public override void Sign(int wage, int term, int signingOnFee) => Events.Add($"signed {wage} {term} {signingOnFee}");

    protected override void Write(Mail.MailType kind, int expiry, int delay) => Events.Add($"{kind}");
}
