#include "game/core/scenes/map/SharedOstrelPortal.h"

#include "engine/data/Log.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {

void SharedOstrelPortal::Describe(Description& d) {
  Component::Describe(d);
  d("portalInfo", portalInfo)("visual", visual);
}

void SharedOstrelPortal::Initialize(std::function<void(const PortalInfo&)> tapCallback) {
  OnTapCallback = std::move(tapCallback);
  if (auto* taps = Owner().GetBelow<QXTapChecker>()) taps->OnTap.AddOnce(this, &SharedOstrelPortal::OnTap);
  else Log::Error(Path() + ": there is no QXTapChecker, so taps have no effect");
  if (visual && !isLabelReady) PrepareLabel();
}

void SharedOstrelPortal::PrepareLabel() {
  homeX = visual->LocalPosition().x;
  // `visual` pulses, and `scaleTransform` shrinks at the screen's edge. One object couldn't do both at the same time.
  const std::vector<SceneObject*> pictures = visual->Children();
  scaleTransform = SceneObject::Create("ScaleParent", visual);
  for (auto* picture : pictures) picture->SetParent(scaleTransform);
  scaleTweener = tween::Scale(visual, 1.1f, 1).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
  isLabelReady = true;
}

void SharedOstrelPortal::Disable() {
  if (visual) visual->SetActive(false);
  Owner().SetActive(false);
}

void SharedOstrelPortal::SetLabelPositionX(float x, float scale) {
  if (!isLabelReady || !visual) return;
  const bool isAtEdge = scale >= 0 && scale <= 1;
  // Keeps the local y: ToLocal() can't convert it while the parent's scale is 0, as when a new place pops up.
  Vec3 place = visual->LocalPosition();
  const Vec3 there{x, visual->Position().y, 0};
  place.x = !isAtEdge ? homeX : visual->Parent() ? visual->Parent()->ToLocal(there).x : x;
  visual->SetLocalPosition(place);
  const float size = isAtEdge ? scale : 1;
  scaleTransform->SetLocalScale({size, size, size});
}

void SharedOstrelPortal::OnTap() {
  if (OnTapCallback) OnTapCallback(portalInfo);
}

void SharedOstrelPortal::OnDestroy() { scaleTweener.Kill(); }

}  // namespace QX::Vesk::Core
