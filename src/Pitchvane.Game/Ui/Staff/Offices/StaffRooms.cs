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
            CommercialManager => (PaintStudy, new SalesWindow(club), Texts.Get("UI_CommercialSays",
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

    /// <summary>All who are here on the track, and above it whoever needs his help.</summary>
    private static StaffBoard Measured(Club club)
    {
        var healthy = club._squadController._allPlayers.Where(x => !x.IsInjured()).ToList();
        var tired = healthy.Where(IsTired).OrderBy(x => x._fitness).ToList();
        var blunt = healthy.Where(x => x._matchSharpness < StoreManager.sharpnessRequiredForBoost).OrderBy(x => x._matchSharpness).ToList();
        return new StaffBoard
        {
            new Row(gap: 24, align: Align.Stretch)
            {
                People("UI_ShortOfFitness", tired, AdviceDisplayType.Fitness),
                People("UI_ShortOfSharpness", blunt, AdviceDisplayType.Sharpness),
            }.With(x => x.Shrink = 0),
            new RunningTrack(healthy.Where(x => !x._onInternationalDuty)),
        };

        static Column People(Phrase heading, List<Player> players, AdviceDisplayType offer) => new Column(gap: 8)
        {
            new Label(heading, Font.Head28),
            players.Count == 0 ? new Label("UI_Nobody").Soft()
                : new ScrollArea(across: true)
                {
                    new Row(gap: 10, padding: new Sides(Bottom: 12)) { players.Select(x => new PlayerAdvice_Display(x, offer)) },
                },
        }.Part(Math.Clamp(players.Count, 2, 5));
    }
}
