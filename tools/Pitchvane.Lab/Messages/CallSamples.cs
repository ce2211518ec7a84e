using static Pitchvane.Game.PhoneCallPopUp;

namespace Pitchvane.Lab;

/// <summary>A call of every kind, from the first word to the last.</summary>
internal static class CallSamples
{
    private const int mostRefusals = 8;

    private static readonly Dictionary<string, (Action Start, Func<PhoneCall> Make)> calls = new()
    {
        ["CallLoan"] = (() => StartPhoneCall(MakeBid()), () => Call(MakeBid())),
        ["CallSponsor"] = (() => StartPhoneCall(Offer),
            () => new SponsorCall(Messages.Club, Offer)),
        ["CallBoard"] = (MakePendingCall, () => new BoardCall(Messages.Club)),
    };

    public static IEnumerable<string> Kinds => calls.Keys;

    private static SponsorTerms Offer => new(SponsorshipType.ShirtS, Sponsor: 3, AWeek: 5_000, Years: 3, OffersLeft: 4);

    private static LoanBid MakeBid()
    {
        var borrower = DataManager.Clubs.Where(x => x != Messages.Club && x.GetStaffMember(StaffType.Manager) is not null)
            .MaxBy(x => x._clubName.Length)!;
        var reserve = Messages.Club._squadController._allPlayers.MinBy(x => x.GetRoundedOverallRating())!;
        var fee = GetLoanFeeBaseOffer(reserve, borrower, out var step, out _);
        return new(new() { baseWage = fee, increments = step, maxOffer = fee + 5 * step }, reserve, borrower);
    }

    private static LoanCall Call(LoanBid bid) => new(bid.Borrower.GetStaffMember(StaffType.Manager)!, bid);

    public static Said Of(string name)
    {
        var (start, make) = calls[name];
        var call = make();
        List<string> words = [call.Words];
        for (var i = 0; i < mostRefusals && call is { IsOver: false, CanDisagree: true }; i++)
        {
            call.Disagree();
            words.Add(call.Words);
        }
        return new(name, $"{call.Caller.Name}, {call.Caller.Role}", string.Join('\n', words.Distinct()), [], start);
    }

    /// <summary>Somebody is already on the line.</summary>
    public static void Talk(string name)
    {
        Rings += Answer;
        HubScene.Open();
        calls[name].Start();
        Rings -= Answer;
    }

    private static void Answer(PhoneCall call) => call.Answer();
}
