#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "devtools/Trial.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class Animal;

/// Children take friends by whatever they see of them: hair, an ear, an arm. This puts a finger on all of it, and counts how
/// often it gets the friend or what he wears and holds.
class TakenTrial : public Trial {
 public:
  TakenTrial();
  /// One friend a step.
  bool Step() override;
  std::vector<std::string> Report() const override;

 private:
  struct Count {
    std::string who;
    int seen = 0, taken = 0;
    std::map<std::string, int> lost;  ///< "his Hair to /House/Sofa"
  };
  Count Touch(Animal& animal) const;
  std::vector<Ref<Animal>> friends;
  std::vector<Count> counts;
};

}  // namespace QX::Vesk::Core
