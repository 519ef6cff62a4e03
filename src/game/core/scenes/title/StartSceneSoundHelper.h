#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// Where everything on the title finds its sound player.
class StartSceneSoundHelper : public Component, public IInitializeable {
  DESCRIBED(StartSceneSoundHelper, Component, "QX.Vesk.Core.StartSceneSoundHelper")
 public:
  Ref<QXCommon::SoundPlayer> soundPlayer;
  void Initialize() override;
  static StartSceneSoundHelper* Instance() { return instance; }
  /// Of the title that is open. Null without one.
  static QXCommon::SoundPlayer* SoundPlayer();
  /// On that player; silent without one.
  static void Play(const char* name);

 private:
  static inline Ref<StartSceneSoundHelper> instance;
};

/// Names of the title's sounds.
struct StartSceneGlobalValues {
  static constexpr const char* SoundPlayButton = "StartButton";
  static constexpr const char* SoundLogo = "Start_LogoFallDown";
};

}  // namespace QX::Vesk::Core
