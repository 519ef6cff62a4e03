/*
 * Maps a world point back through the object's transform and the flips to one pixel of the
 * picture's coarse mask, and compares its alpha, scaled by the renderer's, with a threshold.
 */
#include "engine/drawing/PictureMask.h"

#include "engine/drawing/PictureDrawing.h"
#include "engine/drawing/PictureRenderer.h"

namespace engine {
namespace {

constexpr float OpaqueFrom = 140;  // lowest alpha, of 255, that hides what is behind

}  // namespace

bool PictureMask::Hides(const PictureRenderer& renderer, Vec2 world) {
  const Picture* picture = renderer.picture.get();
  if (!picture || renderer.color.a * 255 < OpaqueFrom || !renderer.WorldBounds().Contains(world) || renderer.IsHidden()) return false;
  const Pixels& mask = picture->Source().Mask(picture->Size());
  Vec2 local = renderer.Owner().ToLocal(Vec3(world, renderer.Position().z)).XY();
  if (renderer.flipX) local.x = -local.x;
  if (renderer.flipY) local.y = -local.y;
  const Rect area = picture->Area();
  // WorldBounds is an upright box, so a turned picture needs this second test.
  if (!area.Contains(local)) return false;
  const int x = int((local.x - area.x) / area.width * float(mask.width));
  // Mask rows start at the top, while y grows upwards: in an area from -1 to 1 with 16 rows, y =
  // 0.5 gives row 4.
  const int y = int((area.y + area.height - local.y) / area.height * float(mask.height));
  return float(mask.At(std::min(x, mask.width - 1), std::min(y, mask.height - 1))[3]) * renderer.color.a >= OpaqueFrom;
}

}  // namespace engine
