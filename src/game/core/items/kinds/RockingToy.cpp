/*
 * Starts a toy's clip and sound on a tap or when an animal arrives in one of its areas, and stops
 * the clip when the toy is taken or reset. The clip player itself tells whether the toy is
 * rocking, so no separate flag has to be kept in step.
 */
#include "game/core/items/kinds/RockingToy.h"

#include "common/sound/SoundInfo.h"
#include "engine/drawing/Animation.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Core {

bool RockingToy::Rock(std::string_view clip) {
  auto* player = Get<ClipPlayer>();
  if (!player || player->IsPlaying()) return false;
  player->Play(clip);
  if (!customSounds.empty() && customSounds.front()) ThingSounds::Play(customSounds.front()->Name(), Component::Owner());
  return true;
}

void RockingToy::StandStill() {
  auto* player = Get<ClipPlayer>();
  if (!player || !player->IsPlaying()) return;
  player->Stop();
  // Returns the toy to the pose at time 0 of its first clip, whichever clip was playing.
  player->clips.front()->Apply(Component::Owner(), 0);
}

void RockingToy::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  if (item && item->AsAnimal() && !IsPlaceOpening()) Rock();  // ignores friends who already sat there when the place opened
}

void RockingToy::OnTaken() {
  ItemDraggable::OnTaken();
  StandStill();
}

void RockingToy::Reset() {
  ItemDraggable::Reset();
  StandStill();
}

}  // namespace QX::Vesk::Core
