namespace Pitchvane.Game;

public partial class Player
{
    private const int firstBeard = 19;

    private const string vowels = "AEIOUÁÉÍÓÚÀÈÄÖÜÅØ";

    /// <summary>Names are an initial, a dot and the surname.</summary>
    public string GetSurname() => _playerName[(_playerName.IndexOf('.') + 1)..].TrimStart();

    /// <summary>In a squad with a man of the same name "J.Silva" becomes "Ja.Silva".</summary>
    internal void TellApartFrom(List<Player> others)
    {
        var (initial, surname) = Renaming.Split(_playerName);
        if (initial.Length != 1 || !others.Exists(x => x != this && x._playerName == _playerName)) return;
        var letters = vowels.Contains(initial[0]) ? "lnrsd" : "aeiou";
        _playerName = letters.Select(x => $"{initial}{x}.{surname}").FirstOrDefault(x => !others.Exists(other => other._playerName == x))
            ?? _playerName;
    }

    /// <summary>Somebody else's name: the same surname behind any initial.</summary>
    internal string InventNamesake() => $"{Utils.GetRandomLetter()}.{GetSurname()}";

    /// <summary>By surname, as long as nobody else who is named with him has the same.</summary>
    public string GetNameAmong(IEnumerable<Player> others) =>
        others.Any(x => x != this && x.GetSurname() == GetSurname()) ? _playerName : GetSurname();

    /// <summary>What his team-mates call him.</summary>
    public string NameInSquad => GetNameAmong(_currentClub?._squadController._allPlayers ?? []);

    public int GetAge() => Utils.GetAge(_dob);

    /// <summary>The beard that he is to have has not grown yet.</summary>
    public bool IsBeardless => GetAge() < firstBeard;

    /// <summary>What he looks like today.</summary>
    public int Look => IsBeardless ? (Appearance.Unpack(_avatarID) with { FacialHair = Appearance.None }).Pack() : _avatarID;

    public void SetDateOfBirth(DateTime date) => _dob = date;

    public string GetSquadStatusString() => Texts.Get(_squadStatus switch
    {
        SquadStatus.FirstString => "First String",
        SquadStatus.Reserves => "Reserves",
        SquadStatus.Prospects => "Prospect",
        SquadStatus.Surplus => "Surplus",
        _ => "None",
    });

    public bool IsCaptain() => _currentClub?._squadController.GetCaptain() == this;

    /// <summary>Whether the user may see his details.</summary>
    public bool PlayerScouted() => _clubID == YouthManager.SecondYearClubID || _currentClub == MyClub
        || IsLentByUs || IsTransferListed()
        || TransferMarket.IsScoutReportAvailable(_pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport);

    public void PotentialScouted() => _potentialScouted = true;

    /// <summary>Whether the user may see what he can become.</summary>
    public bool CanSeePotential() => _potentialScouted;

    public bool CanGetPotentialReport() => GetAge() switch
    {
        < 23 => true,
        <= 25 => _overall / GetPotential() < 0.94f,
        _ => false,
    };
}
