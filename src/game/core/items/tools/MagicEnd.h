#pragma once
#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// The star of a wand. Stars fall from it while it is waved, and whatever it touches sparkles. Friends are glad; things and
/// furniture that are meant do what they do at a tap. In the hand of a friend who is carried it only sparkles: she is on her way.
class MagicEnd : public CareEnd {
  NAMED(MagicEnd, CareEnd, "QX.Vesk.Core.MagicEnd")
 protected:
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable& who) override;
  void Leave() override {}
  void Show(bool) override {}  // the stars fall anyway
  void Work(ItemDraggable& carried) override;
  void Rest() override;

 private:
  Component* FindThing(const ItemDraggable& carried) const;
  void Enchant(ItemDraggable& carried);
  bool isWaved = false, isInFriendsHand = false;
  Ref<Component> enchanted;   // on which it still is
  bool hasAnswered = false;
};

}  // namespace QX::Vesk::Core
