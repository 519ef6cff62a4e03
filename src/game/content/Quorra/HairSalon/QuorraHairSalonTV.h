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

/// Makes up somebody with a new haircut. No look has the same character, style, colour or background as the one before.
class QuorraHairSalonVisualHelper : public Component {
  DESCRIBED(QuorraHairSalonVisualHelper, Component, "QX.Vesk.Quorra.QuorraHairSalonVisualHelper")
 public:
  void Setup();
  void ChangeVisualRandomly();
  /// Another one than `currentIndex`, where there is another.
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

/// The set swings gently where it hangs.
class QuorraHairSalonTVAnimator : public Component {
  DESCRIBED(QuorraHairSalonTVAnimator, Component, "QX.Vesk.Quorra.QuorraHairSalonTVAnimator")
 public:
  void Play();          ///< once begun, it goes on
  void TryKillTweener();
  void OnDestroy() override { TryKillTweener(); }

 private:
  Ref<SceneObject> model;
  Tween tweener;
};

/// The salon's television: new haircuts all day long. A tap shows the next one.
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
  float changeFrameTimer = 0;  // seconds
  RoutineHandle frames;
};

}  // namespace QX::Vesk::Quorra
