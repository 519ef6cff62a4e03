/*
 * Plays a film in step with real time. Prepare() opens it on another thread, and a later Update()
 * takes the result. After Play(), each Update() advances `time`, and ShowNext() reads pictures
 * until it meets one that isn't due yet, which waits in `next`. Stop() drops all of this, and
 * Fail() does the same before it reports the error.
 */
#include "engine/video/VideoPlayer.h"

#include <utility>

#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Description.h"
#include "engine/sound/Sound.h"
#include "engine/time/Time.h"
#include "engine/video/VideoFile.h"

namespace engine {

struct VideoPlayer::Waiting { VideoFile::Frame frame; };

// Defined here because the unique_ptr members need the complete types VideoFile and Waiting to
// delete them.
VideoPlayer::VideoPlayer() = default;
VideoPlayer::~VideoPlayer() = default;

void VideoPlayer::Describe(Description& d) {
  Component::Describe(d);
  d("clip", clip);
}

SoundSource* VideoPlayer::Sound() const { return video && video->sound ? Get<SoundSource>() : nullptr; }

void VideoPlayer::Prepare() {
  Stop();
  if (!clip) return Fail("there is no film to play");
  // Opening a film always takes 3 steps, so that a play script gives the same run on every computer.
  stepsToOpen = 3;
  opening = std::async(std::launch::async, [file = clip->file] {
    Opened opened;
    opened.video = VideoFile::Open(file, opened.error);
    return opened;
  });
}

void VideoPlayer::TakeOpened() {
  // Waits if the thread needs longer than the three steps. It also leaves `opening` invalid, so
  // the result is taken only once.
  Opened opened = opening.get();
  if (!opened.video) return Fail(opened.error);
  video = std::move(opened.video);
  if (auto* sound = Sound()) sound->clip = video->sound;
}

void VideoPlayer::Fail(std::string error) {
  Stop();
  OnError(std::move(error));
}

void VideoPlayer::Play() {
  if (!video) return;
  playing = true;
  // Restarts the clock, so that the time spent paused isn't added to the film.
  shownUntil = Time::Real();
  if (auto* sound = Sound()) sound->Play();
}

void VideoPlayer::Pause() {
  playing = false;
  if (auto* sound = Sound()) sound->Pause();
}

void VideoPlayer::Stop() {
  // Must come before video.reset(), as Sound() returns null without a film.
  if (auto* sound = Sound()) sound->Stop();
  playing = false;
  // Dropping a future from std::async waits for its thread to finish.
  opening = {};
  video.reset();
  next.reset();
  time = 0;
}

void VideoPlayer::SetTime(float seconds) {
  if (!video) return;
  time = seconds;
  next.reset();
  video->Seek(seconds);
  if (auto* sound = Sound()) sound->SetTime(seconds);
}

void VideoPlayer::Update() {
  if (opening.valid() && --stepsToOpen <= 0) TakeOpened();
  if (!playing) return;
  // The film follows real time, like its sound. A slow computer leaves out pictures.
  time += Time::Real() - std::exchange(shownUntil, Time::Real());
  ShowNext();
}

void VideoPlayer::ShowNext() {
  const double asked = Time::Real();
  std::unique_ptr<Waiting> due;
  // At time 0.10, with pictures due at 0.04, 0.08 and 0.12, the first is skipped, the second shown
  // and the third kept.
  while (playing) {
    if (!next) {
      auto frame = video->Next();
      if (!frame) break;
      next = std::make_unique<Waiting>(std::move(*frame));
    }
    if (next->frame.time > time) break;
    due = std::move(next);
  }
  if (Time::Real() - asked > 0.1) OnFrameDropped();
  if (auto* screen = Get<TextureRenderer>(); screen && due) screen->texture = Texture::Create(std::move(due->frame.pixels));
  // A handler of OnFrameDropped may have called Stop(), and then `video` is null. Otherwise, an
  // empty `next` means that the film has ended or failed.
  if (next || !playing) return;
  if (!video->error.empty()) return Fail(video->error);
  playing = false;
  OnEnd();
}

void VideoPlayer::OnDisable() { Pause(); }

}  // namespace engine
