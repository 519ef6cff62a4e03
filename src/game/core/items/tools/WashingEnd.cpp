/*
 * Chooses what a washing or drying tool is held to, and finishes the treatment after enough time
 * or when the tool is let go. Find looks at the tool's end first, then towards the finger, and
 * last asks CareEnd. Touch and Treat advance the same timer, and `isDone` keeps a finished target
 * from being treated again.
 */
#include "game/core/items/tools/WashingEnd.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundInfo.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/IMudVisual.h"

namespace QX::Vesk::Core {

void WashingEnd::Describe(Description& d) {
  CareEnd::Describe(d);
  d("onlyDries", onlyDries)("washes", washes);
}

ItemDraggable* WashingEnd::Find(const ItemDraggable& carried) const {
  if (auto* one = SeenAt(Position().XY(), carried)) return one;
  // The tool's working end is above the finger. Flat things such as pans may lie between the two.
  const Vec2 end = Position().XY(), finger = Seen::FingerOn(carried).value_or(end);
  // With the end at height 2 and the finger at 0, this looks at 1.3, 0.6 and 0. Mud is accepted
  // only at the tool's end itself, not here.
  for (const float part : {0.35f, 0.7f, 1.0f})
    if (auto* thing = SeenAt(end + (finger - end) * part, carried); thing && !dynamic_cast<IMudVisual*>(thing)) return thing;
  return CareEnd::Find(carried);
}

ItemDraggable* WashingEnd::SeenAt(Vec2 spot, const ItemDraggable& carried) const {
  for (auto* picture : Seen::At(spot, &carried)) {
    if (auto* who = SomebodySeenIn(*picture)) return who;
    auto* thing = picture->Owner().GetAbove<ItemDraggable>();
    const auto sounds = thing ? thing->OnDragEndSound() : nullptr;
    // Anything that isn't washable is passed over, so that the next picture can be tried. So is a
    // thing that has a WashingEnd of its own, such as another sponge.
    if (!sounds || !std::ranges::count(washes, sounds->Name()) || thing->Component::Owner().GetBelow<WashingEnd>()) continue;
    // A friend or pet behind the thing comes first, unless the thing lies in an area above the floor.
    const auto* place = thing->HoldingArea();
    auto* who = place && !place->IsFloorArea() ? nullptr : CareEnd::Find(carried);
    return who ? who : thing;
  }
  return nullptr;
}

void WashingEnd::Touch(ItemDraggable& who) { isDone = washing.WashOneStep(&who); }

void WashingEnd::Treat(ItemDraggable& who) {
  if (isDone) return;
  // Letting go finishes the treatment early. Until then the view is kept still while the timer
  // runs.
  if (!washing.WashOneStep(&who) && !Tool()->Drag()->IsLettingGo()) return CameraControllerNavigationItem::KeepViewStill(*Tool());
  // The timer starts anew once it has run out, so without this flag the target would sparkle again
  // after each further 0.9 seconds.
  isDone = true;
  Finish(who);
}

void WashingEnd::Finish(ItemDraggable& who) const {
  auto* looks = who.EffectManager();
  if (!onlyDries) WashOff(who);
  if (looks && onlyDries) looks->StopDrippingEffect();
  if (looks) looks->ShowSparkleEffect();
  Smile(who);
}

}  // namespace QX::Vesk::Core
