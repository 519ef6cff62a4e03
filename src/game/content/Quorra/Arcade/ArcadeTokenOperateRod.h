#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace engine {
class ClipPlayer;
class Collider2D;
}  // namespace engine
namespace QX::Vesk::Core { class ActionAreaAttach; }

namespace QX::Vesk::Quorra {

class ArcadeCoinOutputer;

/// The lever that gives coins. Its animation calls GetToken when the coin falls.
class ArcadeTokenOperateRod : public ObjectInitializer {
  DESCRIBED(ArcadeTokenOperateRod, ObjectInitializer, "QX.Vesk.Quorra.ArcadeTokenOperateRod")
 public:
  void Initialize() override;
  void OnTouch(QXRaycastHit touch);
  void GetToken();
  void OnTokenOperateRodAnimationComplete();

 private:
  Ref<ArcadeCoinOutputer> coinOutputer;
  Ref<ActionAreaAttach> tokenPoolArea;
  Ref<QXRaycastReceiver> tapRecevier;
  Ref<ClipPlayer> rodAnimation;  ///< if null, the lever gives no coins
  Ref<Collider2D> tapCollider;   ///< disabled while the lever moves
};

}  // namespace QX::Vesk::Quorra
