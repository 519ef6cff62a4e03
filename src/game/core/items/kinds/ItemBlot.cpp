/*
 * Runs the life of a stain between leaving its pool and returning to it. SetupBlot and SetColor
 * prepare it invisibly, TryToAttach drops it and starts the fade-in, and wiping then lowers the
 * same alpha until the stain sparkles. ReturnItem ends each round, either after a delay or when
 * the place prepares to save. The alpha in svgRender is shared by fading and wiping, which
 * therefore never run at the same time.
 */
#include "game/core/items/kinds/ItemBlot.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/kinds/ItemBlotPoolManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {

void ItemBlot::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("frameAnimator", frameAnimator)("boardShape", boardShape);
}

void ItemBlot::Initialize() {
  ItemDraggable::Initialize();
  if (effectManager) effectManager->SetCanWrap(false);
  if (drag) drag->SetEnabled(false);
}

void ItemBlot::Reset() {
  ItemDraggable::Reset();
  if (effectManager) effectManager->SetCanWrap(false);
  // A fade that went on would raise the alpha of a stain in the pool.
  fade.Stop();
  isCleaned = false;
}

float ItemBlot::SvgHeight() const { return svgRender && svgRender->picture ? svgRender->picture->Size().y : 0; }

void ItemBlot::SetupBlot() {
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &ItemBlot::ReturnItem);
  // Without frames there would be no valid index to draw.
  if (frameAnimator && !frameAnimator->Frames().empty())
    frameAnimator->UpdateFrame(Random::Range(0, static_cast<int>(frameAnimator->Frames().size())));
}

void ItemBlot::SetColor(Color color) {
  // The alpha of the given colour is dropped, as GradualChangeAlpha starts from the current alpha
  // and has to begin at 0.
  if (svgRender) svgRender->color = {color.r, color.g, color.b, 0};
}

void ItemBlot::TryToAttach(const AreaKinds&, std::optional<Vec2> desiredPosition, bool useTween) {
  // Leaves out seats, hooks, hands and clothes, where a stain would hang in the air.
  ItemDraggable::TryToAttach({&ActionAreaAttachSlot::Info(), &ActionAreaWear::Info()}, desiredPosition, useTween);
  // Starts whether or not an area took the stain, so it also becomes visible where it stays.
  fade = StartRoutine(GradualChangeAlpha());
}

Routine ItemBlot::GradualChangeAlpha() {
  if (!svgRender) co_return;
  Color color = svgRender->color;
  while (color.a < FullAlpha) {
    // The cap makes the fade end at exactly FullAlpha. From 0 to 0.7 at 2 per second it takes
    // about 0.35 seconds.
    color.a = std::min(color.a + FadeSpeed * Time::Delta(), FullAlpha);
    svgRender->color = color;
    co_await EndOfFrame();
  }
}

void ItemBlot::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // Kept so that ReturnItem can detach the stain from this area.
  parentArea = area;
  if (dynamic_cast<ActionAreaAttachRedirect*>(area) && boardShape && svgRender) svgRender->picture = boardShape;
}

void ItemBlot::ToggleObject(ObjectState state, bool withChildren) {
  ToggleOwnedAreas(state, withChildren);
  Owner().SetActive(state != ObjectState::InActiveAndHiding);
}

// Wiping away

void ItemBlot::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemHoveringInOwnedArea(area, item);
  // Passes the frame time as the amount, so with one call per frame a full stain of alpha 0.7 is
  // gone after about 0.7 seconds of wiping.
  Cleaning(Time::Delta());
}

void ItemBlot::Cleaning(float percent) {
  // Once cleaned, more wiping must not start the sparkle and the timer again.
  if (isCleaned || !svgRender || fade.Running()) return;
  float& alpha = svgRender->color.a;
  alpha = std::max(alpha - percent, 0.0f);
  if (alpha > 0) return;
  isCleaned = true;
  if (effectManager) effectManager->ShowSparkleEffect();
  returnInvoke = InvokeHelper::Invoke(this, &ItemBlot::ReturnItem, ReturnDelay);
}

void ItemBlot::ReturnItem() {
  // Both ways that lead here, the save event and the timer, are cancelled first. Otherwise the one
  // left over could pull the stain away after the pool has handed it out again.
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.Remove(this, &ItemBlot::ReturnItem);
  InvokeHelper::CancelInvoke(returnInvoke);
  if (parentArea) parentArea->InterruptAction(this);
  parentArea = nullptr;
  ItemBlotPoolManager::Instance().ReturnBlot(this);
}

}  // namespace QX::Vesk::Core
