using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A company that pays for its name at a club, and the person who speaks for it.</summary>
public sealed class Sponsor
{
    public string name = "";

    [JsonProperty("agent")]
    public string agentName = "";

    /// <summary>The appearance code.</summary>
    public int agentAvatar;
}
