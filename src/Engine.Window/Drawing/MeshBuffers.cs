using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>The graphics card's copy of a mesh, in pieces small enough for indices of 16 bits.</summary>
sealed unsafe class MeshBuffers : IDisposable
{
    const int MostVertices = 65_000;

    readonly List<Piece> pieces = [];

    public MeshBuffers(Mesh mesh)
    {
        if (mesh.Vertices.Length <= MostVertices)
        {
            pieces.Add(new Piece(mesh.Vertices, Array.ConvertAll(mesh.Indices, index => (ushort)index)));
            return;
        }
        for (var next = 0; next < mesh.Indices.Length;) pieces.Add(CutPiece(mesh, ref next));
    }

    /// <summary>Draws the whole mesh once for each instance, beginning at a place of the instance buffer.</summary>
    public void Draw(uint instanceBuffer, int firstInstance, int count)
    {
        foreach (var piece in pieces) piece.Draw(instanceBuffer, firstInstance, count);
    }

    public void Dispose()
    {
        foreach (var piece in pieces) piece.Dispose();
    }

    static Piece CutPiece(Mesh mesh, ref int next)
    {
        var places = new Dictionary<int, ushort>();
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        for (; next < mesh.Indices.Length && (next % 3 != 0 || vertices.Count < MostVertices); next++)
        {
            var index = mesh.Indices[next];
            if (!places.TryGetValue(index, out var place))
            {
                places[index] = place = (ushort)vertices.Count;
                vertices.Add(mesh.Vertices[index]);
            }
            indices.Add(place);
        }
        return new Piece([.. vertices], [.. indices]);
    }

    sealed class Piece : IDisposable
    {
        readonly uint array, vertexBuffer, indexBuffer;
        readonly int indexCount;

        public Piece(Vertex[] vertices, ushort[] indices)
        {
            indexCount = indices.Length;
            array = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(array);
            fixed (Vertex* first = vertices) vertexBuffer = Rlgl.LoadVertexBuffer(first, vertices.Length * sizeof(Vertex), false);
            Attributes.Set(0, 3, Attributes.Float, false, sizeof(Vertex), 0);
            Attributes.Set(1, 4, Attributes.SignedByte, true, sizeof(Vertex), (int)Marshal.OffsetOf<Vertex>(nameof(Vertex.NormalX)));
            Attributes.Set(2, 4, Attributes.Byte, true, sizeof(Vertex), (int)Marshal.OffsetOf<Vertex>(nameof(Vertex.Red)));
            Attributes.Set(3, 4, Attributes.Byte, true, sizeof(Vertex), (int)Marshal.OffsetOf<Vertex>(nameof(Vertex.Outfit)));
            fixed (ushort* first = indices) indexBuffer = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
            Rlgl.DisableVertexArray();
        }

        public void Draw(uint instanceBuffer, int firstInstance, int count)
        {
            Rlgl.EnableVertexArray(array);
            Rlgl.EnableVertexBuffer(instanceBuffer);
            Attributes.SetInstance(4, 4, sizeof(Instance), firstInstance);
            Rlgl.DrawVertexArrayElementsInstanced(0, indexCount, null, count);
        }

        public void Dispose()
        {
            Rlgl.UnloadVertexArray(array);
            Rlgl.UnloadVertexBuffer(vertexBuffer);
            Rlgl.UnloadVertexBuffer(indexBuffer);
        }
    }
}
