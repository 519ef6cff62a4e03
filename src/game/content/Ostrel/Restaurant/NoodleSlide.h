#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Ostrel {

/// The upper end of a slide. Friends and things slide along `way` into the first of `landings` that takes them. If none does, they
/// are dropped at the end.
class NoodleSlide : public ActionAreaAttach {
  DESCRIBED(NoodleSlide, ActionAreaAttach, "QX.Vesk.Ostrel.NoodleSlide")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void Land(ItemDraggable* item);

  std::vector<Ref<SceneObject>> way;
  std::vector<Ref<ActionArea>> landings;
  float seconds = 1.5f;
  std::string soundName;  ///< name for PlaceSounds::Play
};

}  // namespace QX::Vesk::Ostrel
