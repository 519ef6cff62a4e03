#pragma once
#include <string>
#include <vector>

#include "engine/objects/WiredEvent.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Ostrel {

/// Swallows what is put into the first of its areas and gives it out elsewhere, one thing after the other: the letter box,
/// whose tube ends above the pigeonholes, and the machine that packs things on their way.
class PostMachine : public SaveableObjectStatic {
  DESCRIBED(PostMachine, SaveableObjectStatic, "QX.Vesk.Ostrel.PostMachine")
 public:
  std::vector<Ref<ActionArea>> outlets;      ///< any that has room; else it falls out
  Ref<SceneObject> exit;
  Ref<SceneObject> traveller;                ///< what is seen of it meanwhile; may be missing
  std::vector<Ref<SceneObject>> waypoints;   ///< of the traveller
  float seconds = 1.5f;
  bool packs = false;
  std::vector<int> flatThings;               ///< item ids of what goes into an envelope
  std::string workSound, exitSound;          ///< of the place
  WiredEvent<> OnOffered;                    ///< something is held before its mouth
  WiredEvent<> OnSwallow, OnGiveOut;

  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  ActionAreaAttach* Mouth() const;
  void Work();
  void Finish();
  void GiveOut(ItemDraggable& item, bool inView);
  void OnPreparingSave();

  Tween work;
  double offeredTime = -1;  // when it last hovered there
};

}  // namespace QX::Vesk::Ostrel
