#pragma once
#include <vector>

#include "engine/math/Vec.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {
class DoorMechanism;
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

class SandHeapSaveData : public ObjectRecord {
  DESCRIBED(SandHeapSaveData, SaveData, "QX.Vesk.Belvane.SandHeapSaveData")
 public:
  int layersGone = 0;
  SandHeapSaveData() = default;
  explicit SandHeapSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// Sand that hides things. Brushes and shovels remove it layer by layer. Removed layers don't come back.
class SandHeap : public SaveableObjectStatic {
  DESCRIBED(SandHeap, SaveableObjectStatic, "QX.Vesk.Belvane.SandHeap")
 public:
  bool IsDug() const;
  void Initialize() override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void OnSceneInitialized();
  void Show();
  void TakeLayer();

  Ref<ActionAreaAttach> brushed;      ///< the area in which tools work
  Ref<ActionAreaAttach> hollow;       ///< the area with the hidden things
  Ref<OstrelSVGAnimator> sand;        ///< one frame for each layer; the last one shows no sand
  Ref<SceneObject> mark;              ///< shows where to dig, until all sand is removed
  Ref<EffectController> dust, found;
  float wayOfLayer = 2.2f;            ///< units that a tool must be moved to remove a layer
  int layersGone = 0;
  float wiped = 0;
  double foundUntil = 0;
  Vec2 lastPlace;
  long long lastStep = -10;
};

/// A temple whose door is open while there is a gem in each hollow.
class GemTemple : public SaveableObjectStatic {
  DESCRIBED(GemTemple, SaveableObjectStatic, "QX.Vesk.Belvane.GemTemple")
 public:
  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  void OnSceneInitialized();
  void UpdateDoor();
  bool HasAllGems() const;

  Ref<DoorMechanism> door;
  std::vector<Ref<ActionAreaAttach>> hollows;
  bool ready = false;
};

}  // namespace QX::Vesk::Belvane
