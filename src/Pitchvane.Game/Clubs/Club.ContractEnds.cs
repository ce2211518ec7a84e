namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>Whom the club loses on a day unless they sign again, for the diary.</summary>
    public IEnumerable<string> GetContractsEndingOn(DateTime day)
    {
        if (day.Date == StaffController.GetLastDayOfContracts(day.Year))
            return _staffController.FindEndingContracts(day.Year).Select(x => x._name);
        return day is { Month: 6, Day: 30 } ? _squadController.FindEndingContracts(day.Year).Select(x => x._playerName) : [];
    }
}
