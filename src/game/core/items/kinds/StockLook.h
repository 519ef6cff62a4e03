#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Beside the picture of what gives things: it looks empty while nothing is left in any of its stocks.
class StockLook : public Component {
  DESCRIBED(StockLook, Component, "QX.Vesk.Core.StockLook")
 public:
  std::vector<Ref<ActionAreaAttach>> stocks;
  std::shared_ptr<Picture> empty;
  void Start() override;

 private:
  void Show();
  std::shared_ptr<Picture> full;
};

}  // namespace QX::Vesk::Core
