using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Window.Drawing;

/// <summary>Sends a list of instances to the graphics card; it grows as needed.</summary>
sealed unsafe class InstanceBuffer<T> where T : unmanaged
{
    int capacity;

    public uint Buffer { get; private set; }

    public void Send(List<T> instances)
    {
        if (instances.Count > capacity)
        {
            if (Buffer != 0) Rlgl.UnloadVertexBuffer(Buffer);
            capacity = Math.Max(256, instances.Count * 3 / 2);
            Buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(T), true);
        }
        fixed (T* first = CollectionsMarshal.AsSpan(instances)) Rlgl.UpdateVertexBuffer(Buffer, first, instances.Count * sizeof(T), 0);
    }
}
