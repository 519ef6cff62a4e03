#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaRandomFiller.h"

namespace QX::Vesk::Lurra {

/// Eggs that the hen still has. At each visit she lays what fits into her nest, and nobody knows beforehand who is in it
/// and in which colours. When she has none left, new pets get the shells of those that have hatched.
class CafeClutch : public ActionAreaRandomFiller {
  NAMED(CafeClutch, ActionAreaRandomFiller, "QX.Vesk.Lurra.CafeClutch")
 public:
  void Initialize() override;

 protected:
  void OnActionInterrupted(ItemDraggable* item) override;

 private:
  void Lay();
};

}  // namespace QX::Vesk::Lurra
