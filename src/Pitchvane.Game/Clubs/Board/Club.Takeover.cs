using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>In this many days nobody loses patience.</summary>
    private const int daysOfGrace = 120;

    /// <summary>New owners: other manners, other money. It happens once.</summary>
    public void SetupNewBoard()
    {
        if (DataManager.CurrentUser is not { userMessageData: { BoardTakenOver: false } story } user) return;
        story.BoardTakenOver = true;
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.NewBoard);
        _boardStyle = DrawNewStyle(_boardStyle);
        var trust = user.userMoraleData;
        if (user.GetRemainingContractYears() <= 0 && trust.boardConfidenceInYou <= _boardStyle * 8 + 25
            && user.GetTimeInCurrentJob() >= daysOfGrace)
        {
            Tell(1, TickerTapePanelType.NewBoardWantsNewDirector);
            return;
        }
        MailManager.AddMail(Mail.MailType.NewBoardInstalledAtClub, MailManager.GetFromMyClubAddress(), 14, 0, Mail.WantsAttention);
        trust.boardConfidenceInYou = 75 - 5 * _boardStyle;
        ChangeMoney(Rng.Next(0, 2 * _boardStyle + 4));
    }

    /// <summary>Calm boards sell to hasty people, hasty ones to calm people.</summary>
    private static sbyte DrawNewStyle(sbyte old)
    {
        var draw = Rng.Next(1, 101);
        return old switch
        {
            1 or 2 => (sbyte)(draw <= 35 ? 4 : draw <= 70 ? 5 : draw <= 80 ? 1 : draw <= 90 ? 2 : 3),
            3 => (sbyte)Rng.Next(1, 6),
            4 or 5 => (sbyte)(draw <= 34 ? 2 : 1),
            _ => old,
        };
    }

    /// <summary>The higher the draw, the meaner the owners.</summary>
    private void ChangeMoney(int draw)
    {
        if (draw <= 4)
        {
            var quarter = _financeController._initialTransferBudget / 4;
            var amount = (int)Utils.RoundToSignificantFigure(_tier switch
            {
                1 => quarter * 2f,
                2 => quarter * (float)Rng.Next(3, 6),
                _ => _financeController._initialTransferBudget * (float)Rng.Next(2, 5),
            });
            _financeController.NewBoardInvestment(amount);
            Tell(1, TickerTapePanelType.NewBoardInvestment, new Amount(amount));
            _boardType = (sbyte)Rng.Next(3, 6);
        }
        else if (draw > 8 && _financeController.NewBoardInvestmentReduction() is > 0 and var taken)
        {
            Tell(1, TickerTapePanelType.NewBoardReducedInvestment, new Amount(taken));
            _boardType = (sbyte)Rng.Next(1, 3);
        }
        else
        {
            Tell(1, TickerTapePanelType.NewBoardNoInvestment);
            _boardType = (sbyte)Rng.Next(1, 4);
        }
    }
}
