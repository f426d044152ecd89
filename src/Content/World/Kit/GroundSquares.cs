namespace Content.World.Kit;

/// <summary>Cuts a large scenery mesh into one mesh for each square of ground, so that drawing one area can skip the others.</summary>
static class GroundSquares
{
    const float SquareSize = 4;

    /// <summary>Meshes with up to this many vertices are not cut.</summary>
    const int MaxUncutVertices = 4000;

    public static Mesh[] Cut(Mesh mesh)
    {
        if (mesh.Vertices.Length <= MaxUncutVertices) return [mesh];
        var squares = new Dictionary<(float, float), Square>();
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            // a triangle belongs to the square of its first corner
            var position = mesh.Vertices[mesh.Indices[i]].Position / SquareSize;
            var key = (MathF.Floor(position.X), MathF.Floor(position.Z));
            if (!squares.TryGetValue(key, out var square))
            {
                square = new Square(mesh.Vertices);
                squares[key] = square;
            }
            for (var corner = 0; corner < 3; corner++) square.AddCorner(mesh.Indices[i + corner]);
        }
        return [.. squares.Values.Select(square => square.ToMesh())];
    }

    /// <summary>The part of a mesh that stands on one square.</summary>
    sealed class Square(Vertex[] allVertices)
    {
        /// <summary>Maps the index of a vertex in the whole mesh to its index in this part.</summary>
        readonly Dictionary<int, int> ownIndices = [];
        readonly List<Vertex> vertices = [];
        readonly List<int> indices = [];

        public void AddCorner(int indexInMesh)
        {
            if (!ownIndices.TryGetValue(indexInMesh, out var ownIndex))
            {
                ownIndex = vertices.Count;
                ownIndices[indexInMesh] = ownIndex;
                vertices.Add(allVertices[indexInMesh]);
            }
            indices.Add(ownIndex);
        }

        public Mesh ToMesh() => new([.. vertices], [.. indices]);
    }
}
