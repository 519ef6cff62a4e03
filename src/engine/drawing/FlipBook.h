#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"

namespace engine {

/// Shows pictures one after another on the object's PictureRenderer.
class FlipBook : public Component {
  DESCRIBED(FlipBook, Component, "FlipBook")
 public:
  std::vector<std::shared_ptr<Picture>> frames;
  float framesPerSecond = 12;
  bool loop = true, playOnStart = true;
  WiredEvent<> OnFinished;

  void Play();      ///< starts with the first frame
  void Stop();
  void Show(int frame);
  int Frame() const { return frame; }
  bool IsPlaying() const { return playing; }
  void Start() override;
  void LateUpdate() override;

 private:
  int frame = 0;
  float time = 0;
  bool playing = false;
};

}  // namespace engine
