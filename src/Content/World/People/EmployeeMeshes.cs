using Content.World.People.CloseUps;
using static Content.World.Kit.Palette;

namespace Content.World.People;

/// <summary>
/// Builds what tells the small figures of employees apart: hair, hat, beard, glasses and top. They look as on the cards, see
/// people-looks.csv, but have only what can be seen from afar. Sizes and white parts are as in <see cref="BodyMeshes"/>.
/// </summary>
static class EmployeeMeshes
{
    static readonly Colour White = Colour.White;

    public static void Register() => Resources.RegisterFolder(
        XGameConsts.EmployeeShapes.TrimEnd('/'), card => PersonLooks.Of(card) is { } look ? ShapeOf(look) : null);

    public static PersonShape ShapeOf(PersonLook look)
    {
        var head = Models.MeshOnce(mesh => BuildHead(mesh, look));
        return new(head, Models.Mesh(BuildTorso, (look.Build, look.Coat, ClothesMeshes.AccentOf(look))));
    }

    static void BuildHead(MeshBuilder mesh, PersonLook look)
    {
        BodyMeshes.BuildFace(mesh, areEyesClosed: look.Eyes is Eyes.Happy or Eyes.Asleep);
        if (look.Has(FaceMarks.Glasses | FaceMarks.HalfGlasses))
            foreach (var side in Sides)
                mesh.At(side * 0.082f, 0.207f, 0.168f, yaw: side * 18).TurnX(80)
                    .Lathe(segments: 8, profile: [(0.084f, 0), (0.06f, 0.008f)], Ink);
        AddBeard(mesh.TintBy(Outfit.Hair), look);
        AddHair(mesh, look);
        AddHat(mesh, mesh.TintBy(Outfit.Hat), look.Hat);
    }

    static void AddBeard(MeshBuilder mesh, PersonLook look)
    {
        if (look.Has(FaceMarks.Moustache | FaceMarks.Beard))
            mesh.At(0, 0.135f, 0.18f).Ball(0.07f, 0.018f, 0.018f, segments: 6, rows: 3, White);
        if (look.Has(FaceMarks.Goatee)) mesh.At(0, 0.05f, 0.165f).Lathe(segments: 5, profile: [(0, -0.08f), (0.028f, 0.03f)], White);
        if (look.Has(FaceMarks.Beard)) mesh.At(0, 0.055f, 0.045f).Ball(0.18f, 0.1f, 0.165f, segments: 10, rows: 4, White);
        if (look.Has(FaceMarks.LongBeard))
            mesh.At(0, 0.07f, 0.13f).Lathe(segments: 6, profile: [(0, -0.2f), (0.05f, -0.1f), (0.08f, 0.03f)], White);
    }

    // ---- hair ----

    static void AddHair(MeshBuilder mesh, PersonLook look)
    {
        var hair = mesh.TintBy(Outfit.Hair);
        if (look.Hair == Hair.None) return;
        if (look.Hair == Hair.Ring)
        {
            hair.At(0, 0.2f, -0.045f).TurnX(-25).Lathe(segments: 12, profile: [(0.17f, -0.07f), (0.205f, 0), (0.15f, 0.06f)], White);
            foreach (var side in Sides) hair.At(side * 0.2f, 0.22f, -0.04f).Ball(0.06f, 0.08f, 0.07f, segments: 6, rows: 4, White);
            return;
        }

        // a shell, which is open where a hat covers it; it leans back to show the forehead, and to one side if the hair is parted
        var showsForehead = look.IsTopFree && look.Hair is not (Hair.Fringe or Hair.Tuft or Hair.Bob);
        var isParted = look.Hair is Hair.SidePart or Hair.Swept or Hair.Ponytail or Hair.Long;
        var shell = hair.At(0, 0.208f, -0.022f).TurnX(showsForehead ? -42 : -27).TurnZ(isParted ? 16 : 0);
        shell.Lathe(segments: 12, profile: [(0.205f, -0.04f), (0.21f, 0.05f), (0.162f, 0.14f)], White);
        AddHangingHair(mesh, hair, look.Hair);
        if (!look.IsTopFree) return;
        shell.Lathe(segments: 12, profile: [(0.162f, 0.14f), (0.09f, 0.185f), (0, 0.2f)], White);
        AddOnTop(hair, look.Hair);
    }

