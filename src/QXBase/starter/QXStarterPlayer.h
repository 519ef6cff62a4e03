#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXStarterLogo;
class QXStarterVideo;

struct IQXStarterInitializable {
  virtual ~IQXStarterInitializable() = default;
  virtual void Initialize() = 0;
};

/// Plays the maker's film. Shows the logo if this build doesn't use the film, or if the film fails or is interrupted. Then raises
/// OnComplete.
class QXStarterPlayer : public Component, public IQXStarterInitializable {
  DESCRIBED(QXStarterPlayer, Component, "QX.Starter2.Core.QXStarterPlayer")
 public:
  Ref<QXStarterLogo> logo;
  Ref<QXStarterVideo> video;
  Event<> OnComplete;

  void Initialize() override;
  void Play();
  void Skip();  ///< skips the film's first 7 seconds; called on a tap
  bool IsStarterVideoPlaying() const { return isStarterVideoPlaying; }
  void OnPause(bool paused) override;

 private:
  static bool IsLogoRequired();
  void Video_OnInterrupted();
  void Video_OnComplete();
  void RaiseOnComplete() { OnComplete(); }
  bool isStarterVideoPlaying = false;
};

}  // namespace QX::Base
