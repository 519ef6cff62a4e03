#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/areas/ActionAreaLink.h"

namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Ostrel {

/// Three digits: a price in cents.
class WeighingNumber : public Component {
  DESCRIBED(WeighingNumber, Component, "QX.Vesk.Ostrel.WeighingNumber")
 public:
  std::vector<std::shared_ptr<Picture>> numberAssets;  ///< 0 to 9
  Ref<PictureRenderer> number1, number2, number3;      ///< hundreds, tens, units

  void UpdateWithNumber(const std::string& strNumber);
  void Close() { Owner().SetActive(false); }
};

/// The drawer of a till. Money held over it opens it, money put in closes it; then the money is taken and the
/// price begins anew. The object above the area is what moves.
class CashRegisterArea : public ActionAreaAttach {
  DESCRIBED(CashRegisterArea, ActionAreaAttach, "QX.Vesk.Ostrel.CashRegisterArea")
 public:
  /// What the thing and all that lies on it cost. Each keeps its price as long as the place is open.
  void AddItemPrice(ItemDraggable* item, bool useTween);
  void OpenByHoovering(int itemID);
  void Open();
  void Close();
  void Toggle() { isOpen ? Close() : Open(); }
  float TotalPrice() const { return totalPrice; }
  bool IsOpen() const { return isOpen; }

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnActionTriggered(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  void OnDestroy() override;

 private:
  void AddPrice(ItemDraggable* item);
  void UpdatePrice();
  void OnClosed();

  Ref<SceneObject> cashOpenPoint;
  float duration = 0.5f;
  Ref<WeighingNumber> weighingNumber;
  Ref<SimpleParticlePlayer> scanParticlePlayer, cloudParticlePlayer;  ///< at each scan; when money is taken
  std::vector<int> itemsByHoovering;                                  ///< item ids of what opens it

  std::map<std::string, float> dicPrice;  // by unique id
  float totalPrice = 0;
  bool isOpen = false, isTweening = false;  // the latter while it closes
  Vec3 cashClosePosition;
  Tween openCloseTweener;
};

/// A second spot that opens the drawer.
class CashRegisterLink : public ActionAreaLink {
  DESCRIBED(CashRegisterLink, ActionAreaLink, "QX.Vesk.Ostrel.CashRegisterLink")
 public:
  Ref<CashRegisterArea> cashRegisterArea;
  void OnItemHovering(ItemDraggable* item) override;
};

/// Prices whatever is held over it or put on it, and passes it on along the counter.
class ActionAreaScanner : public ActionAreaAttachRedirect {
  DESCRIBED(ActionAreaScanner, ActionAreaAttachRedirect, "QX.Vesk.Ostrel.ActionAreaScanner")
 public:
  Ref<CashRegisterArea> cashRegisterArea;
  Ref<ActionArea> nextArea;  ///< none: the fallback area

  void OnItemHovering(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void PassOnSoon();
  void PassOn();
  bool processing = false;
};

}  // namespace QX::Vesk::Ostrel
