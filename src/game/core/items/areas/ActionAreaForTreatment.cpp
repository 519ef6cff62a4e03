/*
 * Holds treatment tools on a sore spot. CanItemTriggerArea() lets in FirstAidCenterTreatTool
 * objects only, and the later steps rely on that, because they use the cast without checking it.
 * PositionItem() puts the tool under its new parent, works out the target, and then either starts
 * a tween or sets the position directly and calls OnItemPositioned(). That last step makes an
 * injector work and has tools put aside.
 */
#include "game/core/items/areas/ActionAreaForTreatment.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/items/FirstAidCenterTreatTool.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Core {

void ActionAreaForTreatment::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("isAcceptInjector", isAcceptInjector)("isSlot", isSlot)("attachPoint", attachPoint)("parent", parent);
}

void ActionAreaForTreatment::Initialize() {
  ActionAreaAttach::Initialize();
  isItemTransitionSmooth = true;
  // PositionItem() uses attachPoint without a null check, so it has to be set here.
  if (!attachPoint) attachPoint = &Transform();
}

bool ActionAreaForTreatment::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  const auto* tool = ThingAs<FirstAidCenterTreatTool>(item);
  if (!tool) return false;
  const auto isSameKind = [&](auto* held) {
    const auto* other = ThingAs<FirstAidCenterTreatTool>(held);
    return other && other->TreatToolKind() == tool->TreatToolKind();
  };
  // With one injector held, a second injector is refused, but a tool of another kind may still
  // join it. Tools of the kind Other aren't limited here.
  if (tool->TreatToolKind() != FirstAidCenterTreatTool::Kind::Other && std::ranges::any_of(PossessedObjects(), isSameKind)) return false;
  return ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaForTreatment::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> /*desiredPosition*/) {
  auto& object = item->Owner();
  // The parent has to be set first, because the world position `target` is converted below to the
  // local coordinates of object.Parent().
  TakeUnder(item, isSlot ? attachPoint.Get() : &Transform());
  object.SetRotation({});
  const Vec2 target = ThingAs<FirstAidCenterTreatTool>(item)->GetTreatOffset(Vec3(attachPoint->Position().XY())).XY();
  if (useTween) {
    StartPositionItemSequence(item, target);
  } else {
    object.SetLocalPosition(Vec3(object.Parent()->ToLocal(Vec3(target)).XY()));
    object.SetLocalScale({1, 1, 1});
    OnItemPositioned(item);
  }
  SortInArea(item, target);
}

void ActionAreaForTreatment::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  if (IsPlacing(item)) {
    Log::Error("ActionArea: item " + item->Name() + " is trying to start position tween, while it's already in tweening!");
    return;
  }
  auto& object = item->Owner();
  // The scaling takes as long as the move, so the tool reaches its normal size just as it arrives.
  const Sequence move = DoMoveSequence(item, Vec3(object.Parent()->ToLocal(Vec3(targetPosition)).XY()));
  // A plaster that comes straight from the roll is still as large as the roll was while a finger held it.
  SetPlacementTween(item, Sequence::Create().Append(tween::Scale(&object, 1, move.Duration())).Join(move));
}

void ActionAreaForTreatment::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (auto* tool = ThingAs<FirstAidCenterTreatTool>(item); tool->TreatToolKind() == FirstAidCenterTreatTool::Kind::Injector) tool->OnPistonTap();
  if (IsTool(*item)) PutAsideWhenDone(*this, *item);
}

void ActionAreaForTreatment::OnItemWrapped(ItemDraggable* item, bool wrapped, bool /*fromSaveData*/) {
  if (!wrapped) return;
  // A wrapped tool first has to leave this area before TryToAttach() looks for a place for it
  // again. Unwrapping changes nothing here.
  InterruptAction(item);
  item->TryToAttach();
  item->Owner().SetLocalScale({1, 1, 1});
}

}  // namespace QX::Vesk::Core
