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
};

/// An X-ray film. It shows the bones of a friend or pet.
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
  std::vector<std::shared_ptr<Picture>> svgList;  ///< in the order of FilmType
};

/// A slot for an organ in a model of a body. Its lid opens for a moment when an organ is put in or taken out.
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
  void MakeOrganTouchable();  ///< lets fingers take the organ out
  Ref<SceneObject> cover, openedPoint;
  Ref<EffectController> idleEffect, openEffect;  ///< shown while an organ is inside; played when the lid opens
  bool isInited = false, isOpened = false;
  Vec3 closedPosition, openedPosition;
  Sequence sequence;
};

/// A wheelchair. Nobody can sit in it while a friend holds it in his hand. It can't be wrapped as a gift.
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
