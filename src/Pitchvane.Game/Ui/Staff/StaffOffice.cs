namespace Pitchvane.Game;

/// <summary>Somebody to talk to about himself: his football and his file hang on the wall, below them what there is to settle.</summary>
internal static partial class StaffOffice
{
    private static readonly Color paper = Color.Hex(0xFFFDF7), steel = Color.Hex(0xB9BFBB);

    /// <summary>How high his papers hang.</summary>
    public static float Height => Math.Clamp(Ui.Size.Y * 0.33f, 216, 300);

    public static Element Of(Staff member, IReadOnlyCollection<Element> agenda)
    {
        var settled = Ui.IsUpright ? [Length.Rest] : Enumerable.Repeat(Length.Rest, Math.Min(agenda.Count, 3)).ToArray();
        Element[] wall =
        [
            new Grid([Length.Rest, Length.Rest], [Height], gap: 16) { Board(member), File(member) },
            agenda.Count == 0 ? new Element() : new Grid(settled, gap: 16, align: Align.Start) { agenda },
        ];
        return Ui.IsUpright ? new Column(gap: 16) { wall } : new ScrollArea(gap: 16) { wall };
    }

    /// <summary>What is more telling than what he can do: how his team does, or whether he is bound.</summary>
    public static Element? Standing(Staff member)
    {
        if (StaffDealings.IsOurs(member))
        {
            if (member.GetStaffRole(true) != StaffType.Manager) return null;
            var matches = MyClub!.GetMatchHistory(ManagerDealings.MatchesJudged).Replace(" ", "");
            return new Row(gap: 24)
            {
                matches.Length == 0 ? null : Noted("UI_LastMatches", new Row(gap: 4) { matches.Select(x => new FormSlot(x, 22)) }),
                Noted("UI_BoardsTrust", new RatingColour((int)DataManager.CurrentUser!.userMoraleData.boardConfidenceInManager, width: 36)),
            };
        }
        if (member.IsCaretaker || member._currentClub is null) return null;
        var status = new ContractStatusColour();
        status.SetContractStatus(member);
        return Noted("UI_Contract", status);
    }

    private static Column Noted(Phrase caption, Element value) =>
        new(gap: 4, align: Align.Start) { new Label(caption, Font.Text14).Soft(), value };

    private static (Color First, Color Second) ColoursOf(Staff member) =>
        member._currentClub?.Colours ?? (Color.Hex(0x3A3A3A), Color.White);
}
