#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ItemBlot;

/// The stains of the game: ten for the whole run, used again and again.
///
///     ItemBlotPoolManager::Instance().CreateBlot(pan, floor, tomatoRed);
class ItemBlotPoolManager : public IInitializeable {
 public:
  static constexpr int PoolSize = 10;
  static ItemBlotPoolManager& Instance();
  void Initialize() override;

  /// A stain that falls from one point to about another. Null when all are in use.
  ItemBlot* CreateBlot(Vec2 appearPosition, Vec2 TargetPosition, Color color);
  void ReturnBlot(ItemBlot* item);
  const std::vector<Ref<ItemBlot>>& FreeBlots() const { return blotList; }

 private:
  Ref<SceneObject> blotParent;
  std::vector<Ref<ItemBlot>> blotList;  // free, the longest unused first
  std::vector<Ref<ItemBlot>> all;       // a place that closes unsaved takes its stains with it
};

}  // namespace QX::Vesk::Core
