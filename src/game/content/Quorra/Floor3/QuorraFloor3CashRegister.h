#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/areas/ActionAreaLink.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// The checkout of the third floor. Its areas do the work.
class QuorraFloor3CashRegister : public SaveableObjectStatic {
  NAMED(QuorraFloor3CashRegister, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3CashRegister")
};

/// Three digits.
class QuorraFloor3WeighingNumber : public Component {
  DESCRIBED(QuorraFloor3WeighingNumber, Component, "QX.Vesk.Quorra.QuorraFloor3WeighingNumber")
 public:
  std::vector<std::shared_ptr<Picture>> numberAssets;  ///< 0 to 9
  Ref<PictureRenderer> number1, number2, number3;      ///< from left to right

  void UpdateWithNumber(const std::string& strNumber);
  void Close();
};

/// The money in the drawer. It adds up what is bought and shows the sum. The drawer opens for money that is held over
/// it, and when it closes over some, that has been paid: the sum is 0 again, and the money goes home one day.
///
/// The drawer is the object above this one, and moves as a whole.
class QuorraFloor3CashRegisterArea : public ActionAreaAttach {
  DESCRIBED(QuorraFloor3CashRegisterArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor3CashRegisterArea")
 public:
  Ref<SceneObject> cashOpenPoint;
  float duration = 0.5f;                            ///< seconds of one move of the drawer
  Ref<QuorraFloor3WeighingNumber> weighingNumber;
  std::vector<Ref<ItemDraggable>> itemsByHoovering; ///< one of each kind of money
  Ref<EffectController> cloudParticle;              ///< at each payment

  std::map<std::string, float> dicPrice;            ///< by the goods' ids: a thing always costs the same
  float TotalPrice() const { return totalPrice; }
  bool IsOpen() const { return isOpen; }

  /// Counts a thing and all that lies on it. `useTween` makes no difference.
  void AddItemPrice(ItemDraggable* item, bool useTween);
  void RemoveItemPrice(ItemDraggable* /*item*/) {}
  void OpenByHoovering(int itemID);
  void Toggle() { isOpen ? Close() : Open(); }
  void Open();
  void Close();
  void UpdatePrice();

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnActionTriggered(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  void OnDestroy() override;

 private:
  void AddPrice(ItemDraggable* item);
  void ReducePrice(ItemDraggable* item);
  void OnChildItemDetached(ActionAreaAttach* area, ItemDraggable* item);
  void OnMoneyBoxClosed();

  std::vector<Ref<ItemDraggable>> listItemDraggable;  // what is counted, some of it more than once
  float totalPrice = 0;
  bool isOpen = false, isTweening = false;            // the latter while it closes
  Vec3 cashClosePosition;
  Tween openCloseTweener;
};

/// All of the till that isn't the drawer: money may be dropped anywhere on it.
class QuorraFloor3CashRegisterLink : public ActionAreaLink {
  DESCRIBED(QuorraFloor3CashRegisterLink, ActionAreaLink, "QX.Vesk.Quorra.QuorraFloor3CashRegisterLink")
 public:
  Ref<QuorraFloor3CashRegisterArea> cashRegisterArea;
  void OnItemHovering(ItemDraggable* item) override;
};

/// The counter: whatever is held over it or put on it is scanned, and again only after it was away.
class QuorraFloor3ScannerArea : public ActionAreaAttachRedirect {
  DESCRIBED(QuorraFloor3ScannerArea, ActionAreaAttachRedirect, "QX.Vesk.Quorra.QuorraFloor3ScannerArea")
 public:
  Ref<QuorraFloor3CashRegisterArea> cashRegisterArea;
  Ref<EffectController> scanLight;

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void OnSceneInitialized() { isInit = true; }
  void Scan(ItemDraggable* item);

  Ref<ItemDraggable> lastItem;
  double lastTime = 0;
  bool isInit = false;  // what lay here from the start is not for sale yet
};

}  // namespace QX::Vesk::Quorra
