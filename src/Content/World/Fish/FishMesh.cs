using static Content.World.Kit.Palette;

namespace Content.World.Fish;

/// <summary>How near a fish will be seen: it decides how many triangles it gets.</summary>
enum FishDetail { Shoal, Basin, Card }

/// <summary>
/// A fish of length 1, from the nose at z 0.5 to the tip of its tail. The body is one skin of ellipses, coloured by height
/// and pattern; fins, eyes and whatever is special are added to it.
/// </summary>
sealed class FishMesh
{
    const float BodyLength = 0.74f, TailStart = 0.5f - BodyLength;

    readonly MeshBuilder mesh;
    readonly FishLook look;
    readonly float halfHeight;

    FishMesh(MeshBuilder mesh, FishLook look) => (this.mesh, this.look, halfHeight) = (mesh, look, look.Height / 2);

    public static void Build(MeshBuilder mesh, FishLook look, FishDetail detail) => new FishMesh(mesh, look).Build(detail);

    void Build(FishDetail detail)
    {
        Body(detail);
        Tail();
        if (detail == FishDetail.Shoal) SimpleEyes();
        else
        {
            BackFin();
            if (look.BackFin != "none") Fin(0.022f, [(0.62f, -0.03f), (0.78f, 0.1f), (0.86f, -0.02f)], isBelow: true);
            SideFins();
            Eyes(isFine: detail == FishDetail.Card);
        }
        if (detail == FishDetail.Card)
        {
            mesh.At(0, -0.07f * look.Height, 0.495f).Ball(0.045f, 0.022f, 0.02f, 8, 4, DarkRed.Mix(look.Side, 0.3f));
            Extra();
        }
        mesh.Bend(position =>
        {
            var towardsTail = Math.Clamp((0.28f - position.Z) / 0.78f, 0, 1);
            return towardsTail * towardsTail;
        });
    }

    // ---- body: t runs from the nose (0) to the tail stem (1), v around from the back ----

