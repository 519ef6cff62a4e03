/*
 * Darkens the scene behind one object: a mask fades in, and the object is lifted to the order just
 * above it. Focus copies the shared helper from its template if there is none yet, and the helper
 * remembers the object's own layer and order until CancelFocus or the next Focus puts them back.
 * Initialize must come first, because it finds the mask and reads the alpha to fade to.
 */
#include "game/core/world/FocusOnObjectHelper.h"

#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

int DockLayer() { return SortingLayers::Find(SortedRendererStaticValues::SortingLayerDock); }

}  // namespace

Ref<FocusOnObjectHelper> FocusOnObjectHelper::instance;

void FocusOnObjectHelper::Describe(Description& d) { Component::Describe(d); }

void FocusOnObjectHelper::Focus(ISortingProxy* focusObject) {
  if (!instance && !VeskLoader::IsLoading())
    if (auto* original = ResourceManager::GetObject<FocusOnObjectHelper>("FocusOnObjectHelper")) CopyWithOwner(*original)->Initialize();
  if (!instance) return;
  instance->SetFocusParameters(focusObject);
  instance->FadeOutBackground();
}

void FocusOnObjectHelper::CancelFocus() {
  if (!instance) return;
  instance->ResetFocusParameters();
  instance->FadeInBackground();
}

void FocusOnObjectHelper::Initialize() {
  // A second copy removes its whole object, and the first stays the shared one.
  if (instance && instance != this) return Destroy(&Owner());
  instance = this;
  render = Owner().GetBelow<Renderer>(Inactive::Include);
  if (!render) return;
  render->sortingLayer.value = DockLayer();
  render->sortingOrder = MASK_ORDER;
  // Must be read before the mask is made transparent; otherwise the fade's target would be 0 and
  // the mask would never show.
  fadeOutAlpha = render->color.a;
  SetRenderAlpha(0);
}

void FocusOnObjectHelper::SetFocusParameters(ISortingProxy* object) {
  // Restoring first matters when the same object is focused twice: the backup then holds its own
  // layer and order, not the raised ones.
  ResetFocusParameters();
  focusObject = object;
  if (!focusObject) return;
  layerBackup = focusObject->GetSortingLayerValue();
  orderBackup = focusObject->GetOrderInLayer();
  focusObject->SetSortingLayerValueAndOrder(DockLayer(), MASK_ORDER + 1);
}

void FocusOnObjectHelper::ResetFocusParameters() {
  if (focusObject) focusObject->SetSortingLayerValueAndOrder(layerBackup, orderBackup);
  focusObject = nullptr;
  layerBackup = orderBackup = 0;
}

void FocusOnObjectHelper::FadeOutBackground() { FadeTo(fadeOutAlpha); }
void FocusOnObjectHelper::FadeInBackground() { FadeTo(0); }

void FocusOnObjectHelper::FadeTo(float alpha) {
  KillTween();
  if (!render) return;
  // Keeps the fading speed constant: from 0 to 0.6 takes 0.6 * 0.3 = 0.18 seconds, and turning
  // back halfway takes half of that.
  const float way = std::abs(alpha - render->color.a);
  tweener = tween::Value([this] { return render ? render->color.a : 0; }, [this](float a) { SetRenderAlpha(a); }, alpha,
                         way * FADE_DURATION).SetTarget(this);
}

void FocusOnObjectHelper::SetRenderAlpha(float alpha) {
  if (render) render->color.a = alpha;
}

void FocusOnObjectHelper::OnDestroy() {
  KillTween();
  // The check keeps a destroyed duplicate from clearing the shared helper.
  if (instance == this) instance = nullptr;
}

}  // namespace QX::Vesk::Core
