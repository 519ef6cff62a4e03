#pragma once
#include <memory>
#include <string>

#include "engine/objects/Component.h"
#include "game/core/scenes/OpenPlace.h"

namespace QX::Vesk::Core {

/// Saves the open place every few seconds, in case of a power cut. Only touches and their consequences cause a save, and not things
/// that swim or bounce by themselves.
class RegularSaving : public Component {
  NAMED(RegularSaving, Component, "QX.Vesk.Core.RegularSaving")
 public:
  void Start() override;
  void Update() override;
  void OnDestroy() override;
  /// Keeps the record of a thing that has disappeared, so that saves still contain it.
  void NoteUsedUp(std::shared_ptr<SaveData> record) { usedUp.push_back(std::move(record)); }

 private:
  void Save(double now);
  bool Write(OpenPlace::State state, bool isNew) const;

  std::unique_ptr<OpenPlace> place;
  std::vector<std::shared_ptr<SaveData>> usedUp;
  std::shared_ptr<std::string> savedThings;  // the last save's content as a text; the writing thread compares the next save with it
  int fingers = 0;
  double lastTouch = -1000, lastSave = 0;
  double nextLook = 0, nextSave = 0, nextTry = 0;
};

}  // namespace QX::Vesk::Core
