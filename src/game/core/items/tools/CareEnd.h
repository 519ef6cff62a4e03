#pragma once
#include <string>

#include "game/core/items/tools/Somebody.h"
#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

/// The working end of a tool for friends and pets, such as a comb. While it touches one of them, `sound` and the EffectController on
/// this object play. By default, Touch, Treat and Leave call the same functions of the tool's ITool.
class CareEnd : public ToolEnd {
  DESCRIBED(CareEnd, ToolEnd, "QX.Vesk.Core.CareEnd")
 protected:
  /// Called when the tool comes to a friend or pet. Must not change anything permanently, as the tool may just pass.
  virtual void Touch(ItemDraggable& who);
  virtual void Treat(ItemDraggable& who);  ///< called in each step while the child uses the tool on `who`; for permanent changes
  virtual void Leave();                    ///< called when the tool no longer touches anybody
  virtual void Show(bool touches);         ///< starts or stops the sound and the effect
  /// Returns whom the tool touches: the frontmost friend or pet at its end, or else at the tool's origin. Null if there is nobody.
  virtual ItemDraggable* Find(const ItemDraggable& carried) const;
  void Work(ItemDraggable& carried) override;
  void Rest() override { SetTouched(nullptr); }

 private:
  void SetTouched(ItemDraggable* who);
  BodyPart part = BodyPart::Any;  ///< the part of a friend's body that the tool treats
  std::string sound;
  int soundID = -1;
  Ref<ItemDraggable> touched;
  bool isTouching = false;
};

}  // namespace QX::Vesk::Core
