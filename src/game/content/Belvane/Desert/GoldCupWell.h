#pragma once
#include <vector>

#include "engine/math/Color.h"
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core { class ItemDraggable; }

namespace QX::Vesk::Belvane {

class BelvaneDesertGoldCupCheckingArea;

/// A well whose water changes its colour at a tap. Cups that are held into it are filled with that colour.
class GoldCupWell : public Component, public IInitializeable {
  DESCRIBED(GoldCupWell, Component, "QX.Vesk.Belvane.GoldCupWell")
 public:
  void NextColor();
  void Initialize() override;

 private:
  void OnItemHovering(ItemDraggable* item);
  Ref<BelvaneDesertGoldCupCheckingArea> basin;
  std::vector<Color> colors;
  int current = 0;
};

}  // namespace QX::Vesk::Belvane
