#pragma once
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/data/Log.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine { class Camera; }
namespace QXCommon { class QXTouch; }

namespace QX::Vesk::Core {

class ActionArea;
class ItemDraggable;

/// The random player. Its simulated fingers drag things to random areas, tap things, and take friends out of the dock. It writes
/// the log to a file, and for each error a folder with a screenshot and the last log lines.
class QATest : public Component, public IInitializeable {
  DESCRIBED(QATest, Component, "QX.Vesk.Core.QATest")
 public:
  /// Runs after QXInput has read the fingers, and before QXDragManager moves what they drag.
  static constexpr int updateOrder = -950;
  static constexpr const char* qaPath = "QALogs/";  ///< folder for the logs, relative to `folder`
  static inline std::string folder;
  using Types = std::vector<const ClassInfo*>;

  enum class TestTarget { Clothes, Food, Animal, Accessoires, Random, Custom };
  friend const EnumInfo& EnumOf(TestTarget);
  /// A simulated finger that taps or drags a thing.
  struct FakeDragData {
    Ref<ItemDraggable> item;
    Vec3 targetPosition;
    std::shared_ptr<QXTouch> touch;
    float timeToLerp = 0;  ///< longest duration of the drag, in seconds
    float lerpTimer = 0;
    int tap = -1;          ///< steps until the finger of a tap is lifted; 0 or less: a drag
    bool fromDock = false;
  };

  float DragSpeed() const { return dragSpeed; }
  void SetDragSpeed(float unitsPerSecond);  ///< must be above 0
  int MultiTouch() const { return multiTouch; }
  void SetMultiTouch(int chains) { multiTouch = chains; }
  bool InScreenItemsOnly() const { return inScreenItemsOnly; }
  void SetInScreenItemsOnly(bool on) { inScreenItemsOnly = on; }
  bool RandomPosInArea() const { return randomPosInArea; }
  void SetRandomPosInArea(bool on) { randomPosInArea = on; }
  bool InvolveDock() const { return involveDock; }
  void SetInvolveDock(bool on) { involveDock = on; }
  bool InvolveTaps() const { return involveTaps; }
  void SetInvolveTaps(bool on) { involveTaps = on; }
  TestTarget TestTargetType() const { return testTarget; }
  void SetTestTargetType(TestTarget to) { testTarget = to; }
  bool FilterAreas() const { return filterAreas; }
  void SetFilterAreas(bool on) { filterAreas = on; }
  bool FilterItems() const { return filterItems; }
  void SetFilterItems(bool on) { filterItems = on; }
  const Types& TargetItemTypes() const { return targetItemTypes; }
  void SetTargetItemTypes(Types to) { targetItemTypes = std::move(to); }
  const Types& TargetAreaTypes() const { return targetAreaTypes; }
  void SetTargetAreaTypes(Types to) { targetAreaTypes = std::move(to); }

  // For editors: which settings have an effect now.
  bool ShowFilterBool() const { return testTarget == TestTarget::Custom; }
  bool ShowCustomTargetAreas() const { return ShowFilterBool() && filterAreas; }
  bool ShowCustomTargetItems() const { return ShowFilterBool() && filterItems; }

  static Camera* PlaceCamera();  ///< returns null if no place is open
  bool IsRunning() const { return isRunning; }
  void StartTest();  ///< does nothing if no place is open
  /// Lifts all fingers. Called automatically before the place is saved.
  void StopTest();
  Event<> OnToggled;
  void Initialize() override;
  void HandleLog(const std::string& message, const std::string& stackTrace, Log::Level type);

  const std::vector<FakeDragData>& CurrentDrags() const { return currentDrags; }
  const std::vector<Ref<ItemDraggable>>& SceneItems() const { return sceneItems; }

  void OnEnable() override;
  void OnDisable() override;
  void Update() override;
  void LateUpdate() override;

 private:
  void StartSession();
  void TakeScreenshots();
  void GetTargetAreas();
  void GetTargetItems();
  template <class T> T* PickActive(const std::vector<Ref<T>>& candidates) const;
  ItemDraggable* GetRandomActiveItem() const;
  ActionArea* GetRandomTargetArea() const;
  bool IsOnScreen(Vec3 position) const;

  void DragRandomItem();
  void TryTakeAnimalFromDock();
  void TakeAnimalFromDock();
  void StartDrag(ItemDraggable* item, ActionArea* area, bool fromDock);
  static void MoveFinger(FakeDragData& drag, float time);
  static Vec2 TargetOnScreen(const FakeDragData& drag);
  void StepDrag(FakeDragData& drag);
  void Release(FakeDragData& drag);

  float dragSpeed = 1;
  int multiTouch = 1;
  bool inScreenItemsOnly = false, randomPosInArea = false, involveDock = false, involveTaps = false;
  TestTarget testTarget = TestTarget::Random;
  bool filterAreas = false, filterItems = false;
  Types targetAreaTypes, targetItemTypes;

  std::vector<FakeDragData> currentDrags, finishedDrags;
  std::vector<Ref<ActionArea>> sceneAreas;
  std::vector<Ref<ItemDraggable>> sceneItems;
  int errorCounter = 0;
  std::string sessionDatePath;
  std::vector<std::string> logs;
  std::vector<std::string> wantedScreenshots;  // files for screenshots that are taken at the end of the step
  bool isRunning = false, writing = false;
};

}  // namespace QX::Vesk::Core
