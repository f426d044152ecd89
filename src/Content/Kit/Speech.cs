namespace Content.Kit;

public enum Side { Left, Right, Up, Down }

/// <summary>Speech bubbles.</summary>
public static class Speech
{
    static readonly Tail tail = new();

    /// <summary>A bubble whose tail leaves it on one side, so far from the middle of that side.</summary>
    public static Board Bubble(this Board board, float x, float y, float width, float height, Side side, float tailOffset = 0)
    {
        var bubble = board.Box(Boxes.Bubble, x, y, width, height);
        bubble.Tail(side, x, y, width, height, tailOffset);
        return bubble;
    }

    static void Tail(this Board bubble, Side side, float x, float y, float width, float height, float offset)
    {
        var (sideways, upwards, turn) = side switch
        {
            Side.Left => (-1, 0, -90),
            Side.Right => (1, 0, 90),
            Side.Up => (0, 1, 180),
            _ => (0, -1, 0),
        };
        var reach = tail.Size.Y / 2;
        var image = sideways != 0
            ? bubble.Image(tail, x + sideways * (width / 2 + reach), y + offset, tail.Size.X, tail.Size.Y)
            : bubble.Image(tail, x + offset, y + upwards * (height / 2 + reach), tail.Size.X, tail.Size.Y);
        image.Object.LocalEuler = new Vector3(0, 0, turn);
    }
}
