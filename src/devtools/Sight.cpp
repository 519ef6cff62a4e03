/*
 * Finds out which parts of a thing a player can see, by testing a grid of points over the box
 * around its pictures. Points where the thing isn't drawn are left out, so the result is empty if
 * it has no picture in view.
 */
#include "devtools/Sight.h"

#include <algorithm>

#include "engine/drawing/Camera.h"
#include "engine/drawing/CameraEye.h"
#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

constexpr int Samples = 8;  // a thing is tested at Samples x Samples points

}  // namespace

std::vector<Sight::Spot> Sight::Of(const ItemDraggable& thing, const Camera& camera, Hides hides) {
  std::vector<const PictureRenderer*> shown;  // all pictures in view, from back to front
  Bounds box;
  for (auto* renderer : order.For(CameraEye(camera)))
    if (auto* picture = dynamic_cast<PictureRenderer*>(renderer)) {
      shown.push_back(picture);
      if (picture->Owner().GetAbove<ItemDraggable>() == &thing) box.Add(picture->WorldBounds());
    }
  std::vector<Spot> spots;
  if (box.Empty()) return spots;
  const Rect view = camera.View();
  const auto buttons = ViewButton::All(camera);
  for (int i = 0; i < Samples * Samples; ++i) {
    // Takes the middle of each grid cell: i = 9 is column 1, row 1, at 1.5 / 8 of the width and
    // height.
    const Vec2 point = box.min.XY() + box.Size().XY() * Vec2((float(i % Samples) + 0.5f) / Samples, (float(i / Samples) + 0.5f) / Samples);
    bool isDrawn = false, isHidden = false;
    // Going from back to front, the last picture at the point decides. If a cushion covers the
    // thing but the thing's own handle is drawn over the cushion, the point counts as visible.
    for (auto* renderer : shown) {
      if (!PictureMask::Hides(*renderer, point)) continue;
      const auto* of = renderer->Owner().GetAbove<ItemDraggable>();
      if (of == &thing) isDrawn = true, isHidden = false;
      else if (!of || (hides == Hides::Everything && !of->Component::Owner().IsBelow(&thing.Component::Owner()))) isHidden = true;
    }
    const Vec2 seen = camera.WorldToViewport(Vec3(point)).XY();
    isHidden = isHidden || !view.Contains(point) || std::ranges::any_of(buttons, [&](auto& button) { return button.Covers(seen); });
    if (isDrawn) spots.push_back({point, isHidden});
  }
  return spots;
}

}  // namespace QX::Vesk::Core
