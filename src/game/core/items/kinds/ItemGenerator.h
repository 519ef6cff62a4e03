#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Hands out things from a hidden stock, one at a time. The stock is an area on an object that is switched off;
/// it runs low until something puts things back.
class ItemGenerator : public Component, public IInitializeable {
  DESCRIBED(ItemGenerator, Component, "QX.Vesk.Core.ItemGenerator")
 public:
  Event<ItemDraggable*> OnItemGenerated;
  Ref<ActionAreaAttach> itemPool;
  Ref<SceneObject> generatePosition;  ///< where things come out; empty: here
  bool randomOrder = false;           ///< else first come, first served
  bool enableGenerate = true;

  void Initialize() override;
  void ToggleEnableGenerato(bool on) { enableGenerate = on; }
  /// The next thing, awake at the outlet. False when there is none.
  bool DoGenerate(ItemDraggable*& item);
  bool TryGetItem(ItemDraggable*& item);  ///< only takes it out of the stock

 protected:
  virtual void DoInitialize() {}
};

}  // namespace QX::Vesk::Core
