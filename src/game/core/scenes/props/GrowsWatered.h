#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"
#include "game/core/items/tools/IAnswersTools.h"

namespace QX::Vesk::Core {

/// A flower that grows as long as somebody waters it, beside the song that it has from others. What stands in a bed is small again
/// after a visit elsewhere; a thing keeps its size.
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
  Ref<SceneObject> picture;  ///< what is seen of it; a thing's own size belongs to the finger
  Vec2 largest{1.6f, 1.6f};  ///< times as large as it was
  float grown = 0;           ///< 0 to 1
  float watered = 0;         ///< how far it will grow
  Vec2 boxSize, boxOffset;   // of a thing that hasn't grown yet
};

}  // namespace QX::Vesk::Core
