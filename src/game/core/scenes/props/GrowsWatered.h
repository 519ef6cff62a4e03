#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"
#include "game/core/items/tools/IAnswersTools.h"

namespace QX::Vesk::Core {

/// Lets a flower grow while it is watered. The size of flowers that can be carried is saved. All others are small again at the next
/// visit.
class GrowsWatered : public Component, public IAnswersTools {
  DESCRIBED(GrowsWatered, Component, "QX.Vesk.Core.GrowsWatered")
 public:
  void Update() override;
  const std::string& SoundAtTap() const override;
  void AnswerTool() override;
  bool ChangesForGood() const override { return true; }
  float Grown() const { return grown; }
  void SetGrown(float share) { watered = grown = share; }

 private:
  /// The object that grows. A flower that can be picked up needs a child object for this, as its own scale changes while it is
  /// held.
  Ref<SceneObject> picture;
  Vec2 largest{1.6f, 1.6f};  ///< scale of `picture` when the flower is fully grown
  float grown = 0;           ///< share of the growth that is visible, 0 to 1
  float watered = 0;         ///< the value that `grown` rises to
  Vec2 boxSize, boxOffset;   // the touch box before the flower has grown
};

}  // namespace QX::Vesk::Core