    static void AddHangingHair(MeshBuilder mesh, MeshBuilder hair, Hair style)
    {
        switch (style)
        {
            case Hair.Bob: AddSideHair(halfLength: 0.15f); break;
            case Hair.Long: AddSideHair(halfLength: 0.24f); break;
            case Hair.Swept: AddSideHair(halfLength: 0.11f); break;
            case Hair.Braids:
                foreach (var side in Sides)
                {
                    hair.At(side * 0.2f, 0, 0.02f).Ball(0.045f, 0.17f, 0.045f, segments: 5, rows: 4, White);
                    mesh.At(side * 0.2f, -0.13f, 0.02f).Ball(0.04f, 0.025f, 0.04f, segments: 5, rows: 2, Red); // ribbon
                }
                break;
            case Hair.Ponytail:
                hair.At(0.24f, 0.22f, -0.08f).TurnZ(12).Ball(0.06f, 0.17f, 0.06f, segments: 6, rows: 5, White);
                mesh.At(0.17f, 0.35f, -0.08f).Ball(0.045f, segments: 5, rows: 4, Red); // ribbon
                break;
        }

        void AddSideHair(float halfLength)
        {
            foreach (var side in Sides)
                hair.At(side * 0.19f, 0.24f - halfLength, -0.01f).Ball(0.055f, halfLength, 0.09f, segments: 6, rows: 4, White);
        }
    }

    /// <summary>Adds the parts of a hairstyle that would stick out of a hat.</summary>
    static void AddOnTop(MeshBuilder hair, Hair style)
    {
        switch (style)
        {
            case Hair.Bun: hair.At(0, 0.42f, -0.06f).Ball(0.08f, segments: 7, rows: 5, White); break;
            case Hair.Knot: hair.At(0, 0.41f, -0.06f).Ball(0.06f, segments: 7, rows: 5, White); break;
            case Hair.Tuft:
                foreach (var side in Sides) hair.At(0, 0.37f, -0.03f).TurnZ(side * 40).Cone(0.03f, 0.11f, segments: 4, White);
                break;
            case Hair.Spikes: // one upright, the others around it
                for (var i = 0; i < 7; i++)
                    hair.At(0, 0.24f, -0.04f, yaw: i * 51).TurnX(i == 0 ? 0 : 42).At(0, 0.12f, 0).Cone(0.08f, 0.14f, segments: 4, White);
                break;
            case Hair.Perm: // curls from ear to ear behind the head, and a large one on top
                for (var i = 0; i < 6; i++)
                    hair.At(0, 0.24f, -0.03f, yaw: i * 42 + 75).At(0, i % 2 * 0.05f, 0.18f).Ball(0.085f, segments: 6, rows: 4, White);
                hair.At(0, 0.36f, -0.05f).Ball(0.15f, 0.09f, 0.14f, segments: 7, rows: 4, White);
                break;
        }
    }

    // ---- hats ----

