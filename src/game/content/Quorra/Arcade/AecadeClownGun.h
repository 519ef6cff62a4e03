#pragma once
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectSortable.h"
#include "game/core/world/ICameraBlocker.h"

namespace engine { class Collider2D; }

namespace QX::Vesk::Quorra {

class ArcadeClownBallPool;

/// The gun before the clown. It aims at the finger that holds it and shoots by itself, and once for a tap,
/// but never faster than its beat.
class AecadeClownGun : public ObjectSortable, public ICameraBlocker {
  DESCRIBED(AecadeClownGun, ObjectSortable, "QX.Vesk.Quorra.AecadeClownGun")
 public:
  void Initialize() override;
  void SetGunShootState(bool isRunning);
  void OnTouch(QXRaycastHit touch);
  void OnTouching(Vec3 touchPosition);  ///< on the screen
  void OnRelease(QXTouch* touch);
  void Update() override;
  void OnOnComplete(SceneObject* ball);
  void OnDestroy() override;

 private:
  void Shoot();
  void AimAt(int index);
  Ref<Collider2D> touchArea;                       ///< reaches up to the teeth; off without a game, to scroll the view there
  Ref<ArcadeClownBallPool> clownBallPool;
  Ref<PictureRenderer> svgRender;
  std::vector<std::shared_ptr<Picture>> svgList;   ///< the gun at each aim
  Ref<SceneObject> shootPoint;                     ///< goes to the aim
  std::vector<Ref<SceneObject>> shootPointsList;   ///< the aims, from left to right
  Ref<SceneObject> originalPoint;                  ///< the joint: balls fly from here through the aim
  int midleIndex = 10;                             ///< aim of the resting gun
  float shakingDistance = 0.1f, shakingDuration = 0.1f;
  bool canShoot = false;
  float originalY = 0;
  float addTime = 0;                               ///< held since the last shot
  float intervalTime = 0.6f;
  int fingerID = QXTouch::freeFingerId;
  bool isTouched = false, hasShot = false;         ///< the latter: since the finger came
  bool owesShot = false;                           ///< for a tap, as soon as the beat allows
  double shotAt = 0;                               ///< the last time
};

}  // namespace QX::Vesk::Quorra
