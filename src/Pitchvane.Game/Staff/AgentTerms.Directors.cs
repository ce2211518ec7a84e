using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>A coach asks his director to keep a player, and the director talks to the agent.</summary>
public static partial class AgentTerms
{
    private const float generosity = 1.25f, leastForKeyPlayer = 1.3f, mostForKeyPlayer = 1.8f;

    /// <summary>So much more than he offers may the agent want, for the user to be asked.</summary>
    private const float negotiable = 1.6f;

    public static void ExtendPlayerContractAsDirectorForCoach(Player player, int minTerm, bool keyPlayer)
    {
        if (MyClub is not { } club || player.Owner != club) return;
        player.GetNewMinimumAndAgentDemands(club, out var demand, out var least);
        var basis = demand < player.ContractWage ? demand : player.GetWageEstimateForClub(club, false);
        var offer = Rounded((keyPlayer ? Rng.Next(leastForKeyPlayer, mostForKeyPlayer) : generosity) * Rounded(basis));
        var fee = Rounded(Rng.Next(0.05f, 0.1f) * minTerm * offer * weeksInYear);
        if (offer >= least) AcceptContractOffer(player, offer, minTerm, fee);
        else if (negotiable * offer >= least) Write(MailType.ContractNotAgreedHC, least, minTerm, fee);
        else Write(MailType.ContractRenewalRejected, 0, 0, 0);

        void Write(MailType kind, int wage, int years, int signingOnFee) => MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(),
            5, 0, WantsAttention, player, carries: new ContractTerms(wage, years, signingOnFee));
    }
}
