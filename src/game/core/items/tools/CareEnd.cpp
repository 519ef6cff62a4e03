/*
 * Turns the position of a tool's end into calls to the tool. Each Work looks for somebody there,
 * and SetTouched passes on only changes, while Treat is repeated in each step in which the tool is
 * meant for them.
 */
#include "game/core/items/tools/CareEnd.h"

#include <utility>

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void CareEnd::Describe(Description& d) {
  ToolEnd::Describe(d);
  d("part", part)("sound", sound);
}

void CareEnd::Touch(ItemDraggable& who) {
  if (auto* own = dynamic_cast<ITool*>(Tool())) own->Touch(who);
}

void CareEnd::Treat(ItemDraggable& who) {
  if (auto* own = dynamic_cast<ITool*>(Tool())) own->Treat(who);
}

void CareEnd::Leave() {
  if (auto* own = dynamic_cast<ITool*>(Tool())) own->Leave();
}

ItemDraggable* CareEnd::Find(const ItemDraggable& carried) const {
  auto* who = SomebodyAt(Position().XY(), part, &carried);
  // The second search is only for a tool that is itself the carried thing.
  return who || &carried != Tool() ? who : SomebodyAt(carried.Position().XY(), part, &carried);
}

void CareEnd::Work(ItemDraggable& carried) {
  auto* who = carried.IsCarriedAlong() ? nullptr : Find(carried);
  SetTouched(who);
  if (who && carried.CheckIfMeantFor(*who)) Treat(*who);
}

void CareEnd::SetTouched(ItemDraggable* who) {
  // Without anybody, the flag decides instead of `touched`: if that has become null by itself,
  // Leave and the end of the sound are still due.
  if (who ? who == touched.Get() : !isTouching) return;
  touched = who;
  // Moving straight from one friend to another calls Touch again, but neither Leave nor Show.
  if (isTouching != (who != nullptr)) Show(isTouching = who);
  if (who) Touch(*who);
  else Leave();
}

void CareEnd::Show(bool touches) {
  if (auto* effect = Get<EffectController>()) touches ? effect->Play() : effect->Stop();
  if (touches) soundID = PlaceSounds::Play(sound, Owner());
  else PlaceSounds::Stop(std::exchange(soundID, -1));
}

}  // namespace QX::Vesk::Core
