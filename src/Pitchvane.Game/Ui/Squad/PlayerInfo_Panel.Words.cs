using static Pitchvane.Game.PlayerScoutReport.PlayerScoutReportType;
using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>His contract, what kind of man he is, and what is said about him.</summary>
public sealed partial class PlayerInfo_Panel
{
    private static IEnumerable<Element?> Contract(Player player, bool scouted)
    {
        var none = Texts.Get("NotApplicable");
        var isFree = player._currentClub is null && !player.IsScholar;
        var status = new ContractStatusColour();
        status.SetContractStatus(player);
        return
        [
            .. Fact("UI_WagesAWeek", player.IsScholar ? Texts.Get("Youth Wage") : isFree ? none : !scouted ? GetUnScoutedInforString(2)
                : player.IsOnLoan() ? $"{Money(player.ContractWage)}\n({Money(player._wage)})" : Money(player._wage)),
            .. Fact("UI_Until", player.IsOnLoan() || isFree ? none : !scouted && !player.IsScholar ? GetUnScoutedInforString(2)
                : player._contractEnd == 0 ? Texts.Get("Expired") : Locale.Date(new DateTime(player._contractEnd, 6, 30))),
            .. Fact("UI_ValueColumn", player.IsOnLoan() || player.IsScholar || isFree ? none : Money(player.GetGenericPlayerValuation())),
            Fact("UI_Status", status), new Line(),
        ];
    }

    private IEnumerable<Element?> Character(Player player) =>
    [
        new Row(gap: 8)
        {
            Fact("UI_Behaviour", new Text(Known(player, player.GetBehaviourString()), Font.Bold15)).Grow(),
            PlayerBoosts.CanBehaveBetter(player)
                ? new PricedButton(Phrase.Plain("+15"), StoreManager.GetBasePrice(PlayerPsycologyBoost),
                    Buy(StoreManager.PurchasePlayerPsycologyBoost)) : null,
        },
        new Line(),
        .. Fact("UI_Personality", Known(player, player.GetPersonaliyString())),
        .. Fact("UI_Mentality", Known(player, player.GetAgressionString())),
        .. Fact("UI_WorkRate", Known(player, player.GetWorkRateString())),
        .. Fact("UI_LikesToPlay", Known(player, Utils.GetPlayingStyleString(player._preferredPlaystyle))),
    ];

    private IEnumerable<Element?> Remarks(Player player)
    {
        if (Thoughts(player) is { } thoughts) yield return Remark(ManagerOf(player._currentClub), thoughts);
        if (MyClub is not { } club) yield break;
        var verdict = ScoutVerdict.Of(player, club);
        var words = player._currentClub == club ? verdict.Quality : string.Join(' ',
            new[] { verdict.Quality, verdict.Style, verdict.Standing, verdict.Interest }.Where(x => x.Length > 0));
        yield return Remark(club._staffController.GetScoutForPlayer(player), words);
        yield return new Row(gap: 8, wraps: true) { Reports(player, club) }.Margin(new Sides(Top: 12));
    }

    /// <summary>A user in the dugout hears his assistant, not himself.</summary>
    private static Staff? ManagerOf(Club? club) =>
        club?.GetStaffMember(StaffType.Manager) is { IsYourself: false } manager ? manager : club?.GetAssistantManager();

    private static string? Thoughts(Player player) => player._squadStatus switch
    {
        SquadStatus.FirstString => Texts.Get("ManagersThoughtsFirstString"),
        SquadStatus.Reserves => Texts.Get("ManagersThoughtsReserves"),
        SquadStatus.Prospects => Texts.Get("ManagersThoughtsProspects"),
        SquadStatus.Surplus => Texts.Get("ManagersThoughtsSurplus"),
        _ => null,
    };

    private static Row Remark(Staff? speaker, string words)
    {
        var face = new Portrait(56) { Background = Palette.Paper, Corner = 4, Clips = true };
        if (speaker is not null) face.Avatar.SetFromStaff(speaker);
        return new Row(gap: 12, align: Align.Start)
        {
            speaker is null ? null : face,
            new Column(gap: 2, grow: 1)
            {
                speaker is null ? null
                    : new Text($"{speaker._name}, {Utils.GetRoleString(speaker.GetStaffRole(true))}", Font.Bold12).Soft(),
                new Text(words, lines: 0),
            },
        }.Margin(new Sides(Top: 16));
    }

