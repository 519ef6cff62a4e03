#pragma once
#include <optional>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ITakesBack.h"
#include "game/core/items/vehicles/ItemCar.h"
#include "game/core/pets/ItemPetToy.h"

namespace QXCommon { class QXDrag; }
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

class BeachSandSite;

/// A swimming ring, a boat or another float. It dips for a moment when a friend or thing is put on it.
class BeachOnSeaItem : public ItemToRideOn {
  NAMED(BeachOnSeaItem, ItemToRideOn, "QX.Vesk.Belvane.BeachOnSeaItem")
 public:
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
};

/// A surfboard. It foams and makes a sound while a finger holds it.
class BeachSurfboard : public ItemToRideOn {
  DESCRIBED(BeachSurfboard, ItemToRideOn, "QX.Vesk.Belvane.BeachSurfboard")
 public:
  void Initialize() override;
  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnDestroy() override;

 private:
  void PlaySound(const std::string& name);
  void StopSound();
  void Foam(bool on);
  std::vector<Ref<EffectController>> boardEffect;
  std::string boardSoundName;
  int soundId = -1;
};

/// The two seats of a boat. Unlike in a car, a new rider doesn't throw the old one out.
class BelvaneBeachBoatAttachArea : public ActionAreaAttachSlot, public ITakesBack {
  DESCRIBED(BelvaneBeachBoatAttachArea, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneBeachBoatAttachArea")
 public:
  void SetCarDrag(bool enable);
  void OnScenePrepareSave();
  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// Returns the first free seat. A friend from a save gets the old seat back.
  SceneObject* GetSlotAttachPoint(ItemDraggable* item) override;
  bool RestoreFromSave(ItemDraggable* item, Vec2 at) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  bool IsSlotTaken() override { return false; }
  bool AcceptsStains() const override { return false; }

 private:
  bool IsSecondSeatNearer(Vec2 to) const;
  Ref<SceneObject> attachPoint1, attachPoint2;
  std::optional<Vec2> leftAt;  ///< only set during RestoreFromSave(): the friend's position in the save
  std::vector<Ref<Collider2D>> dragColliders;
  Ref<QXDrag> drag;
  bool isFallingDown = false;
};

/// A ball that makes a sound when it lands.
class BeachVolleyball : public ItemPetToy {
  NAMED(BeachVolleyball, ItemPetToy, "QX.Vesk.Belvane.BeachVolleyball")
 public:
  void OnAttachedToArea(ActionArea* area) override;

 private:
  void OnLanded(ActionAreaAttach* area, ItemDraggable* item);
};

/// A megaphone. Each tap switches it on or off and plays the same sound. It is mirrored in the left hand.
class BeachMegaphoneItem : public ItemDraggable {
  DESCRIBED(BeachMegaphoneItem, ItemDraggable, "QX.Vesk.Belvane.BeachMegaphoneItem")
 public:
  void ToggleObject(ObjectState state, bool withChildren) override;
  Vec3 GetRotationByType(ItemRotationType type) override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 private:
  void SwitchOff();
  Ref<EffectController> effect;
  bool isOn = false;
};

/// A conch shell with a picture of the sea inside, which is paler while the shell lies in water.
class BeachConchItem : public ItemDraggable {
  DESCRIBED(BeachConchItem, ItemDraggable, "QX.Vesk.Belvane.BeachConchItem")
 public:
  void Initialize() override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;

 private:
  void CheckWaterArea(ActionArea* holder);
  Ref<PictureRenderer> seaSVG;
  /// Colours of the sea in the shell. The names are misleading: `underWater` is used on land, and `outWater` in water.
  Color underWater = White, outWater{1, 1, 1, 0.4f};
};

/// A bucket for sand. A tap on a full bucket empties it on a castle nearby.
class BeachSandBucketItem : public ItemDraggable {
  DESCRIBED(BeachSandBucketItem, ItemDraggable, "QX.Vesk.Belvane.BeachSandBucketItem")
 public:
  bool IsFull = false;
  void SetBucketState(bool fullState);
  void UpdateSandSVG();
  void RotateToPouring();
  void RotateToDefault(bool withTween);

  void Initialize() override;
  void Reset() override;
  void AnswerTap() override;
  void OnDestroy() override;

 private:
  void PlaySound(const std::string& name);
  Ref<PictureRenderer> sandSVG;
  Ref<EffectController> particle;
  Ref<SceneObject> model;
  int direction = 1;
  float roateTime = 0.3f;
  std::string scoopSoundName, castleSoundName;
  Tween tween;
  int soundId = -1;
};

// These things have their own classes so that areas can accept them by class.
class BeachPearlsItem : public ItemDraggable, public IAdornsHead {
  NAMED(BeachPearlsItem, ItemDraggable, "QX.Vesk.Belvane.BeachPearlsItem")
};
class BeachSandCastlesItem : public ItemDraggable {
  NAMED(BeachSandCastlesItem, ItemDraggable, "QX.Vesk.Belvane.BeachSandCastlesItem")
};
class BeachShovelItem : public ItemDraggable {
  NAMED(BeachShovelItem, ItemDraggable, "QX.Vesk.Belvane.BeachShovelItem")
 public:
  void AnswerTap() override;  ///< digs if something is buried where the shovel is
  void OnTaken() override;
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;

 private:
  BeachSandSite* Hole() const;  ///< the sand with buried things where the shovel is, or null
  Ref<BeachSandSite> takenFrom;
  int depthWhenTaken = 0;
  double lastInside = 0;        ///< time when the shovel was last in `takenFrom`, in seconds
};

}  // namespace QX::Vesk::Belvane
