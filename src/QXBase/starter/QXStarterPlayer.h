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

/// Shows the maker's intro: the film, or the logo where the build wants no film or that can't be played. Either way
/// it is complete exactly once.
class QXStarterPlayer : public Component, public IQXStarterInitializable {
  DESCRIBED(QXStarterPlayer, Component, "QX.Starter2.Core.QXStarterPlayer")
 public:
  Ref<QXStarterLogo> logo;
  Ref<QXStarterVideo> video;
  Event<> OnComplete;

  void Initialize() override;
  void Play();
  void Skip();  ///< for whoever taps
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
