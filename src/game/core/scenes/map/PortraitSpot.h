#pragma once
#include <memory>
#include <optional>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

/// Gives its object another position, and perhaps another size and picture, while the screen is in portrait format.
class PortraitSpot : public Component {
  DESCRIBED(PortraitSpot, Component, "QX.Vesk.Core.PortraitSpot")
 public:
  Vec2 at;                           ///< local position on a portrait screen
  float scale = 0;                   ///< 0: unchanged
  std::shared_ptr<Picture> picture;  ///< null: unchanged

  static bool IsPortrait();
  void Awake() override { Update(); }
  void Update() override;

 private:
  struct Look {
    Vec3 at, scale;
    std::shared_ptr<Picture> picture;
  };
  std::optional<Look> usual;  // set while the screen is in portrait format: the look to restore afterwards
};

}  // namespace QX::Vesk::Core
