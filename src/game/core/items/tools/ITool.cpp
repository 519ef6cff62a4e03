#include "game/core/items/tools/ITool.h"

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/Glance.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/ActionAreaForTreatment.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/tools/ToolEnd.h"
#include "game/core/world/Animal.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Pause = 0.4f;

bool TryPutIntoHand(Animal& who, ItemDraggable& tool) {
  const bool sleeps = who.HoldingArea() && who.HoldingArea()->AnimalPose() == AnimalPose::Sleep;
  const Glance glance(tool, who.Position().XY());
  for (auto* hand : {who.LeftHandArea(), who.RightHandArea()}) {
    if (!hand || !hand->PossessedObjects().empty() || hand->WouldHide(tool, glance)) continue;
    // The hands of a friend who sleeps refuse things, so the tool is forced into one.
    if (sleeps ? hand->ForceTriggerAction(&tool) : hand->CanAttach() && hand->TriggerAction(&tool, true)) return true;
  }
  return false;
}

void PutAside(ActionAreaAttach& patient, ItemDraggable& tool) {
  auto* owner = patient.Owner();
  auto* friend_ = dynamic_cast<Animal*>(owner);
  if (friend_ && TryPutIntoHand(*friend_, tool)) return;
  // There is no ground in the friends' dock to drop the tool on. Tries again later.
  if (PlaceEdges::IsInDock(patient.Transform())) return PutAsideWhenDone(patient, tool);
  LetFall(patient, tool, (owner ? owner->Position() : patient.Position()).y,
          {&ActionAreaSwap::Info(), &ActionAreaWear::Info(), &ActionAreaForTreatment::Info(), &ActionAreaAnimalMouth::Info()});
}

}  // namespace

bool IsTool(const ItemDraggable& thing) {
  if (thing.IsWrapped()) return false;
  if (dynamic_cast<const ITool*>(&thing)) return true;
  const auto* end = thing.Component::Owner().GetBelow<ToolEnd>();
  // Doesn't count the working end of another tool that lies on this thing.
  return end && end->Owner().GetAbove<ItemDraggable>() == &thing;
}

void PutAsideWhenDone(ActionAreaAttach& patient, ItemDraggable& tool) {
  InvokeExtensions::Invoke(&patient, [&patient, tool = Ref(&tool)] {
    if (!tool || tool->HoldingArea() != &patient) return;
    const auto* own = dynamic_cast<const ITool*>(tool.Get());
    if ((own && own->IsAtWork()) || tool->IsOnlyTouched()) PutAsideWhenDone(patient, *tool);
    else PutAside(patient, *tool);
  }, Pause);
}

}  // namespace QX::Vesk::Core
