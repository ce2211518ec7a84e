using static Pitchvane.Game.PhoneCallPopUp;

namespace Pitchvane.Lab;

/// <summary>A call of every kind, from the first word to the last.</summary>
internal static class CallSamples
{
    private const int mostRefusals = 8;

    private static readonly Dictionary<string, (Action Start, Func<PhoneCall> Make)> calls = new()
    {
        ["CallLoan"] = (() => PanelManager.StartPhoneCall(PhoneCallType.NegotateLoan, Borrower, Reserve, 0, Fee, Step, Most),
            () => new LoanCall(Borrower, Reserve, 0, Fee, Step, Most)),
        ["CallSponsor"] = (() => PanelManager.StartPhoneCall(PhoneCallType.NegotiateSponsor, Offer),
            () => new SponsorCall(Messages.Club, Offer)),
        ["CallBoard"] = (() => PanelManager.StartPhoneCall(PhoneCallType.SackedByBoard), () => new BoardCall(Messages.Club)),
    };

    public static IEnumerable<string> Kinds => calls.Keys;

    private static SponsorTerms Offer => new(SponsorshipType.ShirtS, Sponsor: 3, AWeek: 5_000, Years: 3, OffersLeft: 4);

    private static Staff Borrower =>
        DataManager.Clubs.Where(x => x != Messages.Club && x.GetStaffMember(StaffType.Manager) is not null).MaxBy(x =>
        x._clubName.Length)!.GetStaffMember(StaffType.Manager)!;

    private static Player Reserve => Messages.Club._squadController._allPlayers.MinBy(x => x.GetRoundedOverallRating())!;

    private static int Fee => GetLoanFeeBaseOffer(Reserve, Borrower._currentClub!, out _, out _);

    private static int Step => GetLoanFeeBaseOffer(Reserve, Borrower._currentClub!, out var step, out _) is var _ ? step : 0;

    private static int Most => Fee + 5 * Step;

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
