/*
 * Runs the cooking, steam, dripping, sparkle and trail effects of an item. The start and stop
 * methods set flags and reset timers, and Update advances them each frame: browning on its own,
 * steam and dripping with a time limit or without one. Starting steam ends dripping, and dripping
 * that runs out leads to the sparkle. The render controller supplies the pictures to tint and to
 * measure, so without it there is no browning and the effects stay at their old heights.
 */
#include "game/core/items/ItemDraggableVisualEffects.h"

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/Veil.h"

namespace QX::Vesk::Core {
namespace {

constexpr float SteamAfterCooking = 3;

/// True for pictures that don't turn brown: dishes, and food that is already cooked.
bool IsFireproof(const PictureRenderer& picture) {
  Vec2 point;
  // Only the existence of the named point counts; its coordinates are ignored.
  return picture.picture && picture.picture->FindPoint("fireproof", point);
}

void MoveToHeight(EffectController* effect, float y) {
  if (!effect) return;
  const Vec3 place = effect->Owner().LocalPosition();
  effect->Owner().SetLocalPosition({place.x, y, place.z});
}

/// Shows falling drops, except under water and where they would fall through a table or basin.
void ShowFallingDrops(EffectController& dripping) {
  const auto* item = dripping.Owner().GetAbove<ItemDraggable>();
  const auto* under = item ? item->RestingArea() : nullptr;
  // Drops may fall while the item rests nowhere, in a slot, or on a floor area without water.
  const bool canFall = !under || under->IsSlot() || (under->IsFloorArea() && !under->IsWater());
  const bool fall = canFall && !ActionAreaDivingBase::IsUnderWater(dripping.Owner().Position().XY());
  // Only the particles are hidden. The effect, its sound and its timer go on, so the drops can
  // reappear when the item is moved.
  for (ParticleSystem* drops : dripping.Effect().particles)
    if (drops) drops->visible = fall;
}

void SortWith(EffectController* effect, SortedRendererController* controller) {
  if (effect) effect->SetSortingRendererController(controller);
}

}  // namespace

void ItemDraggableVisualEffects::WrapEffectData::Describe(Description& d) { d("type", type)("svg", svg)("byChance", byChance); }

void ItemDraggableVisualEffects::Describe(Description& d) {
  Component::Describe(d);
  d("bakedColor", bakedColor)("bakeTime", bakeTime)("steamEffect", steamEffect)("drippingEffect", drippingEffect)
   ("sparkleEffect", sparkleEffect)("draggingEffect", draggingEffect)("wrapEffect", wrapEffect)
   ("wrappingSVG", wrappingSVG)("wrapEffectTypes", wrapEffectTypes);
}

SortedRendererController* ItemDraggableVisualEffects::RenderController() const { return renderController; }

void ItemDraggableVisualEffects::SetRenderController(SortedRendererController* controller) {
  // The old controller must be unsubscribed before it is replaced, or its updates would still
  // reach this component.
  if (renderController)
    renderController->OnControllerUpdated.Remove(this, &ItemDraggableVisualEffects::OnRenderControllerUpdated);
  renderController = controller;
  if (controller) controller->OnControllerUpdated.Add(this, &ItemDraggableVisualEffects::OnRenderControllerUpdated);
  for (EffectController* effect : {steamEffect.Get(), drippingEffect.Get(), sparkleEffect.Get(), draggingEffect.Get()})
    SortWith(effect, controller);
  UpdateEffectPositions();
}

void ItemDraggableVisualEffects::InitializeDraggingEffects(QXDrag2D* drag) {
  if (!draggingEffect || !drag) return;
  SortWith(draggingEffect, renderController);
  drag->OnDragStart.AddOnce(this, &ItemDraggableVisualEffects::OnDragStart);
  drag->OnDragEnd.AddOnce(this, &ItemDraggableVisualEffects::OnDragEnd);
}

void ItemDraggableVisualEffects::Update() {
  // Browning comes before the early return below, because it must go on even if the item neither
  // steams nor drips.
  if (updateCookingEffect) LerpToCookedColor();
  if (!isSteaming && !isDripping) return;
  UpdateEffectPositions();  // a bite may have made the thing smaller
  UpdateSteamingEffect();
  UpdateDrippingEffect();
}

// Cooking

void ItemDraggableVisualEffects::StartCookingEffect(bool playSound) {
  if (isCooking) return;
  // The two flags part ways later: updateCookingEffect ends once the item is fully brown, while
  // isCooking stays set until StopCookingEffect.
  isCooking = updateCookingEffect = true;
  if (playSound && !IsPlaceOpening())
    if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayGeneralCooking(&Owner());
  StartSteamingEffect(-1);
}

void ItemDraggableVisualEffects::StopCookingEffect() {
  if (!isCooking) return;
  isCooking = updateCookingEffect = false;
  // Turns the endless steam into a timed one that UpdateSteamingEffect ends. The bake timer is
  // left alone, so an item taken off after 4 of 10 seconds continues from there when it cooks
  // again.
  steamTimer = 0;
  steamTime = SteamAfterCooking;
}

void ItemDraggableVisualEffects::UpdateCookingEffect() {
  if (updateCookingEffect) LerpToCookedColor();
}

void ItemDraggableVisualEffects::LerpToCookedColor() {
  // The last step can overshoot bakeTime. The next call then clears the flag and tints once more
  // with the final color.
  if (bakeTimer < bakeTime) bakeTimer += Time::Delta();
  else updateCookingEffect = false;
  ShowHowBrownItIs();
}

void ItemDraggableVisualEffects::ShowHowBrownItIs() {
  // With the default values, 4 of 10 seconds give 0.4, which takes white to about (0.92, 0.84,
  // 0.7). A bakeTime of 0 means fully brown at once and avoids a division by zero.
  SetSVGRenderColor(Lerp(White, bakedColor, bakeTime > 0 ? Clamp01(bakeTimer / bakeTime) : 1));
}

void ItemDraggableVisualEffects::SetSVGRenderColor(Color color) {
  if (!renderController) return;
  for (Renderer* renderer : renderController->Renderers()) {
    auto* picture = dynamic_cast<PictureRenderer*>(renderer);
    if (!picture || dynamic_cast<Glow*>(renderer) || picture->Owner().Tag() == "IgnoreChangeColor") continue;
    // Fireproof pictures are set to white rather than skipped, which also clears a tint that the
    // renderer got while it showed another picture.
    picture->color = IsFireproof(*picture) ? White : color;
  }
}

// Steam

void ItemDraggableVisualEffects::StartSteamingEffect(float time) {
  // Stopping the dripping directly skips the sparkle, which belongs to drying by itself.
  if (isDripping) StopDrippingEffect();
  if (!isSteaming && steamEffect) {
    UpdateEffectPositions();
    steamEffect->Play(0);
  }
  // A repeated call doesn't replay the effect, but it does restart the timer with the new time.
  steamTime = time;
  steamTimer = 0;
  isSteaming = true;
}

void ItemDraggableVisualEffects::UpdateSteamingEffect() {
  if (!isSteaming || steamTime == -1) return;
  if (steamTimer < steamTime) steamTimer += Time::Delta();
  else StopSteamingEffect();
}

void ItemDraggableVisualEffects::StopSteamingEffect() {
  if (steamEffect) steamEffect->Stop();
  isSteaming = false;
}

// Dripping

void ItemDraggableVisualEffects::StartDrippingEffect(float time) {
  if (!isDripping && drippingEffect) {
    UpdateEffectPositions();
    drippingEffect->Play(0);
    if (auto* sounds = PlaceSounds::Player()) dripSoundId = sounds->Play("WaterDripping", &Owner());
  }
  drippingTime = time;
  dripTimer = 0;
  // Set even without a dripping effect, so the timer still runs and ends with the sparkle.
  isDripping = true;
}

void ItemDraggableVisualEffects::UpdateDrippingEffect() {
  // Checked each frame, also for endless dripping, since the item can move over a table or into
  // water at any time.
  if (isDripping && drippingEffect) ShowFallingDrops(*drippingEffect);
  if (!isDripping || drippingTime == -1) return;
  if (dripTimer < drippingTime) {
    dripTimer += Time::Delta();
  } else {
    StopDrippingEffect();
    ShowSparkleEffect();
  }
}

void ItemDraggableVisualEffects::StopDrippingEffect() {
  if (drippingEffect) {
    // An id of -1 means that no sound was started or that it has been stopped already.
    if (auto* sounds = PlaceSounds::Player(); sounds && dripSoundId != -1) sounds->Stop(dripSoundId);
    dripSoundId = -1;
    drippingEffect->Stop();
  }
  isDripping = false;
}

float ItemDraggableVisualEffects::GetDrippingLeftTime() const {
  // After 2 of 5 seconds this returns 3. Endless dripping yields -1 as well: its time is -1 and
  // its timer stays at 0.
  return isDripping && drippingEffect && drippingEffect->IsPlaying() ? drippingTime - dripTimer : -1;
}

// Sparkle and trail

void ItemDraggableVisualEffects::ShowSparkleEffect() {
  if (!sparkleEffect) return;
  UpdateEffectPositions();
  sparkleEffect->Play(0);
}

void ItemDraggableVisualEffects::StopSparkleEffect() {
  if (sparkleEffect) sparkleEffect->Stop();
}

void ItemDraggableVisualEffects::OnDragStart(QXDrag*) {
  if (draggingEffect) draggingEffect->Play(0);
}

void ItemDraggableVisualEffects::OnDragEnd(QXDrag*) {
  if (draggingEffect) draggingEffect->Stop();
}

Bounds ItemDraggableVisualEffects::ItemBounds() const {
  Bounds bounds;
  if (renderController) {
    const SceneObject& item = renderController->Owner();
    for (Renderer* renderer : renderController->Renderers()) {
      auto* shown = dynamic_cast<PictureRenderer*>(renderer);
      // Leaves out lamplight and hidden pictures, such as the string of a kite that nobody holds.
      if (!shown || !shown->picture || !shown->Owner().ActiveSelf() || dynamic_cast<Glow*>(renderer)) continue;
      const Rect area = shown->picture->Area();
      // All four corners are needed, because in a rotated picture any of them can be the outermost
      // one in the item's space.
      for (Vec2 corner : {area.Min(), Vec2{area.x, area.Max().y}, Vec2{area.Max().x, area.y}, area.Max()})
        bounds.Add(item.ToLocal(shown->Owner().ToWorld(corner)));
    }
  }
  return bounds.Empty() ? Bounds{{}, {}} : bounds;
}

void ItemDraggableVisualEffects::UpdateEffectPositions() {
  if (!renderController) return;
  // For a box from -1 to 3 in height, steam goes to 3, drops to -1 and the sparkle to 1.
  const Bounds bounds = ItemBounds();
  MoveToHeight(steamEffect, bounds.max.y);
  MoveToHeight(drippingEffect, bounds.min.y);
  MoveToHeight(sparkleEffect, bounds.Center().y);
}

void ItemDraggableVisualEffects::ResetToDefault() {
  bakeTimer = 0;
  isCooking = updateCookingEffect = false;
  // Needs the render controller to be still set, or the pictures keep their brown tint.
  SetSVGRenderColor(White);
  if (draggingEffect) draggingEffect->Stop();
  StopDrippingEffect();
  StopSparkleEffect();
  StopSteamingEffect();
  // Passes true, as for a change that comes from saved data and not from play.
  if (isWrapped) UnWrapItem(true);
  canWrap = true;
}

}  // namespace QX::Vesk::Core
