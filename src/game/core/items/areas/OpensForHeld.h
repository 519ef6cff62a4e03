#pragma once
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// A lid, door or drawer that opens for a thing that is held over it, and closes soon afterwards. If a tap or a key has opened it,
/// it stays open.
class OpensForHeld {
 public:
  virtual ~OpensForHeld() = default;

 protected:
  static constexpr float Lingers = 0.5f;  ///< seconds until the lid closes after the thing has moved away
  /// Must be called in each step in which the item is held over the area.
  void HeldOver(ItemDraggable& item, const Component& area, float lingers = Lingers);
  void StayOpen() { InvokeHelper::CancelInvoke(closeCountdown); }
  /// If true, the lid also opens for things that are only carried past.
  virtual bool OpensForPassingThings() const { return false; }
  virtual bool IsShut() const = 0;
  virtual void OpenForHeld() = 0;
  virtual void ShutAgain() = 0;

 private:
  InvokeHelper::Handle closeCountdown;  ///< runs while the lid is open for a held thing
};

}  // namespace QX::Vesk::Core
