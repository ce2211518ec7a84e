namespace Pitchvane.Game;

/// <summary>Everything the user may know about one footballer, and what he can do with him.</summary>
public sealed partial class PlayerInfo_Panel : BasePanel
{
    private Player? _player;

    /// <summary>Comes before it is brought in.</summary>
    public void SetPlayer(Player p)
    {
        _player = p ?? throw new ArgumentNullException(nameof(p), "Null player passed through to player info panel");
        if (IsShown) Fill();
    }

    /// <summary>In place of a figure that the user's scouts have not seen yet.</summary>
    public static string GetUnScoutedInforString(int length) => new('?', length);

    /// <summary>What only a scout can tell of other clubs' players: contract, character, form, and how they like to play.</summary>
    public static string Known(Player player, string words, int length = 1) =>
        player.PlayerScouted() ? words : GetUnScoutedInforString(length);

    /// <summary>Who would report on him; nobody without a club.</summary>
    public static Staff? GetScoutForReport(Player forPlayer) => MyClub is not { } club ? null
        : (TransferMarket.IsOverseasPlayer(forPlayer) ? club.GetStaffMember(StaffType.OverseasScout) : null)
            ?? club.GetStaffMember(StaffType.HeadScout);

    protected override void Created()
    {
        base.Created();
        TransferMarket.OnScoutReportCreated += RefreshPanelInfo;
        TickerTapePopUp.OnPlayerDataChange += RefreshPanelInfo;
    }

    private void GetPotentialPositions_Pressed()
    {
        if (!Retraining.IsWilling(_player!) || PanelManager.Get<PlayerRetraining_Popup>() is not { } courses) return;
        courses.SetPlayer(_player!);
        courses.RetrainTriggered -= RefreshPanelInfo;
        courses.RetrainTriggered += RefreshPanelInfo;
        courses.BringIn();
    }

    internal void RefreshPanelInfo()
    {
        if (IsShown && _player is not null) Fill();
    }

    /// <summary>Does something to him and shows what came of it.</summary>
    private Action Do(Action<Player> act) => () =>
    {
        act(_player!);
        RefreshPanelInfo();
    };

    /// <summary>What it was good for is told in figures.</summary>
    private Action Buy(Func<Player, bool> buy) => () =>
    {
        var player = _player!;
        var before = Measure(player);
        if (!buy(player)) return;
        RefreshPanelInfo();
        var changes = Measure(player).Zip(before).Where(x => x.First.Value != x.Second.Value)
            .Select(x => $"{x.First.Caption} {x.Second.Value} → {x.First.Value}");
        if (string.Join(", ", changes) is { Length: > 0 } result) PanelManager.ShowNotification(player._playerName, result, false);
    };

    private static (Phrase Caption, int Value)[] Measure(Player player) =>
        [("UI_Fitness", (int)player._fitness), ("UI_Sharpness", (int)player._matchSharpness), ("UI_Behaviour", player._behaviour),
            ("UI_Personality", player._personality)];
}
