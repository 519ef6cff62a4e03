#pragma once
#include <string>

#include "game/core/items/tools/Somebody.h"
#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

/// An end that does something to friends and pets: as long as it touches one, it sounds, and the effect beside it plays. It
/// tells its tool of her (ITool); ends that know by themselves what to do override the same three.
class CareEnd : public ToolEnd {
  DESCRIBED(CareEnd, ToolEnd, "QX.Vesk.Core.CareEnd")
 protected:
  virtual void Touch(ItemDraggable& who);  ///< it has come to her: a smile, sparkles. Nothing that lasts, for she may be on its way
  virtual void Treat(ItemDraggable& who);  ///< each step in which the child means her: whatever lasts
  virtual void Leave();                    ///< nobody is there any more
  virtual void Show(bool touches);         ///< the sound and the effect
  /// Whom it is on: the frontmost at the end, or else where the tool stands on the finger.
  virtual ItemDraggable* Find(const ItemDraggable& carried) const;
  void Work(ItemDraggable& carried) override;
  void Rest() override { ComeTo(nullptr); }

 private:
  void ComeTo(ItemDraggable* who);
  BodyPart part = BodyPart::Any;  ///< of a friend, on which it works
  std::string sound;
  int soundID = -1;
  Ref<ItemDraggable> touched;
  bool isTouching = false;
};

}  // namespace QX::Vesk::Core
