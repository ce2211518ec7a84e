using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A player whom the user's manager would like to have.</summary>
public sealed class SearchRequest
{
    /// <summary>-1 for nobody; 0 is a player too, so it is always written.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Include)]
    public int playerID = -1;

    public TransferPrio priority;
}
