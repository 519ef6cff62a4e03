#pragma once
#include <vector>

#include "engine/objects/WiredEvent.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Ostrel {

/// A pigeon that flies a round after a tap, with its rider and the things in its satchel. It leaves the hall on one side and
/// returns on the other, with answers to the letters that it took along.
class PostPigeon : public SaveableObjectStatic {
  DESCRIBED(PostPigeon, SaveableObjectStatic, "QX.Vesk.Ostrel.PostPigeon")
 public:
  Ref<SceneObject> bird;
  std::vector<Ref<SceneObject>> wayOut, wayBack;  ///< points of the flight, without the pigeon's home
  float secondsOut = 4, secondsBack = 2.5f;
  WiredEvent<> OnStart, OnLanded;

  void Fly();
  void Initialize() override;
  void OnDestroy() override;

 private:
  void AnswerLetters();
  void Land();
  void OnPreparingSave();

  Vec3 home;
  Sequence flight;
};

}  // namespace QX::Vesk::Ostrel