    /// <summary>How thick the body is, as a share of its greatest thickness.</summary>
    float Thickness(float t)
    {
        var round = MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(MathF.Min(1, t), look.Nose))), 0.72f);
        return round * (1 - t * 0.12f) + look.Stem * MathF.Pow(t, 3);
    }

    float Top(float t) => Thickness(t) * halfHeight;
    float HalfWidth(float t) => MathF.Pow(Thickness(t), 0.9f) * look.Width / 2;
    static float Along(float t) => 0.5f - t * BodyLength;

    Vector3 OnSkin(float t, float v)
    {
        var (sine, cosine) = MathF.SinCos(v * MathF.Tau);
        return new(sine * HalfWidth(t) * (1 - 0.35f * t * t), cosine * Top(t) + 0.02f * MathF.Sin(t * 3), Along(t));
    }

    void Body(FishDetail detail)
    {
        var (rings, around) = detail switch { FishDetail.Shoal => (6, 6), FishDetail.Basin => (9, 7), _ => (30, 20) };
        mesh.Cells(rings, around, OnSkin, ColourAt, point => new(point.X, point.Y, point.Z > 0.45f ? 1 : 0));
        if (look.Pattern == "spots") Spots(isFine: detail == FishDetail.Card);
    }

    Colour ColourAt(float t, float v)
    {
        var height = MathF.Cos(v * MathF.Tau);
        var hasPattern = look.Pattern switch
        {
            "bands" => t > 0.2f && t * 5.2f % 1 < 0.42f && height > -0.6f,
            "band2" => t is > 0.24f and < 0.36f or > 0.6f and < 0.72f,
            "mask" => t < 0.26f,
            "line" => height is > 0 and < 0.32f && t > 0.22f,
            "half" => t > 0.52f,
            "patch" => MathF.Sin(t * 11 + 1.3f) * MathF.Cos(v * MathF.Tau + t * 5) > 0.28f && height > -0.4f,
            "saddle" => height > 0.1f && (t * 3.6f + 0.2f) % 1 < 0.5f,
            _ => false,
        };
        return hasPattern ? look.PatternColour : height > 0.45f ? look.Back : height > -0.35f ? look.Side : look.Belly;
    }

    /// <summary>Points scattered evenly over the flanks, without a random number.</summary>
    static IEnumerable<(float T, float Share)> Scatter(int count, float length) =>
        Enumerable.Range(0, count).Select(i => (0.2f + i * 0.754878f % 1 * length, i * 0.569840f % 1));

    void Spots(bool isFine)
    {
        var (count, corners, rows) = isFine ? (22, 7, 4) : (8, 5, 2);
        var size = 0;
        foreach (var (t, share) in Scatter(count, 0.62f))
        {
            var point = OnSkin(t, (share - 0.5f) * 0.66f);
            var outward = Vector3.Normalize(new Vector3(point.X / look.Width, point.Y / look.Height, 0));
            var radius = 0.022f + 0.016f * (size++ % 3);
            mesh.Within(Matrix4x4.CreateWorld(point, -Vector3.UnitZ, outward)).Ball(radius, 0.007f, radius, corners, rows, look.PatternColour);
        }
    }

    // ---- fins: outlines in z and y ----

    void Plate(float thickness, params Vector2[] outline) => Plate(mesh, thickness, outline);

    void Plate(MeshBuilder place, float thickness, params Vector2[] outline) =>
        place.TurnY(-90).Extrude(outline, thickness, look.Fins, look.Fins.Times(0.85f), thickness * 0.3f);

    /// <summary>A fin on the back or the belly: each point is a place along the body and how far it stands out there.</summary>
    void Fin(float thickness, (float T, float Rise)[] points, bool isBelow = false) =>
        Plate(thickness, [.. points.Select(point => new Vector2(Along(point.T), (Top(point.T) + point.Rise) * (isBelow ? -1 : 1)))]);

    void Tail()
    {
        const float Start = TailStart;
        var stem = Top(1);
        switch (look.Tail)
        {
            case "fork":
                Plate(
                    0.03f, new(Start + 0.06f, stem * 0.8f), new(-0.5f, halfHeight * 0.95f + 0.06f), new(Start - 0.08f, 0), new(-0.5f, -halfHeight * 0.95f - 0.06f),
                    new(Start + 0.06f, -stem * 0.8f));
                break;
            case "fan":
                Plate(0.03f, [new(Start + 0.06f, stem), .. Fan(7, 60, 0.26f, 0.26f, -0.02f, dent: 0.9f), new(Start + 0.06f, -stem)]);
                break;
            case "round":
                Plate(0.035f, [new(Start + 0.07f, stem), .. Fan(9, 80, 0.2f, 0.15f, 0.02f, dent: 1), new(Start + 0.07f, -stem)]);
                break;
            case "moon":
                Plate(0.03f, new(Start + 0.08f, stem), new(Start - 0.06f, stem * 1.4f), new(-0.5f, halfHeight * 1.15f + 0.08f), new(Start - 0.1f, 0),
                    new(-0.5f, -halfHeight * 1.15f - 0.08f), new(Start - 0.06f, -stem * 1.4f), new(Start + 0.08f, -stem));
                break;
            case "veil":
                foreach (var side in Sides)
                    Plate(mesh.At(0, 0, Start, side * 20).At(0, 0, -Start), 0.02f,
                        new(Start + 0.07f, stem), new(Start - 0.1f, halfHeight * 0.95f), new(-0.54f, halfHeight * 0.72f), new(-0.46f, 0.1f), new(-0.6f, -0.02f),
                        new(-0.5f, -halfHeight * 0.65f), new(Start - 0.08f, -halfHeight * 0.6f), new(Start + 0.07f, -stem));
                break;
        }
    }

    /// <summary>The rounded end of a tail, twenty degrees a step.</summary>
    static IEnumerable<Vector2> Fan(int count, float opening, float length, float height, float back, float dent) =>
        Enumerable.Range(0, count).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos((opening - i * 20) * MathF.PI / 180);
            return new Vector2(TailStart - back - length * cosine * (i % 2 == 0 ? 1 : dent), sine * height);
        });

    void BackFin()
    {
        switch (look.BackFin)
        {
            case "sail": Fin(0.022f, [(0.28f, -0.03f), (0.36f, 0.2f), (0.52f, 0.22f), (0.66f, 0.14f), (0.84f, 0.07f), (0.9f, -0.02f)]); break;
            case "low": Fin(0.024f, [(0.3f, -0.03f), (0.42f, 0.09f), (0.72f, 0.08f), (0.88f, 0.02f), (0.88f, -0.03f)]); break;
            case "shark": Fin(0.035f, [(0.36f, -0.04f), (0.56f, 0.2f), (0.58f, -0.03f)]); break;
            case "spike":
                for (var i = 0; i < 6; i++)
                {
                    var t = 0.28f + i * 0.09f;
                    float z = Along(t), y = Top(t) - 0.03f;
                    Plate(0.018f, new(z + 0.035f, y), new(Along(t + 0.05f), Top(t) + 0.13f - i * 0.008f), new(z - 0.035f, y));
                }
                break;
        }
    }

    void SideFins()
    {
        foreach (var side in Sides)
            mesh.At(side * look.Width / 2 * Thickness(0.34f) * 0.9f, -0.05f * look.Height, Along(0.36f), side * 128).TurnX(-12).TurnY(-90)
                .Extrude([new(0, 0.045f), new(0.16f, 0.07f), new(0.2f, 0), new(0.13f, -0.08f), new(0, -0.035f)], 0.016f, look.Fins.Times(1.08f), bevel: 0.004f);
    }

    // ---- face ----

    void SimpleEyes()
    {
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * look.Width * 0.36f, look.Height * 0.1f, 0.37f);
            eye.Ball(0.05f, 0.075f, 0.075f, 5, 3, Colour.White);
            eye.At(side * 0.03f, 0, 0.01f).Ball(0.035f, 0.045f, 0.045f, 4, 3, Ink);
        }
    }

    void Eyes(bool isFine)
    {
        const float At = 0.15f;
        var size = 0.062f * look.Eye;
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * HalfWidth(At) * 0.86f, Top(At) * 0.28f, Along(At), side * 70).Scale(size);
            if (!isFine)
            {
                eye.Ball(1.2f, 1.2f, 0.5f, 6, 4, Colour.White);
                eye.At(0, 0, 0.3f).Ball(0.7f, 0.7f, 0.4f, 5, 4, Ink);
                continue;
            }
            eye.Ball(1, 1, 0.55f, 10, 6, Colour.White);
            eye.At(0, 0, 0.28f).Ball(0.6f, 0.64f, 0.42f, 8, 5, Ink);
            eye.At(-side * 0.2f, 0.26f, 0.62f).Ball(0.2f, 0.2f, 0.12f, 5, 4, Colour.White);
            mesh.At(side * HalfWidth(At) * 0.8f, -Top(At) * 0.25f, Along(At + 0.05f), side * 75).Ball(0.035f, 0.022f, 0.01f, 6, 4, Pink);
        }
    }

    // ---- what only one kind has ----

    void Extra()
    {
        switch (look.Extra)
        {
            case "barbel":
                foreach (var side in Sides) mesh.Tube([new(side * 0.04f, -0.04f, 0.47f), new(side * 0.1f, -0.09f, 0.5f), new(side * 0.14f, -0.16f, 0.45f)], 0.01f, 4, look.Fins, 0.003f);
                break;
            case "sword":
                mesh.Tube([new(0, 0.02f, 0.46f), new(0, 0.05f, 0.85f)], 0.03f, 6, look.Back, 0.003f);
                break;
            case "hammer":
                Hammer();
                break;
            case "wing":
                foreach (var side in Sides)
                    mesh.At(side * look.Width * 0.4f, 0.02f, Along(0.34f)).TurnZ(side * 24).Surface(5, 2,
                        (u, v) => new(side * u * 0.34f, 0.05f * MathF.Sin(u * 3), (v - 0.5f) * (0.1f + 0.2f * u) - u * 0.12f),
                        (u, _) => (int)(u * 5) % 2 == 0 ? look.Fins : look.Fins.Mix(Foam, 0.5f), Vector3.UnitY, bothSides: true);
                break;
            case "lure":
                mesh.Tube([new(0, Top(0.12f), Along(0.12f)), new(0, 0.36f, 0.42f), new(0, 0.34f, 0.58f)], 0.012f, 5, look.Fins);
                mesh.At(0, 0.32f, 0.6f).Glow(200).Ball(0.05f, 8, 6, Gold);
                break;
            case "puff":
                foreach (var (t, share) in Scatter(26, 0.55f))
                {
                    var point = OnSkin(t, share);
                    var outward = Vector3.Normalize(new Vector3(point.X, point.Y, 0));
                    mesh.Tube([point - outward * 0.01f, point + outward * 0.07f], 0.016f, 4, look.Belly, 0.002f);
                }
                break;
        }
    }

    void Hammer()
    {
        mesh.At(0, 0, 0.43f).TurnZ(90).Ball(0.05f, 0.26f, 0.06f, 8, 8, look.Back, look.Side);
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * 0.25f, 0.01f, 0.45f);
            eye.Ball(0.04f, 0.045f, 0.045f, 7, 5, Colour.White);
            eye.At(side * 0.02f, 0, 0.015f).Ball(0.028f, 0.032f, 0.034f, 6, 4, Ink);
        }
    }
}
