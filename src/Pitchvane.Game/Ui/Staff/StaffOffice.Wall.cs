using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>What hangs on the walls of the office.</summary>
internal static partial class StaffOffice
{
    private static bool IsLow => Height < 280;

    private static readonly Phrase[]
        managing = ["UI_Reputation", "UI_StaffTactics", "UI_StaffDevelopment", "UI_StaffCoaching", "UI_StaffPeople"],
        coaching = ["UI_KeepersTraining", "UI_DefendingLong", "UI_PassingLong", "UI_AttackingLong", "UI_SetPieces"],
        scouting = ["UI_ScoutingAtHome", "UI_ScoutingAbroad", "UI_ScoutingYouth"];

    /// <summary>In each trade five qualities, or three, or none but his rating.</summary>
    internal static IEnumerable<(Phrase Name, int Value)> Qualities(Staff member)
    {
        var names = member.GetStaffType() switch { Manager => managing, HeadCoach => coaching, HeadScout => scouting, _ => [] };
        float[] values = [member._attribute1, member._attribute2, member._attribute3, member._attribute4, member._attribute5];
        return names.Zip(values, (name, value) => (name, (int)value));
    }

    /// <summary>Whoever has a say in how the team plays draws it; the others have written down what they are there for.</summary>
    private static Element Board(Staff member)
    {
        var board = new Row(gap: 18, padding: 14, align: Align.Stretch, fill: paper).Frame(steel, 6).Corner(4);
        if (member.GetStaffType() is not (Manager or HeadCoach))
        {
            board.Add(new Column(gap: 10, grow: 1, padding: 8)
            {
                IsLow ? null : new Text(Utils.GetRoleString(member), Font.Head28, lines: 2),
                new Label(WorkOf(member), Font.Text17, lines: 0), new Spacer(),
                MyClub is { } club ? new Row(gap: 24, align: Align.Start)
                {
                    Figures(member.GetStaffRole(true), club).Select(x => new Column(grow: 1) { new Text(x.Value, Font.Head38),
                        new Label(x.Name, Font.Text14, lines: 2).Soft() }),
                } : null,
            });
            return board;
        }
        board.Add(new PitchView { Dots(member) }.Width(Ui.IsUpright || Ui.Size.X < StaffDataCard.Roomy ? 100 : 150));
        board.Add(new Column(gap: 4, grow: 1)
        {
            new Text(Utils.GetFormationString(member._preferredFormation), Font.Head28),
            new Text(Texts.Get("UI_InReserve", Utils.GetFormationString(member.GetSecondaryFormation())),
                Font.Text14).Soft().Margin(new Sides(Bottom: 6)),
            Fact("UI_PlayingStyle", Utils.GetPlayingStyleString(member.GetPreferredPlaystyle(withoutIntervention: true))),
            Fact("UI_WithTheBall", Utils.GetMentalityString(member._mentality)),
            Fact("UI_WithoutTheBall", Utils.GetTacticString(member._tactic)),
            member.GetStaffType() == Manager && !member.IsCaretaker ? Fact("UI_Picks",
                Utils.GetSelectionPolicyString((SquadController.SelectionPreference)member._selection)) : null,
            Fact("UI_ViewCharacter", Utils.GetPersonalityString(member._personality)),
            IsLow || Remark(member) is not { } remark
                ? null
                : new Text(remark, Font.Text14, lines: 3).Soft().Margin(new Sides(Top: 8)),
        });
        return board;
    }

    /// <summary>A manager who has been told how to play is not asked how he picks.</summary>
    private static string? Remark(Staff member)
    {
        if (member.GetStaffRole(true) != Manager) return null;
        if (StaffDealings.IsOurs(member) && Style(isFree: true) != Style(isFree: false))
            return Texts.Get("ManagerForcedStyle", Style(isFree: true), Style(isFree: false));
        Phrase? picks = (SquadController.SelectionPreference)member._selection switch
        {
            SquadController.SelectionPreference.Default => "ManSelectionInfoPlayStrongest",
            SquadController.SelectionPreference.RestPlayers => "ManSelectionInfoRotates",
            SquadController.SelectionPreference.RaiseSharpness => "ManSelectionInfoYouth",
            SquadController.SelectionPreference.Tinkerer => "ManSelectionInfoTinkers",
            _ => null,
        };
        return picks is { } way ? Texts.Get(way, member._name) : null;

        string Style(bool isFree) => Utils.GetFootball(member.GetPreferredPlaystyle(withoutIntervention: isFree));
    }

