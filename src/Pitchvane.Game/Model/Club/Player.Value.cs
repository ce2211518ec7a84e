/*
 * Prices a player at a constant 0 without reading ratings, age or contract. UpdateValue and
 * ClearValue have empty bodies, so the getters need neither called first.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("price players")]
    public int GetGenericPlayerValuation() => 0;

    /// <summary>
    /// The listed flag makes no difference: both cases give 0.
    /// </summary>
    [NotYet("price players")]
    public int GetMinTransferFee(bool listed) => 0;

    [NotYet("price players")]
    public int GetMinFeeThatTheClubWillAccept() => 0;

    [NotYet("price players")]
    public float GetValuationModifierForManagerMode() => 0;

    [NotYet("price players")]
    public int GetBaseValueToClub(Club club) => 0;

    [NotYet("price players")]
    public bool IsStarPlayer() => false;

    [NotYet("price players")]
    public int GetListedValue() => 0;

    [NotYet("price players")]
    public void UpdateValue()
    {
    }

    [NotYet("price players")]
    public void ClearValue()
    {
    }
}
