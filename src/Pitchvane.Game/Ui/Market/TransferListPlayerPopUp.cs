namespace Pitchvane.Game;

/// <summary>What the user asks for one of his players, before he is put on the list or offered around.</summary>
public sealed class TransferListPlayerPopUp : BasePanel
{
    private AskingPrice? price;
    private Text fee = null!, listed = null!;

    /// <summary>Comes before it is brought in.</summary>
    public void SetPlayer(Player newplayer)
    {
        price = new AskingPrice(newplayer);
        Outdate();
    }

    protected override Element Layout()
    {
        if (price is not { Player: var player } asked || MyClub is not { } club) return new Column();
        var value = Money(player.GetGenericPlayerValuation());
        return new SpeakingSheet(SpeakerData.OfStaff(club, StaffType.HeadScout), Texts.Get("UI_WhatDoWeAsk", player._playerName, value),
        [
            new Button("UI_GoBack", Dismiss),
            new Button("UI_OfferToClubs", Do(asked.OfferToClubs)),
            new Button("Transfer List", Do(asked.List), ButtonStyle.Main),
        ])
        {
            new Row(gap: 12, justify: Justify.Between)
            {
                new StepButton("minus", Step(asked.Decrease)),
                (fee = new Text("", Font.Head66.AsWritten, align: TextAlign.Centre) { IsName = true, Grow = 1 }),
                new StepButton("plus", Step(asked.Increase)),
            },
            (listed = new Text(Font.Text15, align: TextAlign.Centre)).Soft(),
        };
    }

    protected override void Fill()
    {
        fee.Value = Money(price!.Fee);
        listed.Value = price.ListedFee == price.Fee ? "" : Texts.Get("UI_ListedFor", Money(price.ListedFee));
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        TickerTapePopUp.PlayerChanged();
        TickerTapeList.ShowNextMessage();
    }

    private Action Step(Action change) => () =>
    {
        change();
        Fill();
    };

    private Action Do(Action act) => () =>
    {
        act();
        Dismiss();
    };
}
