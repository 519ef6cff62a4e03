#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXStarterFader;
class QXStarterPlayer;

/// Covers the screen from the program's start until Release is called. Meanwhile it waits for the framework's modules, shows the
/// intro and loads the next scene.
class QXStarter : public Component {
  DESCRIBED(QXStarter, Component, "QX.Starter2.QXStarter")
 public:
  enum class QXStarterState { Idle, Busy, Releasing };

  Ref<SceneObject> eventSystem;    ///< kept when the scene changes
  Ref<SceneObject> audioListener;  ///< switched off after the intro
  Ref<QXStarterPlayer> player;
  Ref<QXStarterFader> backgroundFader;

  Event<> OnIntroComplete;
  Event<> OnReleaseStart;                   ///< raised when the background begins to fade
  static inline Event<> OnStarterLoaded;
  /// Raised once the starter's scene is unloaded. Then all listeners are removed.
  static inline Event<> OnReleaseComplete;

  static bool IsPresent() { return instance; }
  static QXStarter* Instance() { return instance; }
  bool IsReleasePending() const { return isReleasePending; }
  bool IsStarterVideoPlaying() const;
  void Release();

  void Start() override;
  void OnDestroy() override;
  static void ResetStatics();

 private:
  void HandleOnAllModulesInitialized();
  void HandleOnPlayerComplete();
  void HandleOnBackgroundFadeOutComplete();
  Routine LoadNextScene();
  Routine ReleaseWhenIdle();
  QXStarterState state = QXStarterState::Idle;
  bool isReleasePending = false;
  static inline Ref<QXStarter> instance;
};

}  // namespace QX::Base
