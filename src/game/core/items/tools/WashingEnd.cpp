#include "game/core/items/tools/WashingEnd.h"

#include <algorithm>

#include "common/sound/SoundInfo.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void WashingEnd::Describe(Description& d) {
  ToolEnd::Describe(d);
  d("onlyDries", onlyDries)("sound", sound)("washes", washes);
}

ItemDraggable* WashingEnd::Dirty(const SceneObject& carried) const {
  for (auto* picture : Seen::At(Position().XY(), carried.Get<ItemDraggable>())) {
    if (auto* who = SomebodySeenIn(*picture)) return who;
    auto* thing = picture->Owner().GetAbove<ItemDraggable>();
    const auto sounds = thing && !thing->IsWrapped() ? thing->OnDragEndSound() : nullptr;
    if (!sounds || !std::ranges::count(washes, sounds->Name()) || thing->Component::Owner().GetBelow<WashingEnd>()) continue;
    // What stands on a table or in a sink is meant, not who sits behind; what lies on the floor makes way for a friend.
    const auto* place = thing->HoldingArea();
    auto* who = place && !place->IsFloorArea() ? nullptr : SomebodyAt(Position().XY());
    return who ? who : thing;
  }
  return nullptr;
}

void WashingEnd::Work(const SceneObject& carried) {
  auto* who = Dirty(carried);
  if (!who) who = SomebodyAt(carried.Position().XY());  // the bottle stands on the finger, which is on the head
  Hold(who);
  if (!who) return;
  const bool wasDone = time >= WashTime;
  if (auto* tool = carried.Get<ItemDraggable>(); tool && !wasDone) CameraControllerNavigationItem::Works(*tool);
  time += Time::Delta();
  if (!wasDone && time >= WashTime) Finish(*who);
}

void WashingEnd::Hold(ItemDraggable* who) {
  if (who ? who == washed.Get() : !isWashing) return;
  auto* lather = Get<EffectController>();
  if (lather && !who) lather->Stop();
  if (lather && who && !isWashing) lather->Play();
  if (!who) PlaceSounds::Stop(std::exchange(soundID, -1));
  else if (soundID == -1) soundID = PlaceSounds::Play(sound, Owner());
  washed = who;
  isWashing = who;
  time = 0;
}

void WashingEnd::Finish(ItemDraggable& who) const {
  auto* looks = who.EffectManager();
  if (!onlyDries) WashOff(who);
  if (looks && onlyDries) looks->StopDrippingEffect();
  if (looks) looks->ShowSparkleEffect();
  Smile(who);
}

}  // namespace QX::Vesk::Core
