#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/content/Quorra/Arcade/ArcadeWheelLights.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

class ArcadeCoinAttachArea;
class ArcadeWheel;
class ArcadeWheelAwardResult;
class ArcadeWheelAwardSlot;
class QuorraArcadeTicketOutputer;

/// The wheel of fortune. Each coin wins one to three tickets, or a gift that lies behind a small door.
class ArcadeWheelOfFortunue : public SaveableObjectStatic {
  DESCRIBED(ArcadeWheelOfFortunue, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadeWheelOfFortunue")
 public:
  bool IsRunning() const { return isRunning; }  ///< also true while the lights flash after the wheel has stopped
  void Initialize() override;
  void Update() override;
  void UpdateState();
  void GameStart();
  void GetResult();
  float GetPositionDistance(const SceneObject* point1, const SceneObject* point2) const;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDoorAnimationComplete(OstrelSVGAnimator* animator);

 private:
  void ShowWhatWasWon();
  void OpenHatch();
  void MoveDoor(bool open);
  std::vector<Ref<ArcadeWheelAnimation>> lightAnimation;
  Ref<ArcadeWheel> wheel;
  Ref<PictureRenderer> playAimSVG;  ///< lights up the sector that has won
  std::vector<Ref<ArcadeWheelAwardSlot>> awardSlot;
  Ref<ArcadeCoinAttachArea> coinAttachArea;
  Ref<QuorraArcadeTicketOutputer> ticketDispenser;
  Ref<ArcadeWheelAwardResult> awardArea;
  Ref<OstrelSVGAnimator> doorAnimation;
  LightStateEnum wheelLightState = LightStateEnum::Idle;
  float updateStateTimeCounter = 0, updateStateIntervalTime = 5;
  bool isRunning = false;
};

}  // namespace QX::Vesk::Quorra
