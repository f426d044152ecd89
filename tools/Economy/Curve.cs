namespace Economy;

/// <summary>Values between given points, along straight lines.</summary>
public sealed class Curve(params (double X, double Y)[] points)
{
    public double At(double x)
    {
        var next = Array.FindIndex(points, point => point.X >= x);
        if (next < 0) return points[^1].Y;
        if (next == 0) return points[0].Y;
        var (from, to) = (points[next - 1], points[next]);
        return from.Y + (to.Y - from.Y) * (x - from.X) / (to.X - from.X);
    }
}
