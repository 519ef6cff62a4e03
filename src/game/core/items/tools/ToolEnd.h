#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// The end with which a tool works: an object of its own there, below the tool. It works while a finger carries the tool; an
/// EffectController beside it shows that. Of whom it only passes it changes nothing that lasts: it asks what the finger has,
/// `carried.IsMeantFor(one)`.
class ToolEnd : public Component {
  DESCRIBED(ToolEnd, Component, "QX.Vesk.Core.ToolEnd")
 public:
  void Awake() override;
  void Update() override;
  void OnDisable() override;

 protected:
  /// Each step, and once more as the finger lets go of the tool. What it has is that, or the friend who holds it.
  virtual void Work(ItemDraggable& carried) = 0;
  virtual void Rest() = 0;                        ///< each step in which it doesn't work
  ItemDraggable* Tool() const { return tool; }

 private:
  ItemDraggable* Carried() const;
  void OnLetGo(ItemDraggable* item);
  bool inHands = false;      ///< also while a finger carries the friend who holds it
  bool whenTouched = false;  ///< also while a finger only rests on it
  Ref<ItemDraggable> tool;
  bool isHeard = false;      // it will be told when the finger lets go
};

}  // namespace QX::Vesk::Core
