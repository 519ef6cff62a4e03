#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalHairColorType.h"
#include "game/core/world/AnimalHairType.h"
#include "game/core/world/AnimalType.h"

namespace QXCommon { class QXRaycastReceiver; struct QXRaycastHit; }

namespace QX::Vesk::Quorra {

/// Shows a random character with a random haircut. Both differ from the last ones.
class QuorraHairSalonVisualHelper : public Component {
  DESCRIBED(QuorraHairSalonVisualHelper, Component, "QX.Vesk.Quorra.QuorraHairSalonVisualHelper")
 public:
  void Setup();
  void ChangeVisualRandomly();
  /// Returns a random index other than `currentIndex`, if there is one.
  static int GetRandomIndex(int currentIndex, int tableLength);
  template <class T> static T GetRandomAssetType(int& currentIndex, const std::vector<T>& table) {
    currentIndex = GetRandomIndex(currentIndex, static_cast<int>(table.size()));
    return table[currentIndex];
  }

 private:
  Ref<PictureRenderer> head, face, frontHair, rearHair, background;
  std::vector<std::shared_ptr<Picture>> backgroundAssets;
  std::vector<AnimalType> animalTypes;
  std::vector<AnimalFaceType> faceTypes;
  std::vector<AnimalHairType> hairTypes;
  std::vector<AnimalHairColorType> colorTypes;
  int currentAnimalIndex = -1, currentHairIndex = -1, currentColorIndex = -1, currentBackgroundIndex = -1;
};

/// Lets the hanging television swing gently.
class QuorraHairSalonTVAnimator : public Component {
  DESCRIBED(QuorraHairSalonTVAnimator, Component, "QX.Vesk.Quorra.QuorraHairSalonTVAnimator")
 public:
  void Play();  ///< does nothing if the television swings already
  void TryKillTweener();
  void OnDestroy() override { TryKillTweener(); }

 private:
  Ref<SceneObject> model;
  Tween tweener;
};

/// The hair salon's television. It shows a new haircut every few seconds, and after each tap.
class QuorraHairSalonTV : public Component, public IInitializeable {
  DESCRIBED(QuorraHairSalonTV, Component, "QX.Vesk.Quorra.QuorraHairSalonTV")
 public:
  static constexpr float changeFrameInterval = 2;

  void Initialize() override;
  void HandleOnTouch(QXCommon::QXRaycastHit touch);
  void ResetTimer() { changeFrameTimer = changeFrameInterval; }
  void ChangeFrame();

 private:
  Routine ChangeFrames();
  Ref<QXCommon::QXRaycastReceiver> touchReceiver;
  Ref<QuorraHairSalonVisualHelper> visualHelper;
  Ref<QuorraHairSalonTVAnimator> animator;
  float changeFrameTimer = 0;  // seconds until the television shows another haircut
  RoutineHandle frames;
};

}  // namespace QX::Vesk::Quorra
