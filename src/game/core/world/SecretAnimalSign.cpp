/*
 * Animates a map sign through its scale: it bounces in, then pulses until it disappears. `tweener`
 * holds the bounce or the pulse, and each is killed before the next begins, as two tweens would
 * fight over the same scale.
 */
#include "game/core/world/SecretAnimalSign.h"

#include "game/core/scenes/map/SharedOstrel.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

void SecretAnimalSign::Describe(Description& d) {
  Component::Describe(d);
  d("sceneId", sceneId)("misteryRender", misteryRender);
}

void SecretAnimalSign::Appear(float delay) {
  KillTween();
  // Hides the sign during the delay, as the tween grows it from 0.
  Owner().SetLocalScale({});
  tweener = tween::Scale(&Owner(), 1, 0.5f).SetEase(Ease::OutBounce).SetDelay(delay).OnComplete([this] { Pulse(); });
  CallLater(&SecretAnimalSign::PlayAppearSound, delay);
}

void SecretAnimalSign::PlayAppearSound() {
  // Signs also appear on islands that aren't in view.
  if (misteryRender && misteryRender->IsSeen()) SharedOstrel::PlaySound("SharedOstrel_Monster_Pop", &Owner());
}

void SecretAnimalSign::Pulse() {
  KillTween();
  // -1 repeats without end, swinging between the normal size and 1.1 times that.
  tweener = tween::Scale(&Owner(), 1.1f, 0.5f).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
}

void SecretAnimalSign::Disappear(float delay) {
  if (auto* effect = Owner().GetBelow<EffectController>()) {
    effect->Owner().SetPosition(Position() + Vec3{0, 1, 0});
    CoroutineExtentions::ExecuteDelay(this, delay, [effect = Ref<EffectController>(effect)] { if (effect) effect->Play(); });
  }
  // Not stored in `tweener`, so the pulse goes on during the delay, and KillTween() ends only the
  // pulse when the shrinking starts.
  tween::Scale(&Owner(), 0, 0.5f).SetDelay(delay).OnStart([this] { KillTween(); });
}

void SecretAnimalSign::Disappear() {
  KillTween();
  Owner().SetLocalScale({});
}

}  // namespace QX::Vesk::Core
