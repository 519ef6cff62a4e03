#pragma once
#include <vector>

#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace engine {
class FlipBook;
class Renderer;
}  // namespace engine
namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Ostrel {

class ToothbrushSaveData : public ItemSaveData {
  DESCRIBED(ToothbrushSaveData, ItemSaveData, "QX.Vesk.Ostrel.ToothbrushSaveData")
 public:
  bool isClicked = false;
  ToothbrushSaveData() = default;
  explicit ToothbrushSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A toothbrush in its packing. A tap takes it out, for good, and so does holding it to a mouth; then it brushes the teeth of
/// whoever it is held to.
class ItemToothbrush : public ItemDraggable, public ITool {
  DESCRIBED(ItemToothbrush, ItemDraggable, "QX.Vesk.Ostrel.ItemToothbrush")
 public:
  bool IsClicked() const { return isClicked; }
  void SetToClicked();
  void SetClickable(bool clickable) { isClickable = clickable; }

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  /// The bristles brush, and the brush itself finds all other areas.
  void TriggerHooverAreas() override;
  void OnHoveringOverArea(ActionArea* area) override;
  void AnswerTap() override;
  void Reset() override;

 private:
  void UpdateVisual();
  void Raise();  ///< under the finger, ready for work
  void HoverFrom(SceneObject* point, bool bristles);
  void ShowFrame(int index);
  void StopBrushSound();

  Ref<Renderer> svgClicked;  ///< how it looks unpacked
  Ref<SimpleParticlePlayer> simpleParticlePlayer;
  Ref<FlipBook> frame;       ///< its head at rest and in use
  Vec3 rotateEulerAngles{0, 0, 90};
  bool isClicked = false, isClickable = true;
  int soundID = -1;
  RoutineHandle stopSound;
};

/// Toothbrushes that stand in these areas can't be unpacked there.
class ToothbrushWatcher : public Component, public IInitializeable {
  DESCRIBED(ToothbrushWatcher, Component, "QX.Vesk.Ostrel.ToothbrushWatcher")
 public:
  std::vector<Ref<ActionAreaAttach>> actionAreas;
  void Initialize() override;

 private:
  void OnItemAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemDetached(ActionAreaAttach* area, ItemDraggable* item);
};

}  // namespace QX::Vesk::Ostrel
