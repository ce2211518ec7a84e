using static Pitchvane.Game.Mail;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Training that is paid for the staff, and their new contracts.</summary>
internal static class StaffContractReplies
{
    private const float moraleOfTrainee = 25;

    /// <summary>What the board offers, as a share of its usual wage.</summary>
    private const float wageOfKeyMan = 1.35f, wageOfGoodMan = 1.25f;

    public static readonly Reply[] Rows =
    [
        new(StaffWantsTraining)
            { Accept = talk => Train(talk.GetMsgStaff()), Costs = talk => StoreManager.GetStaffTrainingPrice(talk.GetMsgStaff()) },
        new(TrainingConf)
        {
            Answers = talk => talk.AboutStaff is not { } member ? []
                : [new("ButtonOkay", () => Train(member)) { Coins = StoreManager.GetStaffTrainingPrice(member) }],
        },
        new(StaffTrainingComplete)
        {
            Answers = talk =>
            [
                Ends("NotNow", () => RewardTrainee(talk.GetMsgStaff(), years: 0)),
                OfferTrainee(talk.GetMsgStaff(), "1Year", years: 1),
                OfferTrainee(talk.GetMsgStaff(), "2Year", years: 2),
            ],
        },
        new(ExtendStaffDealAsCoach)
        {
            Answers = talk =>
            [
                Ends("KeyStaffMember", () => AskBoardToKeep(talk.AboutStaff, wageOfKeyMan)),
                Ends("GoodStaffMember", () => AskBoardToKeep(talk.AboutStaff, wageOfGoodMan)),
            ],
        },
    ];

    private static Outcome Train(Staff? member)
    {
        if (!Talk.IsOurs(member)) return Outcome.Settled;
        if (!StoreManager.PurchaseStaffTraining(member!)) return NotEnoughCoins;
        Say(member, StaffTrainingConfirm);
        member!.AdjustMorale(moraleOfTrainee);
        Say(member, StaffTrainingComplete, delay: StaffDealings.TrainingDays);
        TickerTapePopUp.StaffChanged();
        return Outcome.Settled;
    }

    private static Answer OfferTrainee(Staff? member, Phrase caption, int years) => Ends(caption, () => RewardTrainee(member, years)) with
    {
        Note = member is null ? default : AgentTerms.SayPrice(member.GetPriceOfSigning(GetTraineesWage(member, years), years)),
    };

    /// <summary>Two more years cost a fifth more.</summary>
    private static int GetTraineesWage(Staff member, int years) =>
        years == 2 ? (int)MathF.Round(member._wage * 1.2f / 50) * 50 : member._wage;

    /// <summary>He has learnt something either way.</summary>
    private static void RewardTrainee(Staff? member, int years)
    {
        if (member is null) return;
        member.IncreaseStaffRatingAfterTraining();
        if (years == 0 || !Talk.IsOurs(member)) return;
        AgentTerms.AcceptContractOffer(member, GetTraineesWage(member, years), years, -1, member.GetStaffRole(true));
    }

    /// <summary>A coach cannot sign anybody himself. What the board offers may not be enough.</summary>
    private static void AskBoardToKeep(Staff? member, float share)
    {
        if (!Talk.IsOurs(member)) return;
        var (club, role) = (MyClub!, member!.GetStaffRole(true));
        var usual = FinanceController.GetBoardRecommendWageForStaffFromClub(member, club, role);
        var offer = (int)Utils.RoundToSignificantFigure(share * usual);
        member.GetNewMinimumAndAgentDemands(club, role, out var demand, out _);
        if (offer >= demand)
        {
            AgentTerms.AcceptContractOffer(member, offer, AgentTerms.GetRandomAgentTerm(member), -1, role);
            TickerTapePopUp.StaffChanged();
        }
        else if ((int)(offer * 1.6f) < demand)
        {
            Write(MailType.ContractRenewalRejected, 0, 0, 0);
        }
        else Write(MailType.ContractNotAgreedHC, offer, AgentTerms.GetRandomAgentTerm(member), -1);

        void Write(MailType kind, int wage, int years, int signingOnFee) => MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(),
            5, 0, WantsAttention, staff: member, carries: new ContractTerms(wage, years, signingOnFee));
    }
}