    private static Phrase WorkOf(Staff member) => member.GetStaffRole(true) switch
    {
        Physiotherapist => "UI_PhysiosWork",
        SportsScientist => "UI_ScientistsWork",
        CommercialManager => "UI_CommercialWork",
        YouthScout => "UI_YouthScoutsWork",
        OverseasScout => "UI_OverseasScoutsWork",
        _ => "UI_ScoutsWork",
    };

    /// <summary>What his work shows in at the user's club, whoever does it now.</summary>
    private static IEnumerable<(Phrase Name, string Value)> Figures(StaffType post, Club club)
    {
        var squad = club._squadController;
        var money = club._financeController;
        return post switch
        {
            Physiotherapist => [("UI_InjuredPlayers", $"{squad.GetNumInjuredPlayers()}"),
                ("UI_DaysUntilFit",
                    $"{Math.Ceiling(squad.GetInjuredPlayers().Select(x => x.DaysUntilHealed).DefaultIfEmpty().Average())}")],
            SportsScientist => [("UI_Fitness", $"{MathF.Ceiling(squad.GetSquadFitness())}"),
                ("UI_Sharpness", $"{(int)squad.GetAverageSquadSharpness()}")],
            CommercialManager => [("UI_CommerceAYear", Money(money.GetWeeklyCommercialIncome() * weeksInYear))],
            _ => [("UI_ReportsUnderWay", $"{TransferMarket.scoutReports.Count(x => x.staffRole == post && x.daysRemaining > 0)}")],
        };
    }

    private static IEnumerable<Element> Dots(Staff member)
    {
        var (first, second) = ColoursOf(member);
        for (var slot = 0; slot < 11; slot++)
        {
            var place = FormationManager.GetPositionOrigin(member._preferredFormation, slot);
            yield return new Element().Size(16, 16).Corner(8).Fill(slot == 0 ? Palette.InkSoft : first).Frame(second, 2)
                .Centred(Length.Part(0.08f + place.x / 20f * 0.84f), Length.Part(0.93f - place.y / 24f * 0.85f));
        }
    }

    private static Column File(Staff member)
    {
        var record = StaffDealings.IsOurs(member) && member.GetStaffRole(true) == Manager
            ? DataManager.CurrentUser?._currentManagerRecords
            : null;
        var file = new Column(gap: IsLow ? 4 : record is { _played: > 0 } ? 12 : 20, padding: (14, 18), fill: paper).Corner(4);
        file.Add(new Row(gap: 12)
        {
            new Label("UI_OnFile", Font.Head22).Grow(),
            record is not { _played: > 0 } ? null : new Text(Texts.Get("UI_MatchesAndAverage", record._played,
                Locale.Decimal(record.GetPointsAGame())), Font.Text14).Soft(),
        });
        if (record is { _played: > 0 }) file.Add(Results(record));
        var qualities = Qualities(member).ToList();
        if (qualities.Count == 0) qualities.Add(("UI_Rating", member.GetRating()));
        foreach (var (name, value) in qualities)
            file.Add(new Grid([148, Length.Rest, 28], gap: 12, align: Align.Centre)
            {
                new Label(name), new Bar(value / 100f, RatingColour.GetRatingColour(value), height: 8),
                new Text($"{value}", Font.Bold15, align: TextAlign.Right),
            });
        if (qualities.Count >= 5) return file;
        file.Add(new Line());
        file.Add(Fact("UI_Qualification", member.GetQualification()));
        file.Add(Fact("UI_ViewCharacter", Utils.GetPersonalityString(member._personality)));
        file.Add(Fact("UI_ComesFrom", Utils.GetCountryString(member._countryID)));
        return file;
    }

    /// <summary>Where there is no room for the word, the number stands alone.</summary>
    private static Row Results(PVXUser.ClubRecord record)
    {
        (Phrase Words, int Count)[] results =
            [("UI_WonCount", record._won), ("UI_DrawnCount", record._drawn), ("UI_LostCount", record._lost)];
        var played = results.Sum(x => x.Count);
        return new Row(height: 24, align: Align.Stretch)
        {
            results.Select((x, i) => x.Count == 0 ? null : new Row(padding: (0, 8), grow: x.Count, fill: FormSlot.ResultColours[i])
            {
                new Text(4 * x.Count < played ? $"{x.Count}" : Texts.Get(x.Words, x.Count), Font.Head15, Color.White),
            }.With(x => x.Basis = 0)),
        }.Corner(3).Clip();
    }

    private static Row Fact(Phrase caption, string value) =>
        new(gap: 8) { new Label(caption).Soft(), new Text(value, Font.Bold15, align: TextAlign.Right).Grow() };
}