    /// <summary>What the scouts could find out, and what they are at.</summary>
    private IEnumerable<Element?> Reports(Player player, Club club)
    {
        if (TransferMarket.IsScoutReportInProgress(player._pID, ScoutReport))
            yield return Coming(player, ScoutReport, StoreManager.GetExpediteScoutReportCost(player),
                StoreManager.PurchaseExpediteScoutReport);
        else if (!player.PlayerScouted() && GetScoutForReport(player) is { } scout)
        {
            var role = scout.GetStaffRole(true);
            yield return new PricedButton("UI_ScoutHim", TransferMarket.GetScoutReportCost(player, role),
                Buy(x => StoreManager.PurchaseScoutReport(x, role)))
                .Tip(Days(TransferMarket.GetScoutReportDuration(player)));
            if (player.CanGetPotentialReport() && !player.CanSeePotential())
            {
                TransferMarket.GetScoutReportAndPotentialCost(player, role, out var both, out var time);
                yield return new PricedButton("UI_ScoutFully", both,
                    Buy(x => StoreManager.PurchaseScoutAndPotentialReport(x, both, time, role))).Tip(Days(time));
            }
        }
        else if (!player.PlayerScouted()) yield return new Label("NoScoutEmployed", lines: 0).Soft();
        if (TransferMarket.IsScoutReportInProgress(player._pID, PotentialReport))
            yield return Coming(player, PotentialReport, StoreManager.GetExpeditePotentialReportCost(player),
                StoreManager.PurchaseExpeditePotentialReport);
        else if (player.CanGetPotentialReport() && !player.CanSeePotential() && club._staffController.GetScoutForPlayer(player) is { } judge
            && club._staffController.GetPotentialReportDetails(player, out var cost, out var days, out _, out _))
            yield return new PricedButton("PotentialReport", cost,
                Buy(x => StoreManager.PurchasePotentialReport(x, cost, days, judge.GetStaffRole(true)))).Tip(Days(days));
    }

    private Row Coming(Player player, PlayerScoutReport.PlayerScoutReportType report, int price, Func<Player, bool> hurry) => new(gap: 8)
    {
        new Text(Texts.Get("ReportDue", TransferMarket.GetRemainingScoutingReoprtDuration(player._pID, report))),
        new PricedButton("UI_FinishNow", price, Buy(hurry), inPoints: true),
    };

    /// <summary>What he may be worth one day, and whether he is the man to get there.</summary>
    private static IEnumerable<Element?> Potential(Player player)
    {
        var ratio = player.GetPotential() / player._overall;
        (Phrase Caption, float Value)[] skills =
        [
            ("UI_Rating", player.GetPotential()), ("UI_HandlingLong", ratio * player.GetGoalkeeping()),
            ("UI_DefendingLong", ratio * player.GetDefending()),
            ("UI_PassingLong", ratio * player.GetMidfielding()), ("UI_AttackingLong", ratio * player.GetAttacking()),
            ("UI_FinishingLong", ratio * player.GetFinishing()), ("UI_CrossingLong", player._crossing), ("UI_Pace", player.GetPace()),
        ];
        yield return new Grid([Length.Rest, Length.Rest], gap: 24, rowGap: 0)
        {
            skills.Select(x => Fact(x.Caption, new RatingColour((int)x.Value))),
        }.Margin(new Sides(Top: 6));
        Phrase promise = player._behaviour switch
        {
            >= 86 => "PotRepBehaviour1",
            >= 60 => "PotRepBehaviour2",
            >= 30 => "PotRepBehaviour3",
            _ => "PotRepBehaviour4",
        };
        yield return new Label(promise, lines: 0).Margin(new Sides(Top: 8));
    }

    private static string Days(int days) => Texts.Get("UI_DaysAmount", days);

    private static string Money(long amount) => Utils.GetFormattedCurrency(amount);
}
