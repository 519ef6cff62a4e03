#pragma once
#include "common/NamedEnum.h"

namespace engine { class Description; }

namespace QX::Vesk::Core {

NAMED_ENUM(PetColor, None = -1, Red, Blue, Green, Orange, Pink, Purple)
NAMED_ENUM(PetPattern, None = -1, Dot, Strip, Star)

/// The colours and pattern of a pet that has hatched from an egg or was dyed. Saved with the pet, or with its unhatched egg.
struct PetVisualSettings {
  PetColor Color1 = PetColor::None;
  PetColor Color2 = PetColor::None;  ///< saved, but not shown
  PetPattern Pattern = PetPattern::None;
  bool operator==(const PetVisualSettings&) const = default;
  void Describe(engine::Description& d);
};

}  // namespace QX::Vesk::Core
