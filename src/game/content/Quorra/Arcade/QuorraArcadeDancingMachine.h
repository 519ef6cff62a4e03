#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

class ArcadeCoinAttachArea;
class QuorraArcadeDancingMachineBannerManager;
class QuorraArcadeDancingMachineDancingArea;
class QuorraArcadeDancingMachineSign;
class QuorraArcadeDancingMachineStartScreen;
class QuorraArcadeTicketOutputer;
class QuorraArcadeTimer;
enum class DancingMchineSignType;

/// An arcade machine with shapes that rise up a lane. When the child presses the right button in time, the friend on the stage
/// begins another dance.
class QuorraArcadeDancingMachine : public SaveableObjectStatic {
  DESCRIBED(QuorraArcadeDancingMachine, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraArcadeDancingMachine")
 public:
  bool IsRunning() const { return isRunning; }
  int Score() const { return score; }
  const std::vector<Ref<QuorraArcadeDancingMachineSign>>& RisingSigns() const { return cacheList; }  ///< the oldest first

  void Initialize() override;
  void OnSceneInited();
  void OnCoinInside();
  void OnButtonPressed(DancingMchineSignType type);
  void RecycleSign(QuorraArcadeDancingMachineSign* sign, bool isByTouch);
  void OnTimeOver();
  void OnDestroy() override;

 private:
  void OnStartScreenReady();
  void OnTimerReady();
  void StartGame();
  void ShootSign();
  void GameOver();
  void OnStartScreenReset();
  void HideWrongSign();
  Ref<QuorraArcadeTimer> timer;
  Ref<SceneObject> timerNumber;
  Ref<SceneObject> wrongSign;
  Ref<ArcadeCoinAttachArea> coinArea;
  Ref<QuorraArcadeTicketOutputer> ticketOutputer;
  Ref<QuorraArcadeDancingMachineBannerManager> bannerManager;
  Ref<QuorraArcadeDancingMachineStartScreen> startScreen;
  Ref<QuorraArcadeDancingMachineDancingArea> dancingArea;
  std::vector<Ref<QuorraArcadeDancingMachineSign>> signList, cacheList;  ///< `cacheList`: rising shapes; `signList`: unused ones
  float shotSignInterval = 1.5f, signMovingTime = 3;
  bool isRunning = false, isTimeOver = true;
  int score = 0;
  InvokeHelper::Handle hidingWrong;
};

}  // namespace QX::Vesk::Quorra
