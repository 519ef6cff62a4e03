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

/// The lever that gives coins. Its clip calls GetToken when the coin falls and the other call at its end.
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
  Ref<ClipPlayer> rodAnimation;  ///< without one no coin falls
  Ref<Collider2D> tapCollider;   ///< off while the lever moves
};

}  // namespace QX::Vesk::Quorra
