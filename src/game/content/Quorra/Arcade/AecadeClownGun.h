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

/// The gun that shoots at the clown's teeth. While a finger holds the gun, it aims at the finger and shoots every `intervalTime`
/// seconds. A short tap fires one shot.
class AecadeClownGun : public ObjectSortable, public ICameraBlocker {
  DESCRIBED(AecadeClownGun, ObjectSortable, "QX.Vesk.Quorra.AecadeClownGun")
 public:
  void Initialize() override;
  void SetGunShootState(bool isRunning);
  void OnTouch(QXRaycastHit touch);
  void OnTouching(Vec3 touchPosition);  ///< `touchPosition` is in pixels
  void OnRelease(QXTouch* touch);
  void Update() override;
  void OnOnComplete(SceneObject* ball);
  void OnDestroy() override;

 private:
  void Shoot();
  void AimAt(int index);
  Ref<Collider2D> touchArea;                       ///< disabled between games, so that a finger there can scroll the view
  Ref<ArcadeClownBallPool> clownBallPool;
  Ref<PictureRenderer> svgRender;
  std::vector<std::shared_ptr<Picture>> svgList;   ///< the gun's picture for each direction
  Ref<SceneObject> shootPoint;                     ///< the muzzle, where balls start
  std::vector<Ref<SceneObject>> shootPointsList;   ///< where the muzzle is for each direction, from left to right
  Ref<SceneObject> originalPoint;                  ///< the gun's joint; balls fly in the direction from here to the muzzle
  int midleIndex = 10;                             ///< index of the gun's direction at rest
  float shakingDistance = 0.1f, shakingDuration = 0.1f;
  bool canShoot = false;
  float originalY = 0;
  float addTime = 0;                               ///< seconds that fingers have held the gun since the last shot
  float intervalTime = 0.6f;
  std::vector<int> fingers;                        ///< ids of the fingers that hold the gun; it aims at the first one
  bool isTouched = false, hasShot = false;         ///< `hasShot`: the gun has shot since it was touched
  bool owesShot = false;                           ///< a tap was too short for a shot; Update fires one later
  double shotAt = 0;
};

}  // namespace QX::Vesk::Quorra
