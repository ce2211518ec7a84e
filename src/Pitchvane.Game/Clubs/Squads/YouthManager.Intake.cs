namespace Pitchvane.Game;

/// <summary>Who comes into the academy.</summary>
public static partial class YouthManager
{
    public static void GenerateNewYouth(int scholarYear)
    {
        if (MyClub is not { } club) return;
        var style = club.GetStaffMember(StaffType.AcademyManager)?._preferredPlaystyle ?? club._playingStyle;
        var today = DateManager.gameDate;
        var contractEnd = new DateTime(DateManager.GetEndOfSeasonDate().Year + (scholarYear == 1 ? 1 : 0), 6, 30);
        var age = scholarYear == 1 ? 17 : 18;
        var year = GetYear(scholarYear);
        for (var i = 0; i < year.Length; i++)
        {
            var scholar = DataManager.GetEmptyPlayer(club._countryID);
            var position = GetNextYouthPosition();
            scholar.BecomeSomebodyElse(club.DrawNationality(), position);
            scholar.GenerateAsNewPlayer(GetYouthPlayerPotential(), position, scholar._countryID, age, true);
            scholar.SetContract(today, contractEnd);
            scholar.SetDateOfBirth(new DateTime(today.Year - age, 8, 31).AddDays(Rng.Next(0, 365)));
            scholar.SetAsUserYouth(scholarYear);
            scholar._preferredPlaystyle = style;
            scholar._fitness = Rng.Next(60f, 80f);
            scholar._matchSharpness = Rng.Next(60f, 80f);
            year[i] = scholar;
        }
        Register(scholarYear, year); // in the order in which a load finds them
    }

    /// <summary>Mostly what the academy's level promises, now and then anything.</summary>
    public static int GetYouthPlayerPotential()
    {
        var chance = Rng.Next(0, 25);
        if (chance >= 23 || MyClub is not { } club) return Rng.Next(55, 90);
        int level = club._youthLevel, tier = club.GetTier(true), academy = club.GetAcademyRating();
        var (least, limit) = chance < 15
            ? (Math.Max(5 * level + 48 - 2 * tier, 50), Math.Min(academy, 88) + level)
            : (Math.Max((int)(6 * level + 32 - 1.5f * tier), 50) - 2, Math.Min(academy, 86) + 2);
        return Rng.Next(least, limit);
    }

    /// <summary>What the academy lacks, else what the first team lacks, else anything.</summary>
    public static PlayingPosition GetNextYouthPosition()
    {
        if (MyClub is { } club)
        {
            var user = DataManager.CurrentUser;
            if (user is not null && club._squadController.GetAcademyRequirements(user.youthGenerationFormation) is [var missing, ..])
                return missing;
            if (user is not { IsNewcomer: true } && SquadAdvice.GetTransferTargets(club) is [var wanted, ..]) return wanted;
        }
        return (PlayingPosition)Rng.Next(0, (int)PlayingPosition.Count);
    }
}
