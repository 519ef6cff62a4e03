#pragma once

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// A thing with its own code for treating friends and pets, such as scissors or a syringe. CareEnd, the tool's tip, calls Touch,
/// Treat and Leave.
struct ITool {
  virtual ~ITool() = default;
  /// Called when the tool comes to `who`. Only for sounds and effects, as the tool may just pass.
  virtual void Touch(ItemDraggable& /*who*/) {}
  virtual void Treat(ItemDraggable& /*who*/) {}    ///< called in each step while the tool is used on `who`; for permanent changes
  virtual void Leave() {}                          ///< called when the tool no longer touches anybody
  virtual bool IsAtWork() const { return false; }  ///< true while a dropped tool goes on working, as a syringe does
};

/// True if the thing is a tool. Friends only take tools into their hands, and never wear them.
bool IsTool(const ItemDraggable& thing);
/// Takes the tool off the patient when its work is done. It goes into a free hand of the patient, or else onto the ground.
void PutAsideWhenDone(ActionAreaAttach& patient, ItemDraggable& tool);

}  // namespace QX::Vesk::Core
