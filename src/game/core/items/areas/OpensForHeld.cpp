/*
 * Opens a shut lid for a held thing and restarts the closing countdown at each call, so it shuts
 * only after the calls stop.
 */
#include "game/core/items/areas/OpensForHeld.h"

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void OpensForHeld::HeldOver(ItemDraggable& item, const Component& area, float lingers) {
  if (!OpensForPassingThings() && !item.CheckIfMeantFor(area)) return;
  if (IsShut()) OpenForHeld();
  else if (!closeCountdown.Running()) return;
  InvokeHelper::CancelInvoke(closeCountdown);
  closeCountdown = InvokeHelper::Invoke(this, &OpensForHeld::ShutAgain, lingers);
}

}  // namespace QX::Vesk::Core
