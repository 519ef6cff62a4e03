#pragma once
#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// The star of a wand. Stars fall from it while it is waved, and whoever it touches sparkles and is glad.
class MagicEnd : public CareEnd {
  NAMED(MagicEnd, CareEnd, "QX.Vesk.Core.MagicEnd")
 protected:
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable&) override {}
  void Leave() override {}
  void Show(bool) override {}  // the stars fall anyway
  void Work(ItemDraggable& carried) override;
  void Rest() override;

 private:
  bool isWaved = false;
};

}  // namespace QX::Vesk::Core
