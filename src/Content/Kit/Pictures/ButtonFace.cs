using static Content.Kit.Pictures.Layer;

namespace Content.Kit.Pictures;

/// <summary>The two pictures of a thick button: released and pressed. <see cref="Boxes"/> explains the numbers of their layers.</summary>
/// <param name="side">the visible thickness of the button, below its face</param>
/// <param name="top">upper colour of the face</param>
/// <param name="foot">lower colour of the face</param>
/// <param name="gloss">highlight along the upper edge</param>
public sealed class ButtonFace(Colour outline, Colour side, Colour top, Colour foot, Colour gloss)
{
    public Box Up { get; } = new(92, 92,
        Shadow(0, 5, 0, -9, 38, Colours.DarkBrown, 0.25f, blur: 5),
        Fill(0, 0, 0, 0, 36, outline),
        Fill(4, 4, 4, 4, 32, side),
        Fill(4, 4, 4, 15, 32, top, foot),
        Line(8, 8, 8, 19, 28, gloss, width: 4, fade: 34));

    public Box Down { get; } = new(92, 92,
        Fill(0, 8, 0, 0, 36, outline),
        Fill(4, 12, 4, 4, 32, side),
        Fill(4, 12, 4, 8, 32, foot),
        Line(8, 16, 8, 12, 28, gloss, width: 3, fade: 16));
}
