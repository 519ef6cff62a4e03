#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Changes the picture of a dispenser while all its stocks are empty. Must be on the same object as the picture.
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
