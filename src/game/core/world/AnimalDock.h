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

/// The drawer below the view in which all characters wait who are in other places. A button opens it: the camera
/// sinks and they rise. It is scrolled sideways, and closes by itself when nobody touches it. Whoever is let go on the
/// button of the shut room goes in, too.
class AnimalDock : public SaveableObjectStatic, public ICameraBlocker {
  DESCRIBED(AnimalDock, SaveableObjectStatic, "QX.Vesk.Core.AnimalDock")
 public:
  static constexpr float risingDuration = 0.7f, maxScrollOffset = 10, StaysOpen = 10;
  static constexpr float FriendsInView = 2.5f;  ///< at least

  static bool Holds(const Animal* animal);  ///< false for none
  static float RisingDuring() { return risingDuration; }
  AnimalDockArea* DockArea() const { return animalDockArea; }
  AnimalDockButton* DockButton() const { return animalDockButton; }
  bool IsOpen() const { return isOpen; }
  bool IsAnimating() const { return isAnimating; }
  bool IsShut() const { return !isOpen && !isAnimating; }

  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  std::shared_ptr<HierarchyData> GetHierarchyData() override;  ///< "0", whichever place it is in
  void Update() override;
  void OnDestroy() override;

  void ToggleAnimalDock();  ///< not while it moves
  void AnimalDockGoDown();
  void ResetGoDownInvoke();
  void OnDockRiseAndFallOver();
  /// Through the door of the shut house. When the room opens next, she is in view.
  bool LetIn(ItemDraggable* guest);

  // The finger that scrolls.
  void OnTouch(QXRaycastHit hit);
  void OnTouching(QXTouch* touch);
  void OnTouchUp(QXTouch* touch);
  /// How well the row follows, beyond its end: from 1 down to 0.
  static float GetRatio(float curDistance, float maxDistance);
  /// Back within its ends, with somebody in view.
  void ComeToRest();
  /// Slides the row until that point of it is there, as far as its ends allow.
  void BringTo(float pointInRow, float worldX);

  // Categories, in a dock that has the buttons for them.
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
  float Overflow() const;  ///< of the row over the view; below 0 when there is room left
  float WithinEnds(float x) const;
  void FitRow();
  void BringToMiddle(const ItemDraggable& guest);  ///< at once
  void ForgetTouch();
  /// On by itself after a finger has pulled it that part of the view's width.
  void RollOut(float pulled);
  void ScrollTo(float x, float seconds);

  Ref<CameraController> cameraController;
  Ref<Camera> targetCamera;
  Ref<SoundPlayer> soundPlayer;
  Ref<AnimalDockArea> animalDockArea;
  Ref<AnimalDockButton> animalDockButton;
  Ref<AnimalCategoryButton> animalCategoryButton;  ///< may be missing
  bool isOpen = false, isAnimating = false, isTouched = false;
  int touchFingerId = -1;
  Vec3 touchingPosition;
  /// Where the finger came down and last rested, in pixels, and where the row was.
  struct Pull { float from, restsAt; double movedAt; float rowFrom; };
  Pull pull{};
  int pullsInARow = 0;           // to the right, or below 0 to the left
  SwipeSpeed swipe;
  float fittedWidth = 0;         // of the view
  Ref<ItemDraggable> newcomer;   // since the room was open last
  InvokeHelper::Handle dockGoDownInvoke;
  Tween dockScrollBackTween;
  Ref<QXRaycastReceiver> qxRaycastReceiver;
  AnimalCategory currentCategory = AnimalCategory::All;
};

}  // namespace QX::Vesk::Core
