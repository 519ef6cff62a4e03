#pragma once
#include <optional>

#include "engine/objects/WiredEvent.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Ostrel {

/// A press that comes down at a tap and puts stamps on the letters and parcels below it.
class StampPress : public SaveableObjectStatic {
  DESCRIBED(StampPress, SaveableObjectStatic, "QX.Vesk.Ostrel.StampPress")
 public:
  Ref<SceneObject> head;
  float depth = 0.8f;          ///< units that the press moves down
  WiredEvent<> OnStamped;

  void Press();
  void OnDestroy() override;

 private:
  void Stamp();
  Sequence pressing;
};

/// Scales that show the weight of everything on them, friends included.
class PostScales : public SaveableObjectStatic {
  DESCRIBED(PostScales, SaveableObjectStatic, "QX.Vesk.Ostrel.PostScales")
 public:
  Ref<SceneObject> needle;
  float mostWeight = 20;       ///< the highest weight on the dial

  /// Returns the weight of the item and everything on it. A small thing weighs 1.
  static float WeightOf(const ItemDraggable& item);

  void Initialize() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void Weigh();
  std::optional<float> shownWeight;
};

}  // namespace QX::Vesk::Ostrel
