#pragma once
#include <string>

#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Quorra {

/// Plays the background noise of a shop as soon as the place is ready.
class ShopBackgroundNoise : public ObjectInitializer {
  DESCRIBED(ShopBackgroundNoise, ObjectInitializer, "QX.Vesk.Quorra.ShopBackgroundNoise")
 public:
  void Initialize() override;

 private:
  void OnSceneInitialized();
  void Play();
  std::string soundName;
};

}  // namespace QX::Vesk::Quorra
