#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/ICameraBlocker.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/SwipeSpeed.h"

namespace engine { class Camera; }
namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

class Animal;
class AnimalCategoryButton;
class AnimalDockArea;
class AnimalDockButton;
class CameraController;

/// The friends' room at the lower edge of the screen, with all friends who aren't in the open place. A button opens it: the camera
/// moves down and the friends rise. The row of friends can be scrolled sideways. If the dock isn't touched for a while, it closes.
class AnimalDock : public SaveableObjectStatic, public ICameraBlocker {
  DESCRIBED(AnimalDock, SaveableObjectStatic, "QX.Vesk.Core.AnimalDock")
 public:
  static constexpr float risingDuration = 0.7f, maxScrollOffset = 10, StaysOpen = 10;
  static constexpr float FriendsInView = 2.5f;  ///< if fewer friends than this fit into the view, they stand closer

  static bool Holds(const Animal* animal);
  static float RisingDuring() { return risingDuration; }
  AnimalDockArea* DockArea() const { return animalDockArea; }
  AnimalDockButton* DockButton() const { return animalDockButton; }
  bool IsOpen() const { return isOpen; }
  bool IsAnimating() const { return isAnimating; }
  bool IsShut() const { return !isOpen && !isAnimating; }

  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  /// Creates the root of the dock's saved tree. Its id is "0" in all places.
  std::shared_ptr<HierarchyData> GetHierarchyData() override;
  void Update() override;
  void OnDestroy() override;

  void ToggleAnimalDock();  ///< Opens or closes the dock. Does nothing while it moves.
  void AnimalDockGoDown();
  void ResetGoDownInvoke();
  void OnDockRiseAndFallOver();
  /// Lets a friend in through the door of the closed dock. He is in view when the dock opens next.
  bool LetIn(ItemDraggable* guest);

  // Scrolling with a finger
  void OnTouch(QXRaycastHit hit);
  void OnTouching(QXTouch* touch);
  void OnTouchUp(QXTouch* touch);
  /// Returns the factor that slows the row beyond its ends: from 1 at an end to 0 at `maxDistance` beyond it.
  static float GetRatio(float curDistance, float maxDistance);
  /// Closes gaps at the row's ends, and makes sure that a friend is in view.
  void ComeToRest();
  /// Scrolls until the point `pointInRow` of the row is at `worldX`, as far as the row's ends allow.
  void BringTo(float pointInRow, float worldX);

  // Categories of friends, in a dock that has buttons for them
  bool EnableCategoryButton() const;
  void InitializeAnimalCategory();
  void InitializeCategoryButton();
  void OnAnimalCategoryButtonTouch(AnimalCategory category);
  void ChangeCategoryTo(AnimalCategory category, bool withTween);
  void ChangeAreaCategory(AnimalCategory category, bool withTween);
  void ToggleCategoryButton(bool show, bool withTween);
  void ToggleAnimalActive(bool active);
  void ResetDockScroolPosition(bool withTween);

 private:
  void OnSceneInitialized();
  bool IsPlayedIn() const;
  float Overflow() const;  ///< units by which the row is wider than the view; can be negative
  float WithinEnds(float x) const;
  void FitRow();
  void BringToMiddle(const ItemDraggable& guest);  ///< scrolls without an animation
  void ForgetTouch();
  /// Lets the row move on after a finger has pulled it by this share of the screen's width. Negative: to the left.
  void GlideAfterPull(float pulled);
  void ScrollTo(float x, float seconds);

  Ref<CameraController> cameraController;
  Ref<Camera> targetCamera;
  Ref<SoundPlayer> soundPlayer;
  Ref<AnimalDockArea> animalDockArea;
  Ref<AnimalDockButton> animalDockButton;
  Ref<AnimalCategoryButton> animalCategoryButton;  ///< may be null
  bool isOpen = false, isAnimating = false, isTouched = false;
  int touchFingerId = -1;
  Vec3 touchingPosition;
  /// A pull at the row of friends: the finger's x at the start (`from`) and after its last movement (`restsAt`), in pixels, the time
  /// of that movement, and the row's x at the start.
  struct Pull { float from, restsAt; double movedAt; float rowFrom; };
  Pull pull{};
  int pullsInARow = 0;           // successive pulls in one direction; negative: to the left
  SwipeSpeed swipe;
  float fittedWidth = 0;         // the view's width when the friends were last spaced
  Ref<ItemDraggable> newcomer;   // the last friend who came through the door while the dock was closed
  InvokeHelper::Handle dockGoDownInvoke;
  Tween dockScrollBackTween;
  Ref<QXRaycastReceiver> qxRaycastReceiver;
  AnimalCategory currentCategory = AnimalCategory::All;
};

}  // namespace QX::Vesk::Core
