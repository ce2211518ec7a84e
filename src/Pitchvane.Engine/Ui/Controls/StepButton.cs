namespace Pitchvane.Engine;

/// <summary>One step up or down. Held down, it goes on.</summary>
public sealed class StepButton(IconName icon, Action step) : Button("", step, ButtonStyle.Strong, icon, width: 44)
{
    private const float FirstPause = 0.4f;
    private const float Pause = 0.08f;

    private bool hasRepeated;

    protected internal override void PointerDown(System.Numerics.Vector2 point)
    {
        hasRepeated = false;
        Wait(FirstPause);
    }

    protected internal override void Clicked()
    {
        if (!hasRepeated) base.Clicked();
        hasRepeated = false;
    }

    private void Wait(float seconds) => Countdown.Start(seconds, () =>
    {
        if (!IsPressed || !IsActive) return;
        hasRepeated = true;
        base.Clicked();
        Wait(Pause);
    });
}
