/*
 * Keeps pictures circling through a frame with tweens that start each other. When a picture begins
 * to leave, it takes the next one from `_imagesQueue` and slides it in; once that one has arrived,
 * its own departure is scheduled. A picture that has left goes back to the waiting position and to
 * the end of the queue.
 */
#include "game/core/world/ScrollImages.h"

#include <algorithm>

#include "engine/math/Random.h"

namespace QX::Vesk::Core {

void ScrollImages::Describe(Description& d) {
  Component::Describe(d);
  d("_targets", _targets)("_lastPivot", _lastPivot)("_startPivot", _startPivot)("_scrollSpeed", _scrollSpeed);
  d("_scrollInterval", _scrollInterval)("playOnStart", playOnStart);
  d("StartScroll", &ScrollImages::StartScroll)("MoveImageOutOfFrame", &ScrollImages::MoveImageOutOfFrame);
}

void ScrollImages::Start() {
  if (!playOnStart || _targets.empty() || !_startPivot || !_lastPivot) return;
  StartScroll();
  // Only a picture that StartScroll() left in place isn't queued, so the chain begins with it.
  for (SceneObject* image : _targets)
    if (image && std::ranges::find(_imagesQueue, image, &Ref<SceneObject>::Get) == _imagesQueue.end()) MoveImageIntoFrame(image);
}

void ScrollImages::StartScroll() {
  const int staying = Random::Range(0, static_cast<int>(_targets.size()));
  for (int i = 0; i < static_cast<int>(_targets.size()); ++i)
    if (i != staying && _targets[i]) SetToPoorPosition(_targets[i]);
}

void ScrollImages::SetToPoorPosition(SceneObject* image) {
  // Mirrors the exit at the frame: with the frame at x = 0 and the exit at -10, pictures wait at 0
  // * 2 + 10 = 10 and cross in one direction.
  image->SetPosition(_startPivot->Position() * 2 - _lastPivot->Position());
  _imagesQueue.push_back(image);
}

Tween ScrollImages::Slide(SceneObject* image, float x) {
  const Tween slide = tween::MoveX(image, x, _scrollSpeed).SetEase(Ease::Linear);
  // Ends the picture's earlier slide before the new one is listed, or the new one would be ended
  // too.
  _tweenCache.KillAndRemoveByTarget(image, false);
  _tweenCache.AddWithTarget(image, {slide});
  return slide;
}

void ScrollImages::MoveImageIntoFrame(SceneObject* image) {
  Slide(image, _startPivot->Position().x).OnComplete([=, this] { MoveImageOutOfFrame(image); });
}

void ScrollImages::MoveImageOutOfFrame(SceneObject* image) {
  Tween slide = Slide(image, _lastPivot->Position().x).SetDelay(_scrollInterval);
  slide.OnStart([this] {
    // With a single picture nobody is waiting, so nothing slides in and the chain ends once it has
    // left.
    if (_imagesQueue.empty()) return;
    SceneObject* next = _imagesQueue.front();
    _imagesQueue.pop_front();
    if (next) MoveImageIntoFrame(next);
  });
  slide.OnComplete([=, this] { SetToPoorPosition(image); });
}

}  // namespace QX::Vesk::Core
