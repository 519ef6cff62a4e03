#include "game/core/items/tools/ToolEnd.h"

#include "common/drag/QXDrag2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void ToolEnd::Describe(Description& d) {
  Component::Describe(d);
  d("inHands", inHands)("whenTouched", whenTouched);
}

void ToolEnd::Awake() {
  tool = Owner().GetAbove<ItemDraggable>();
  auto* effect = Get<EffectController>();
  if (effect && tool) effect->sortingRenderer = tool->sortedRendererController;
}

const ItemDraggable* ToolEnd::Carried() const {
  const auto isCarried = [this](const ItemDraggable* item) {
    return item && item->Drag() && item->Drag()->IsDragging() && (whenTouched || !item->IsOnlyTouched());
  };
  if (!tool || tool->IsWrapped()) return nullptr;
  if (isCarried(tool)) return tool;
  auto* holder = inHands ? dynamic_cast<ItemDraggable*>(tool->Parent()) : nullptr;
  return isCarried(holder) && holder->AsAnimal() ? holder : nullptr;
}

void ToolEnd::Update() {
  if (auto* carried = Carried()) Work(carried->Component::Owner());
  else Rest();
}

}  // namespace QX::Vesk::Core
