#pragma once
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/world/VeskMusicPlayer.h"

namespace QX::Vesk::Lurra {

/// A little electric fan. A tap turns it on or off.
class ParkFan : public ItemDraggable {
  DESCRIBED(ParkFan, ItemDraggable, "QX.Vesk.Lurra.ParkFan")
 public:
  static constexpr float MAXSPEED = 1080;  ///< speed of the blades in degrees per second
  void ToggleRotate(bool on) { targetSpeed = on ? MAXSPEED : 0; }
  float CurrentSpeed() const { return currentSpeed; }
  void Reset() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;
  void Update() override;

 private:
  Ref<SceneObject> rotateTransform;  ///< the blades
  bool on = false;
  float currentSpeed = 0, targetSpeed = 0;
};

/// A folded map. It is unfolded while a friend's hand holds it.
class ParkMap : public ItemDraggable {
  DESCRIBED(ParkMap, ItemDraggable, "QX.Vesk.Lurra.ParkMap")
 public:
  void Initialize() override;
  void ToggleFold(bool fold);
  void ToggleColliderSize(bool fold);
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  bool IsInHand() const { return isInHand; }

 private:
  Ref<PictureRenderer> foldRender, unfoldRender;
  bool isInHand = false;
};

/// Decides whether a touch reaches a map or what overlaps it. Where an open map and the friend who holds it overlap, touches reach
/// the friend.
class ParkMapTouch : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(ParkMapTouch, Component, "QX.Vesk.Lurra.ParkMapTouch")
 public:
  int GetSortingLayerValue() override { return map ? map->GetSortingLayerValue() : 0; }
  int GetOrderInLayer() override;

 private:
  Ref<ParkMap> map;
};

/// The music of this pack: a tune for each place, the same by day and by night.
class LurraMusicPlayer : public VeskMusicPlayer {
  NAMED(LurraMusicPlayer, VeskMusicPlayer, "QX.Vesk.Lurra.LurraMusicPlayer")
 public:
  void PlayBackgroundSound(const std::string& sceneName) override { ToggleToSound("BGM_" + sceneName); }
  void PlayFairytaleHarpBackgroundSound() { ToggleToSound("BGM_Fairytale_Harp"); }
};

/// For saved data that belongs to no single place. Nothing uses it yet.
class VeskLurraSaveData {};

/// Only exists for records in saves of older versions.
class TransfuseBottleData : public SaveData {
  DESCRIBED(TransfuseBottleData, SaveData, "QX.Vesk.Lurra.TransfuseBottleData")
 public:
  int positionIndex = 0;
  TransfuseBottleData() = default;
  explicit TransfuseBottleData(const SaveData& baseData) {
    UniqueId = baseData.UniqueId;
    DefaultLocationId = baseData.DefaultLocationId;
    LocationId = baseData.LocationId;
  }
};

}  // namespace QX::Vesk::Lurra
