using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>What one of the user's own staff looks after, by his post.</summary>
internal static class StaffWork
{
    private const int inGoodShape = 70, mostRows = 12;

    /// <param name="tasks">What he can be asked to do.</param>
    public static IEnumerable<Element> Of(Staff member, IEnumerable<Element?> tasks, Action settled)
    {
        var open = tasks.OfType<Element>().ToList();
        if (open.Count > 0) yield return new AgendaCard("UI_Tasks", open);
        if (Say(member) is { Count: > 0 } words) yield return new Card("UI_InHisWords", gap: 12) { words.Select(x => new Text(x, Font.Text17, lines: 0)) };
        var squad = MyClub!._squadController._allPlayers;
        switch (member.GetStaffRole(true))
        {
            case Physiotherapist:
                yield return Players("UI_InjuredPlayers", squad.Where(x => x.IsInjured()), x => Locale.WithinSentence(x.GetEstimatedDaysLeftUntilRecoveryString()));
                if (StaffDealings.CanSendSquadToRehab) yield return Rehab(settled);
                break;
            case SportsScientist:
                yield return Players("UI_ShortOfFitness", squad.Where(x => !x.IsInjured() && x._fitness < inGoodShape), x => $"{(int)x._fitness}");
                yield return Players("UI_ShortOfSharpness", squad.Where(x => !x.IsInjured() && x._matchSharpness < inGoodShape), x => $"{(int)x._matchSharpness}");
                break;
            case HeadScout or OverseasScout or YouthScout:
                yield return new SearchDisplay(member.GetStaffRole(true), settled);
                yield return UnderReport(member.GetStaffRole(true));
                break;
            case U23Manager:
                yield return Players("UI_Under23", MyClub._squadController.GetU23Squad() ?? [], x => $"{x.GetAge()}");
                break;
            case CommercialManager:
                yield return Income(MyClub);
                break;
        }
    }

    private static List<string> Say(Staff member)
    {
        var squad = MyClub!._squadController;
        var manager = MyClub.GetStaffMember(Manager);
        List<string> words = [];
        switch (member.GetStaffRole(true))
        {
            case AssistantManager1 or AssistantManager2:
                words.Add(squad.GetDressingRoomRatingExtraInfoString());
                break;
            case HeadCoach when squad._allPlayers.MinBy(x => x._behaviour) is { } rogue:
                words.Add(Utils.StringFormat(Texts.Get(squad.GetDressingRoomRating() >= 50 ? "CoachInfoDressingRoomHigh" : "CoachInfoDressingRoomLow"), rogue._playerName));
                break;
        }
        if (member.GetStaffType() is not (Manager or HeadCoach) || member.GetStaffRole(true) is AcademyManager or U23Manager) return words;
        if (Staff.IsReal(manager)) words.Add(Utils.GetTacticalInfoString(member._preferredPlaystyle, manager._preferredPlaystyle));
        if (member.GetStaffRole(true) == HeadCoach && DataManager.CurrentUser is { ForceCoachToMatchYourPlayStyle: 1 } user)
            words.Add(Utils.StringFormat(Texts.Get("CoachingStyleRequested"), Utils.GetPlayingStyleString(user.PreferredPlaystyle)));
        return words;
    }

    private static Card UnderReport(StaffType scout)
    {
        var players = TransferMarket.scoutReports.Where(x => x.staffRole == scout && x.daysRemaining > 0)
            .Select(x => (Player: DataManager.GetPlayer(x.playerID), x.reportType)).Where(x => x.Player is not null).Take(mostRows).ToList();
        return new Card("UI_ReportsUnderWay", gap: 12)
        {
            players.Count == 0 ? new Label("UI_Nobody").Soft() : new Row(gap: 8, wraps: true) { players.Select(x => new ScoutedPlayerEntry(x.Player!, x.reportType).Width(100)) },
        };
    }

    /// <summary>His page offers what can be done for him.</summary>
    private static Card Players(Phrase heading, IEnumerable<Player> players, Func<Player, string> value)
    {
        var card = new Card(padding: 0, gap: 0) { new Row(padding: (0, 18), height: 44, fill: Palette.SheetAlt) { new Label(heading, Font.Head20) } };
        foreach (var player in players.Take(mostRows))
        {
            card.Add(new Line());
            card.Add(new Tile(() => Destinations.Go(new Way(Destination.Player, player)), gap: 12, padding: (0, 18), height: 48)
            {
                PlayerInfoEntry.PositionPlate(player._position), new Text(player._playerName, Font.Bold15).Grow(), new Text(value(player)), new Icon("chevron-right", 20, Palette.InkFaint),
            });
        }
        if (card.Children.Count == 1) card.Add(new Label("UI_Nobody").Soft().Padding((14, 18)));
        return card;
    }

    private static AgendaCard Rehab(Action settled)
    {
        var price = StoreManager.GetBasePrice(StoreManager.PurchaseID.SquadRehabilitation);
        return new("UI_SquadRehab", new Column(gap: 12, padding: (14, 18))
        {
            new Label("UI_SquadRehabText", lines: 0),
            new Row
            {
                new Button("UI_SquadRehab", () =>
                {
                    if (!StaffDealings.SendSquadToRehab()) PanelManager.ShowNotification(Texts.Get("UI_NotEnoughCoins"), "", doWaitForDismiss: false);
                    settled();
                }, ButtonStyle.Strong) { new Icon("coin", 16), new Text(Locale.Number(price), Font.Bold14) },
            },
        });
    }

    private static Card Income(Club club)
    {
        var money = club._financeController;
        return new("UI_HisFigures")
        {
            new Grid([Length.Rest, Length.Auto], gap: 12, rowGap: 8)
            {
                PlayerGlance.Fact("UI_SponsorsAYear", Money(money.GetSponsorshipRevenue(SponsorshipType.max, annual: true))),
                PlayerGlance.Fact("UI_CommerceAYear", Money(money.GetWeeklyCommercialIncome() * 52)),
                PlayerGlance.Fact("UI_GateAMatch", Money((int)money.GetGateReceiptsPerGame())), PlayerGlance.Fact("UI_MerchandiseAMatch", Money((int)money.GetMerchRevenuePerGame())),
                PlayerGlance.Fact("UI_AverageTicket", Money((int)money.GetAverageTicketPrice())), PlayerGlance.Fact("UI_Fans", Locale.Number(club._fanbase)),
            },
        };

        static string Money(int amount) => Utils.GetFormattedCurrency(amount);
    }
}
