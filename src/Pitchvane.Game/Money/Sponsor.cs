using Newtonsoft.Json;

namespace Pitchvane.Game;

/// <summary>A company that pays for its name at a club, and the person who speaks for it.</summary>
public sealed class Sponsor
{
    public string name = "";

    [JsonProperty("agent")]
    public string agentName = "";

    /// <summary>Of its boards: the ground and the letters.</summary>
    public string colour1 = "", colour2 = "";

    /// <summary>The appearance code.</summary>
    public int agentAvatar;
}
