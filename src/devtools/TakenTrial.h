#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "devtools/Trial.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Tests whether a finger takes a friend or thing by any visible part, such as hair, an ear or the front of a basket.
class TakenTrial : public Trial {
 public:
  TakenTrial();
  bool Step() override;
  std::vector<std::string> Report() const override;

 private:
  struct Count {
    std::string what;
    bool isFriend = false;
    int seen = 0, taken = 0;
    /// Counts missed touches by the visible part and what they reached: "Hair, where the touch reaches /House/Sofa".
    std::map<std::string, int> lost;
  };
  Count Touch(const ItemDraggable& item) const;
  std::vector<Ref<ItemDraggable>> all;
  std::vector<Count> counts;
};

}  // namespace QX::Vesk::Core
