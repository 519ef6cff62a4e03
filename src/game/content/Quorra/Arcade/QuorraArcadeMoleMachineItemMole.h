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

/// Hiding: down, and about to look out again.
enum class ItemMoleState { Idle = 0, Hiding = 1, MovingUp = 2, Stay = 3, Dizziness = 4, MovingDown = 5 };
const EnumInfo& EnumOf(ItemMoleState);

/// A mole: it looks out, bobs, laughs and ducks. In a game the hammer can hit it while most of it is out.
class QuorraArcadeMoleMachineItemMole : public ObjectInitializer {
  DESCRIBED(QuorraArcadeMoleMachineItemMole, ObjectInitializer, "QX.Vesk.Quorra.QuorraArcadeMoleMachineItemMole")
 public:
  ItemMoleState CurrentState() const { return currentState; }

  void Initialize() override;
  void OnSceneInited();
  void StartMoving();
  void StopMoving();  ///< it doesn't look out again
  void Reset();       ///< down at once
  void OnHit();
  void MoveUp();
  void OnMoveUpComplete();
  void Laugh();
  void MoveDown();
  void OnMoveDownComplete();
  bool CanSelfBeHit() const;
  void OnTouch(QXRaycastHit hit);  ///< a finger is as good as the hammer
  void OnDestroy() override;

 private:
  void MoveUpSoon();
  void Rest();
  void Show(int frame);
  Ref<QuorraArcadeMoleMachine> parent;
  Ref<FlipBook> frameAnimator;                    ///< normal, dipping, laughing, dizzy
  std::vector<Ref<OstrelSVGAnimator>> effectList; ///< stars about its head
  float minInterval = 0, maxInterval = 1.5f;      ///< until it looks out
  bool canBeHit = false;
  float topY = 0, bottomY = 0, hitCheckY = 0;     ///< in the world
  ItemMoleState currentState = ItemMoleState::Idle;
  InvokeHelper::Handle currentInvoke;
  Sequence sequence;                              ///< bobbing
  int laughSoundID = -1;
};

}  // namespace QX::Vesk::Quorra
