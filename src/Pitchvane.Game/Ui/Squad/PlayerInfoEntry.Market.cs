namespace Pitchvane.Game;

public static partial class PlayerInfoEntry
{
    /// <summary>Players of the whole world: whose they are and what they would cost. What has not been scouted is not told.</summary>
    public static Table<Player> MakeMarketList(Action<Player> pressed)
    {
        var list = new Table<Player>(pressed, rowHeight: Ui.IsUpright ? 56 : 44)
        {
            { "", 12, _ => new Element() },
            { "", 44, x => Face(x, 34) },
            { "UI_Position", 46, x => PositionPlate(x._position), x => x._position, TextAlign.Left },
            { "UI_Name", Length.Rest, x => new Row(gap: 6, padding: (0, 8)) { new Text(x._playerName, Font.Bold15), Marks(x) }, x => x.GetSurname(), TextAlign.Left },
            { "UI_Rating", 58, x => new RatingColour(x.GetRoundedOverallRating()), x => x._overall, TextAlign.Left },
            { "Aged", 44, x => new Text($"{x.GetAge()}"), x => x.GetAge(), TextAlign.Left },
            { "", 34, x => Flag(x._countryID, 22), x => Utils.GetCountryString(x._countryID), TextAlign.Left },
        };
        if (!Ui.IsUpright)
        {
            list.Add("UI_Club", Length.Share(0.9f), x => new Row(gap: 8) { new ClubBadge(x._currentClub, 22).Shown(x._currentClub is not null), new Text(ClubOf(x)).Grow() }, ClubOf, TextAlign.Left);
            list.Add("UI_WageColumn", 84, x => new Text(x.PlayerScouted() ? Money(x._wage) : PlayerInfo_Panel.GetUnScoutedInforString(2), align: TextAlign.Right), x => x.PlayerScouted() ? x._wage : 0, TextAlign.Right);
        }
        list.Add("UI_ValueColumn", 112, x => new Text(x.IsFreeAgent ? "–" : Money(x.GetGenericPlayerValuation()), align: TextAlign.Right), x => x.IsFreeAgent ? 0 : x.GetGenericPlayerValuation(), TextAlign.Right);
        list.Add("", 16, _ => new Element());
        if (!Ui.IsUpright) list.Add("UI_Status", 138, Status, x => x.GetContractStatus(), TextAlign.Left);
        return list;
    }

    private static string ClubOf(Player player) => player._currentClub?._clubName ?? Texts.Get("FreeAgent");
}
