/*
 * Lets toy rings be sorted as a whole when loose and in separate parts when stacked, by switching
 * their sorting group whenever they are attached.
 */
#include "game/content/Quorra/ToyStore/StackingToys.h"

namespace QX::Vesk::Quorra {

void ToyStoreTubeAttachPoint::Describe(Description& d) { ActionAreaAttachSlot::Describe(d); }
void StackingTubeStick::Describe(Description& d) { ItemPackable::Describe(d); }
void ToyStoreMiniToy::Describe(Description& d) { ItemDraggable::Describe(d); }
void ToyStoreTubeItem::Describe(Description& d) { ItemDraggable::Describe(d); }

void ToyStoreTubeItem::Initialize() {
  ItemDraggable::Initialize();
  group = Component::Owner().Get<SortingGroup>();
}

void ToyStoreTubeItem::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // Any other area, or null, makes the cast give null and turns the group on.
  ToggleSortingGroup(!dynamic_cast<ToyStoreTubeAttachPoint*>(area));
}

void ToyStoreTubeItem::ToggleSortingGroup(bool enable) {
  if (group) group->SetEnabled(enable);
}

}  // namespace QX::Vesk::Quorra
