using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>His contract, what kind of man he is, and what is said about him.</summary>
public sealed partial class PlayerInfo_Panel
{
    private static IEnumerable<Element?> Contract(Player player)
    {
        var status = new ContractStatusColour();
        status.SetContractStatus(player);
        if (player.IsScholar) yield return new Label("Youth Wage", Font.Head28, lines: 2);
        else if (!player.IsFreeAgent)
        {
            yield return new Text(Money(player.ContractWage), Font.Head38) { IsName = true };
            yield return new Text(Texts.Get("UI_AWeekUntil", Locale.Date(player._contractEndDate)), Font.Text14, lines: 2).Soft();
            if (player._wage != player.ContractWage)
            {
                Phrase share = player._currentClub == MyClub ? "UI_WePay" : "UI_BorrowersPay";
                yield return new Text(Texts.Get(share, Money(player._wage)), Font.Text14, lines: 2);
            }
        }
        yield return new Row { status }.Margin(new Sides(Top: 10, Bottom: 10));
        if (!player.IsScholar && !player.IsFreeAgent && !player.IsOnLoan())
            yield return new Text(Texts.Get("UI_HeIsWorth", Money(player.GetGenericPlayerValuation())), lines: 3);
    }

    /// <summary>His training stands here too, since it takes months.</summary>
    private Column Character(Player player)
    {
        (Phrase Caption, string Value)[] traits =
        [
            ("UI_Behaviour", player.GetBehaviourString()), ("UI_Personality", player.GetPersonaliyString()),
            ("UI_Mentality", player.GetAgressionString()), ("UI_WorkRate", player.GetWorkRateString()),
            ("UI_LikesToPlay", Utils.GetPlayingStyleString(player._preferredPlaystyle)),
        ];
        return new Column(gap: 10)
        {
            new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 12, rowGap: 10, align: Align.Start)
            {
                traits.Select(x => new Column
                {
                    new Text(x.Value, Font.Bold15, lines: 2) { IsName = true }, new Label(x.Caption, Font.Text14).Soft(),
                }),
                PlayerBoosts.CanBehaveBetter(player) ? OfferTalk(player) : null,
            },
            (player.Owner == MyClub || player.IsScholar) && DataManager.CurrentUser?.GetPlayerRetrainingTimer(player._pID) is { } training
                ? new Row(gap: 8)
                {
                    new Column(grow: 1)
                    {
                        training.trainingType == PlayerRetrainingTimer.TrainingType.newPosition
                            ? new Row { PlayerInfoEntry.PositionPlate(training.newPos) }
                            : new Label(PlayerRetraining_Popup.NameOf(training.trainingType), Font.Bold15),
                        new Text(Texts.Get("TrainingInProgress", Locale.Date(DateManager.gameDate.AddDays(training.countdown))),
                            Font.Text14, lines: 2).Soft(),
                    },
                    new PricedButton("UI_FinishNow", StoreManager.GetCompleteTrainingCost(),
                        Do(x => DataManager.CurrentUser?.BuyRestOfTraining(x)), inPoints: true),
                }
                : null,
        };
    }

    /// <summary>Whose behaviour is good enough still becomes a stronger character.</summary>
    private PricedButton OfferTalk(Player player)
    {
        var (behaviour, personality) = PlayerBoosts.GetEffectOfTalk(player);
        return new PricedButton(Phrase.Plain($"+{Math.Max(behaviour, personality)}"), StoreManager.GetBasePrice(PlayerPsycologyBoost),
            Buy(StoreManager.PurchasePlayerPsycologyBoost)).Tip(Texts.Get(behaviour > personality ? "UI_Behaviour" : "UI_Personality"));
    }

    private static IEnumerable<Element?> Remarks(Player player)
    {
        if (Thoughts(player) is { } thoughts) yield return Remark(ManagerOf(player._currentClub), thoughts);
        if (MyClub is { } club) yield return Remark(club._staffController.GetScoutForPlayer(player), Verdict(player, club));
    }

    /// <summary>Of our own he says only how good they are.</summary>
    private static string Verdict(Player player, Club club)
    {
        var verdict = ScoutVerdict.Of(player, club);
        return player._currentClub == club ? verdict.Quality
            : Locale.Sentences(new[] { verdict.Quality, verdict.Style, verdict.Standing, verdict.Interest }.Where(x => x.Length > 0));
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
                new Text(words, lines: 0), speaker is null ? null : new Text(NameOf(speaker), Font.Text14, lines: 2).Soft(),
            },
        };
    }

    private static string NameOf(Staff speaker) =>
        Utils.NameWithTitle(speaker._name, Utils.GetRoleString(speaker));

    private Row Coming(Player player, PlayerScoutReport.PlayerScoutReportType report, int price, Func<Player, bool> hurry) => new(gap: 8)
    {
        new Text(Texts.Get("ReportDue", TransferMarket.GetRemainingScoutingReoprtDuration(player._pID, report)), lines: 2).Grow(),
        new PricedButton("UI_FinishNow", price, Buy(hurry), inPoints: true),
    };

    private PricedButton? OfferPotentialReport(Player player, Club club, Phrase caption, ButtonSize size = ButtonSize.Small)
    {
        if (!player.CanGetPotentialReport() || club._staffController.GetScoutForPlayer(player) is not { } judge
            || !club._staffController.GetPotentialReportDetails(player, out var cost, out var days, out _, out _)) return null;
        return new PricedButton(caption, cost, Buy(x => StoreManager.PurchasePotentialReport(x, cost, days, judge.GetStaffRole(true))),
            size: size).Tip(Days(days));
    }

    private static string Days(int days) => Texts.Get("UI_DaysAmount", days);
}
