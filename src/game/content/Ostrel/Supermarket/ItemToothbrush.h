#pragma once
#include <vector>

#include "game/content/Ostrel/Shared/Toothbrush.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace engine { class Renderer; }
namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Ostrel {

class ToothbrushSaveData : public ItemSaveData {
  DESCRIBED(ToothbrushSaveData, ItemSaveData, "QX.Vesk.Ostrel.ToothbrushSaveData")
 public:
  bool isClicked = false;
};

/// A toothbrush in its packaging. It must be unpacked with a tap before it can be used.
class ItemToothbrush : public Toothbrush {
  DESCRIBED(ItemToothbrush, Toothbrush, "QX.Vesk.Ostrel.ItemToothbrush")
 public:
  bool IsClicked() const { return isClicked; }
  void SetToClicked();
  void SetClickable(bool clickable) { isClickable = clickable; }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;

 protected:
  bool IsReady() const override { return isClicked; }

 private:
  void UpdateVisual();

  Ref<Renderer> svgClicked;  ///< the picture of the unpacked toothbrush
  Ref<SimpleParticlePlayer> simpleParticlePlayer;
  bool isClicked = false, isClickable = true;
};

/// Prevents a tap from unpacking the toothbrushes in `actionAreas`.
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
