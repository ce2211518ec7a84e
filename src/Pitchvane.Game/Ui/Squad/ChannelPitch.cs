using static Pitchvane.Game.ExploitTactic;

namespace Pitchvane.Game;

/// <summary>A formation as dots, and in which of five channels the side means to attack.</summary>
public sealed class ChannelPitch : PitchView
{
    private static readonly Color green = Palette.Lime, amber = Color.Hex(0xF3C13A), dim = Color.Hex(0xAD8F3D);

    public FormationID Formation { get; set => SetLook(ref field, value); }

    public ExploitTactic Exploit { get; set => SetLook(ref field, value); }

    /// <summary>From the far left to the far right.</summary>
    internal static Color[] GetChannels(ExploitTactic exploit) => exploit switch
    {
        Centrally => [amber, green, green, green, amber],
        BothSides => [green, amber, amber, amber, green],
        LeftSide => [green, amber, amber, dim, dim],
        RightSide => [dim, dim, amber, amber, green],
        _ => [amber, amber, amber, amber, amber],
    };

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var field = box.Shrink(box.Width * 0.027f);
        var channels = GetChannels(Exploit);
        for (var i = 0; i < channels.Length; i++)
            canvas.Fill(new(field.X + field.Width * i / channels.Length + 2, field.Y, field.Width / channels.Length - 4, field.Height / 2),
                channels[i].Fade(channels[i] == green ? 0.55f : 0.22f));
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var at = FormationManager.GetPositionOrigin(Formation, slot);
            canvas.Disc(new(box.Width * (0.5f + (at.x - 10) * 0.85f / 21), box.Height * (0.06f + (23 - at.y) * 0.88f / 23)),
                7, Color.White);
        }
    }
}
