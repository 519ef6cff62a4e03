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

/// The till of a shop. Each thing that is put on its scanner or held over it adds a random price. The drawer opens at a tap, or
/// when a coin is held over it. If it closes with coins in it, they disappear and the price is set to 0. Both stay if it only
/// opened for a coin that wasn't put in.
class VeskCashRegister : public Component, public IInitializeable, public OpensForHeld {
  DESCRIBED(VeskCashRegister, Component, "QX.Vesk.Core.VeskCashRegister")
 public:
  /// A row of digits with a decimal point that moves.
  struct Display {
    std::vector<std::shared_ptr<Picture>> numberAssets;  ///< pictures of the digits 0 to 9
    /// The digits from left to right. The first one must already have a picture in the scene file, as its size is measured.
    std::vector<Ref<PictureRenderer>> numberRenders;
    Ref<PictureRenderer> dot;                            ///< the decimal point; null: only whole numbers are shown

    void Describe(Description& d);
    /// Shows two decimals if there is room for them.
    void Show(float number);
    Vec3 GetDotOffset() const;                           ///< offset from a digit to the decimal point after it

   private:
    std::optional<Vec3> dotOffset;
  };

  Display display;
  Ref<ActionAreaAttach> coinArea, scanArea;  ///< the areas in the drawer and on the scanner
  Ref<QXTapChecker> drawerTapCollider;
  Ref<EffectController> disappearEffect;
  Ref<EffectController> scanEffect;
  Ref<SceneObject> drawer, itemMoveTarget;   ///< things that are put on the scanner move to itemMoveTarget
  float drawerOpenOffset = 0;                ///< units by which the drawer moves along y to open

  void Initialize() override;
  void AddPrice(float price);
  void ResetPrice();
  float GetPrice(ItemDraggable* item) const;  ///< returns a random price
  float CurrentPrice() const { return currentPrice; }
  void TriggerScanFuncion(ItemDraggable* item);
  void Scan();                               ///< plays the scanner's light and sound
  void Update() override;

 protected:
  bool OpensForPassingThings() const override { return true; }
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
  void ToggleDrawer(bool open, bool pays = true);  // if `pays` is false, closing keeps the drawer's coins and the price
  void ToggleCoins(ObjectState state);       // changes the state of the coins, but not of their area
  void HideCoins();
  void TryRecycleCoinsInDrawer();

  std::optional<float> closeDrawerCountdown, scanCountdown;  // seconds until the drawer closes, and until the next scan
  float currentPrice = 0, drawerClosedY = 0;
  bool drawerOpenned = false;
};

}  // namespace QX::Vesk::Core
