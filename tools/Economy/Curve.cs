namespace Economy;

/// <summary>A function given by points in ascending order: linear between them, constant before the first and after the last.</summary>
public sealed class Curve(params (double X, double Y)[] points)
{
    public double At(double x)
    {
        var next = Array.FindIndex(points, point => point.X >= x);
        if (next < 0) return points[^1].Y;
        if (next == 0) return points[0].Y;
        var from = points[next - 1];
        var to = points[next];
        return from.Y + (to.Y - from.Y) * (x - from.X) / (to.X - from.X);
    }
}
