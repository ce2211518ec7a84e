using static Pitchvane.Game.PlayerScoutReport.PlayerScoutReportType;

namespace Pitchvane.Game;

/// <summary>Of somebody whom nobody of ours has watched: what we don't know, and who would find out.</summary>
public sealed partial class PlayerInfo_Panel
{
    private static readonly Phrase[] questions =
    [
        "UI_UnknownGames", "UI_UnknownForm", "UI_UnknownWage", "UI_UnknownCharacter", "UI_UnknownStyle", "UI_UnknownPotential",
    ];

    /// <summary>How much room each answer will need.</summary>
    private static readonly Dictionary<string, float> answers = new()
    {
        ["games"] = 48,
        ["goals"] = 48,
        ["ratings"] = 144,
        ["wage"] = 96,
        ["date"] = 110,
        ["behaviour"] = 112,
        ["mentality"] = 112,
        ["style"] = 130,
        ["potential"] = 48,
    };

    private static readonly Color wall = Color.Hex(0xE9E0CB);

    private Element Unknown(Player player) => new Row(align: Align.Stretch, grow: 1)
    {
        new Column(gap: IsTight ? 6 : 19, padding: (IsTight ? 12 : 18, 24), grow: 1)
        {
            new Label("UI_WhatWeDontKnow", Font.Head28, lines: 2),
            questions.Where(x => IsOpen(player, x)).Select(Question),
            Thoughts(player) is { } thoughts ? Remark(ManagerOf(player._currentClub), thoughts).Margin(new Sides(Top: 8)) : null,
        },
        MyClub is { } club ? Scout(player, club) : null,
    };

    private static bool IsOpen(Player player, Phrase question) => question.Key switch
    {
        "UI_UnknownWage" => !player.IsFreeAgent,
        "UI_UnknownPotential" => !player.CanSeePotential() && player.CanGetPotentialReport(),
        _ => true,
    };

    private static Sentence Question(Phrase question)
    {
        var (font, size) = IsTight ? (Font.Text17, 0.8f) : (Font.Text20, 1);
        var line = new Sentence(font, font.LineHeight);
        line.Say($"{question}", answers.ToDictionary(x => x.Key,
            x => (IReadOnlyList<Element>)[new Blank(x.Value * size, font.LineHeight - 2)]));
        return line;
    }

    /// <summary>He says what he has heard so far, and what a proper look would cost.</summary>
    private Element Scout(Player player, Club club)
    {
        var scout = GetScoutForReport(player);
        var figure = new StandingFigure { Facing = -10, Units = 400, Top = 4 };
        if (scout is not null) figure.Avatar.Show(Person.Of(scout));
        return new Column(gap: IsTight ? 8 : 20, padding: new Sides(20, IsTight ? 12 : 20, 20, 0), width: Length.Part(0.42f), fill: wall)
        {
            new Bubble(BubbleTip.Below, 0.74f, gap: 4)
            {
                new Text(Verdict(player, club), IsTight ? Font.Text15 : Font.Text17, lines: 0),
                scout is null ? new Label("NoScoutEmployed", lines: 0).Soft() : new Text(NameOf(scout), Font.Text14, lines: 2).Soft(),
            }.With(x => x.Padding = IsTight ? (10, 14) : (14, 18)),
            new Layers(grow: 1)
            {
                scout is null ? null : figure.At(Length.Part(0.4f), 0, -40, 0),
                new Column(gap: 8, justify: Justify.End, padding: new Sides(Bottom: 16, Right: Ui.IsUpright ? 70 : 120))
                {
                    Offers(player, club, scout).OfType<Element>().Select(x => new Layers(fill: Palette.Sheet) { x }.Corner(4)),
                },
            },
        };
    }

    private IEnumerable<Element?> Offers(Player player, Club club, Staff? scout)
    {
        if (TransferMarket.IsScoutReportInProgress(player._pID, ScoutReport))
            yield return Coming(player, ScoutReport, StoreManager.GetExpediteScoutReportCost(player),
                StoreManager.PurchaseExpediteScoutReport).Padding((4, 12));
        else if (scout is not null)
        {
            var role = scout.GetStaffRole(true);
            yield return new PricedButton("UI_ScoutHim", TransferMarket.GetScoutReportCost(player, role),
                Buy(x => StoreManager.PurchaseScoutReport(x, role)), style: ButtonStyle.Strong, size: ButtonSize.Normal)
                .Tip(Days(TransferMarket.GetScoutReportDuration(player)));
            if (player.CanGetPotentialReport() && !player.CanSeePotential())
            {
                TransferMarket.GetScoutReportAndPotentialCost(player, role, out var both, out var time);
                yield return new PricedButton("UI_ScoutFully", both,
                    Buy(x => StoreManager.PurchaseScoutAndPotentialReport(x, both, time, role)), size: ButtonSize.Normal).Tip(Days(time));
            }
        }
        if (player.CanSeePotential()) yield break;
        yield return TransferMarket.IsScoutReportInProgress(player._pID, PotentialReport)
            ? Coming(player, PotentialReport, StoreManager.GetExpeditePotentialReportCost(player),
                StoreManager.PurchaseExpeditePotentialReport).Padding((4, 12))
            : OfferPotentialReport(player, club, "PotentialReport", ButtonSize.Normal);
    }
}
