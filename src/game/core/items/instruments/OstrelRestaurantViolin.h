#pragma once
#include "common/Prelude.h"
#include "game/core/items/instruments/ItemInstrument.h"

namespace QX::Vesk::Core {

/// An instrument that shows particles while it plays.
class OstrelRestaurantViolin : public ItemInstrument {
  DESCRIBED(OstrelRestaurantViolin, ItemInstrument, "QX.Vesk.Ostrel.OstrelRestaurantViolin")
 public:
  void DoStartPlayingAction() override;
  void DoStopPlayingAction() override;

 private:
  Ref<EffectController> particles;
};

}  // namespace QX::Vesk::Core
