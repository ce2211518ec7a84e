namespace Pitchvane.Game;

/// <summary>Caretakers live in their slot alone: never in the world list, never saved.</summary>
public sealed partial class StaffController
{
    private Staff CreateCaretaker(StaffType position)
    {
        var caretaker = NewCaretaker(position);
        caretaker._preferredPlaystyle = _parentClub._playingStyle;
        caretaker.DrawTactics();
        caretaker._wage = GetCaretakerWage(position);
        caretaker.SetClub(_parentClub);
        caretaker.SetRating(Rng.Next(-2, 3) + 60 - 5 * _parentClub.GetTier(true), position);
        Brief(caretaker);
        return caretaker;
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

    /// <summary>A man of the assistant's school, if there is an assistant. At any post he is paid as if he looked after the team.</summary>
    private Staff CreateCaretakerFromAssistantManager(StaffType position)
    {
        var assistant = _allStaff[(int)StaffType.AssistantManager1];
        if (!Staff.IsReal(assistant)) return CreateCaretaker(position);
        var caretaker = NewCaretaker(position);
        caretaker._preferredPlaystyle = assistant._preferredPlaystyle;
        caretaker._preferredFormation = assistant._preferredFormation;
        caretaker._mentality = assistant._mentality;
        caretaker._tactic = assistant._tactic;
        caretaker._personality = assistant._personality;
        caretaker._wage = GetCaretakerWage(StaffType.Manager);
        caretaker.SetClub(_parentClub);
        caretaker.SetRating((int)(0.8f * assistant.GetRating()), position);
        Brief(caretaker);
        return caretaker;
    }

    /// <summary>Whoever minded that post, as he was, though somebody else has it now.</summary>
    public Staff RecallCaretaker(StaffType position)
    {
        var caretaker = NewCaretaker(position);
        caretaker.SetClub(_parentClub);
        caretaker.SetClub(null);
        return caretaker;
    }

    /// <summary>The same man of the house steps in every time; since he isn't saved, all that he is follows from club and post.</summary>
    private Staff NewCaretaker(StaffType position)
    {
        using var luck = Rng.Use(new RandomSource(_parentClub._clubID * (int)StaffType.Max + (int)position));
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

    private static int GetCaretakerWage(StaffType position) =>
        (int)Math.Max(1.5f * new Staff { _position = position }.GetMinimumWage(), Staff.minStaffWage);
}
