namespace Pitchvane.Game;

/// <summary>Caretakers live in their slot alone: never in the world list, never saved.</summary>
public sealed partial class StaffController
{
    private Staff CreateCaretaker(StaffType position)
    {
        var caretaker = NewCaretaker();
        caretaker._preferredPlaystyle = _parentClub._playingStyle;
        caretaker.DrawTactics();
        caretaker._countryID = _parentClub._countryID;
        caretaker._position = position;
        caretaker._wage = GetCaretakerWage(caretaker);
        caretaker.SetClub(_parentClub);
        caretaker.SetRating(Rng.Next(-2, 3) + 60 - 5 * _parentClub.GetTier(true), position);
        caretaker._avatarID = Avatar.GetRandomSeed((int)caretaker._countryID, caretaker.GetAge(), (int)position);
        return caretaker;
    }

    /// <summary>A man of the assistant's school, if there is an assistant.</summary>
    private Staff CreateCaretakerFromAssistantManager(StaffType position)
    {
        var assistant = _allStaff[(int)StaffType.AssistantManager1];
        if (!Staff.IsReal(assistant)) return CreateCaretaker(position);
        var caretaker = NewCaretaker();
        caretaker._preferredPlaystyle = assistant._preferredPlaystyle;
        caretaker._preferredFormation = assistant._preferredFormation;
        caretaker._mentality = assistant._mentality;
        caretaker._tactic = assistant._tactic;
        caretaker._personality = assistant._personality;
        caretaker._countryID = assistant._countryID;
        caretaker._wage = GetCaretakerWage(caretaker);
        caretaker._position = position;
        caretaker.SetClub(_parentClub);
        caretaker.SetRating((int)(0.8f * assistant.GetRating()), position);
        caretaker._avatarID = Avatar.GetRandomSeed((int)caretaker._countryID, caretaker.GetAge(), (int)position);
        return caretaker;
    }

    private static Staff NewCaretaker() => new()
    {
        _staffID = Staff.CaretakerID,
        _name = Texts.Get("Caretaker"),
        _dob = DateManager.gameDate.AddDays(-365 * Rng.Next(30, 61)),
        morale = Rng.Next(50f, 75f),
    };

    private static int GetCaretakerWage(Staff caretaker) => (int)Math.Max(1.5f * caretaker.GetMinimumWage(), Staff.minStaffWage);
}
