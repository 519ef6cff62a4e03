#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "devtools/Trial.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Children take friends and things by whatever they see of them: hair, an ear, the front of a basket. This puts a finger on
/// all of it, and counts how often it gets that, or what he wears and holds.
class TakenTrial : public Trial {
 public:
  TakenTrial();
  /// One of them a step.
  bool Step() override;
  std::vector<std::string> Report() const override;

 private:
  struct Count {
    std::string what;
    bool isFriend = false;
    int seen = 0, taken = 0;
    std::map<std::string, int> lost;  ///< "Hair to /House/Sofa"
  };
  Count Touch(const ItemDraggable& item) const;
  std::vector<Ref<ItemDraggable>> all;
  std::vector<Count> counts;
};

}  // namespace QX::Vesk::Core
