#pragma once
#include "common/NamedEnum.h"
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core { class ItemDraggable; }

namespace QX::Vesk::Ostrel {

/// How take-away meals and post are packed. The numbers are indices of the pictures for WrapEffectType::TakeAwayBox. For letters
/// and parcels, the next index is the same picture with a stamp.
NAMED_ENUM(PostLook, MealInBox = 0, MealInBag = 1, ParcelBrown = 2, ParcelBlue = 4, Letter = 6, LetterRose = 8)

void PackForPost(ItemDraggable& item, PostLook look, bool stamped = false);
/// Stamps a letter or parcel. Returns false for other items, and if there is already a stamp.
bool TryToStamp(ItemDraggable& item);
/// Turns a letter into an answer, with a stamp and an envelope of another colour.
void TryToAnswer(ItemDraggable& letter);

/// A thing with this component is packed as `look` when a new game begins.
class ComesByPost : public Component, public IInitializeable {
  DESCRIBED(ComesByPost, Component, "QX.Vesk.Ostrel.ComesByPost")
 public:
  PostLook look = PostLook::ParcelBrown;
  bool stamped = false;
  void Initialize() override;
};

}  // namespace QX::Vesk::Ostrel
