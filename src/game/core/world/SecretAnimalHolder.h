#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class Camera; }
namespace QXCommon { class QXRaycastReceiver; }

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;
class EffectController;

/// A hiding place for a friend. He knocks and giggles when the view comes near. A tap or a broom makes him jump out, and he can be
/// played with like all others.
class SecretAnimalHolder : public Component, public IInitializeable, public IAnswersTools {
  DESCRIBED(SecretAnimalHolder, Component, "QX.Vesk.Core.SecretAnimalHolder")
 public:
  Animal* SecretAnimal() const { return secretAnimal; }  ///< the hidden friend; null when he has been found
  const std::string& SoundAtTap() const override;
  void AnswerTool() override { OnReleaseButton(); }
  bool ChangesForGood() const override { return true; }
  void Initialize() override;
  void ReleaseAnimal(float delay);
  void StopHint();
  void CheckAnimal();
  void Jump();
  Vec3 LandingPoint() const;
  void OnJumpOver();
  void AttachSecretAnimalToScene();
  void PlayHintSound();
  bool IsNearView() const;
  void Update() override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();
  void OnScenePreparingSave();
  void OnReleaseButton();
  void ShowFound(bool found);
  void StartHint();
  void SwitchInputOff();
  void GiveInputBack();

  Ref<ActionAreaAttach> holdAnimalArea;
  Ref<SceneObject> jumpOutPoint;         ///< the found friend lands here
  Ref<EffectController> knockEffect;
  Ref<QXRaycastReceiver> releaseButton;  ///< a tap on this releases the friend; null: only ReleaseAnimal() does
  std::vector<Ref<SceneObject>> shownWhenFound;  ///< objects that show the furniture without the friend
  Ref<Animal> secretAnimal;
  bool showHint = false, isInputOff = false;
  float nextSound = 0;                   // seconds until the next knock
  float knocksFor = 0;                   // seconds since the knocking began
  Ref<Camera> cacheCamera;
};

}  // namespace QX::Vesk::Core
