using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>A buffer on the graphics card for data that shaders read per instance. It grows as needed.</summary>
sealed unsafe class InstanceBuffer<T> where T : unmanaged
{
    const int MinCapacity = 256;

    int capacity;

    /// <summary>The buffer's id in OpenGL. It changes when the buffer grows.</summary>
    public uint Buffer { get; private set; }

    public void Send(List<T> instances)
    {
        if (instances.Count > capacity)
        {
            if (Buffer != 0) Rlgl.UnloadVertexBuffer(Buffer);
            capacity = Math.Max(MinCapacity, instances.Count * 3 / 2); // with room for some more
            Buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(T), dynamic: true);
        }
        fixed (T* first = CollectionsMarshal.AsSpan(instances))
            Rlgl.UpdateVertexBuffer(Buffer, first, instances.Count * sizeof(T), 0);
    }
}
