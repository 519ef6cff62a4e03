#pragma once
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// A lid, door or drawer that opens for what is meant for it, and shuts when that has gone on. Who opens it otherwise, by a tap
/// or a key, finds it open.
class OpensForHeld {
 public:
  virtual ~OpensForHeld() = default;

 protected:
  static constexpr float Lingers = 0.5f;  ///< seconds
  /// Each step in which the thing is held over it: over that area of its.
  void HeldOver(ItemDraggable& item, const Component& area, float lingers = Lingers);
  void StayOpen() { InvokeHelper::CancelInvoke(closeCountdown); }  ///< something was put in
  virtual bool IsMouth() const { return false; }  ///< that answers at once
  virtual bool IsShut() const = 0;
  virtual void OpenForHeld() = 0;
  virtual void ShutAgain() = 0;

 private:
  InvokeHelper::Handle closeCountdown;  ///< runs while it is open for what is held there
};

}  // namespace QX::Vesk::Core
