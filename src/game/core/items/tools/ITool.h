#pragma once

namespace engine { class Component; }

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// A tool with its own code for what it works on, such as scissors or a syringe. The tool's working end calls these functions: a
/// CareEnd, which is for friends and pets, calls Touch, Treat and Leave. A TappingEnd calls OnTapped.
struct ITool {
  virtual ~ITool() = default;
  /// Called when the tool comes to `who`. Only for sounds and effects, as the tool may just pass.
  virtual void Touch(ItemDraggable& /*who*/) {}
  virtual void Treat(ItemDraggable& /*who*/) {}    ///< called in each step while the tool is used on `who`; for permanent changes
  virtual void Leave() {}                          ///< called when the tool no longer touches anybody
  /// Called when the tool has made a thing or furniture react. `target` is the component that reacted, such as GrowsWatered.
  virtual void OnTapped(engine::Component& /*target*/) {}
  virtual bool IsAtWork() const { return false; }  ///< true while a dropped tool goes on working, as a syringe does
};

/// True if the thing is a tool. Friends only take tools into their hands, and never wear them.
bool IsTool(const ItemDraggable& thing);
/// Takes the tool off the patient when its work is done. It goes into a free hand of the patient, or else onto the ground.
void PutAsideWhenDone(ActionAreaAttach& patient, ItemDraggable& tool);

}  // namespace QX::Vesk::Core
