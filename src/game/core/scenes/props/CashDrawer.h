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

/// Shows a price up to 999 cents with three digits.
class PriceDisplay : public Component {
  DESCRIBED(PriceDisplay, Component, "QX.Vesk.Core.PriceDisplay")
 public:
  std::vector<std::shared_ptr<Picture>> numberAssets;  ///< pictures of the digits 0 to 9
  Ref<PictureRenderer> number1, number2, number3;      ///< the three digits, from left to right

  void UpdateWithNumber(const std::string& strNumber);
  void Close() { Owner().SetActive(false); }
};

/// The area for money in the drawer of a checkout. The drawer, which is the parent object, opens when money is held over it, and
/// closes when money is put in. The money then disappears, and the price is set to 0.
class CashDrawer : public ActionAreaAttach {
  DESCRIBED(CashDrawer, ActionAreaAttach, "QX.Vesk.Core.CashDrawer")
 public:
  Ref<SceneObject> cashOpenPoint;
  float duration = 0.5f;  ///< seconds for opening or closing
  Ref<PriceDisplay> weighingNumber;
  /// The price of each thing, by its unique id. It stays the same while the place is open.
  std::map<std::string, float> dicPrice;

  void OpenByHoovering(int itemID);
  void Open();
  void Close();
  void Toggle() { isOpen ? Close() : Open(); }
  /// Adds the price of the thing and of all that lies on it. `useTween` has no effect.
  void AddItemPrice(ItemDraggable* item, bool useTween);
  void UpdatePrice();
  float TotalPrice() const { return totalPrice; }
  bool IsOpen() const { return isOpen; }

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  void OnDestroy() override;

 protected:
  virtual bool OpensFor(int /*itemID*/) const { return false; }
  virtual void PlayPaid() {}               ///< called when the drawer has closed with money in it
  virtual void PlayPriced() {}
  virtual void AddPrice(ItemDraggable& item);
  void Charge(ItemDraggable& item);        ///< adds the price of this thing, but not of things on it

  float totalPrice = 0;

 private:
  void OnClosed();

  bool isOpen = false, isTweening = false;  // isTweening: the drawer is closing
  Vec3 cashClosePosition;
  Tween openCloseTweener;
};

/// A second area for money, which opens the drawer and passes the money on to it.
class CashDrawerLink : public ActionAreaLink {
  DESCRIBED(CashDrawerLink, ActionAreaLink, "QX.Vesk.Core.CashDrawerLink")
 public:
  Ref<CashDrawer> cashRegisterArea;
  void OnItemHovering(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Core
