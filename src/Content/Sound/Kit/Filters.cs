namespace Content.Sound.Kit;

/// <summary>Keeps what is slow, softens what is fast: 6 dB an octave.</summary>
public struct SoftFilter
{
    readonly float follow;
    float value;

    public SoftFilter(double cutoff) => follow = (float)(1 - Math.Exp(-Math.Tau * cutoff / Signal.Rate));

    public float Low(float input) => value += follow * (input - value);

    public float High(float input) => input - Low(input);
}

/// <summary>A filter with three outputs at 12 dB an octave, whose cutoff may move while it runs.</summary>
public struct StateFilter
{
    float tangent, damping, scale;
    float first, second;

    public float Low, Band, High;

    public StateFilter(double cutoff, double sharpness) => Tune(cutoff, sharpness);

    public void Tune(double cutoff, double sharpness)
    {
        cutoff = Math.Clamp(cutoff, 10, Signal.Rate * 0.45);
        tangent = (float)Math.Tan(Math.PI * cutoff / Signal.Rate);
        damping = (float)(1 / sharpness);
        scale = 1 / (1 + tangent * (tangent + damping));
    }

    public void Run(float input)
    {
        High = (input - (damping + tangent) * first - second) * scale;
        Band = tangent * High + first;
        first = tangent * High + Band;
        Low = tangent * Band + second;
        second = tangent * Band + Low;
    }
}
