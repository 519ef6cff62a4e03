/*
 * Handles what happens to friends and things in a pool: splashes, standing depth and the slide.
 * Water places an item through RestingPointOf, and once it is positioned, asks the splash effect
 * for a particle from a limited pool. The slide puts an item at its first point, moves it along
 * the way, then releases it so that it can attach elsewhere.
 */
#include "game/content/Belvane/SwimmingPool/PoolWater.h"

#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/OstrelUtils.h"
#include "game/core/world/RideView.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float WetPart = 0.44f;  // share of the height from a friend's feet to the face that may be under water

}  // namespace

// Splashes

void BelvaneSplashEffect::Describe(Description& d) {
  Component::Describe(d);
  d("splash", splash)("poolSize", poolSize)("touchedWater", touchedWater)("SplashAt", &BelvaneSplashEffect::SplashAt);
}

ParticleSystem* BelvaneSplashEffect::GetNewInstance() {
  return splash ? OstrelUtils::InstantiateParticle(*splash, &Owner()) : nullptr;
}

bool BelvaneSplashEffect::TryGetParticle(ParticleSystem*& particle) {
  std::erase_if(particlePool, [](auto& known) { return !known; });  // removes those that were destroyed with their parents
  // Each step moves the front particle to the back and tests it there, so reuse goes around the
  // pool. With A playing and B idle, A goes to the back first, then B, which is returned; the
  // order is A, B again. The loop uses each entry without a null check, so the cleanup above must
  // come first.
  for (size_t i = 0; i < particlePool.size(); ++i) {
    particlePool.push_back(particlePool.front());
    particlePool.pop_front();
    particle = particlePool.back();
    if (!particle->IsPlaying()) return true;
  }
  // Reached only if every known particle is playing. At the limit, or without a template, the
  // result is null and the method returns false.
  particle = static_cast<int>(particlePool.size()) < poolSize ? GetNewInstance() : nullptr;
  if (particle) particlePool.push_back(particle);
  return particle;
}

void BelvaneSplashEffect::PlayEffect(Vec3 position, SceneObject* parent, int layer, int order) {
  ParticleSystem* particle = nullptr;
  // With all particles busy, the splash is left out, along with its sound.
  if (!TryGetParticle(particle)) return;
  // The particle may have been used in front of another renderer before, so all its parts get the
  // new layer and order, inactive ones too.
  for (auto* part : particle->Owner().GetAllBelow<ParticleSystem>(Inactive::Include)) {
    part->sortingLayer.value = layer;
    part->sortingOrder = order;
  }
  particle->Owner().SetParent(parent);
  particle->Owner().SetPosition(position);
  particle->Play();
  PlaceSounds::Play("SwimmingPool_WaterSplash", Owner());
}

void BelvaneSplashEffect::SplashAt(QXRaycastHit touch) {
  if (touchedWater) PlayEffect(touch.worldPosition, &Owner(), touchedWater->sortingLayer.value, touchedWater->sortingOrder + 1);
}

// Water

void WadingWater::Describe(Description& d) {
  ActionAreaDiving::Describe(d);
  d("depth", depth);
}

Vec2 WadingWater::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  auto* face = item.AsAnimal() ? item.AsAnimal()->GlassesArea() : nullptr;
  // Finds how far the item must be raised. With a depth of 1.35 and a face 2 units above the feet,
  // 0.88 may be under water, so the friend is raised by 0.47. With the face at 3.5 units, 1.54 may
  // be wet, the result is negative and the usual resting point is kept. Items without a face area
  // keep it as well.
  const float tooDeep = face ? depth - WetPart * item.Component::Owner().ToLocal(face->Transform().Position()).y : 0;
  if (tooDeep <= 0) return ActionAreaDiving::RestingPointOf(item, letGo);
  return {letGo.x, SurfaceHeight() + tooDeep};
}

void SwimmingPoolWater::Describe(Description& d) {
  WadingWater::Describe(d);
  d("splashes", splashes)("waterLine", waterLine);
}

void SwimmingPoolWater::OnItemPositioned(ItemDraggable* item) {
  WadingWater::OnItemPositioned(item);
  // Items that are put in the water while the place opens make no splash.
  if (!splashes || !waterLine || IsPlaceOpening()) return;
  const Vec3 at{item->Position().x, waterLine->WorldBounds().max.y};
  splashes->PlayEffect(at, &Transform(), waterLine->sortingLayer.value, waterLine->sortingOrder + 1);
}

// Slides

void SwimmingPoolSlide::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("way", way)("duration", duration)("soundName", soundName);
}

Vec2 SwimmingPoolSlide::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  return way.empty() || !way.front() ? ActionAreaAttach::GetItemTargetPosition(itemPosition, desiredPosition) : way.front()->Position().XY();
}

void SwimmingPoolSlide::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  std::vector<Vec3> points;
  for (SceneObject* point : way)
    if (point) points.push_back(point->Position());
  // Without a usable point, the item stays where the base class put it, and no slide sound plays.
  if (points.empty()) return;
  PlaceSounds::Play(soundName, Transform());
  // InQuad starts slowly and gains speed, and the duration covers the whole path. The callbacks
  // hold their own copy of the points, since the local list is gone by the time they run.
  auto ride = tween::Path(&item->Component::Owner(), points, duration, tween::PathKind::Curved).SetEase(Ease::InQuad)
                  .OnWaypoint([points, view = RideView()](int index) { view.ShowAhead(points, index); })
                  .OnComplete([this, item = Ref<ItemDraggable>(item)] { if (item) LetGo(item); });
  SetPlacementTween(item, ride);
}

void SwimmingPoolSlide::LetGo(ItemDraggable* item) {
  // The ride may end after the item has left the slide; then it must not be released or attached
  // again from here.
  if (!Holds(item)) return;
  InterruptAction(item);
  item->TryToAttach({&SwimmingPoolSlide::Info()});
}

}  // namespace QX::Vesk::Belvane
