/*
 * Moves a plaster so that its centre point, not its own origin, covers the target; without a
 * centre point the target itself is returned.
 */
#include "game/content/Lurra/FirstAidCenter/FirstAidCenterBandagePatch.h"

namespace QX::Vesk::Lurra {

void FirstAidCenterBandagePatch::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("centerPoint", centerPoint);
}

Vec3 FirstAidCenterBandagePatch::GetTreatOffset(Vec3 targetPosition) {
  if (!centerPoint) return targetPosition;
  const Vec3 size = Owner().LocalScale();
  // Measured unscaled, so a resized plaster doesn't stretch the offset.
  Owner().SetLocalScale({1, 1, 1});
  const Vec3 toCenter = centerPoint->Position() - Position();
  Owner().SetLocalScale(size);
  return targetPosition - toCenter;
}

}  // namespace QX::Vesk::Lurra
