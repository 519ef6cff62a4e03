#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Hands out things from a hidden stock, one at a time. The stock is an area on an inactive object. It isn't refilled
/// automatically.
class ItemGenerator : public Component, public IInitializeable {
  DESCRIBED(ItemGenerator, Component, "QX.Vesk.Core.ItemGenerator")
 public:
  WiredEvent<ItemDraggable*> OnItemGenerated;
  Ref<ActionAreaAttach> itemPool;
  Ref<SceneObject> generatePosition;  ///< where the things appear; null: at the generator
  bool randomOrder = false;           ///< if false, things come out in the order in which they were put in
  bool enableGenerate = true;

  void Initialize() override;
  void ToggleEnableGenerato(bool on) { enableGenerate = on; }
  /// Takes the next thing out of the stock and activates it at `generatePosition`. Returns false if the stock is empty or
  /// `enableGenerate` is false.
  bool DoGenerate(ItemDraggable*& item);
  bool TryGetItem(ItemDraggable*& item);  ///< takes the next thing out of the stock without activating it

 protected:
  virtual void DoInitialize() {}
};

}  // namespace QX::Vesk::Core
