namespace Content.Panels;

/// <summary>
/// Arranges the festival buttons of the HUD in a column without gaps for hidden ones. The third place stays empty, because the
/// secret buyer's button and the giant radar lie there.
/// </summary>
sealed class FestivalButtonColumn : Layout
{
    const float Spacing = 154;
    const int ReservedPlace = 2;

    public override void Apply()
    {
        var place = 0;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var holder = Object.Children[i];
            var button = holder.Children[0]; // hidden while its festival is closed or gives way to another
            if (!holder.IsActiveSelf || !button.IsActiveSelf) continue;
            holder.LocalPosition = new Vector3(0, -Spacing * place, 0);
            place++;
            if (place == ReservedPlace) place++;
        }
    }
}
