#pragma once
#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Covers the screen from the program's start until the title is ready. It shows the intro, loads the next
/// scene of the build underneath, and waits to be released.
class QXStarter : public Component {
  DESCRIBED(QXStarter, Component, "QX.Base.QXStarter")
 public:
  enum class State { Idle, Busy, Releasing };

  std::vector<Ref<Renderer>> background;  ///< what fades away in the end, the intro's pictures included
  float introSeconds = 1.5f;

  static bool IsPresent() { return instance; }
  static QXStarter* Instance() { return instance; }
  /// Raised once when the starter has gone; then its listeners are forgotten. Use AddOnce.
  static inline Event<> OnReleaseComplete;

  void Release();

  void Start() override;
  void OnDestroy() override;
  static void ResetStatics();

 private:
  Routine ShowIntroAndLoadNext();
  Routine ReleaseWhenIdle();
  void OnBackgroundGone();
  State state = State::Idle;
  bool isReleasePending = false;
  static inline Ref<QXStarter> instance;
};

}  // namespace QX::Base
