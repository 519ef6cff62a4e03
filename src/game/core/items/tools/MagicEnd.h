#pragma once
#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

/// The star of a wand. Stars fall from it while it is waved, and whoever it touches sparkles and is glad.
class MagicEnd : public ToolEnd {
  NAMED(MagicEnd, ToolEnd, "QX.Vesk.Core.MagicEnd")
 protected:
  void Work(const SceneObject& carried) override;
  void Rest() override;

 private:
  bool isWaved = false;
  Ref<ItemDraggable> touched;
};

}  // namespace QX::Vesk::Core
