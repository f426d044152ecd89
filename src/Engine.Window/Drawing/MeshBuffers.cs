using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>A mesh in the memory of the graphics card. Large ones are split into pieces, because indices have only 16 bits there.</summary>
sealed unsafe class MeshBuffers : IDisposable
{
    const int MaxVertices = 65_000;

    readonly List<Piece> pieces = [];

    /// <summary>The <see cref="Mesh.Version"/> of which this is a copy.</summary>
    public int Version { get; }

    public MeshBuffers(Mesh mesh)
    {
        Version = mesh.Version;
        if (mesh.Vertices.Length > MaxVertices) AddPieces(mesh);
        else pieces.Add(new Piece(mesh.Vertices, Array.ConvertAll(mesh.Indices, index => (ushort)index)));
    }

    /// <summary>Splits a large mesh into pieces. A vertex is copied to each piece that uses it.</summary>
    // AggressiveOptimization: otherwise the runtime begins with unoptimised code, which is slow in such a loop.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void AddPieces(Mesh mesh)
    {
        // The copies in all pieces are numbered from 1. Those in the current piece have the numbers above copiesBefore, so lastCopyOf need
        // not be cleared for each piece.
        var lastCopyOf = new int[mesh.Vertices.Length]; // for each vertex, the number of its latest copy; 0: none
        var copyCount = 0;
        var vertices = new Vertex[Math.Min(mesh.Vertices.Length, MaxVertices + 2)]; // the last triangle may exceed the limit by two
        var indices = new ushort[mesh.Indices.Length];
        var next = 0;
        while (next < indices.Length)
        {
            var firstIndex = next;
            var copiesBefore = copyCount;
            while (next < indices.Length)
            {
                var vertexCount = copyCount - copiesBefore;
                var isTriangleComplete = next % 3 == 0;
                if (isTriangleComplete && vertexCount >= MaxVertices) break;
                var vertex = mesh.Indices[next];
                var isInPiece = lastCopyOf[vertex] > copiesBefore;
                if (!isInPiece)
                {
                    vertices[vertexCount] = mesh.Vertices[vertex];
                    copyCount++;
                    lastCopyOf[vertex] = copyCount;
                }
                var indexInPiece = lastCopyOf[vertex] - copiesBefore - 1;
                indices[next] = (ushort)indexInPiece;
                next++;
            }
            pieces.Add(new Piece(vertices.AsSpan(0, copyCount - copiesBefore), indices.AsSpan(firstIndex, next - firstIndex)));
        }
    }

    /// <summary>Draws the mesh once for each of these instances.</summary>
    public void Draw(uint instanceBuffer, int firstInstance, int count)
    {
        foreach (var piece in pieces) piece.Draw(instanceBuffer, firstInstance, count);
    }

    public void Dispose()
    {
        foreach (var piece in pieces) piece.Dispose();
    }

    sealed class Piece : IDisposable
    {
        readonly uint vertexArray, vertexBuffer, indexBuffer;
        readonly int indexCount;

        public Piece(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
        {
            indexCount = indices.Length;
            vertexArray = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(vertexArray);
            fixed (Vertex* first = vertices)
                vertexBuffer = Rlgl.LoadVertexBuffer(first, vertices.Length * sizeof(Vertex), dynamic: false);
            // the inputs of object.vert; all but the first are groups of four bytes
            Attributes.Set(0, 3, Attributes.Float, isNormalised: false, sizeof(Vertex), OffsetOf(nameof(Vertex.Position)));
            Attributes.Set(1, 4, Attributes.SignedByte, isNormalised: true, sizeof(Vertex), OffsetOf(nameof(Vertex.NormalX)));
            Attributes.Set(2, 4, Attributes.Byte, isNormalised: true, sizeof(Vertex), OffsetOf(nameof(Vertex.Red)));
            Attributes.Set(3, 4, Attributes.Byte, isNormalised: true, sizeof(Vertex), OffsetOf(nameof(Vertex.Outfit)));
            fixed (ushort* first = indices)
                indexBuffer = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), dynamic: false);
            Rlgl.DisableVertexArray();

            static int OffsetOf(string field) => (int)Marshal.OffsetOf<Vertex>(field);
        }

        public void Draw(uint instanceBuffer, int firstInstance, int count)
        {
            Rlgl.EnableVertexArray(vertexArray);
            Rlgl.EnableVertexBuffer(instanceBuffer);
            Attributes.SetPerInstance(Instance.VectorCount, sizeof(Instance), firstInstance);
            Rlgl.DrawVertexArrayElementsInstanced(0, indexCount, null, count);
        }

        public void Dispose()
        {
            Rlgl.UnloadVertexArray(vertexArray);
            Rlgl.UnloadVertexBuffer(vertexBuffer);
            Rlgl.UnloadVertexBuffer(indexBuffer);
        }
    }
}
