#pragma once
#include "game/content/Ostrel/Shared/Toothbrush.h"
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"

namespace QX::Vesk::Ostrel {

/// A tube of toothpaste. Foam appears on a friend's mouth when the tube is held there.
class OstrelHouse1ToothPaste : public OstrelHouse1DumpItem, public ITool {
  NAMED(OstrelHouse1ToothPaste, OstrelHouse1DumpItem, "QX.Vesk.Ostrel.OstrelHouse1ToothPaste")
 public:
  void OnHoveringOverArea(ActionArea* area) override;
};

class OstrelHouse1ToothBursh : public Toothbrush {
  NAMED(OstrelHouse1ToothBursh, Toothbrush, "QX.Vesk.Ostrel.OstrelHouse1ToothBursh")
};

}  // namespace QX::Vesk::Ostrel
