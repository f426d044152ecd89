using Content.World.People.CloseUps;
using static Content.World.Kit.Palette;

namespace Content.World.People;

/// <summary>
/// Builds the features that distinguish the small figures of employees and storytellers: hair, beard, glasses, top and, with
/// <see cref="EmployeeHats"/>, hat. They match the cards (see people-looks.csv), but leave out details too small to see from afar. Sizes
/// and white parts are as in <see cref="BodyMeshes"/>.
/// </summary>
static class EmployeeMeshes
{
    static readonly Colour White = Colour.White;

    public static void Register() => Resources.RegisterFolder(
        XGameConsts.EmployeeShapes.TrimEnd('/'), who => PersonLooks.Of(who) is { } look ? ShapeOf(look) : null);

    static PersonShape ShapeOf(PersonLook look)
    {
        var head = Models.MeshOnce(mesh => BuildHead(mesh, look)); // every head is different, but equal torsos share a mesh
        return new(head, Models.Mesh(BuildTorso, (look.Build, look.Coat, ClothesMeshes.AccentOf(look))));
    }

    static void BuildHead(MeshBuilder mesh, PersonLook look)
    {
        BodyMeshes.BuildFace(mesh, areEyesClosed: look.Eyes is Eyes.Happy or Eyes.Asleep);
        if (look.Has(FaceMarks.Glasses)) AddGlasses(mesh.At(0, 0.207f, 0.168f), size: 1, Ink);
        if (look.Has(FaceMarks.HalfGlasses)) AddGlasses(mesh.At(0, 0.18f, 0.178f), size: 0.75f, Gold); // below the eyes
        AddBeard(mesh.TintBy(Outfit.Hair), look);
        AddHair(mesh, look);
        EmployeeHats.Build(mesh, look.Hat);
    }

    static void AddGlasses(MeshBuilder mesh, float size, Colour colour)
    {
        foreach (var side in Sides)
            mesh.At(side * 0.082f, 0, 0, yaw: side * 18).TurnX(80).Scale(size)
                .Lathe(segments: 8, profile: [(0.084f, 0), (0.06f, 0.008f)], colour);
    }

    static void AddBeard(MeshBuilder mesh, PersonLook look)
    {
        var hasMoustache = look.Has(FaceMarks.Moustache | FaceMarks.Beard); // a full beard includes one
        if (hasMoustache) mesh.At(0, 0.135f, 0.18f).Ball(0.07f, 0.018f, 0.018f, segments: 6, rows: 3, White);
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
            BodyMeshes.BuildHairRing(hair, White);
            foreach (var side in Sides) hair.At(side * 0.2f, 0.22f, -0.04f).Ball(0.06f, 0.08f, 0.07f, segments: 6, rows: 4, White);
            return;
        }

        // the hair leans farther back to show the forehead, and to one side if it is parted
        var showsForehead = (look.IsTopFree || look.Hat == Hat.Kerchief) && look.Hair is not (Hair.Fringe or Hair.Tuft or Hair.Bob);
        var isParted = look.Hair is Hair.SidePart or Hair.Swept or Hair.Ponytail or Hair.Long;
        var lean = showsForehead ? -42 : BodyMeshes.HairLean;
        var roll = isParted ? 16 : 0;
        var roundHair = hair.At(BodyMeshes.HairMiddle).TurnX(lean).TurnZ(roll);
        BodyMeshes.BuildHair(roundHair, isClosed: look.IsTopFree || look.Hat == Hat.Beret); // a beret leaves part of the top uncovered
        AddHangingHair(mesh, hair, look.Hair);
        if (look.IsTopFree) AddOnTop(mesh, hair, look.Hair);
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

