namespace Pitchvane.Game;

/// <summary>One of the staff in the corner of a card, and what he says beside it.</summary>
internal sealed class SpeakingBust : Row
{
    /// <summary>A smaller one stands where there is room for his words only.</summary>
    private const float leastNamed = 80;

    public SpeakingBust(Staff? speaker, Text words, float size) : base(gap: 8, align: Align.Stretch)
    {
        var face = new Portrait(size);
        if (speaker is null) face.Avatar.SetNullAvatar();
        else face.Avatar.SetFromStaff(speaker);
        Add(face.Align(Align.End));
        Add(new ScrollArea(gap: 4, padding: new Sides(0, 10, 12, 6))
        {
            speaker is null || size < leastNamed ? null
                : new Text($"{speaker._name} · {Utils.GetRoleString(speaker)}", Font.Text12, lines: 2).Soft(),
            words,
        });
    }
}
