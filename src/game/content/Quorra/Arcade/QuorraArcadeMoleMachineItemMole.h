#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class FlipBook; }
namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

class QuorraArcadeMoleMachine;

/// Idle and Hiding: the mole is down. A hiding mole soon looks out again.
enum class ItemMoleState { Idle = 0, Hiding = 1, MovingUp = 2, Stay = 3, Dizziness = 4, MovingDown = 5 };
const EnumInfo& EnumOf(ItemMoleState);

/// A mole that looks out of its hole, laughs and goes down again. During a game it can be hit while more than half of it is
/// visible.
class QuorraArcadeMoleMachineItemMole : public ObjectInitializer {
  DESCRIBED(QuorraArcadeMoleMachineItemMole, ObjectInitializer, "QX.Vesk.Quorra.QuorraArcadeMoleMachineItemMole")
 public:
  ItemMoleState CurrentState() const { return currentState; }

  void Initialize() override;
  void OnSceneInited();
  void StartMoving();
  void StopMoving();  ///< keeps the mole in its hole, if it is there
  void Reset();       ///< sends the mole down immediately
  void OnHit();
  void MoveUp();
  void OnMoveUpComplete();
  void Laugh();
  void MoveDown();
  void OnMoveDownComplete();
  bool CanSelfBeHit() const;
  void OnTouch(QXRaycastHit hit);  ///< a finger can hit the mole, too
  void OnDestroy() override;

 private:
  void MoveUpSoon();
  void Rest();
  void Show(int frame);
  Ref<QuorraArcadeMoleMachine> parent;
  Ref<FlipBook> frameAnimator;                    ///< pictures: normal, dipping, laughing, dizzy
  std::vector<Ref<OstrelSVGAnimator>> effectList;  ///< stars around the head of a mole that was hit
  float minInterval = 0, maxInterval = 1.5f;      ///< seconds until the mole looks out again
  bool canBeHit = false;
  float topY = 0, bottomY = 0, hitCheckY = 0;     ///< heights of the mole: up, down, and the lowest for a hit
  ItemMoleState currentState = ItemMoleState::Idle;
  InvokeHelper::Handle currentInvoke;
  Sequence sequence;                              ///< the mole's bobbing
  int laughSoundID = -1;
};

}  // namespace QX::Vesk::Quorra
