#pragma once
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
  float depth = 0.8f;          ///< how far it comes down
  WiredEvent<> OnStamped;      ///< something got its stamp

  void Press();
  void OnDestroy() override;

 private:
  void Stamp();
  Sequence pressing;
};

/// Scales whose needle shows how much stands on them. Friends weigh themselves, too.
class PostScales : public SaveableObjectStatic {
  DESCRIBED(PostScales, SaveableObjectStatic, "QX.Vesk.Ostrel.PostScales")
 public:
  Ref<SceneObject> needle;
  float mostWeight = 20;       ///< at which the needle has gone all the way

  static float WeightOf(const ItemDraggable& item);  ///< with all that is on it

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  void Weigh();
};

}  // namespace QX::Vesk::Ostrel
