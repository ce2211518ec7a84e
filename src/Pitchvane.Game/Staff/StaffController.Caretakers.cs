namespace Pitchvane.Game;

/// <summary>
/// Caretakers live in their slot alone: never in the world list, never saved. All that they are follows from their club, its people and
/// the post, so that a load finds the same men.
/// </summary>
public sealed partial class StaffController
{
    /// <summary>
    /// A man of the assistant's school, if there is an assistant: then he is paid at any post as if he looked after the team.
    /// </summary>
    private Staff CreateCaretaker(StaffType position)
    {
        var caretaker = NewCaretaker(position);
        caretaker.SetClub(_parentClub);
        using var luck = DrawFor(position);
        if (_allStaff[(int)StaffType.AssistantManager1] is { IsCaretaker: false } assistant && position != StaffType.AssistantManager1)
        {
            caretaker._preferredPlaystyle = assistant._preferredPlaystyle;
            caretaker._preferredFormation = assistant._preferredFormation;
            caretaker._mentality = assistant._mentality;
            caretaker._tactic = assistant._tactic;
            caretaker._personality = assistant._personality;
            caretaker._wage = GetCaretakerWage(StaffType.Manager);
            caretaker.SetRating((int)(0.8f * assistant.GetRating()), position);
        }
        else
        {
            caretaker._preferredPlaystyle = _parentClub._playingStyle;
            caretaker.DrawTactics();
            caretaker._wage = GetCaretakerWage(position);
            caretaker.SetRating(Rng.Next(-2, 3) + 60 - 5 * _parentClub.GetTier(true), position);
        }
        Brief(caretaker);
        return caretaker;
    }

    /// <summary>
    /// One assistant is enough: beside another nobody minds the second post. When the assistant is another one, or has learned, those who
    /// mind the other posts are of his school.
    /// </summary>
    internal void SettleCaretakers()
    {
        ref var first = ref _allStaff[(int)StaffType.AssistantManager1];
        ref var second = ref _allStaff[(int)StaffType.AssistantManager2];
        if (second is { IsCaretaker: true }) second = null;
        if (second is null) first ??= CreateCaretaker(StaffType.AssistantManager1);
        else if (first is { IsCaretaker: true }) first = null;
        foreach (ref var minder in _allStaff.AsSpan())
            if (minder is { IsCaretaker: true } && CreateCaretaker(minder._position) is var fresh
                && (fresh._rating, fresh._attribute1, fresh._personality) != (minder._rating, minder._attribute1, minder._personality))
            {
                fresh.morale = minder.morale;
                minder = fresh;
            }
    }

    /// <summary>A caretaker is not saved, and a career's people are there before its players.</summary>
    public void BriefCaretaker()
    {
        if (_allStaff[0] is { IsCaretaker: true } caretaker) Brief(caretaker);
    }

    /// <summary>Whoever only looks after the team lets the men play where they can, and as most of them like it.</summary>
    private void Brief(Staff caretaker)
    {
        if (caretaker._position != StaffType.Manager || _parentClub._squadController is not { _allPlayers.Count: > 0 } squad) return;
        caretaker._preferredFormation = FormationFit.FindBest(squad);
        caretaker._preferredPlaystyle = squad._allPlayers.GroupBy(x => x._preferredPlaystyle).MaxBy(x => x.Count())!.Key;
    }

    /// <summary>Whoever minded that post, as he was, though somebody else has it now.</summary>
    public Staff RecallCaretaker(StaffType position)
    {
        var caretaker = NewCaretaker(position);
        caretaker.SetClub(_parentClub);
        caretaker.SetClub(null);
        return caretaker;
    }

    /// <summary>Who does somebody's work once he has left his post: the other assistant, a caretaker, or nobody.</summary>
    public Staff? GetStandIn(Staff leaver)
    {
        var post = leaver.GetStaffRole(true);
        return Staff.IsAssistantRole(post)
            && Array.Find(_allStaff, x => x != leaver && Staff.IsReal(x) && Staff.IsAssistantRole(x._position)) is { } other ? other
            : ShouldHireCaretaker(post) ? CreateCaretaker(Staff.IsAssistantRole(post) ? StaffType.AssistantManager1 : post)
            : null;
    }

    /// <summary>The same man of the house steps in every time.</summary>
    private Staff NewCaretaker(StaffType position)
    {
        using var luck = DrawFor(position);
        var (country, name, age) = (_parentClub._countryID, Names.Draw(_parentClub._countryID), Rng.Next(30, 61));
        return new()
        {
            _staffID = Staff.CaretakerID,
            _position = position,
            _countryID = country,
            _name = name,
            _dob = DateManager.gameDate.AddDays(-365 * age),
            _avatarID = Avatar.GetRandomSeed((int)country, age, (int)position),
            morale = Rng.Next(50f, 75f),
        };
    }

    private Rng.Loan DrawFor(StaffType position) =>
        Rng.Use(new RandomSource(_parentClub._clubID * (int)StaffType.Max + (int)position));

    private static int GetCaretakerWage(StaffType position) =>
        (int)Math.Max(1.5f * new Staff { _position = position }.GetMinimumWage(), Staff.minStaffWage);
}
