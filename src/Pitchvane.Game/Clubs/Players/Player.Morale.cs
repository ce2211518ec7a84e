namespace Pitchvane.Game;

public partial class Player
{
    private const int mostWhoSaySo = 3;

    /// <summary>
    /// Deep unhappiness makes him refuse a new contract; a better mood wins him back while there is time. Whoever is only borrowed has
    /// none to refuse.
    /// </summary>
    public void AdjustMorale(float moraleChange)
    {
        if (float.IsNaN(moraleChange)) return;
        _morale = Math.Clamp(_morale + moraleChange, 0, 100);
        _moraleChange = moraleChange;
        if (_wontRenew)
        {
            if (moraleChange > 0 && _morale > 61 && GetRemainingContractDays() >= GetDaysToContractDeadline()) _wontRenew = false;
        }
        else if (_morale < 20 && _squadStatus != SquadStatus.Prospects && !IsOnLoan())
        {
            // When it is half the squad, the user needn't hear it from each; the news names them all.
            if (TickerTapeList.Messages.Count(x => x.panelType == TickerTapeEntry.TickerTapePanelType.PlayerVeryUnhappy) < mostWhoSaySo)
                PanelManager.ShowTickerTapeMessage(this, TickerTapeEntry.TickerTapePanelType.PlayerVeryUnhappy, null, "ButtonOkay");
            SetWontRenewContract();
        }
    }

    public void AdjustBehaviourByAmount(float amount) => _behaviour = (byte)Math.Clamp(_behaviour + amount, 1, 95);

    public void DropFitnessAfterBadBehaviour()
    {
        if (!IsInjured()) _matchSharpness = Math.Min(_matchSharpness, 80);
    }

    public string GetPersonaliyString() => Utils.GetPlayerPersonalityString(_personality);

    public string GetBehaviourString() => Utils.GetBehaviourString(_behaviour);

    public string GetAgressionString() => Utils.GetAgressionString(_aggression);

    public string GetWorkRateString() => Utils.GetWorkRateString(GetWorkRate());
}
