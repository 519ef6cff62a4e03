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

/// A hiding place. While a secret character sits in it, it knocks and giggles as soon as the view comes near. Found,
/// the character jumps out into the spotlight and is from then on a friend like all others. A broom finds it, too.
class SecretAnimalHolder : public Component, public IInitializeable, public IAnswersTools {
  DESCRIBED(SecretAnimalHolder, Component, "QX.Vesk.Core.SecretAnimalHolder")
 public:
  Animal* SecretAnimal() const { return secretAnimal; }  ///< null once it has been found
  const std::string& SoundAtTap() const override;
  void AnswerTool() override { OnReleaseButton(); }
  bool ChangesForGood() const override { return true; }
  void Initialize() override;
  void ReleaseAnimal(float delay);
  void StopHint();
  void CheckAnimal();
  void Jump();
  Vec3 ShowPoint() const;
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
  Ref<SceneObject> jumpOutPoint;         ///< where it lands
  Ref<EffectController> knockEffect;
  Ref<QXRaycastReceiver> releaseButton;  ///< may be missing: then something in the place releases it
  std::vector<Ref<SceneObject>> shownWhenFound;  ///< how the furniture looks with nobody in it
  Ref<Animal> secretAnimal;
  bool showHint = false, isInputOff = false;
  float nextSound = 0;                   // seconds from now
  float knocksFor = 0;                   // seconds
  Ref<Camera> cacheCamera;
};

}  // namespace QX::Vesk::Core
