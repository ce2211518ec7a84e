using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>What one of the user's own staff looks after, by his post.</summary>
internal static class StaffWork
{
    /// <param name="tasks">What he can be asked to do.</param>
    public static IEnumerable<Element> Of(Staff member, IEnumerable<Element?> tasks, Action settled)
    {
        var open = tasks.OfType<Element>().ToList();
        if (open.Count > 0) yield return new AgendaCard("UI_Tasks", open);
        if (Say(member) is { Count: > 0 } words)
            yield return new Card("UI_InHisWords", gap: 12) { words.Select(x => new Text(x, Font.Text17, lines: 0)) };
        var squad = MyClub!._squadController._allPlayers;
        switch (member.GetStaffRole(true))
        {
            case Physiotherapist:
                yield return People("UI_InjuredPlayers",
                    squad.Where(x => x.IsInjured()).Select(x => new InjuredPlayerBtn(x).Width(Ui.IsUpright ? Length.Part(1) : 420)));
                if (StaffDealings.CanSendSquadToRehab) yield return Rehab(settled);
                break;
            case SportsScientist:
                yield return People("UI_ShortOfFitness",
                    squad.Where(x => !x.IsInjured() && x._fitness < StoreManager.fitnessRequiredForBoost)
                    .Select(x => new PlayerAdvice_Display(x, PlayerAdvice_Display.AdviceDisplayType.Fitness)));
                yield return People("UI_ShortOfSharpness",
                    squad.Where(x => !x.IsInjured() && x._matchSharpness < StoreManager.sharpnessRequiredForBoost)
                    .Select(x => new PlayerAdvice_Display(x, PlayerAdvice_Display.AdviceDisplayType.Sharpness)));
                break;
            case HeadScout or OverseasScout or YouthScout:
                yield return new SearchDisplay(member.GetStaffRole(true), settled);
                yield return UnderReport(member.GetStaffRole(true));
                break;
            case U23Manager:
                yield return new Card("UI_Under23", gap: 12) { new U23ManagerPanel() };
                break;
            case AcademyManager:
                yield return new Card("UI_Academy", gap: 12) { new AcademyManager_Panel() };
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
                words.Add(Texts.Get(squad.GetDressingRoomRating() >= 50 ? "CoachInfoDressingRoomHigh" : "CoachInfoDressingRoomLow",
                    rogue._playerName));
                break;
        }
        if (member.GetStaffType() is not (Manager or HeadCoach) || member.GetStaffRole(true) is AcademyManager or U23Manager) return words;
        if (Staff.IsReal(manager)) words.Add(Utils.GetTacticalInfoString(member._preferredPlaystyle, manager._preferredPlaystyle));
        if (member.GetStaffRole(true) == HeadCoach && DataManager.CurrentUser is { ForceCoachToMatchYourPlayStyle: 1 } user)
            words.Add(Texts.Get("CoachingStyleRequested", Utils.GetFootball(user.PreferredPlaystyle)));
        return words;
    }

    private static Card UnderReport(StaffType scout) =>
        People("UI_ReportsUnderWay", TransferMarket.scoutReports.Where(x => x.staffRole == scout && x.daysRemaining > 0)
            .Select(x => (Player: DataManager.GetPlayer(x.playerID), x.reportType)).Where(x => x.Player is not null)
            .Select(x => new ScoutedPlayerEntry(x.Player!, x.reportType).Width(100)));

    private static Card People(Phrase heading, IEnumerable<Element> people)
    {
        List<Element> found = [.. people];
        return new(heading, gap: 12) { found.Count == 0 ? new Label("UI_Nobody").Soft() : new Row(gap: 8, wraps: true) { found } };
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
                    if (!StaffDealings.SendSquadToRehab())
                        PanelManager.ShowNotification(Texts.Get("UI_NotEnoughCoins"), "", doWaitForDismiss: false);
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
                Facts.Cells("UI_SponsorsAYear", Money(money.GetSponsorshipRevenue(SponsorshipType.max, annual: true))),
                Facts.Cells("UI_CommerceAYear", Money(money.GetWeeklyCommercialIncome() * 52)),
                Facts.Cells("UI_GateAMatch", Money(money.GetGateReceiptsPerGame())),
                Facts.Cells("UI_MerchandiseAMatch", Money(money.GetMerchRevenuePerGame())),
                Facts.Cells("UI_AverageTicket", Money((int)money.GetAverageTicketPrice())),
                Facts.Cells("UI_Fans", Locale.Number(club._fanbase)),
            },
        };

        static string Money(int amount) => Utils.GetFormattedCurrency(amount);
    }
}
