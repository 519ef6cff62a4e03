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

/// Shows a film with the TextureRenderer of its object, and plays the sound with the object's SoundSource. The film also runs while
/// the game's time stands still.
class VideoPlayer : public Component {
  DESCRIBED(VideoPlayer, Component, "VideoPlayer")
 public:
  std::shared_ptr<VideoClip> clip;
  Event<> OnEnd;               ///< the film is over; its last picture stays
  Event<std::string> OnError;  ///< the film can't be read, or not to its end
  Event<> OnFrameDropped;      ///< reading the next picture took more than 0.1 seconds

  void Prepare();              ///< opens the film on another thread
  bool IsPrepared() const { return video != nullptr; }
  void Play();                 ///< starts a prepared film, or continues it after a pause
  void Pause();
  void Stop();                 ///< also closes the film, which must then be prepared again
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
  void Fail(std::string error);  ///< takes a copy, as the original may belong to the film that is closed here
  SoundSource* Sound() const;

  std::future<Opened> opening;
  int stepsToOpen = 0;
  std::unique_ptr<VideoFile> video;
  double time = 0;
  double shownUntil = 0;       // Time::Real() up to which the film has been played
  struct Waiting;              // the next picture, which isn't due yet
  std::unique_ptr<Waiting> next;
  bool playing = false;
};

}  // namespace engine
