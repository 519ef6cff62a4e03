#pragma once
#include <memory>
#include <string>

#include "engine/objects/Component.h"
#include "game/core/scenes/OpenPlace.h"

namespace QX::Vesk::Core {

/// Saves a place while it is played in, so that a dead battery costs a few seconds of play and not an hour. It does so after
/// touches and after whatever comes of them, but not because something swims or bounces by itself.
class RegularSaving : public Component {
  NAMED(RegularSaving, Component, "QX.Vesk.Core.RegularSaving")
 public:
  void Start() override;
  void Update() override;
  void OnDestroy() override;
  /// It has gone to the pool, where it becomes another thing.
  void NoteUsedUp(std::shared_ptr<SaveData> record) { usedUp.push_back(std::move(record)); }

 private:
  void Save(double now);
  bool Write(OpenPlace::State state, bool isNew) const;

  std::unique_ptr<OpenPlace> place;
  std::vector<std::shared_ptr<SaveData>> usedUp;
  std::shared_ptr<std::string> savedThings;  // the writing thread's
  int fingers = 0;
  double lastTouch = -1000, lastSave = 0;
  double nextLook = 0, nextSave = 0, nextTry = 0;
};

}  // namespace QX::Vesk::Core
