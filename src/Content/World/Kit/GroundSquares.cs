namespace Content.World.Kit;

/// <summary>Cuts a large mesh into squares of ground: whoever paints one place can leave out all that stands elsewhere.</summary>
static class GroundSquares
{
    const float Side = 4;

    /// <summary>Corners of a mesh that is left whole.</summary>
    const int Few = 4000;

    public static Mesh[] Cut(Mesh mesh)
    {
        if (mesh.Vertices.Length <= Few) return [mesh];
        var squares = new Dictionary<(float, float), Square>();
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var place = mesh.Vertices[mesh.Indices[i]].Position / Side;
            var key = (MathF.Floor(place.X), MathF.Floor(place.Z));
            if (!squares.TryGetValue(key, out var square)) squares[key] = square = new Square(mesh.Vertices);
            for (var corner = 0; corner < 3; corner++) square.Add(mesh.Indices[i + corner]);
        }
        return [.. squares.Values.Select(square => square.ToMesh())];
    }

    sealed class Square(Vertex[] all)
    {
        readonly Dictionary<int, int> numbers = [];
        readonly List<Vertex> vertices = [];
        readonly List<int> indices = [];

        public void Add(int index)
        {
            if (!numbers.TryGetValue(index, out var number))
            {
                numbers[index] = number = vertices.Count;
                vertices.Add(all[index]);
            }
            indices.Add(number);
        }

        public Mesh ToMesh() => new([.. vertices], [.. indices]);
    }
}
