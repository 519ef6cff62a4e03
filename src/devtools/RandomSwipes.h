#pragma once
#include <map>
#include <set>

#include "common/touch/QXRaycastReceiver.h"
#include "devtools/RandomRounds.h"

namespace QXCommon { class QXTouch; }

namespace QX::Vesk::Core {

/// Long swipes from anywhere. Unless they take a thing along, they move the view and nothing else: they neither leave
/// the place nor switch any furniture. After each comes a tap on the same spot, which must be heard.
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
  Switches PieceNow() const;

  bool isTap = true, isHeard = false;
  Vec2 spot;
  Ref<QXRaycastReceiver> touched;
  Vec3 touchedAt;
  Ref<SceneObject> piece;          // of furniture, which lies there
  Switches before;
  std::set<std::string> restless;  // what changes by itself
  int stepsWatched = 0;
};

}  // namespace QX::Vesk::Core
