#pragma once
#include <optional>
#include <string>

#include "common/drag/QXDrag2D.h"
#include "game/core/world/DataStatistics.h"

namespace QX::Vesk::Core {

/// A sound while something is dragged, louder the faster it goes.
class PlaySoundByDrag : public Component {
  DESCRIBED(PlaySoundByDrag, Component, "QX.Vesk.Core.PlaySoundByDrag")
 public:
  enum class TriggerType { Move, Rotate };
  friend const EnumInfo& EnumOf(TriggerType);
  TriggerType type = TriggerType::Move;
  std::string soundName;
  Ref<QXDrag2D> drag;  ///< empty: the first one on its object or below

  void Start() override;
  void Update() override;
  void SetVolume(float volume);

 private:
  Vec3 Current() const;
  void HandleOnDragStart();
  void HandleOnDragEnd();
  std::optional<int> soundId;
  DataStatistics dataStatistics{5};
  Vec3 previous;  // place or angles in the last step
};

}  // namespace QX::Vesk::Core
