namespace Content.Sound.Kit;

/// <summary>
/// A filter with a slope of 6 dB per octave. Each call processes one sample, so use an instance either as low-pass or as high-pass, not as
/// both.
/// </summary>
public struct OnePoleFilter
{
    readonly float coefficient;
    float low;

    public OnePoleFilter(double cutoff) => coefficient = (float)(1 - Math.Exp(-Math.Tau * cutoff / Signal.Rate));

    public float LowPass(float input) => low += coefficient * (input - low);

    public float HighPass(float input) => input - LowPass(input);
}

/// <summary>
/// A state-variable filter with a slope of 12 dB per octave. It has a low-pass, a band-pass and a high-pass output, and its cutoff
/// may change while it runs.
/// </summary>
public struct StateVariableFilter
{
    float tangent, damping, scale;
    float integrator1, integrator2;

    public float Low, Band, High;

    /// <param name="q">resonance: the higher, the narrower the band around the cutoff</param>
    public StateVariableFilter(double cutoff, double q) => Tune(cutoff, q);

    public void Tune(double cutoff, double q)
    {
        cutoff = Math.Clamp(cutoff, 10, Signal.Rate * 0.45);
        tangent = (float)Math.Tan(Math.PI * cutoff / Signal.Rate);
        damping = (float)(1 / q);
        scale = 1 / (1 + tangent * (tangent + damping));
    }

    /// <summary>Processes one sample and updates the three outputs.</summary>
    public void Process(float input)
    {
        High = (input - (damping + tangent) * integrator1 - integrator2) * scale;
        Band = tangent * High + integrator1;
        integrator1 = tangent * High + Band;
        Low = tangent * Band + integrator2;
        integrator2 = tangent * Band + Low;
    }
}
