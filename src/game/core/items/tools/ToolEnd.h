#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// The working end of a tool, such as the head of a brush. It is a child object of the tool, and works while a finger carries the
/// tool. Before it changes a target permanently, it must check `carried.CheckIfMeantFor(target)`, as the tool may just pass.
class ToolEnd : public Component {
  DESCRIBED(ToolEnd, Component, "QX.Vesk.Core.ToolEnd")
 public:
  void Awake() override;
  void Update() override;
  void OnDisable() override;

 protected:
  /// Called in each step in which a finger carries the tool, and when it lets the tool go. `carried` is the tool, or the friend who
  /// holds it.
  virtual void Work(ItemDraggable& carried) = 0;
  virtual void Rest() = 0;                        ///< called in each step in which the tool isn't used
  ItemDraggable* Tool() const { return tool; }

 private:
  ItemDraggable* Carried() const;
  void OnLetGo(ItemDraggable* item);
  bool inHands = false;      ///< true: also works while a finger carries the friend who holds the tool
  bool whenTouched = false;  ///< true: also works while a finger touches the tool without moving it
  Ref<ItemDraggable> tool;
  bool isHeard = false;      // true while OnLetGo listens to the tool's OnItemDragEnd
};

}  // namespace QX::Vesk::Core
