#pragma once
#include <string>
#include <vector>

#include "engine/objects/WiredEvent.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Ostrel {

/// A machine that takes things into the first of its areas and gives them out elsewhere, one after the other. Used for the letter
/// box, whose tube leads to the pigeonholes, and for the packing machine.
class PostMachine : public SaveableObjectStatic {
  DESCRIBED(PostMachine, SaveableObjectStatic, "QX.Vesk.Ostrel.PostMachine")
 public:
  /// Each thing goes into one of these areas at random. If none takes it, it is dropped at `exit`.
  std::vector<Ref<ActionArea>> outlets;
  Ref<SceneObject> exit;
  Ref<SceneObject> traveller;                ///< moves along `waypoints` while the machine works; may be null
  std::vector<Ref<SceneObject>> waypoints;
  float seconds = 1.5f;
  bool packs = false;
  std::vector<int> flatThings;               ///< ids of items that are packed as letters
  std::string workSound, exitSound;          ///< names for PlaceSounds::Play
  WiredEvent<> OnOffered;                    ///< raised when a thing is held to the machine's mouth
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
  double offeredTime = -1;  // when a thing was last held to the mouth; -1: never
};

}  // namespace QX::Vesk::Ostrel
