#pragma once
#include <optional>
#include <string>

#include "common/drag/QXDrag2D.h"
#include "game/core/world/DataStatistics.h"

namespace QX::Vesk::Core {

/// Plays a sound while something is dragged. The faster it moves or turns, the louder the sound.
class PlaySoundByDrag : public Component {
  DESCRIBED(PlaySoundByDrag, Component, "QX.Vesk.Core.PlaySoundByDrag")
 public:
  enum class TriggerType { Move, Rotate };
  friend const EnumInfo& EnumOf(TriggerType);
  TriggerType type = TriggerType::Move;
  std::string soundName;
  Ref<QXDrag2D> drag;  ///< null: the first one on this object or below it

  void Start() override;
  void Update() override;
  void SetVolume(float volume);

 private:
  Vec3 Current() const;
  void HandleOnDragStart();
  void HandleOnDragEnd();
  std::optional<int> soundId;
  DataStatistics dataStatistics{5};
  Vec3 previous;  // position or angles of the dragged object in the last step
};

}  // namespace QX::Vesk::Core
