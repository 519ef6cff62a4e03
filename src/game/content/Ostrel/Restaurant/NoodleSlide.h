#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Ostrel {

/// The upper end of a slide. Friends slide down sitting, things as they are, into the first of the landings that has room;
/// if none has, they drop there.
class NoodleSlide : public ActionAreaAttach {
  DESCRIBED(NoodleSlide, ActionAreaAttach, "QX.Vesk.Ostrel.NoodleSlide")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;  ///< picked up on the way, too
  bool AcceptsStains() const override { return false; }

 private:
  void Land(ItemDraggable* item);

  std::vector<Ref<SceneObject>> way;
  std::vector<Ref<ActionArea>> landings;
  float seconds = 1.5f;
  std::string soundName;  ///< of the place
};

}  // namespace QX::Vesk::Ostrel
