#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ItemBlot;

/// The ten stains of the game, which are used again and again.
///
///     ItemBlotPoolManager::Instance().CreateBlot(pan, floor, tomatoRed);
class ItemBlotPoolManager : public IInitializeable {
 public:
  static constexpr int PoolSize = 10;
  static ItemBlotPoolManager& Instance();
  void Initialize() override;

  /// Returns a stain that falls from `appearPosition` to a random point near `TargetPosition`. Null if all are in use.
  ItemBlot* CreateBlot(Vec2 appearPosition, Vec2 TargetPosition, Color color);
  void ReturnBlot(ItemBlot* item);
  const std::vector<Ref<ItemBlot>>& FreeBlots() const { return blotList; }

 private:
  Ref<SceneObject> blotParent;
  std::vector<Ref<ItemBlot>> blotList;  // unused stains, the longest unused first
  // All stains, also those in use. A place that closes without saving destroys its stains. They are then replaced.
  std::vector<Ref<ItemBlot>> all;
};

}  // namespace QX::Vesk::Core
