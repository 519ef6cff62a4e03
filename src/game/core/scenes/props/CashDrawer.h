#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/areas/ActionAreaLink.h"

namespace QX::Vesk::Core {

/// Three digits: a price in cents.
class PriceDisplay : public Component {
  DESCRIBED(PriceDisplay, Component, "QX.Vesk.Core.PriceDisplay")
 public:
  std::vector<std::shared_ptr<Picture>> numberAssets;  ///< 0 to 9
  Ref<PictureRenderer> number1, number2, number3;      ///< hundreds, tens, units

  void UpdateWithNumber(const std::string& strNumber);
  void Close() { Owner().SetActive(false); }
};

/// What the drawers of the checkouts share. Money that is held over one opens it, money put in closes it; then the money is
/// taken and the price begins anew. Without money it stays as it is. The object above the area is what moves.
class CashDrawer : public ActionAreaAttach {
  DESCRIBED(CashDrawer, ActionAreaAttach, "QX.Vesk.Core.CashDrawer")
 public:
  Ref<SceneObject> cashOpenPoint;
  float duration = 0.5f;  ///< seconds of one move
  Ref<PriceDisplay> weighingNumber;
  std::map<std::string, float> dicPrice;  ///< by unique id: a thing costs the same as long as the place is open

  void OpenByHoovering(int itemID);
  void Open();
  void Close();
  void Toggle() { isOpen ? Close() : Open(); }
  /// What the thing and all that lies on it cost. `useTween` makes no difference.
  void AddItemPrice(ItemDraggable* item, bool useTween);
  void UpdatePrice();
  float TotalPrice() const { return totalPrice; }
  bool IsOpen() const { return isOpen; }

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnActionTriggered(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  void OnDestroy() override;

 protected:
  virtual bool OpensFor(int /*itemID*/) const { return false; }
  virtual void PlayPaid() {}               ///< when money is taken
  virtual void PlayPriced() {}
  virtual void AddPrice(ItemDraggable& item);
  void Charge(ItemDraggable& item);        ///< it alone, without what lies on it

  float totalPrice = 0;

 private:
  void OnClosed();

  bool isOpen = false, isTweening = false;  // the latter while it closes
  Vec3 cashClosePosition;
  Tween openCloseTweener;
};

/// A second spot that opens the drawer.
class CashDrawerLink : public ActionAreaLink {
  DESCRIBED(CashDrawerLink, ActionAreaLink, "QX.Vesk.Core.CashDrawerLink")
 public:
  Ref<CashDrawer> cashRegisterArea;
  void OnItemHovering(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Core
