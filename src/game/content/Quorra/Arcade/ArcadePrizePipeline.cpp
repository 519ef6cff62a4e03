/*
 * Moves the prize tube to a gift and back to its resting place. Both trips move the same object,
 * so a trip to a gift first ends a return that is under way. The caller's callback runs when the
 * tube has arrived.
 */
#include "game/content/Quorra/Arcade/ArcadePrizePipeline.h"

#include <cmath>

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

// Long ways take longer, but less than in proportion: a distance of 4 takes 0.2 seconds, and 16
// takes 0.4.
float TravelTime(float from, float to) { return std::sqrt(std::abs(to - from)) / 10; }

}  // namespace

void ArcadePrizePipeline::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("stopPoint", stopPoint)("effect", effect);
}

void ArcadePrizePipeline::MoveToItem(ItemDraggable* item, ItemTweenerCallback callback) {
  TryToKillRevertTween();
  isInStopPoint = false;
  item->ToggleObject(ObjectState::InActive, true);
  auto* tube = &Owner();
  const Vec3 from = Position(), to = item->Position();
  const auto sound = [this](const char* name) { return [this, name] { PlaceSounds::Play(name, Owner()); }; };
  // The tube moves sideways first and then vertically. The target is read once at the start, so
  // the gift must stay in place until the tube arrives.
  moveSequence = Sequence::Create()
      .Append(tween::MoveX(tube, to.x, TravelTime(from.x, to.x)).OnStart(sound("Arcade_Prize_Tube_Movement_01")))
      .Append(tween::MoveY(tube, to.y, TravelTime(from.y, to.y)).OnStart(sound("Arcade_Prize_Tube_Movement_02")));
  moveSequence.OnComplete([this, item = Ref<ItemDraggable>(item), callback = std::move(callback)] {
    if (item) OnComplete(item, callback);
  });
}

void ArcadePrizePipeline::OnComplete(ItemDraggable* item, const ItemTweenerCallback& callback) {
  moveSequence.Kill();
  if (callback) callback(item);
}

void ArcadePrizePipeline::MoveToStopPoint() {
  // A repeated call during the return neither restarts it nor plays the sound again.
  if (revertTween.IsActive()) return;
  revertTween = tween::Move(&Owner(), stopPoint->Position(), 1).OnComplete([this] { isInStopPoint = true; });
  PlaceSounds::Play("Arcade_Prize_Tube", Owner());
}

void ArcadePrizePipeline::PlayEffect() {
  if (effect) effect->Play();
}

void ArcadePrizePipeline::OnDestroy() {
  TryToKillRevertTween();
  moveSequence.Kill();
}

}  // namespace QX::Vesk::Quorra
