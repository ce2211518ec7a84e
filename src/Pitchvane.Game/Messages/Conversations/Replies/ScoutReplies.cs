using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Reports on players, ordered from whoever offers to write them.</summary>
internal static class ScoutReplies
{
    public static readonly Reply[] Rows =
    [
        new(ScoutPlayer) { Accept = talk => OrderReport(ReportOffer.Of(talk), talk.GetMsgStaff()) },
        new(PotentialReportPopRequest)
        {
            Answers = talk =>
            [
                new("Scout", () => JudgePotential(talk.AboutPlayer, talk.GetMsgStaff(), inHaste: false)),
                new("Expedite", () => JudgePotential(talk.AboutPlayer, talk.GetMsgStaff(), inHaste: true)),
            ],
        },
    ];

    private static Outcome OrderReport(ReportOffer? offer, Staff? scout)
    {
        if (offer is not var (player, withPotential) || scout is null) return Outcome.Settled;
        var role = scout.GetStaffRole(true);
        if (!withPotential) return Check(StoreManager.PurchaseScoutReport(player, role));
        TransferMarket.GetScoutReportAndPotentialCost(player, role, out var cost, out var days);
        return Check(StoreManager.PurchaseScoutAndPotentialReport(player, cost, days, role));
    }

    private static Outcome JudgePotential(Player? player, Staff? scout, bool inHaste)
    {
        if (player is null || scout is null || MyClub is not { _staffController: var staff }
            || !staff.GetPotentialReportDetails(player, out var cost, out var days, out var costInHaste, out var daysInHaste))
            return Outcome.Settled;
        return Check(inHaste
            ? StoreManager.PurchasePotentialReport(player, costInHaste, (int)daysInHaste, scout.GetStaffRole(true))
            : StoreManager.PurchasePotentialReport(player, cost, days, scout.GetStaffRole(true)));
    }

    private static Outcome Check(bool paid) => paid ? Outcome.Settled : NotEnoughCoins;
}
