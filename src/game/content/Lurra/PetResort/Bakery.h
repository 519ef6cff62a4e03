#pragma once
#include <functional>
#include <string>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/IKeepsThings.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class ClipPlayer; }
namespace QXCommon { class QXDrag; }
namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Lurra {

NAMED_ENUM(CakeToolTypeEnum, CakeMold = 0, CookieMole = 1, CupcakeMole = 2, PastryBag = 3, CakeBowl = 4, Other = 20)
NAMED_ENUM(CupCakeTypeEnum, CupCake, StarCookie, BeerCookie, HeartCookie)

class LurraResortCakeTools : public ItemDraggable {
  DESCRIBED(LurraResortCakeTools, ItemDraggable, "QX.Vesk.Lurra.LurraResortCakeTools")
 public:
  CakeToolTypeEnum CurrentCakeToolType() const { return cakeToolType; }
  bool CanAttachArea(ActionArea* area) override;
  virtual bool HasRoomForFlour() const { return false; }
  /// Takes flour. Returns false if there is no room for it. Sets `flourCost` to the number of portions.
  virtual bool FillWithFlour(int& flourCost);

 private:
  CakeToolTypeEnum cakeToolType = CakeToolTypeEnum::Other;
};

/// A bowl of flour. It pours into every mould that it is held over. At a tap, it moves to the nearest mould by itself. The more
/// baked cakes there are when the place opens, the less flour it contains.
class LurraResortCakeBowlTool : public Component, public IInitializeable {
  DESCRIBED(LurraResortCakeBowlTool, Component, "QX.Vesk.Lurra.LurraResortCakeBowlTool")
 public:
  bool HasFlour() const;
  void DecreaseFlour(int count);
  void SetVisualProgress(float progress);
  float CurrentProgress() const { return currentProgress; }
  void Serve();  ///< fills the nearest mould that has room; called at a tap
  /// Moves to the mould, pours and comes back. Returns false if that isn't possible now.
  bool GoAndFill(LurraResortCakeTools& mold);
  Event<> OnWayHome;  ///< raised when the bowl begins to return to the worktop
  void Initialize() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();
  void OnDragStart(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);
  void FillMoldsBelow();
  void Pour();
  void ServeNext();
  void FillServed();
  void GoHome();
  void MakeRoom();
  void RotateBack(float delay);
  void SortInFront(bool front);

  Ref<SceneObject> raycastPoint, flourVisual;
  Ref<SceneObject> maxReference, emptyReference;  ///< position and size of the flour in a full and in an empty bowl
  int maxCount = 12;                              ///< portions of flour in a full bowl
  Ref<ActionAreaAttach> cupcakeArea, bigCakeArea;  ///< where baked cupcakes and big cakes lie
  Ref<EffectController> liquidEffect;
  Vec3 originalPosition;
  float currentProgress = 1, progressStep = 0.1f;
  bool dragging = false, serving = false, isInFront = false;
  SortingLayer layerAtRest;
  Ref<LurraResortCakeTools> served;
  InvokeHelper::Handle wayHome;  // pending call of GoHome
};

class LurraResortCakeMoldTool : public LurraResortCakeTools {
  DESCRIBED(LurraResortCakeMoldTool, LurraResortCakeTools, "QX.Vesk.Lurra.LurraResortCakeMoldTool")
 public:
  const std::vector<Ref<ActionAreaAttach>>& CakeArea() const { return bigCakeArea; }
  bool CanBake() const;  ///< true if there is batter in the mould
  void BakeTheCake(std::function<void()> callBack);
  bool HasRoomForFlour() const override;
  bool FillWithFlour(int& flourCost) override;
  void Initialize() override;

 private:
  void ShowBatter(bool on);
  void OnCakeAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnCakeDetached(ActionAreaAttach* area, ItemDraggable* item);
  std::vector<Ref<Renderer>> noBakeCakeSVG;       ///< raw batter
  std::vector<Ref<ActionAreaAttach>> bigCakeArea;  ///< for the baked cake
  Ref<ClipPlayer> bakeAnimation;
  std::string bakeAnimationName;
  Ref<Renderer> bakeingSVG;
};

class LurraResortCupcakeMoldTool : public LurraResortCakeTools, public IKeepsThings {
  DESCRIBED(LurraResortCupcakeMoldTool, LurraResortCakeTools, "QX.Vesk.Lurra.LurraResortCupcakeMoldTool")
 public:
  bool HaveCupCakeMold = false, HaveCupCake = false, IsFoodInCup = false;
  ActionAreaAttach* CakeArea() const { return cakeArea; }
  bool CanBake() const;
  void BakeTheCake(std::function<void()> callBack);
  void SetOriginalSortingOrder();
  bool HasRoomForFlour() const override;
  bool FillWithFlour(int& flourCost) override;
  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void AnswerTap() override;  ///< lets the cake hop out of the mould
  void Reset() override;

 private:
  void ShowBatter(bool on);
  void ShowBaking(bool on);
  void OnCakeInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnCakeDetached(ActionAreaAttach* area, ItemDraggable* item);
  void SetTouchHeight(float height);
  void OnBakeFrame(OstrelSVGAnimator* animator, int frame);
  void OnBaked(OstrelSVGAnimator* animator);
  Ref<Renderer> noBakeCakeSVG;
  Ref<ActionAreaAttach> cakeArea;
  Ref<OstrelSVGAnimator> bakeAnimation;
  Ref<Renderer> bakeCupCakeSVG;
  int originalSortingOrder = 0;
  std::function<void()> whenBaked;
};

class LurraResortCakeToolsArea : public ActionAreaAttach {
  NAMED(LurraResortCakeToolsArea, ActionAreaAttach, "QX.Vesk.Lurra.LurraResortCakeToolsArea")
 public:
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return true; }
};

/// A slot for one kind of cookie, or the inside of a cupcake mould.
class LurraResortCakeToolsAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(LurraResortCakeToolsAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Lurra.LurraResortCakeToolsAreaSlot")
 public:
  CupCakeTypeEnum cupCakeType{};
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

class PetResortCookieItem : public ItemConsumable {
  NAMED(PetResortCookieItem, ItemConsumable, "QX.Vesk.Lurra.PetResortCookieItem")
};

}  // namespace QX::Vesk::Lurra
