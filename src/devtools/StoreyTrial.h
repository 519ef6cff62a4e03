#pragma once
#include "common/Prelude.h"
#include "devtools/Trial.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;

/// Drops friends upstairs, with their feet a unit below the floor. They should stay upstairs, as most of their body is there.
class StoreyTrial : public Trial {
 public:
  StoreyTrial();
  bool Step() override;
  std::vector<std::string> Report() const override;

 private:
  struct Drop {
    Ref<Animal> guest;
    Ref<ActionAreaAttach> floor;
    Vec2 feet;
  };
  bool LetGo(const Drop& drop);
  std::vector<Drop> drops;
  size_t next = 0;
  int stepsLeft = -1;
  int all = 0, stayed = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
