using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>A mesh in the memory of the graphics card. Large ones are split into pieces, because indices have only 16 bits there.</summary>
sealed unsafe class MeshBuffers : IDisposable
{
    const int MaxVertices = 65_000;

    readonly List<Piece> pieces = [];

    /// <summary>The <see cref="Mesh.Version"/> that was copied.</summary>
    public int Version { get; }

    public MeshBuffers(Mesh mesh)
    {
        Version = mesh.Version;
        if (mesh.Vertices.Length > MaxVertices) AddPieces(mesh);
        else pieces.Add(new Piece(mesh.Vertices, Array.ConvertAll(mesh.Indices, index => (ushort)index)));
    }

    /// <summary>
    /// Splits a large mesh into pieces. Goes through the triangles in order, and begins a new piece when the current one is full. A vertex
    /// is copied to each piece that uses it.
    /// </summary>
    // AggressiveOptimization: otherwise the runtime begins with unoptimised code, which is slow in such a loop.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void AddPieces(Mesh mesh)
    {
        var copies = new (int Piece, int Index)[mesh.Vertices.Length]; // the latest copy of each vertex; pieces are numbered from 1
        var vertices = new Vertex[Math.Min(mesh.Vertices.Length, MaxVertices + 2)]; // the last triangle may exceed the limit by two
        var indices = new ushort[mesh.Indices.Length];
        var next = 0;
        while (next < indices.Length)
        {
            var firstIndex = next;
            var vertexCount = 0;
            var pieceNumber = pieces.Count + 1;
            while (next < indices.Length)
            {
                var isTriangleComplete = next % 3 == 0;
                if (isTriangleComplete && vertexCount >= MaxVertices) break;
                var vertex = mesh.Indices[next];
                var isInPiece = copies[vertex].Piece == pieceNumber;
                if (!isInPiece)
                {
                    vertices[vertexCount] = mesh.Vertices[vertex];
                    copies[vertex] = (pieceNumber, vertexCount);
                    vertexCount++;
                }
                indices[next] = (ushort)copies[vertex].Index;
                next++;
            }
            pieces.Add(new Piece(vertices.AsSpan(0, vertexCount), indices.AsSpan(firstIndex, next - firstIndex)));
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
            SetInput(location: 0, componentCount: 3, Attributes.Float, nameof(Vertex.Position));
            SetInput(location: 1, componentCount: 4, Attributes.SignedByte, nameof(Vertex.NormalX));
            SetInput(location: 2, componentCount: 4, Attributes.Byte, nameof(Vertex.Red));
            SetInput(location: 3, componentCount: 4, Attributes.Byte, nameof(Vertex.Outfit));
            fixed (ushort* first = indices)
                indexBuffer = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), dynamic: false);
            Rlgl.DisableVertexArray();

            static void SetInput(uint location, int componentCount, int type, string firstField)
            {
                var offset = (int)Marshal.OffsetOf<Vertex>(firstField);
                Attributes.Set(location, componentCount, type, isNormalised: type != Attributes.Float, sizeof(Vertex), offset);
            }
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
