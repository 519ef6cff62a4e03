#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// Gives everything on the title screen access to its sound player.
class StartSceneSoundHelper : public Component, public IInitializeable {
  DESCRIBED(StartSceneSoundHelper, Component, "QX.Vesk.Core.StartSceneSoundHelper")
 public:
  Ref<QXCommon::SoundPlayer> soundPlayer;
  void Initialize() override;
  static StartSceneSoundHelper* Instance() { return instance; }
  /// Returns null if the title screen isn't open.
  static QXCommon::SoundPlayer* SoundPlayer();
  static void Play(const char* name);

 private:
  static inline Ref<StartSceneSoundHelper> instance;
};

struct StartSceneGlobalValues {
  static constexpr const char* SoundPlayButton = "StartButton";
  static constexpr const char* SoundLogo = "Start_LogoFallDown";
};

}  // namespace QX::Vesk::Core
