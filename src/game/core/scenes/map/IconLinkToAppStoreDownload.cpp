/*
 * Passes a tap from the tap checker below this object to the callback given to Init, together with
 * `fakePortalInfo`, and switches the icon's picture and colliders on or off.
 */
#include "game/core/scenes/map/IconLinkToAppStoreDownload.h"

#include "engine/physics/Collider2D.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {

void IconLinkToAppStoreDownload::Describe(Description& d) {
  Component::Describe(d);
  d("game", game)("visual", visual)("fakePortalInfo", fakePortalInfo);
}

void IconLinkToAppStoreDownload::OnEnable() {
  if (auto* taps = Owner().GetBelow<QXTapChecker>(Inactive::Include)) taps->OnTap.AddOnce(this, &IconLinkToAppStoreDownload::OnTap);
}
void IconLinkToAppStoreDownload::OnDisable() {
  if (auto* taps = Owner().GetBelow<QXTapChecker>(Inactive::Include)) taps->OnTap.Remove(this, &IconLinkToAppStoreDownload::OnTap);
}

void IconLinkToAppStoreDownload::OnTap() {
  if (onTapCallback) onTapCallback(fakePortalInfo);
}

void IconLinkToAppStoreDownload::ToggleEnable(bool enable) {
  if (visual) visual->SetActive(enable);
  // These are the colliders of this object itself. They are switched separately, as `visual` may
  // be another object.
  for (auto* collider : Owner().GetAll<Collider2D>()) collider->SetEnabled(enable);
}

}  // namespace QX::Vesk::Core
