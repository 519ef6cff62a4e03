#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// The end with which a tool works: an object of its own there, below the tool. It works while a finger carries the tool; an
/// EffectController beside it shows that.
class ToolEnd : public Component {
  DESCRIBED(ToolEnd, Component, "QX.Vesk.Core.ToolEnd")
 public:
  void Awake() override;
  void Update() override;
  void OnDisable() override { Rest(); }

 protected:
  virtual void Work(const SceneObject& carried) = 0;  ///< each step; what the finger has
  virtual void Rest() = 0;                            ///< each step in which it doesn't work

 private:
  const ItemDraggable* Carried() const;
  bool inHands = false;      ///< also while a finger carries the friend who holds it
  bool whenTouched = false;  ///< also while a finger only rests on it
  Ref<ItemDraggable> tool;
};

}  // namespace QX::Vesk::Core
