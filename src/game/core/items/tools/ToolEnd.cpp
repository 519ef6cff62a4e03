/*
 * Decides in each step whether a tool is in use, and calls Work or Rest accordingly. Carried
 * accepts the tool itself or, with `inHands`, the animal that holds it. The drag end is listened
 * to as well, so that the tool works once more where it is let go.
 */
#include "game/core/items/tools/ToolEnd.h"

#include <utility>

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

ItemDraggable* ToolEnd::Carried() const {
  const auto isCarried = [this](const ItemDraggable* item) {
    return item && item->Drag() && item->Drag()->IsDragging() && (whenTouched || !item->IsOnlyTouched());
  };
  if (!tool || tool->IsWrapped()) return nullptr;
  if (isCarried(tool)) return tool;
  auto* holder = inHands ? dynamic_cast<ItemDraggable*>(tool->Parent()) : nullptr;
  return isCarried(holder) && holder->AsAnimal() ? holder : nullptr;
}

void ToolEnd::Update() {
  auto* carried = Carried();
  // Only a drag of the tool itself is listened to. When the holder is carried, Rest simply follows
  // in the next step without a last Work.
  if (carried && carried == tool && !std::exchange(isHeard, true)) tool->OnItemDragEnd.AddOnce(this, &ToolEnd::OnLetGo);
  if (carried) return Work(*carried);
  isHeard = false;
  Rest();
}

void ToolEnd::OnLetGo(ItemDraggable* item) {
  isHeard = false;
  item->OnItemDragEnd.RemoveAll(this);
  if (!item->IsWrapped()) Work(*item);
  Rest();
}

void ToolEnd::OnDisable() {
  isHeard = false;
  Rest();
}

}  // namespace QX::Vesk::Core
