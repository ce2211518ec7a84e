namespace Pitchvane.Game;

/// <summary>The user and the managers of his clubs, himself among them.</summary>
public sealed partial class PVXUser
{
    private Staff? youAsManager;

    /// <summary>What is promised in the interview under way. Who comes without one is promised nothing.</summary>
    public ManagerControl managerInterviewConditions = ManagerControl.None;

    /// <summary>The one person whom the user last paid to be allowed to approach. The transfer market saves it.</summary>
    internal int paidToApproachPlayerStaff;

    /// <summary>The post that somebody was asked about before he had to be persuaded. Not saved.</summary>
    internal StaffType roleToApproachFor = StaffType.Max;

    public bool HasPaidToApproachPlayerStaff(int staffPlayerID) => staffPlayerID == paidToApproachPlayerStaff;

    public void ConfirmManagerHireConditionsOnHire() => _managerHireConditions = managerInterviewConditions;

    public void ResetManagerHireConditionsOnHire() => _managerHireConditions = ManagerControl.None;

    public void AddPaidToApproachPlayerStaff(int playerStaffID) => paidToApproachPlayerStaff = playerStaffID;

    /// <summary>The user's own record as a manager, the same one every time; -1 leaves salary or contract as they are.</summary>
    public Staff GetYourselfAsManager(int term = -1, int salary = -1)
    {
        youAsManager ??= MakeYourselfManager();
        if (salary != -1) youAsManager._wage = salary;
        var today = DateManager.gameDate;
        if (term != -1) youAsManager.SetContract(today, new DateTime(Math.Clamp(today.Year + term, 1, 9999), 6, 30));
        return youAsManager;
    }

    public void SetName(string firstName, string lastName)
    {
        (_firstName, _lastName) = (firstName, lastName);
        youAsManager?._name = GetFormalName();
    }

    public void SetAvatarID(int id)
    {
        _avatar = id;
        youAsManager?._avatarID = id;
    }

    /// <summary>His side plays as this man's from now on.</summary>
    public void AdoptTactics(Staff manager)
    {
        (PreferredPlaystyle, userFormation) = (manager._preferredPlaystyle, manager._preferredFormation);
        (userMentality, userDefTactic) = (manager._mentality, manager._tactic);
        (userShootingTactic, userFinal3rdTactic) = (manager._shootingTactic, manager._final3rdTactic);
        userExploitTactic = manager._exploitTactic;
        if (youAsManager is not null) InstructSide(youAsManager);
    }

    public void PlayIn(FormationID formation)
    {
        userFormation = formation;
        if (youAsManager is not null) InstructSide(youAsManager);
    }

    /// <summary>What he can do as a manager grows with him, and his club's staff with it.</summary>
    public void KeepUpWithYourself()
    {
        if (youAsManager is { } you && you._rating != RatingAsManager) Rate(you);
    }

    /// <summary>His record isn't saved: what chance has a share in follows from his looks, so that a load finds the same man.</summary>
    private Rng.Loan DrawForYourself() => Rng.Use(new RandomSource(_avatar));

    private int RatingAsManager => Math.Min((int)GetRating(), Staff.upperRatingClamp); // a little more may come of it

    private void Rate(Staff you)
    {
        using var luck = DrawForYourself();
        you.SetRating(RatingAsManager, StaffType.Manager);
    }

    private Staff MakeYourselfManager()
    {
        using var luck = DrawForYourself();
        var you = new Staff
        {
            _staffID = Staff.YourselfID,
            _name = GetFormalName(),
            _dob = DateManager.GetGameStartDate().AddDays(-365 * Rng.Next(30, 61)),
            _personality = (sbyte)Rng.Next(1, 6),
            _countryID = Country.England,
            morale = Rng.Next(70f, 95f),
            _avatarID = _avatar,
            _selection = 1,
        };
        InstructSide(you);
        Rate(you);
        you.SetClubForYouAsManager(DataManager.GetClub(_club));
        return you;
    }

    private void InstructSide(Staff you)
    {
        (you._preferredPlaystyle, you._preferredFormation) = (PreferredPlaystyle, userFormation);
        (you._mentality, you._tactic) = (userMentality, userDefTactic);
        (you._shootingTactic, you._final3rdTactic, you._exploitTactic) = (userShootingTactic, userFinal3rdTactic, userExploitTactic);
    }
}
