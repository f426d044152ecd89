using Content.World.Kit;
using static Content.World.Kit.Palette;
using static Content.World.Kit.Pairs;

namespace Content.World.Fish;

/// <summary>How near a fish will be seen: it decides how many triangles it gets.</summary>
enum FishDetail { Shoal, Basin, Card }

/// <summary>
/// A fish of length 1, from the nose at z 0.5 to the tip of its tail. The body is one skin of ellipses, coloured by height
/// and pattern; fins, eyes and whatever is special are added to it.
/// </summary>
sealed class FishMesh
{
    const float BodyLength = .74f, TailStart = .5f - BodyLength;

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
            if (look.BackFin != "none") Fin(.022f, [(.62f, -.03f), (.78f, .1f), (.86f, -.02f)], isBelow: true);
            SideFins();
            Eyes(isFine: detail == FishDetail.Card);
        }
        if (detail == FishDetail.Card)
        {
            mesh.At(0, -.07f * look.Height, .495f).Ball(.045f, .022f, .02f, 8, 4, DarkRed.Mix(look.Side, .3f));
            Extra();
        }
        mesh.Bend(position =>
        {
            var towardsTail = Math.Clamp((.28f - position.Z) / .78f, 0, 1);
            return towardsTail * towardsTail;
        });
    }

    // ---- body: t runs from the nose (0) to the tail stem (1), v around from the back ----

    /// <summary>How thick the body is, as a share of its greatest thickness.</summary>
    float Thickness(float t)
    {
        var round = MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(MathF.Min(1, t), look.Nose))), .72f);
        return round * (1 - t * .12f) + look.Stem * MathF.Pow(t, 3);
    }

    float Top(float t) => Thickness(t) * halfHeight;
    float HalfWidth(float t) => MathF.Pow(Thickness(t), .9f) * look.Width / 2;
    static float Along(float t) => .5f - t * BodyLength;

    Vector3 OnSkin(float t, float v)
    {
        var (sine, cosine) = MathF.SinCos(v * MathF.Tau);
        return new(sine * HalfWidth(t) * (1 - .35f * t * t), cosine * Top(t) + .02f * MathF.Sin(t * 3), Along(t));
    }

    void Body(FishDetail detail)
    {
        var (rings, around) = detail switch { FishDetail.Shoal => (6, 6), FishDetail.Basin => (9, 7), _ => (30, 20) };
        mesh.Cells(rings, around, OnSkin, ColourAt, point => new(point.X, point.Y, point.Z > .45f ? 1 : 0));
        if (look.Pattern == "spots") Spots(detail == FishDetail.Card ? 22 : 8);
    }

    Colour ColourAt(float t, float v)
    {
        var height = MathF.Cos(v * MathF.Tau);
        var hasPattern = look.Pattern switch
        {
            "bands" => t > .2f && t * 5.2f % 1 < .42f && height > -.6f,
            "band2" => t is > .24f and < .36f or > .6f and < .72f,
            "mask" => t < .26f,
            "line" => height is > 0 and < .32f && t > .22f,
            "half" => t > .52f,
            "patch" => MathF.Sin(t * 11 + 1.3f) * MathF.Cos(v * MathF.Tau + t * 5) > .28f && height > -.4f,
            "saddle" => height > .1f && (t * 3.6f + .2f) % 1 < .5f,
            _ => false,
        };
        return hasPattern ? look.PatternColour : height > .45f ? look.Back : height > -.35f ? look.Side : look.Belly;
    }

    /// <summary>Points scattered evenly over the flanks, without a random number.</summary>
    static IEnumerable<(float T, float Share)> Scatter(int count, float length) =>
        Enumerable.Range(0, count).Select(i => (.2f + i * .754878f % 1 * length, i * .569840f % 1));

    void Spots(int count)
    {
        var size = 0;
        foreach (var (t, share) in Scatter(count, .62f))
        {
            var point = OnSkin(t, (share - .5f) * .66f);
            var outward = Vector3.Normalize(new Vector3(point.X / look.Width, point.Y / look.Height, 0));
            var radius = .022f + .016f * (size++ % 3);
            mesh.Within(Matrix4x4.CreateWorld(point, -Vector3.UnitZ, outward)).Ball(radius, .007f, radius, 7, 4, look.PatternColour);
        }
    }

    // ---- fins: outlines in z and y ----

    void Plate(float thickness, params Vector2[] outline) => Plate(mesh, thickness, outline);

    void Plate(MeshBuilder place, float thickness, params Vector2[] outline) =>
        place.TurnY(-90).Extrude(outline, thickness, look.Fins, look.Fins.Times(.85f), thickness * .3f);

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
                Plate(.03f, new(Start + .06f, stem * .8f), new(-.5f, halfHeight * .95f + .06f), new(Start - .08f, 0), new(-.5f, -halfHeight * .95f - .06f), new(Start + .06f, -stem * .8f));
                break;
            case "fan":
                Plate(.03f, [new(Start + .06f, stem), .. Fan(7, 60, .26f, .26f, -.02f, dent: .9f), new(Start + .06f, -stem)]);
                break;
            case "round":
                Plate(.035f, [new(Start + .07f, stem), .. Fan(9, 80, .2f, .15f, .02f, dent: 1), new(Start + .07f, -stem)]);
                break;
            case "moon":
                Plate(.03f, new(Start + .08f, stem), new(Start - .06f, stem * 1.4f), new(-.5f, halfHeight * 1.15f + .08f), new(Start - .1f, 0),
                    new(-.5f, -halfHeight * 1.15f - .08f), new(Start - .06f, -stem * 1.4f), new(Start + .08f, -stem));
                break;
            case "veil":
                foreach (var side in Sides)
                    Plate(mesh.At(0, 0, Start, side * 20).At(0, 0, -Start), .02f,
                        new(Start + .07f, stem), new(Start - .1f, halfHeight * .95f), new(-.54f, halfHeight * .72f), new(-.46f, .1f), new(-.6f, -.02f),
                        new(-.5f, -halfHeight * .65f), new(Start - .08f, -halfHeight * .6f), new(Start + .07f, -stem));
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
            case "sail": Fin(.022f, [(.28f, -.03f), (.36f, .2f), (.52f, .22f), (.66f, .14f), (.84f, .07f), (.9f, -.02f)]); break;
            case "low": Fin(.024f, [(.3f, -.03f), (.42f, .09f), (.72f, .08f), (.88f, .02f), (.88f, -.03f)]); break;
            case "shark": Fin(.035f, [(.36f, -.04f), (.56f, .2f), (.58f, -.03f)]); break;
            case "spike":
                for (var i = 0; i < 6; i++)
                {
                    var t = .28f + i * .09f;
                    float z = Along(t), y = Top(t) - .03f;
                    Plate(.018f, new(z + .035f, y), new(Along(t + .05f), Top(t) + .13f - i * .008f), new(z - .035f, y));
                }
                break;
        }
    }

    void SideFins()
    {
        foreach (var side in Sides)
            mesh.At(side * look.Width / 2 * Thickness(.34f) * .9f, -.05f * look.Height, Along(.36f), side * 128).TurnX(-12).TurnY(-90)
                .Extrude([new(0, .045f), new(.16f, .07f), new(.2f, 0), new(.13f, -.08f), new(0, -.035f)], .016f, look.Fins.Times(1.08f), bevel: .004f);
    }

    // ---- face ----

    void SimpleEyes()
    {
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * look.Width * .36f, look.Height * .1f, .37f);
            eye.Ball(.05f, .075f, .075f, 5, 3, Colour.White);
            eye.At(side * .03f, 0, .01f).Ball(.035f, .045f, .045f, 4, 3, Ink);
        }
    }

    void Eyes(bool isFine)
    {
        const float At = .15f;
        var size = .062f * look.Eye;
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * HalfWidth(At) * .86f, Top(At) * .28f, Along(At), side * 70).Scale(size);
            if (!isFine)
            {
                eye.Ball(1.2f, 1.2f, .5f, 6, 4, Colour.White);
                eye.At(0, 0, .3f).Ball(.7f, .7f, .4f, 5, 4, Ink);
                continue;
            }
            eye.Ball(1, 1, .55f, 10, 6, Colour.White);
            eye.At(0, 0, .28f).Ball(.6f, .64f, .42f, 8, 5, Ink);
            eye.At(-side * .2f, .26f, .62f).Ball(.2f, .2f, .12f, 5, 4, Colour.White);
            mesh.At(side * HalfWidth(At) * .8f, -Top(At) * .25f, Along(At + .05f), side * 75).Ball(.035f, .022f, .01f, 6, 4, Pink);
        }
    }

    // ---- what only one kind has ----

    void Extra()
    {
        switch (look.Extra)
        {
            case "barbel":
                foreach (var side in Sides) mesh.Tube([new(side * .04f, -.04f, .47f), new(side * .1f, -.09f, .5f), new(side * .14f, -.16f, .45f)], .01f, 4, look.Fins, .003f);
                break;
            case "sword":
                mesh.Tube([new(0, .02f, .46f), new(0, .05f, .85f)], .03f, 6, look.Back, .003f);
                break;
            case "hammer":
                Hammer();
                break;
            case "wing":
                foreach (var side in Sides)
                    mesh.At(side * look.Width * .4f, .02f, Along(.34f)).TurnZ(side * 24).Surface(5, 2,
                        (u, v) => new(side * u * .34f, .05f * MathF.Sin(u * 3), (v - .5f) * (.1f + .2f * u) - u * .12f),
                        (u, _) => (int)(u * 5) % 2 == 0 ? look.Fins : look.Fins.Mix(Foam, .5f), Vector3.UnitY, bothSides: true);
                break;
            case "lure":
                mesh.Tube([new(0, Top(.12f), Along(.12f)), new(0, .36f, .42f), new(0, .34f, .58f)], .012f, 5, look.Fins);
                mesh.At(0, .32f, .6f).Glow(200).Ball(.05f, 8, 6, Gold);
                break;
            case "puff":
                foreach (var (t, share) in Scatter(26, .55f))
                {
                    var point = OnSkin(t, share);
                    var outward = Vector3.Normalize(new Vector3(point.X, point.Y, 0));
                    mesh.Tube([point - outward * .01f, point + outward * .07f], .016f, 4, look.Belly, .002f);
                }
                break;
        }
    }

    void Hammer()
    {
        mesh.At(0, 0, .43f).TurnZ(90).Ball(.05f, .26f, .06f, 8, 8, look.Back, look.Side);
        foreach (var side in Sides)
        {
            var eye = mesh.At(side * .25f, .01f, .45f);
            eye.Ball(.04f, .045f, .045f, 7, 5, Colour.White);
            eye.At(side * .02f, 0, .015f).Ball(.028f, .032f, .034f, 6, 4, Ink);
        }
    }
}
