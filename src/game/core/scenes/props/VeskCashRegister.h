#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/areas/OpensForHeld.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class EffectController;
class ItemDraggable;
class QXTapChecker;
enum class ObjectState;
struct TapInfo;

/// The till of a shop. Everything held over its scanner or put on it beeps and costs something. Its drawer opens
/// for a coin or a tap, and closes over the coins, which then are paid: they vanish and the price is 0 again. When a coin goes on
/// instead, those that lie there stay.
class VeskCashRegister : public Component, public IInitializeable, public OpensForHeld {
  DESCRIBED(VeskCashRegister, Component, "QX.Vesk.Core.VeskCashRegister")
 public:
  /// Digits in a row, and a point that moves between them.
  struct Display {
    std::vector<std::shared_ptr<Picture>> numberAssets;  ///< 0 to 9
    std::vector<Ref<PictureRenderer>> numberRenders;     ///< places from left to right, with a picture each at first
    Ref<PictureRenderer> dot;                            ///< none: only whole numbers are shown

    void Describe(Description& d);
    /// With two decimals, as far as there is room.
    void Show(float number);
    Vec3 GetDotOffset() const;                           ///< from a digit to the point after it

   private:
    std::optional<Vec3> dotOffset;
  };

  Display display;
  Ref<ActionAreaAttach> coinArea, scanArea;  ///< in the drawer, and on the scanner
  Ref<QXTapChecker> drawerTapCollider;
  Ref<EffectController> disappearEffect;     ///< when coins are paid
  Ref<EffectController> scanEffect;
  Ref<SceneObject> drawer, itemMoveTarget;   ///< where scanned things are carried to
  float drawerOpenOffset = 0;                ///< its way along its own y

  void Initialize() override;
  void AddPrice(float price);
  void ResetPrice();
  float GetPrice(ItemDraggable* item) const; ///< any price
  float CurrentPrice() const { return currentPrice; }
  void TriggerScanFuncion(ItemDraggable* item);
  void Scan();                               ///< light and beep
  void Update() override;

 protected:
  bool IsMouth() const override { return true; }
  bool IsShut() const override { return !drawerOpenned; }
  void OpenForHeld() override { ToggleDrawer(true); }
  void ShutAgain() override { ToggleDrawer(false, false); }

 private:
  void OnItemHoveringCoinArea(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemTriggerCoinArea(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemHoveringScanArea(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemPositionInScanArea(ActionAreaAttach* area, ItemDraggable* item);
  void OnTap(TapInfo info);
  void MoveItem(ItemDraggable* item);
  void OnItemMoved(ItemDraggable* item);
  void ToggleDrawer(bool open, bool pays = true);  // when it has closed
  void ToggleCoins(ObjectState state);       // the area stays open for more
  void HideCoins();
  void TryRecycleCoinsInDrawer();

  std::optional<float> closeDrawerCountdown, scanCountdown;  // over a coin; until something is scanned again
  float currentPrice = 0, drawerClosedY = 0;
  bool drawerOpenned = false;
};

}  // namespace QX::Vesk::Core
