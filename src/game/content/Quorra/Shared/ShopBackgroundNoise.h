#pragma once
#include <string>

#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Quorra {

/// What is always heard in a shop, from the moment when it is built.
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
