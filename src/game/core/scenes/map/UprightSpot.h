#pragma once
#include <memory>
#include <optional>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

/// Where something stands on an upright screen, and how it looks there. On others all is as the scene has it.
class UprightSpot : public Component {
  DESCRIBED(UprightSpot, Component, "QX.Vesk.Core.UprightSpot")
 public:
  Vec2 at;                           ///< below its parent
  float scale = 0;                   ///< 0: as it is
  std::shared_ptr<Picture> picture;  ///< none: its own

  static bool IsUpright();
  void Awake() override { Update(); }
  void Update() override;

 private:
  struct Look {
    Vec3 at, scale;
    std::shared_ptr<Picture> picture;
  };
  std::optional<Look> usual;  // while the screen is upright
};

}  // namespace QX::Vesk::Core
