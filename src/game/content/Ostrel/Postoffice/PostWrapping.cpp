/*
 * Puts post into its wrapping and changes that wrapping later, with the picture index as the only
 * record of kind and stamp. Even indices from ParcelBrown on are unstamped and the odd ones after
 * them are stamped, so the functions here rely on the numbers in PostLook.
 */
#include "game/content/Ostrel/Postoffice/PostWrapping.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Ostrel {

void PackForPost(ItemDraggable& item, PostLook look, bool stamped) {
  if (auto* effects = item.EffectManager())
    effects->WrapItem(WrapEffectType::TakeAwayBox, true, static_cast<int>(look) + stamped, true);
}

// Parcels and letters with an even index move on by one, such as 4 to 5. An odd index already has
// its stamp, and indices below 2 are meals.
bool TryToStamp(ItemDraggable& item) {
  if (!item.IsWrapped()) return false;
  const auto wrapping = item.EffectManager()->GetSaveData();
  const int look = wrapping.WrapSVGIndex;
  if (wrapping.WrapType != WrapEffectType::TakeAwayBox || look < static_cast<int>(PostLook::ParcelBrown) || look % 2) return false;
  // The last argument is `false`, so that the item's area doesn't release the item and take it again.
  item.EffectManager()->WrapItem(wrapping.WrapType, true, look + 1, false);
  return true;
}

void TryToAnswer(ItemDraggable& letter) {
  if (!letter.IsWrapped()) return;
  const auto wrapping = letter.EffectManager()->GetSaveData();
  if (wrapping.WrapType != WrapEffectType::TakeAwayBox || wrapping.WrapSVGIndex < static_cast<int>(PostLook::Letter)) return;
  // An index of 6 or 7 becomes 8, and 8 or 9 becomes 6. With the stamp added below, the answer has
  // index 9 or 7.
  const auto answer = wrapping.WrapSVGIndex < static_cast<int>(PostLook::LetterRose) ? PostLook::LetterRose : PostLook::Letter;
  letter.EffectManager()->WrapItem(wrapping.WrapType, true, static_cast<int>(answer) + 1, false);  // + 1: with a stamp
}

void ComesByPost::Describe(Description& d) {
  Component::Describe(d);
  d("look", look)("stamped", stamped);
}

void ComesByPost::Initialize() {
  if (auto* item = Get<ItemDraggable>()) PackForPost(*item, look, stamped);
}

}  // namespace QX::Vesk::Ostrel
