#pragma once
#include <future>
#include <memory>
#include <string>

#include "engine/data/Asset.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace engine {

class SoundSource;
class TextureRenderer;
class VideoFile;

/// A film from assets/videos.
class VideoClip : public Asset {
  NAMED(VideoClip, Asset, "VideoClip")
 public:
  std::string file;
};

/// Shows a film on the texture of its object, as large as that is, and plays its sound through the object's
/// source. Time at scale 0 doesn't stop it.
class VideoPlayer : public Component {
  DESCRIBED(VideoPlayer, Component, "VideoPlayer")
 public:
  std::shared_ptr<VideoClip> clip;
  Event<> OnEnd;               ///< the last picture stays
  Event<std::string> OnError;  ///< it can't be read, or not to its end
  Event<> OnFrameDropped;      ///< a picture came too late to be seen

  void Prepare();              ///< reads the file beside the game
  bool IsPrepared() const { return video != nullptr; }
  void Play();                 ///< once prepared; from the start, or on from where it was paused
  void Pause();
  void Stop();                 ///< lets go of the film
  bool IsPlaying() const { return playing; }
  float Time() const { return static_cast<float>(time); }
  void SetTime(float seconds);

  VideoPlayer();
  ~VideoPlayer() override;
  void Update() override;
  void OnDisable() override;

 private:
  struct Opened { std::unique_ptr<VideoFile> video; std::string error; };
  void TakeOpened();
  void ShowNext();
  void Fail(std::string error);  ///< by value: it may be the film's own, which goes
  SoundSource* Sound() const;

  std::future<Opened> opening;
  int stepsToOpen = 0;
  std::unique_ptr<VideoFile> video;
  double time = 0;
  double shownUntil = 0;       // by the real clock
  struct Waiting;              // the next picture, until its time has come
  std::unique_ptr<Waiting> next;
  bool playing = false;
};

}  // namespace engine