    /// <param name="tinted">the same mesh, in the colour of the person's hat</param>
    static void AddHat(MeshBuilder mesh, MeshBuilder tinted, Hat hat)
    {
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
            case Hat.Kerchief: AddKerchief(mesh, tinted); break;
            case Hat.Headband: AddBand(tinted, White); break;
            case Hat.Peak or Hat.Paper or Hat.Opera: BodyMeshes.BuildCap(OnTop(tinted)); break;
            case Hat.WoolCap:
                AddCap(mesh, tinted, Cream);
                OnTop(mesh).At(0, 0.16f, 0).Ball(0.055f, segments: 6, rows: 4, Cream); // pompom
                break;
            case Hat.Nightcap:
                AddCap(mesh, tinted, Foam);
                tinted.Tube(
                    [new(0, 0.4f, -0.05f), new(0.2f, 0.42f, -0.05f), new(0.3f, 0.25f, -0.03f)], radius: 0.09f, segments: 5, White,
                    endRadius: 0.02f);
                mesh.At(0.3f, 0.22f, -0.03f).Ball(0.05f, segments: 6, rows: 4, Foam); // pompom
                break;
            case Hat.Uniform: AddUniform(OnTop(mesh), OnTop(tinted)); break;
            case Hat.Beret:
                tinted.At(0.03f, 0.35f, -0.05f).TurnZ(-12).TurnX(-14).Ball(0.25f, 0.075f, 0.23f, segments: 12, rows: 5, White);
                break;
            case Hat.Turban:
                OnTop(tinted).Lathe(
                    segments: 12, profile: [(0.2f, -0.04f), (0.25f, 0), (0.245f, 0.06f), (0.17f, 0.12f), (0, 0.14f)],
                    White, White.Times(0.9f), White);
                break;
            case Hat.Skullcap: // with a golden hem and a red button
                OnTop(tinted).Lathe(segments: 12, profile: [(0.21f, 0), (0.17f, 0.1f), (0, 0.135f)], White);
                OnTop(mesh).Lathe(segments: 12, profile: [(0.217f, -0.005f), (0.21f, 0.025f)], Gold);
                OnTop(mesh).At(0, 0.14f, 0).Ball(0.03f, segments: 5, rows: 4, Red);
                break;
            case Hat.Goggles:
                AddBand(mesh, Ink);
                foreach (var side in Sides)
                    tinted.At(side * 0.078f, 0.325f, 0.125f).TurnX(45).Lathe(segments: 8, profile: [(0.08f, 0), (0.055f, 0.045f)], White);
                foreach (var side in Sides) // glasses
                    mesh.At(side * 0.078f, 0.325f, 0.125f).TurnX(45).Disc(0.055f, 0.045f, segments: 8, Sea.Mix(Shallow, 0.45f));
                break;
            case Hat.Mirror:
                AddBand(mesh, Ink);
                mesh.At(0.03f, 0.325f, 0.155f).TurnX(55).Cylinder(0.065f, 0.06f, height: 0.02f, segments: 8, Stone, top: Foam);
                break;
            case Hat.Flower: tinted.At(-0.15f, 0.33f, 0.06f).Ball(0.07f, 0.06f, 0.06f, segments: 6, rows: 4, White); break;
            case Hat.Eyeshade:
                AddBand(mesh, DarkWood);
                tinted.At(0, 0.285f, 0.19f).Block(0.3f, height: 0.02f, 0.14f, bevel: 0.01f, White);
                break;
        }
    }

    static MeshBuilder OnTop(MeshBuilder mesh) => mesh.At(0, 0.275f, -0.03f).TurnX(-22);

    /// <summary>Adds a soft cap with a thick rim.</summary>
    static void AddCap(MeshBuilder mesh, MeshBuilder tinted, Colour rim)
    {
        OnTop(tinted).Lathe(segments: 12, profile: [(0.212f, -0.02f), (0.205f, 0.06f), (0.14f, 0.14f), (0, 0.17f)], White);
        OnTop(mesh).Lathe(segments: 12, profile: [(0.22f, -0.035f), (0.235f, 0), (0.215f, 0.03f)], rim);
    }

    /// <summary>Adds the cap of a captain or a postman.</summary>
    static void AddUniform(MeshBuilder mesh, MeshBuilder tinted)
    {
        mesh.Lathe(segments: 12, profile: [(0.21f, -0.03f), (0.215f, 0.04f)], Ink.Mix(Cloth, 0.22f)); // band
        tinted.Lathe(
            segments: 12, profile: [(0.215f, 0.04f), (0.275f, 0.085f), (0.25f, 0.12f), (0, 0.135f)], White.Times(0.85f), White);
        mesh.At(0, -0.025f, 0.19f).Block(0.24f, height: 0.02f, 0.12f, bevel: 0.01f, Ink); // visor
        mesh.At(0, 0.01f, 0.215f).Ball(0.03f, 0.03f, 0.01f, segments: 5, rows: 2, Gold); // badge
    }

    /// <summary>Adds a dotted cloth around the whole head, which is tied under the chin.</summary>
    static void AddKerchief(MeshBuilder mesh, MeshBuilder tinted)
    {
        const float axisPitch = 90; // the cloth is round around the line from the back of the head to the face
        tinted.At(0, 0.2f, -0.01f).TurnX(axisPitch).Lathe(
            segments: 12, profile: [(0, -0.225f), (0.215f, -0.185f), (0.24f, -0.06f), (0.235f, 0.04f), (0.195f, 0.11f)], White);
        tinted.At(0, -0.02f, 0.1f).Ball(0.06f, 0.03f, 0.03f, segments: 5, rows: 3, White); // knot
        for (var i = 0; i < 5; i++) // dots from ear to ear
            mesh.At(0, 0.2f, 0).TurnZ(i * 36 - 72).At(0, 0.235f, i % 2 * 0.08f - 0.05f)
                .Ball(0.03f, 0.012f, 0.03f, segments: 5, rows: 2, Cream);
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

        static Vector3 At(int step, float radius, float z)
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * step / steps);
            return new(cosine * radius, 0.2f - sine * radius, z);
        }
    }

    // ---- torso ----

    /// <param name="look">build, coat and the coat's second colour, see <see cref="ClothesMeshes.AccentOf"/></param>
    static void BuildTorso(MeshBuilder mesh, (Build Build, Coat Coat, Colour Accent) look)
    {
        var width = look.Build switch { Build.Round or Build.Broad => 1.14f, Build.Slim => 0.92f, _ => 1 };
        mesh = mesh.Scale(width, 1, width);
        var trousers = mesh.TintBy(Outfit.Trousers);
        var top = mesh.TintBy(Outfit.Top);
        trousers.Lathe(segments: 10, profile: [(0, 0.17f), (0.11f, 0.175f), (0.125f, 0.25f)], White);
        var outside = look.Coat == Coat.Waistcoat ? trousers : top; // waistcoats have the colour of the trousers
        outside.Lathe(segments: 10, profile: [(0.15f, 0.225f), (0.14f, 0.3f), (0.115f, 0.42f), (0.085f, 0.485f), (0, 0.5f)], White);
        switch (look.Coat)
        {
            case Coat.Stripes:
                foreach (var y in (float[])[0.245f, 0.325f, 0.405f])
                    mesh.Lathe(segments: 10, profile: [(RadiusAt(y), y), (RadiusAt(y + 0.04f), y + 0.04f)], Foam);
                break;
            case Coat.Buttons: // and a collar
                foreach (var side in Sides) AddStrip(mesh, look.Accent, (0.48f, side * 0.035f, 0.035f), (0.42f, side * 0.04f, 0.02f));
                foreach (var y in (float[])[0.38f, 0.31f]) AddStrip(mesh, Gold, (y, 0, 0.014f), (y - 0.035f, 0, 0.014f));
                break;
            case Coat.Crossed:
                AddStrip(
                    mesh, look.Accent, (0.485f, -0.04f, 0.02f), (0.42f, 0.02f, 0.024f), (0.37f, 0.06f, 0.02f), (0.23f, 0.06f, 0.01f));
                break;
            case Coat.Apron:
                AddStrip(mesh, look.Accent, (0.465f, 0, 0.04f), (0.42f, 0, 0.045f), (0.23f, 0, 0.045f));
                foreach (var side in Sides) AddStrip(mesh, look.Accent, (0.36f, side * 0.07f, 0.025f), (0.23f, side * 0.08f, 0.035f));
                break;
            case Coat.Open: AddStrip(mesh, look.Accent, (0.485f, 0, 0.045f), (0.42f, 0, 0.04f), (0.23f, 0, 0.036f)); break;
            case Coat.Waistcoat: AddStrip(top, White, (0.485f, 0, 0.055f), (0.42f, 0, 0.04f), (0.23f, 0, 0.02f)); break;
        }
    }

    /// <summary>Adds a strip of cloth that runs down the chest from row to row.</summary>
    static void AddStrip(MeshBuilder mesh, Colour colour, params (float Y, float Middle, float HalfWidth)[] rows)
    {
        foreach (var (upper, lower) in rows.Zip(rows.Skip(1)))
            mesh.Quad(
                OnChest(upper.Middle - upper.HalfWidth, upper.Y), OnChest(upper.Middle + upper.HalfWidth, upper.Y),
                OnChest(lower.Middle + lower.HalfWidth, lower.Y), OnChest(lower.Middle - lower.HalfWidth, lower.Y), colour, Vector3.UnitZ);

        static Vector3 OnChest(float x, float y)
        {
            var radius = RadiusAt(y) + 0.006f;
            return new(x, y, MathF.Sqrt(radius * radius - x * x));
        }
    }

    /// <summary>Returns the radius of the top at a height, with a little room for what lies on it.</summary>
    static float RadiusAt(float y) =>
        y < 0.42f ? float.Lerp(0.155f, 0.119f, (y - 0.225f) / 0.195f) : float.Lerp(0.119f, 0.089f, (y - 0.42f) / 0.065f);
}
