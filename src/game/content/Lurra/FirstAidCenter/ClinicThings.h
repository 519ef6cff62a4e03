#pragma once
#include <memory>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

NAMED_ENUM(FilmType, Animal, Pet, Crab, Chicken, Unicorn, Dragon, Bird, Snake)

class CTFilmSaveData : public ItemSaveData {
  DESCRIBED(CTFilmSaveData, ItemSaveData, "QX.Vesk.Lurra.CTFilmSaveData")
 public:
  int filmType = 0;
  CTFilmSaveData() = default;
  explicit CTFilmSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// An X-ray picture of somebody's bones.
class FirstAidCenterCTFilm : public ItemDraggable {
  DESCRIBED(FirstAidCenterCTFilm, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterCTFilm")
 public:
  void UpdateVisual();
  void SetType(FilmType type);
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  FilmType filmType{};
  Ref<PictureRenderer> render;
  std::vector<std::shared_ptr<Picture>> svgList;  ///< by type
};

/// A place for an organ in a model. Its lid pops open when one comes or goes.
class FirstAidCenterOrganModelSlot : public ActionAreaAttachSlot {
  DESCRIBED(FirstAidCenterOrganModelSlot, ActionAreaAttachSlot, "QX.Vesk.Lurra.FirstAidCenterOrganModelSlot")
 public:
  void ToggleCover(bool isOpen);
  void Initialize() override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized() { isInited = true; }
  void Pop();
  void Glow(bool on);
  void KeepInReach();  ///< an organ takes part in nothing while it is in here, but a finger gets it out
  Ref<SceneObject> cover, openedPoint;
  Ref<EffectController> idleEffect, openEffect;  ///< glows while an organ is in it; when it opens
  bool isInited = false, isOpened = false;
  Vec3 closedPosition, openedPosition;
  Sequence sequence;
};

/// Nobody sits in it while somebody carries it, and it is never a present.
class FirstAidCenterWheelChair : public ItemDraggable {
  NAMED(FirstAidCenterWheelChair, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterWheelChair")
 public:
  bool IsAnimalInside() const { return isAnimalInside; }
  bool CarriesCharacter() const override { return isAnimalInside; }
  void ToggleSitArea(bool isEnable);
  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;

 private:
  void OnSceneInitialized();
  bool isAnimalInside = false;
};

}  // namespace QX::Vesk::Lurra
