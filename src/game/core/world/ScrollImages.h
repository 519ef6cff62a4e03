#pragma once
#include <deque>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "game/core/world/TweenCache.h"

namespace QX::Vesk::Core {

/// Shows pictures in a frame, one after another: each slides in, stays a while, and slides out when the next one comes.
class ScrollImages : public Component {
  DESCRIBED(ScrollImages, Component, "ScrollImages")
 public:
  void StartScroll();  ///< moves all pictures out of the frame, except a random one
  void SetToPoorPosition(SceneObject* image);
  void MoveImageIntoFrame(SceneObject* image);
  void MoveImageOutOfFrame(SceneObject* image);  ///< after a pause, this picture slides out while the next slides in
  void Start() override;
  void OnDestroy() override { _tweenCache.KillAll(false); }

 private:
  Tween Slide(SceneObject* image, float x);
  std::vector<Ref<SceneObject>> _targets;
  Ref<SceneObject> _lastPivot, _startPivot;   ///< where a picture goes when it leaves the frame, and where it is in the frame
  float _scrollSpeed = 1, _scrollInterval = 3;  ///< seconds for which a picture slides, and then stays
  bool playOnStart = false;
  TweenCache _tweenCache;
  std::deque<Ref<SceneObject>> _imagesQueue;
};

/// Does nothing, but scenes may contain it.
class OstrelNewYearMenu : public Component {
  NAMED(OstrelNewYearMenu, Component, "OstrelNewYearMenu")
};

}  // namespace QX::Vesk::Core
