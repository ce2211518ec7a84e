namespace Pitchvane.Game;

/// <summary>What the user's club would get, and what it can pay.</summary>
internal static class CandidateCard
{
    /// <summary>What he says to the user's club.</summary>
    public static string Answer(Staff member) => Texts.Get(MyClub is null ? "UI_WhichClubAsks"
        : StaffTransferMarket.AnswerMyClub(member, StaffType.Max) switch
        {
            Staff.ClubApproachResponse.Interested => "UI_CandidateWouldCome",
            Staff.ClubApproachResponse.Persuadable => "UI_CandidateDoubts",
            _ => "UI_CandidateStays",
        });

    public static Card Compared(Staff member) => new("UI_WhatWeWouldGet", gap: 12) { Comparison(member, Font.Text20) };

    public static IEnumerable<Element> Comparison(Staff member, Font font) =>
        Remarks(member).Where(x => x.Length > 0).Select(x => new Text(x, font, lines: 0)).Concat(Means());

    /// <summary>Small work is settled without haggling.</summary>
    public static Card Quick((int Wage, int Years, int ToSign) terms, Action hire) => new("UI_HireNow", gap: 14)
    {
        new Text(Texts.Get("WageAmount", Money(terms.Wage)), Font.Head28),
        new Text(Texts.Get("ContractYears", terms.Years), Font.Text17),
        new Text(Texts.Get("UI_NoHaggling", Money(terms.ToSign)), Font.Text15, lines: 0).Soft(),
        new Row { new Button("UI_HireNow", hire, ButtonStyle.Main) },
    };

    private static IEnumerable<string> Remarks(Staff member)
    {
        if (MyClub is not { } club) yield break;
        var lead = member.GetRating().CompareTo((sbyte)club.GetStaffRating());
        yield return Texts.Get(lead switch
        {
            > 0 => "StaffRatedHigherThanAverage",
            < 0 => "StaffRatedLowerThanAverage",
            0 => "StaffRatedSameAverage",
        });
        var post = member.GetStaffRole(false);
        if (StaffController.IsSupportRole(post)
            && StaffController.GetFacilitiesRequiredForSupportStaff(post) is { } rooms) yield return Texts.Get("StaffFacilities", rooms);
        member.GetDesiredRoles(out var wish, out var second);
        if (!member.IsOfficeTrade && wish != StaffType.Max)
            yield return Texts.Get("StaffPositionInfo",
                Locale.ListWithinSentence(new[] { wish, second }.Where(x => x != StaffType.Max).Select(Utils.GetRoleString)));
        if (member.GetStaffRole(true)
                is StaffType.AssistantManager1 or StaffType.AssistantManager2 or StaffType.HeadCoach or StaffType.AcademyManager
            && club.GetStaffMember(StaffType.Manager) is { } manager)
            yield return Texts.Get(member._preferredPlaystyle == manager._preferredPlaystyle
                ? "MatchesManagersPreferredPlayStyle"
                : "DoesntMatchManagersPreferredPlayingStyle");
    }

    private static IEnumerable<Element> Means()
    {
        if (MyClub is not { } club) yield break;
        yield return new Line();
        yield return Facts.Line(new Purse(club), Pocket.Fees);
        yield return Facts.Line(new Purse(club), Pocket.Wages);
    }
}
