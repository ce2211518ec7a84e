namespace Pitchvane.Game;

/// <summary>The side for the next match, as the coaches talk it through.</summary>
internal sealed class CoachsBoard : StaffBoard
{
    public CoachsBoard(Staff coach, Club club)
    {
        var formation = club.GetStaffMember(StaffType.Manager)?._preferredFormation ?? default;
        var next = FixtureManager.GetNextFixtureForClub(club);
        var opponent = next?.GetOpponentOf(club);
        var eleven = club._squadController.GetPredictedFormation();
        var cloth = Cloth.Of(club);
        Add(new Row(gap: 16)
        {
            new Text(MagnetBoard.TitleFor(club, formation), Font.Head34).Grow(),
            opponent is null ? null : new Text(opponent._clubName, Font.Bold17, Palette.Bad),
        });
        Add(new Drawing((canvas, box) => MagnetBoard.PaintPitch(canvas, box, eleven, formation, cloth)).Grow());
        Add(new Text(OfHisFootball(coach, club), Font.Text17, Color.Hex(0x1559B5), lines: 2).Tip(PlanOf(coach)));
    }

    /// <summary>What he would play, and whose football he coaches.</summary>
    private static string OfHisFootball(Staff coach, Club club) =>
        coach.GetStaffRole(true) == StaffType.HeadCoach && DataManager.CurrentUser is { ForceCoachToMatchYourPlayStyle: 1 } user
            ? Texts.Get("CoachingStyleRequested", Utils.GetFootball(user.PreferredPlaystyle))
            : club.GetStaffMember(StaffType.Manager) is { } manager
                ? Utils.GetTacticalInfoString(coach._preferredPlaystyle, manager._preferredPlaystyle) : "";

    /// <summary>How his side would play, should he ever have one.</summary>
    private static string PlanOf(Staff coach) => string.Join("\n", Utils.GetFormationString(coach._preferredFormation),
        Locale.Entry("UI_WithTheBall", Utils.GetMentalityString(coach._mentality)),
        Locale.Entry("UI_WithoutTheBall", Utils.GetTacticString(coach._tactic)));
}
