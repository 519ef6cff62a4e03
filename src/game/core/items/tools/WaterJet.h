#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Beside the effect of a jet that squirts: while it does, whoever it meets gets wet, clean and glad.
class WaterJet : public Component {
  NAMED(WaterJet, Component, "QX.Vesk.Core.WaterJet")
 public:
  void Update() override;

 private:
  ItemDraggable* Met() const;  ///< never who holds it
  float pause = 0;
};

/// Where water falls from an animal's trunk, a tap or a rock. Whoever stands or is held below gets wet, clean and glad.
class WaterSpout : public Component {
  DESCRIBED(WaterSpout, Component, "QX.Vesk.Core.WaterSpout")
 public:
  void Pour();
  void Update() override;

 private:
  ItemDraggable* WhoIsBelow() const;
  float height = 2;     ///< from here down to where nobody is wet any more
  float width = 0;
  bool isFall = false;  ///< it pours by itself, all the time
  float pause = 0;
};

}  // namespace QX::Vesk::Core
