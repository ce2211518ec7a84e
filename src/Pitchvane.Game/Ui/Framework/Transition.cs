using System.Numerics;

namespace Pitchvane.Game;

/// <summary>One movement of a screen: from where to where, along which curve, when and for how long.</summary>
public sealed record Transition(Transition.TransitionType m_type, Vector2 m_start, Vector2 m_end, float m_time,
    float m_delay = 0, Tweener.Type m_easing = Tweener.Type.Cubic_EaseOut)
{
    public enum TransitionType { Translate, Scale, Fade }

    public static Transition Slide(Vector2 from, Vector2 to, float time, float delay = 0) =>
        new(TransitionType.Translate, from, to, time, delay);

    public static Transition Fade(float from, float to, float time, float delay = 0) =>
        new(TransitionType.Fade, new(from), new(to), time, delay, Tweener.Type.None);

    /// <summary>Nothing moves for so long.</summary>
    public static Transition Stay(float time) => Fade(1, 1, time);

    /// <summary>Puts the element where it is at this time after the start; true when it has arrived.</summary>
    public bool UpdateTransition(Element element, float time)
    {
        time -= m_delay;
        if (time < 0) return false;
        var done = time >= m_time;
        Apply(element, done ? m_end : Vector2.Lerp(m_start, m_end, Tweener.Tween(m_easing, time, 0, 1, m_time)));
        return done;
    }

    private void Apply(Element element, Vector2 value)
    {
        switch (m_type)
        {
            case TransitionType.Translate:
                element.Offset = value;
                break;
            case TransitionType.Scale:
                element.Scale = value;
                break;
            case TransitionType.Fade:
                element.Alpha = value.X;
                break;
        }
    }
}
