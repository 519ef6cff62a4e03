/*
 * Lets an object hop and plays its sound when the tap checker on the same object reports a tap.
 */
#include "game/core/scenes/map/MapToy.h"

#include "game/core/scenes/map/SharedOstrel.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {

void MapToy::Describe(Description& d) {
  Component::Describe(d);
  d("picture", picture)("soundName", soundName);
}

void MapToy::Start() {
  if (auto* taps = Get<QXTapChecker>()) taps->OnTap.AddOnce(this, &MapToy::Hop);
}

void MapToy::Hop() {
  if (hopping.IsPlaying()) return;  // or the object would end at another size
  SceneObject* what = picture ? picture.Get() : &Owner();
  const Vec3 size = what->LocalScale();
  // The hop is in proportion to the current scale: a scale of 2 gives -0.24 across and 0.36
  // upwards.
  hopping = tween::PunchScale(what, {-0.12f * size.x, 0.18f * size.y, 0}, 0.7f, 6);
  SharedOstrel::PlaySound(soundName, what);
}

}  // namespace QX::Vesk::Core
