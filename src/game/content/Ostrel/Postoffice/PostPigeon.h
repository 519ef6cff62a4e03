#pragma once
#include <vector>

#include "engine/objects/WiredEvent.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Ostrel {

/// A pigeon that flies a round at a tap, with whoever sits on it and what is in its satchel: those areas lie below the
/// bird. It leaves on one side of the hall and comes back on the other, with answers to the letters that it took along.
class PostPigeon : public SaveableObjectStatic {
  DESCRIBED(PostPigeon, SaveableObjectStatic, "QX.Vesk.Ostrel.PostPigeon")
 public:
  Ref<SceneObject> bird;
  std::vector<Ref<SceneObject>> wayOut, wayBack;  ///< it is home at the end by itself
  float secondsOut = 4, secondsBack = 2.5f;
  WiredEvent<> OnStart, OnLanded;

  void Fly();
  void Initialize() override;
  void OnDestroy() override;

 private:
  void Deliver();
  void Land();
  void OnPreparingSave();

  Vec3 home;
  Sequence flight;
};

}  // namespace QX::Vesk::Ostrel
