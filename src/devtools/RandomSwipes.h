#pragma once
#include <map>
#include <set>

#include "common/touch/QXRaycastReceiver.h"
#include "devtools/RandomRounds.h"

namespace QXCommon { class QXTouch; }

namespace QX::Vesk::Core {

/// Makes long swipes from random spots, each followed by a tap there. Swipes may drag things or move the view, but not change
/// furniture or leave the place. Each tap must reach the object at its spot.
class RandomSwipes : public RandomRounds {
 public:
  explicit RandomSwipes(const Options& options);
  ~RandomSwipes() override;

 private:
  using Switches = std::map<std::string, std::string>;
  std::optional<Way> Begin() override;
  void End() override;
  void ChooseSpot();
  bool WatchPiece();
  void NoteTouch(QXTouch* touch);
  void NoteTap() { isHeard = true; }
  Switches ReadSwitches() const;

  bool isTap = true, isHeard = false;
  Vec2 spot;
  Ref<QXRaycastReceiver> touched;
  Vec3 touchedAt;
  Ref<SceneObject> piece;          // the furniture at `spot`, or null
  Switches before;
  std::set<std::string> restless;  // fields of `piece` that change without a touch
  int stepsWatched = 0;
};

}  // namespace QX::Vesk::Core
