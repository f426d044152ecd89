using Content.World.People.CloseUps;
using static Content.World.Kit.Palette;

namespace Content.World.People;

/// <summary>Builds hats and other headwear for the small figures of employees.</summary>
static class EmployeeHats
{
    static readonly Colour White = Colour.White;

    public static void Build(MeshBuilder mesh, Hat hat)
    {
        var tinted = mesh.TintBy(Outfit.Hat); // in the colour of the person's hat
        switch (hat)
        {
            case Hat.Bamboo:
                AddChinString(mesh, Red);
                BodyMeshes.BuildConeHat(mesh);
                break;
            case Hat.Straw or Hat.Felt:
                AddChinString(mesh, Cream);
                BodyMeshes.BuildStrawHat(mesh);
                break;
            case Hat.Peak or Hat.Opera: BodyMeshes.BuildCap(mesh); break;
            case Hat.Paper: AddPaperHat(BodyMeshes.OnHair(mesh)); break;
            case Hat.Kerchief: AddKerchief(mesh, tinted); break;
            case Hat.WoolCap: AddWoolCap(mesh, tinted); break;
            case Hat.Nightcap: AddNightcap(mesh, tinted); break;
            case Hat.Uniform: AddUniformCap(BodyMeshes.OnHair(mesh), BodyMeshes.OnHair(tinted)); break;
            case Hat.Beret:
                tinted.At(0.03f, 0.35f, -0.05f).TurnZ(-12).TurnX(-14).Ball(0.25f, 0.075f, 0.23f, segments: 12, rows: 5, White);
                break;
            case Hat.Turban:
                BodyMeshes.OnHair(tinted).Lathe(
                    segments: 12, profile: [(0.2f, -0.04f), (0.25f, 0), (0.245f, 0.06f), (0.17f, 0.12f), (0, 0.14f)],
                    White, White.Times(0.9f), White);
                break;
            case Hat.Skullcap: AddSkullcap(BodyMeshes.OnHair(mesh), BodyMeshes.OnHair(tinted)); break;
            case Hat.Headband: AddBand(tinted, White); break;
            case Hat.Goggles: AddGoggles(mesh, tinted); break;
            case Hat.Mirror: // a round mirror on the forehead
                AddBand(mesh, Ink);
                mesh.At(0.03f, 0.325f, 0.155f).TurnX(55).Cylinder(0.065f, 0.06f, height: 0.02f, segments: 8, Stone, top: Foam);
                break;
            case Hat.Flower: tinted.At(-0.15f, 0.33f, 0.06f).Ball(0.07f, 0.06f, 0.06f, segments: 6, rows: 4, White); break;
            case Hat.Eyeshade:
                AddBand(mesh, DarkWood);
                tinted.At(0, 0.285f, 0.18f).Block(0.28f, height: 0.02f, 0.09f, bevel: 0.01f, White);
                break;
        }
    }

    /// <summary>Adds a dotted headscarf, tied under the chin.</summary>
    static void AddKerchief(MeshBuilder mesh, MeshBuilder tinted)
    {
        const float axisPitch = 90; // the axis runs from the back of the head to the face, not upwards
        tinted.At(0, 0.2f, -0.01f).TurnX(axisPitch).Lathe(
            segments: 12, profile: [(0, -0.225f), (0.215f, -0.185f), (0.24f, -0.06f), (0.235f, 0.04f), (0.195f, 0.11f)], White);
        tinted.At(0, -0.02f, 0.1f).Ball(0.06f, 0.03f, 0.03f, segments: 5, rows: 3, White); // knot
        for (var i = 0; i < 5; i++) // dots from ear to ear
        {
            var roll = i * 36 - 72; // 0 is the top of the head
            var z = i % 2 * 0.08f - 0.05f; // every other dot is nearer to the face
            mesh.At(0, 0.2f, 0).TurnZ(roll).At(0, 0.235f, z).Ball(0.03f, 0.012f, 0.03f, segments: 5, rows: 2, Cream);
        }
    }

    static void AddWoolCap(MeshBuilder mesh, MeshBuilder tinted)
    {
        AddSoftCap(mesh, tinted, Cream);
        BodyMeshes.OnHair(mesh).At(0, 0.16f, 0).Ball(0.055f, segments: 6, rows: 4, Cream); // pompom
    }

    static void AddNightcap(MeshBuilder mesh, MeshBuilder tinted)
    {
        AddSoftCap(mesh, tinted, Foam);
        Vector3[] tip = [new(0, 0.4f, -0.05f), new(0.2f, 0.42f, -0.05f), new(0.3f, 0.25f, -0.03f)]; // hangs down on one side
        tinted.Tube(tip, radius: 0.09f, segments: 5, White, endRadius: 0.02f);
        mesh.At(0.3f, 0.22f, -0.03f).Ball(0.05f, segments: 6, rows: 4, Foam); // pompom
    }

