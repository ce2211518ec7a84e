namespace Pitchvane.Game;

/// <summary>Another club's manager lays his terms for a loan on the table.</summary>
public sealed partial class LoanAgreement_Popup : FeeTalksPopUp<LoanTalks>
{
    private const float timeForALetter = 0.015f, timeToThink = 2;

    private Countdown? pause;

    /// <summary>Comes before it is brought in.</summary>
    public void SetPlayer(Player loanPlayer) => SetTalks(new LoanTalks(loanPlayer, MyClub!));

    protected override void ActivePanelUpdate()
    {
        if (IsTransitioning || talks?.State != LoanNegState.showOffers || !Keys.IsBack) return;
        Input.Clear();
        OnRejectOptions();
    }

    protected override void DismissCompleteEvent()
    {
        pause?.Stop();
        base.DismissCompleteEvent();
    }

    /// <summary>He introduces the player, thinks, and names his terms; a handshake ends it.</summary>
    private void GoOnWhenSaid(LoanTalks now)
    {
        pause?.Stop();
        if (now.State is not (LoanNegState.intro or LoanNegState.loanAgreed)) return;
        pause = Countdown.Start(now.Words.Length * timeForALetter + timeToThink, () =>
        {
            if (talks != now || !IsShown) return;
            if (now.State == LoanNegState.loanAgreed) Dismiss();
            else
            {
                now.NameTerms();
                Fill();
            }
        });
    }

    private void Accept(LoanDeal deal)
    {
        talks!.Take(deal);
        if (talks.State == LoanNegState.loanAgreed) Fill();
        else Dismiss();
    }

    private void OnRejectOptions() => Dismiss();
}
