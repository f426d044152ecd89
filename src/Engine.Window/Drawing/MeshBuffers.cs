using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>The graphics card's copy of a mesh, in pieces small enough for indices of 16 bits.</summary>
sealed unsafe class MeshBuffers : IDisposable
{
    const int MostVertices = 65_000;

    readonly List<Piece> pieces = [];

    /// <summary>Which version of the mesh this is.</summary>
    public int Version { get; }

    /// <summary>Vertices are numbered on from piece to piece: a number from before a piece began means that it lacks the vertex.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public MeshBuffers(Mesh mesh)
    {
        Version = mesh.Version;
        if (mesh.Vertices.Length <= MostVertices)
        {
            pieces.Add(new Piece(mesh.Vertices, Array.ConvertAll(mesh.Indices, index => (ushort)index)));
            return;
        }
        var numbers = new int[mesh.Vertices.Length];
        var vertices = new Vertex[Math.Min(mesh.Vertices.Length, MostVertices + 2)];
        var indices = new ushort[mesh.Indices.Length];
        for (int next = 0, numbered = 0; next < indices.Length;)
        {
            var (first, before) = (next, numbered);
            for (; next < indices.Length && (next % 3 != 0 || numbered - before < MostVertices); next++)
            {
                ref var number = ref numbers[mesh.Indices[next]];
                if (number <= before)
                {
                    vertices[numbered - before] = mesh.Vertices[mesh.Indices[next]];
                    number = ++numbered;
                }
                indices[next] = (ushort)(number - before - 1);
            }
            pieces.Add(new Piece(vertices.AsSpan(0, numbered - before), indices.AsSpan(first, next - first)));
        }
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

    sealed class Piece : IDisposable
    {
        readonly uint array, vertexBuffer, indexBuffer;
        readonly int indexCount;

        public Piece(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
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
