#pragma once
#include <set>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Makes friends and pets wet, clean and happy when the jet of water on the same object hits them.
class WaterJet : public Component {
  NAMED(WaterJet, Component, "QX.Vesk.Core.WaterJet")
 public:
  void Update() override;

 private:
  ItemDraggable* SomebodyInJet() const;  ///< returns whom the jet hits, but never the friend who holds it
  float pause = 0;
  const ItemDraggable* last = nullptr;  ///< Whom the jet hit last. May be destroyed, so this is only compared.
};

/// The point where water falls from a tap, an elephant's trunk or a cliff. Friends and pets below it get wet, clean and happy.
class WaterSpout : public Component {
  DESCRIBED(WaterSpout, Component, "QX.Vesk.Core.WaterSpout")
 public:
  void Pour();
  void Update() override;

 private:
  std::set<ItemDraggable*> FindBelow() const;
  float height = 2;  ///< how far the water falls, in units
  float width = 0;
  bool neverEnds = false;  ///< true: pours all the time, as a waterfall
  float pause = 0;
  std::set<ItemDraggable*> last;  ///< Who was below at the last splash of endless water. They may be destroyed, so they are only compared.
};

}  // namespace QX::Vesk::Core
