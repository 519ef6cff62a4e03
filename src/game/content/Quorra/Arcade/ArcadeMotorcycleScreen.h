#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

class ArcadeMotorcycleScreenEarth;

/// The big sign of the motorcycle game. It counts down before a game, and says "well done" after it.
class ArcadeMotorcycleScreenReadySign : public Component {
  DESCRIBED(ArcadeMotorcycleScreenReadySign, Component, "QX.Vesk.Quorra.ArcadeMotorcycleScreenReadySign")
 public:
  void GetReady(OnReadyCallback callback);
  void ShowWellDone();
  void OnDestroy() override;

 private:
  void ShowNumber(int number);
  void Hide() { Owner().SetActive(false); }
  Ref<QuorraArcadeNumberController> numberController;
  Ref<EffectController> wellDoneEffect;
  OnReadyCallback onReadyCallback;
  InvokeHelper::Handle hiding;
};

/// The screen of the motorcycle game. GetReady shows a countdown and the timer, then the planet begins to turn.
class ArcadeMotorcycleScreen : public ObjectInitializer {
  DESCRIBED(ArcadeMotorcycleScreen, ObjectInitializer, "QX.Vesk.Quorra.ArcadeMotorcycleScreen")
 public:
  void GetReady(OnReadyCallback callback);
  void StopRunning(OnReadyCallback callback);  ///< `callback` is called when the planet has stopped
  void ShowFeedback(bool isRight);
  void Shake();
  void OnDestroy() override;

 private:
  void OnReadySignReady();
  void OnTimerReady();
  void HideWrongSign() { wrongSign->SetActive(false); }
  Ref<ArcadeMotorcycleScreenReadySign> readySign;
  Ref<QuorraArcadeTimer> timer;
  Ref<ArcadeMotorcycleScreenEarth> earth;
  Ref<SceneObject> wrongSign;
  OnReadyCallback callback;
  InvokeHelper::Handle hidingWrong;
};

/// Marks the part of the screen that shows the road.
class ArcadeMotorcycleScreenRoad : public ObjectInitializer {
  DESCRIBED(ArcadeMotorcycleScreenRoad, ObjectInitializer, "QX.Vesk.Quorra.ArcadeMotorcycleScreenRoad")
};

/// Two arrows. One of them blinks if the next piece of road bends to its side.
class ArcadeMotorcycleScreenNotice : public Component {
  DESCRIBED(ArcadeMotorcycleScreenNotice, Component, "QX.Vesk.Quorra.ArcadeMotorcycleScreenNotice")
 public:
  void SetArrowEnable(bool isEnable, bool isLeft);

 private:
  void Blink() { arrow->SetActive(!arrow->ActiveSelf()); }
  Ref<SceneObject> leftArrow, rightArrow;
  Ref<SceneObject> arrow;  ///< the arrow that blinks
};

}  // namespace QX::Vesk::Quorra
