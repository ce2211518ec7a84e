using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A club wants somebody at this wage. Offers of the user come from no search (-1).</summary>
public abstract class TransferOffer<TSearch> where TSearch : class
{
    public int _linkedRequestID;
    [JsonIgnore] public TSearch? _linkedRequest;

    /// <summary>A load finds its search no more, since that has ended: the club has got somebody else.</summary>
    internal bool isVoid;

    public int _clubID;
    [JsonIgnore] public Club? _club;
    public int _wageAmount;

    /// <summary>The year in which the contract would end; 0 when nobody has talked about it.</summary>
    public int _contractEnd;

    /// <summary>0 for the usual one.</summary>
    public int _signingOnFee;

    /// <summary>In years from now, as contracts are signed.</summary>
    internal int? GetTerm() => _contractEnd == 0 ? null : _contractEnd - DateManager.gameDate.Year;
}

/// <summary>All offers for one person, in the order they came.</summary>
public abstract class OfferList<TPerson, TOffer, TSearch> where TPerson : class where TOffer : TransferOffer<TSearch> where TSearch : class
{
    [JsonIgnore] public TPerson? offeree;
    public List<TOffer> offers = [];

    /// <summary>Links what was saved to the world. False when nothing is left of it.</summary>
    internal bool Restore(TPerson? person, Func<TOffer, TSearch?> findSearch)
    {
        if (person is null || offers is null) return false;
        offeree = person;
        offers.RemoveAll(x => x is null || (x._club = DataManager.GetClub(x._clubID)) is null);
        foreach (var offer in offers)
        {
            offer._linkedRequest = findSearch(offer);
            offer.isVoid = offer is { _linkedRequest: null, _linkedRequestID: >= 0 };
        }
        return offers.Count > 0;
    }
}