    /// <summary>Adds the parts of a hairstyle that would poke through a hat.</summary>
    static void AddOnTop(MeshBuilder mesh, MeshBuilder hair, Hair style)
    {
        switch (style)
        {
            case Hair.Bun: hair.At(0, 0.42f, -0.06f).Ball(0.08f, segments: 7, rows: 5, White); break;
            case Hair.TwoBuns: BodyMeshes.BuildBuns(mesh); break;
            case Hair.Knot: hair.At(0, 0.41f, -0.06f).Ball(0.06f, segments: 7, rows: 5, White); break;
            case Hair.Tuft:
                foreach (var side in Sides) hair.At(0, 0.37f, -0.03f).TurnZ(side * 40).Cone(0.03f, 0.11f, segments: 4, White);
                break;
            case Hair.Spikes:
                for (var i = 0; i < 7; i++)
                {
                    var lean = i == 0 ? 0 : 42; // one spike is upright, the others lean outwards around it
                    hair.At(0, 0.24f, -0.04f, yaw: i * 51).TurnX(lean).At(0, 0.12f, 0).Cone(0.08f, 0.14f, segments: 4, White);
                }
                break;
            case Hair.Perm:
                for (var i = 0; i < 6; i++) // curls from ear to ear behind the head
                {
                    var y = i % 2 * 0.05f; // every other curl is higher
                    hair.At(0, 0.24f, -0.03f, yaw: i * 42 + 75).At(0, y, 0.18f).Ball(0.085f, segments: 6, rows: 4, White);
                }
                hair.At(0, 0.36f, -0.05f).Ball(0.15f, 0.09f, 0.14f, segments: 7, rows: 4, White); // a large curl on top
                break;
        }
    }

    // ---- torso ----

    /// <param name="look">build, coat and the coat's second colour, see <see cref="ClothesMeshes.AccentOf"/></param>
    static void BuildTorso(MeshBuilder mesh, (Build Build, Coat Coat, Colour Accent) look)
    {
        var width = look.Build switch { Build.Round or Build.Broad => 1.14f, Build.Slim => 0.92f, _ => 1 };
        mesh = mesh.Scale(width, 1, width);
        BodyMeshes.BuildClothes(mesh, top: look.Coat == Coat.Waistcoat ? Outfit.Trousers : Outfit.Top);

        // the rows of a strip run from top to bottom; each has a height, the middle of the strip and half its width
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
            case Coat.Waistcoat: // with the shirt in its neckline
                AddStrip(mesh.TintBy(Outfit.Top), White, (0.485f, 0, 0.055f), (0.42f, 0, 0.04f), (0.23f, 0, 0.02f));
                break;
        }
    }

    /// <summary>Adds a strip of cloth that runs down the chest from row to row.</summary>
    static void AddStrip(MeshBuilder mesh, Colour colour, params (float Y, float Middle, float HalfWidth)[] rows)
    {
        foreach (var (upper, lower) in rows.Zip(rows.Skip(1)))
        {
            var upperLeft = OnChest(upper.Middle - upper.HalfWidth, upper.Y);
            var upperRight = OnChest(upper.Middle + upper.HalfWidth, upper.Y);
            var lowerRight = OnChest(lower.Middle + lower.HalfWidth, lower.Y);
            var lowerLeft = OnChest(lower.Middle - lower.HalfWidth, lower.Y);
            mesh.Quad(upperLeft, upperRight, lowerRight, lowerLeft, colour, Vector3.UnitZ);
        }

        // a point just in front of the clothes, which are round
        static Vector3 OnChest(float x, float y)
        {
            var radius = RadiusAt(y) + 0.006f;
            return new(x, y, MathF.Sqrt(radius * radius - x * x));
        }
    }

    /// <summary>Returns the radius of the clothing at a height, with a small margin for the details on it.</summary>
    static float RadiusAt(float y)
    {
        const float shoulderY = 0.42f;
        return y < shoulderY
            ? float.Lerp(0.155f, 0.119f, (y - 0.225f) / 0.195f) // from the hem to the shoulders
            : float.Lerp(0.119f, 0.089f, (y - shoulderY) / 0.065f); // from the shoulders to the neck
    }
}
