#pragma once
#include "common/NamedEnum.h"

namespace engine { class Description; }

namespace QX::Vesk::Core {

NAMED_ENUM(PetColor, None = -1, Red, Blue, Green, Orange, Pink, Purple)
NAMED_ENUM(PetPattern, None = -1, Dot, Strip, Star)

/// The colours of a pet that came out of an egg. Saved with the pet and with the egg.
struct PetVisualSettings {
  PetColor Color1 = PetColor::None;
  PetColor Color2 = PetColor::None;  ///< kept, but nothing shows it
  PetPattern Pattern = PetPattern::None;
  bool operator==(const PetVisualSettings&) const = default;
  void Describe(engine::Description& d);
};

}  // namespace QX::Vesk::Core
