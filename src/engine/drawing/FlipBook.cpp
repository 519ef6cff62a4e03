/*
 * Counts time in LateUpdate and hands the picture that is due to the PictureRenderer. Play resets
 * the clock, while Stop and Show leave it alone.
 */
#include "engine/drawing/FlipBook.h"

#include "engine/data/Log.h"
#include "engine/time/Time.h"

namespace engine {

void FlipBook::Describe(Description& d) {
  Component::Describe(d);
  d("frames", frames)("framesPerSecond", framesPerSecond)("loop", loop)("playOnStart", playOnStart);
  d("OnFinished", OnFinished)("Play", &FlipBook::Play)("Stop", &FlipBook::Stop)("Show", &FlipBook::Show);
}

void FlipBook::Play() {
  if (frames.empty()) return;
  time = 0;
  playing = true;
  Show(0);
}
void FlipBook::Stop() { playing = false; }

void FlipBook::Show(int to) {
  if (to < 0 || to >= static_cast<int>(frames.size())) return;
  frame = to;
  if (auto* renderer = Get<PictureRenderer>()) renderer->picture = frames[frame];
  else Log::Once(Log::Level::Warning, Path() + ": a FlipBook needs a PictureRenderer on the same object");
}

void FlipBook::Start() {
  // Doesn't restart an animation that is already playing.
  if (playOnStart && !playing) Play();
}

void FlipBook::LateUpdate() {
  if (!playing || framesPerSecond <= 0) return;
  time += Time::Delta();
  const float each = 1 / framesPerSecond;
  int next = frame;
  const int count = static_cast<int>(frames.size());
  // A slow frame can skip pictures: at 12 per second, 0.25 seconds advance by three. The small
  // tolerance keeps rounding errors from delaying a picture.
  while (time >= each - 1e-4f) {
    time -= each;
    if (++next < count) continue;
    if (loop) next = 0;
    else {  // the last frame stays visible
      // This comes before OnFinished, so a handler may call Play again, and the return keeps that
      // new start intact.
      playing = false;
      Show(count - 1);
      OnFinished();
      return;
    }
  }
  if (next != frame) Show(next);
}

}  // namespace engine