    /// <summary>Adds a soft cap with a thick rim.</summary>
    static void AddSoftCap(MeshBuilder mesh, MeshBuilder tinted, Colour rim)
    {
        BodyMeshes.OnHair(tinted).Lathe(segments: 12, profile: [(0.212f, -0.02f), (0.205f, 0.06f), (0.14f, 0.14f), (0, 0.17f)], White);
        BodyMeshes.OnHair(mesh).Lathe(segments: 12, profile: [(0.22f, -0.035f), (0.235f, 0), (0.215f, 0.03f)], rim);
    }

    /// <summary>Adds the cap of a captain or a postman.</summary>
    static void AddUniformCap(MeshBuilder mesh, MeshBuilder tinted)
    {
        mesh.Lathe(segments: 12, profile: [(0.21f, -0.03f), (0.215f, 0.04f)], Ink.Mix(Cloth, 0.22f)); // band
        tinted.Lathe( // crown
            segments: 12, profile: [(0.215f, 0.04f), (0.275f, 0.085f), (0.25f, 0.12f), (0, 0.135f)], White.Times(0.85f), White);
        mesh.At(0, -0.025f, 0.19f).Block(0.24f, height: 0.02f, 0.12f, bevel: 0.01f, Ink); // visor
        mesh.At(0, 0.01f, 0.215f).Ball(0.03f, 0.03f, 0.01f, segments: 5, rows: 2, Gold); // badge
    }

    static void AddSkullcap(MeshBuilder mesh, MeshBuilder tinted)
    {
        tinted.Lathe(segments: 12, profile: [(0.21f, 0), (0.17f, 0.1f), (0, 0.135f)], White);
        mesh.Lathe(segments: 12, profile: [(0.217f, -0.005f), (0.21f, 0.025f)], Gold); // hem
        mesh.At(0, 0.14f, 0).Ball(0.03f, segments: 5, rows: 4, Red); // button
    }

    /// <summary>Adds a folded paper hat, pointed at the top and at both sides.</summary>
    static void AddPaperHat(MeshBuilder mesh)
    {
        var top = new Vector3(0, 0.25f, 0);
        foreach (var side in Sides) // front and back
        {
            // two halves that meet at a fold in the middle
            var foldBottom = new Vector3(0, -0.03f, side * 0.26f);
            var foldMiddle = new Vector3(0, 0.11f, side * 0.22f);
            var facing = new Vector3(0, 0, side);
            mesh.Quad(new(-0.33f, 0.05f, 0), top, foldMiddle, foldBottom, Cream, facing);
            mesh.Quad(new(0.33f, 0.05f, 0), top, foldMiddle, foldBottom, White, facing);
        }
    }

    static void AddGoggles(MeshBuilder mesh, MeshBuilder tinted)
    {
        AddBand(mesh, Ink);
        foreach (var side in Sides)
        {
            var x = side * 0.078f;
            tinted.At(x, 0.325f, 0.125f).TurnX(45).Lathe(segments: 8, profile: [(0.08f, 0), (0.055f, 0.045f)], White); // rim
            mesh.At(x, 0.325f, 0.125f).TurnX(45).Disc(0.055f, 0.045f, segments: 8, Sea.Mix(Shallow, 0.45f)); // glass
        }
    }

    static void AddBand(MeshBuilder mesh, Colour colour) =>
        mesh.At(0, 0.235f, -0.025f).TurnX(-24).Lathe(segments: 12, profile: [(0.216f, 0.005f), (0.214f, 0.055f)], colour);

    /// <summary>Adds a string that runs along the cheeks to a knot under the chin.</summary>
    static void AddChinString(MeshBuilder mesh, Colour colour)
    {
        const int steps = 8; // from ear to ear
        for (var i = 0; i < steps; i++) mesh.Quad(BackEdge(i), BackEdge(i + 1), FrontEdge(i + 1), FrontEdge(i), colour, Vector3.UnitZ);
        mesh.At(0, 0.005f, 0.09f).Ball(0.028f, segments: 5, rows: 3, colour); // knot

        static Vector3 BackEdge(int step) => At(step, radius: 0.196f, z: 0.05f);
        static Vector3 FrontEdge(int step) => At(step, radius: 0.17f, z: 0.1f);

        // a point on the half circle that runs from ear to ear below the chin
        static Vector3 At(int step, float radius, float z)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * step / steps);
            return new(cosine * radius, 0.2f - sine * radius, z);
        }
    }
}
