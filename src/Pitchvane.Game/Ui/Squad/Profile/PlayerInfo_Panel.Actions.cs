namespace Pitchvane.Game;

/// <summary>What the user can do with him: sign, renew, list, lend, borrow, let go, keep in mind.</summary>
public sealed partial class PlayerInfo_Panel
{
    private IEnumerable<Element?> Actions(Player player)
    {
        var isOurs = MyClub is { } club && player.Owner == club;
        if (player.ScholarYear == 2 && MyClub?._squadController.GetScholarsTerms(player) is { } terms)
        {
            yield return Main("UI_Promote", () => OnPromote(terms));
            yield return new Text(Texts.Get("UI_WageForAYear", Money(terms.Wage)));
        }
        if (player.IsScholar && DataManager.CurrentUser?.userRole != PVXUser.UserRole.Coach)
            yield return new Button("Offer Contract", OnClickRenewContract, ButtonStyle.Strong);
        else if (PlayerApproach.CanAskDirector(player)) yield return Main("SignPlayer", OnClickMakeApproach);
        else if (PlayerApproach.CanOfferContract(player)) yield return Main("Offer Contract", OnClickMakeApproach);
        else if (PlayerApproach.CanBid(player)) yield return Main("Make Approach", OnClickMakeApproach);
        else if (PlayerApproach.CanRegisterInterest(player)) yield return Main(TransferMarket.HasInterest(player) ? "UnRegisterInterest"
            : "RegisterInterest", Do(PlayerApproach.ChangeInterest));
        else if (isOurs && !player._retiring) yield return Main("UI_RenewContract", OnClickRenewContract);
        else if (PlayerApproach.HasToWait(player)) yield return NextWindow();
        if (!player.PlayerScouted())
        {
            if (!player.IsFreeAgent && !player.IsOnLoan())
                yield return new Text(Texts.Get("UI_HeIsWorth", Money(player.GetGenericPlayerValuation())));
            var status = new ContractStatusColour();
            status.SetContractStatus(player);
            yield return status;
        }
        yield return new Spacer();

        if (SquadDealings.CanChangeListing(player))
            yield return new Button(player.IsTransferListed() ? "RemoveFromTransferList" : "Transfer List", OnClickTransferListPlayer,
                icon: "transfer-listed");
        else if (isOurs && !player.IsScholar && !player.IsOnLoan() && !TransferMarket.IsOpen()) yield return NextWindow();
        if (SquadDealings.CanRecall(player)) yield return new Button("Recall Player", OnClickLoanOutPlayer, icon: "on-loan");
        else if (SquadDealings.CanOfferForLoan(player)) yield return new Button("Loan Player", OnClickLoanOutPlayer, icon: "on-loan");
        else if (LoanApproach.CanAsk(player)) yield return new Button("UI_BorrowHim", OnClickLoanPlayer, icon: "loanable");
        if (MyClub is not null && !isOurs && TransferMarket.IsToBeForgotten(player))
            yield return new Button("UI_KeepOnList", Do(x => TransferMarket.AddShortlistedPlayer(x, StaffType.Max)), icon: "shortlist");
        if (MyClub is not null && !isOurs && !player.IsScholar && player._currentClub != MyClub)
            yield return TransferMarket.IsShortlisted(player)
                ? new Button("RemoveFromShortlist", Do(TransferMarket.RemoveShortlistedPlayer), icon: "unshortlist")
                : new Button("Shortlist Player", Do(x => TransferMarket.AddShortlistedPlayer(x, StaffType.Max)), icon: "shortlist");
        if (isOurs && !player.IsOnLoan() && !player.IsScholar)
            yield return new Button("UI_Release", OnClickTerminateContract, ButtonStyle.Danger, "release");
    }

    private static Text NextWindow() => new Text(Texts.Get("UI_WindowOpensOn", Locale.Date(TransferMarket.GetNextOpening()))).Soft();

    private static Button Main(Phrase caption, Action press) =>
        new(caption, press, ButtonStyle.Main, size: IsTight ? ButtonSize.Normal : ButtonSize.Large);

    /// <summary>As the academy does it.</summary>
    private void OnPromote((int Wage, int SigningOnFee) terms)
    {
        YouthManager.Promote(_player!, terms);
        RefreshPanelInfo();
    }

    internal void OnClickMakeApproach()
    {
        if (!PlayerApproach.IsWelcome(_player!)) return;
        if (PlayerApproach.IsFreeToTalk(_player!)) OnClickRenewContract();
        else Destinations.Go(new Way(Destination.PlayerBid, _player));
    }

    internal void OnClickRenewContract()
    {
        if (ContractInvitation.IsAccepted(_player!)) Destinations.Go(new Way(Destination.ContractTalks, _player));
    }

    /// <summary>His agent names the price of an early end.</summary>
    private void OnClickTerminateContract() => StaffTerminateContractPopUp.ShowFor(Parting.With(_player!));

    /// <summary>Whoever may sell names a price first; a coach has to ask.</summary>
    private void OnClickTransferListPlayer()
    {
        if (!_player!.IsTransferListed() && DataManager.CurrentUser?.userRole != PVXUser.UserRole.Coach)
            Destinations.Go(new Way(Destination.AskingPrice, _player));
        else Do(SquadDealings.ChangeListing)();
    }

    private void OnClickLoanOutPlayer()
    {
        var answer = SquadDealings.Loan(_player!);
        RefreshPanelInfo();
        if (!answer.IsNothing) PanelManager.ShowWarning(MyClub, Texts.Get(answer));
    }

    private void OnClickLoanPlayer()
    {
        if (LoanApproach.IsWelcome(_player!)) Destinations.Go(new Way(Destination.LoanTalks, _player));
    }
}
