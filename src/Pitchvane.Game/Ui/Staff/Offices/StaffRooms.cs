using static Pitchvane.Game.PlayerAdvice_Display;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>Where each of the staff works, what hangs or stands there, and what he says about it.</summary>
internal static partial class StaffRooms
{
    public static (Action<Canvas, float> Wall, Element Content, string Words) Of(Staff member)
    {
        var club = MyClub!;
        var post = member.GetStaffRole(true);
        return post switch
        {
            Physiotherapist => (PaintClinic, new Ward(club), OfThePatients(club)),
            SportsScientist => (PaintClinic, Measured(club), OfTheLegs(club)),
            AcademyManager => (PaintSchool, new AcademyManager_Panel(), OfTheScholars()),
            U23Manager => (PaintSchool, new U23ManagerPanel(), OfTheYoung(club)),
            HeadScout or OverseasScout or YouthScout => (PaintStudy, new ScoutsMap(post), OfTheSearch(post)),
            CommercialManager => (PaintStudy, Income(club), Texts.Get("UI_CommercialSays",
                Money(club._financeController.GetSponsorshipRevenue(SponsorshipType.max, annual: true)))),
            _ => (PaintChangingRoom, new CoachsBoard(member, club), OfTheTeam(member, club)),
        };
    }

    private static string OfThePatients(Club club) =>
        club._squadController._allPlayers.Where(x => x.IsInjured()).ToList() is not { Count: > 0 } hurt ? Texts.Get("UI_PhysioIsAlone")
            : Texts.Get("UI_PhysioSays", hurt.Count, hurt.MinBy(x => x.GetEstimatedDaysLeftUntilRecovery())!.GetSurname());

    private static string OfTheLegs(Club club) =>
        club._squadController._allPlayers.Where(IsTired).MinBy(x => x._fitness) is { } tired
            ? Texts.Get("UI_ScientistSays", tired.GetSurname()) : Texts.Get("UI_ScientistIsHappy");

    private static string OfTheScholars() => YouthManager.GetRecommendedScholars().MaxBy(x => x._overall) is { } best
        ? Texts.Get("UI_AcademySays", best.GetSurname()) : Texts.Get("UI_AcademyWaits");

    private static string OfTheYoung(Club club) => club._squadController.GetU23Squad()?.MaxBy(x => x._overall) is { } best
        ? Texts.Get("UI_Under23Says", best.GetSurname()) : Texts.Get("UI_Under23IsAlone");

    private static string OfTheSearch(StaffType post) => TransferMarket.GetScoutSearch(post) switch
    {
        null => Texts.Get("UI_ScoutHasPacked"),
        { playersFound.Count: > 0 } search => Texts.Get("UI_ScoutCalls", search.playersFound.Count),
        _ => Texts.Get("UI_ScoutIsLooking"),
    };

    private static string OfTheTeam(Staff member, Club club)
    {
        var squad = club._squadController;
        if (member.GetStaffRole(true) != HeadCoach) return squad.GetDressingRoomRatingExtraInfoString();
        return squad._allPlayers.MinBy(x => x._behaviour) is not { } rogue ? ""
            : Texts.Get(squad.GetDressingRoomRating() >= 50 ? "CoachInfoDressingRoomHigh" : "CoachInfoDressingRoomLow", rogue._playerName);
    }

    private static bool IsTired(Player player) => !player.IsInjured() && player._fitness < StoreManager.fitnessRequiredForBoost;

    private static StaffBoard Measured(Club club)
    {
        var healthy = club._squadController._allPlayers.Where(x => !x.IsInjured()).ToList();
        return new StaffBoard
        {
            new ScrollArea(gap: 12)
            {
                People("UI_ShortOfFitness", healthy.Where(IsTired).OrderBy(x => x._fitness), AdviceDisplayType.Fitness),
                People("UI_ShortOfSharpness", healthy.Where(x => x._matchSharpness < StoreManager.sharpnessRequiredForBoost)
                    .OrderBy(x => x._matchSharpness), AdviceDisplayType.Sharpness),
                new Label("UI_Squad", Font.Head28),
                new Grid([Length.Rest, Length.Rest, Length.Rest], gap: 10) { healthy.OrderBy(x => x._fitness).Select(Legs) },
            },
        };

        static Row Legs(Player player) => new(gap: 10, height: 26)
        {
            new Text(player.GetSurname(), Font.Text15) { IsName = true, Width = 96 }, PlayerInfoEntry.ConditionBar(player._fitness).Grow(),
            new Text($"{player._fitness:0}", Font.Head17.Counting, align: TextAlign.Right) { Width = 28 },
        };

        static Column People(Phrase heading, IEnumerable<Player> players, AdviceDisplayType offer)
        {
            List<Element> found = [.. players.Select(x => new PlayerAdvice_Display(x, offer))];
            return new(gap: 12)
            {
                new Label(heading, Font.Head28), found.Count == 0 ? new Label("UI_Nobody").Soft() : new Row(gap: 10, wraps: true) { found },
            };
        }
    }

    private static StaffBoard Income(Club club)
    {
        var money = club._financeController;
        return new StaffBoard
        {
            new Label("UI_HisFigures", Font.Head34),
            new Grid([Length.Rest, Length.Rest], [Length.Rest, Length.Rest, Length.Rest], gap: 24)
            {
                Sum("UI_SponsorsAYear", money.GetSponsorshipRevenue(SponsorshipType.max, annual: true)),
                Sum("UI_CommerceAYear", money.GetWeeklyCommercialIncome() * weeksInYear),
                Sum("UI_GateAMatch", money.GetGateReceiptsPerGame()), Sum("UI_MerchandiseAMatch", money.GetMerchRevenuePerGame()),
                Sum("UI_AverageTicket", (int)money.GetAverageTicketPrice()), Figure("UI_Fans", Locale.Number(club._fanbase)),
            }.Grow(),
            new Row(gap: 10, height: Ui.IsLow ? 44 : 64, align: Align.Stretch)
            {
                Enumerable.Range(0, (int)SponsorshipType.NamingRights).Select(x => money.GetSponsor((SponsorshipType)x)).Where(x => x >= 0)
                    .Select(x => new Row(padding: (6, 6), justify: Justify.Centre, grow: 1, fill: Color.White)
                    {
                        new Image(SponsorshipManager.GetSponsorImage(x), height: Ui.IsLow ? 32 : 50) { Shrink = 1 },
                    }.Frame(Palette.Rule).Corner(4).Tip(SponsorshipManager.GetSponsorName(x) ?? "")),
            },
        };

        static Column Sum(Phrase caption, int amount) => Figure(caption, amount == 0 ? "–" : Money(amount));

        static Column Figure(Phrase caption, string value) => new(gap: 2, justify: Justify.Centre)
        {
            new Text(value, Font.Head38, Palette.ClubOnPaper), new Label(caption, Font.Text17).Soft(),
            new Line().Margin(new Sides(Top: 10)),
        };
    }
}
