#pragma once
#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// The star of a magic wand. Everything that it touches sparkles, and friends smile. Things and furniture that the child means also
/// react as to a tap, unless the wand is in the hand of a friend who is carried.
class MagicEnd : public CareEnd {
  NAMED(MagicEnd, CareEnd, "QX.Vesk.Core.MagicEnd")
 protected:
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable& who) override;
  void Leave() override {}
  void Show(bool) override {}  // empty, as the stars fall all the time
  void Work(ItemDraggable& carried) override;
  void Rest() override;

 private:
  Component* FindThing(const ItemDraggable& carried) const;
  void Enchant(ItemDraggable& carried);
  bool isWaved = false, isInFriendsHand = false;
  Ref<Component> enchanted;   // the thing or furniture that the star touches now
  bool hasAnswered = false;
};

}  // namespace QX::Vesk::Core
