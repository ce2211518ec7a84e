namespace Pitchvane.Game;

/// <summary>The user's academy: eight scholars a year, known by their club ids.</summary>
public static partial class YouthManager
{
    public const short FirstYearClubID = -20, SecondYearClubID = -10;

    private const int places = 8;

    public static Player?[] firstYearScholars = new Player?[places];
    public static Player?[] secondYearScholars = new Player?[places];

    public static void HardReset()
    {
        Array.Clear(firstYearScholars);
        Array.Clear(secondYearScholars);
    }

    public static void Load()
    {
        Register(2, secondYearScholars);
        Register(1, firstYearScholars);
        foreach (var scholar in secondYearScholars.Concat(firstYearScholars)) scholar?.InitialiseContract();
    }

    /// <summary>A club that the user takes over starts with two new year groups.</summary>
    public static void GenerateYouthAtNewClub()
    {
        ReleaseAllYouth(1, false);
        ReleaseAllYouth(2, false);
        GenerateNewYouth(1);
        GenerateNewYouth(2);
    }

    public static void ReleaseAllYouth(int scholarYear, bool informAcademyMgr)
    {
        if (MyClub is not { } club) return;
        var academyManager = club.GetStaffMember(StaffType.AcademyManager);
        List<string> names = [];
        foreach (var scholar in GetYear(scholarYear).ToArray())
        {
            if (scholar == null) continue;
            names.Add(scholar._playerName);
            scholar.SetClub(null);
        }
        if (informAcademyMgr && academyManager != null && names.Count > 0)
            MailManager.AddMail(Mail.MailType.YouthPlayerReleased, academyManager._name, 14, 0, Mail.Done,
                fixedString: string.Join(", ", names));
    }

    /// <summary>The second years leave, the first years move up, a new intake arrives.</summary>
    public static void GenerateNewYouthAtStartOfSeason()
    {
        foreach (var scholar in secondYearScholars.ToArray()) scholar?.SetClub(null);
        Register(1, secondYearScholars);
        foreach (var scholar in secondYearScholars) scholar?.SetAsUserYouth(2);
        firstYearScholars = new Player?[places];
        GenerateNewYouth(1);
        if (MyClub?.GetStaffMember(StaffType.AcademyManager) is { } academyManager)
            PanelManager.ShowTickerTapeMessage(academyManager, TickerTapeEntry.TickerTapePanelType.YouthIntake,
                "ButtonOkay", "Youth Academy");
    }

    public static void RemoveYouth(Player player)
    {
        foreach (var year in (Player?[][])[secondYearScholars, firstYearScholars])
        {
            var place = Array.IndexOf(year, player);
            if (place < 0) continue;
            year[place] = null;
            return;
        }
        Log.Info("Trying to remove non registered youth player");
    }

    /// <summary>In July and August the manager signs scholars whom his squad needs.</summary>
    public static void CheckManagerYouthPromotions(int month)
    {
        if (MyClub is not { } club) return;
        var squad = club._squadController;
        var signings = squad.GetPlayerCount() switch { < 20 => 2, <= 25 => 1, _ => 0 };
        if (month == 7 && club.GetStaffMember(StaffType.U23Manager) is { IsCaretaker: false }) signings = 2;
        if (month is not (7 or 8) || signings == 0) return;
        var needs = SquadAdvice.GetTransferTargets(club);
        for (; signings > 0; signings--)
        {
            var scholar = secondYearScholars.OfType<Player>().Where(x => needs.Contains(x._position)).MaxBy(x => x.GetPotential());
            if (scholar == null) return;
            squad.SignScholar(scholar);
            MailManager.AddMail(Mail.MailType.NewContractOfferConfirmed, MailManager.GetFromMyClubAddress(), 5, 1, Mail.Done, scholar);
        }
    }

    private static Player?[] GetYear(int scholarYear) => scholarYear == 1 ? firstYearScholars : secondYearScholars;

    private static void Register(int scholarYear, Player?[] group)
    {
        Array.Clear(group);
        var count = 0;
        foreach (var player in DataManager.Players)
        {
            if (player.ScholarYear != scholarYear) continue;
            if (count < group.Length) group[count] = player;
            count++;
        }
        if (count > group.Length) Log.Error("Too many youth players exist");
    }
}
