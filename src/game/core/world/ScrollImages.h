#pragma once
#include <deque>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"
#include "game/core/world/TweenCache.h"

namespace QX::Vesk::Core {

/// Pictures that pass through a frame, one after another: each slides in, stays a while, and leaves as the next comes.
class ScrollImages : public Component {
  DESCRIBED(ScrollImages, Component, "ScrollImages")
 public:
  void StartScroll();  ///< all but one, drawn by chance, go and wait
  void SetToPoorPosition(SceneObject* image);
  void MoveImageIntoFrame(SceneObject* image);
  void MoveImageOutOfFrame(SceneObject* image);  ///< sets the others going
  void Start() override;
  void OnDestroy() override { _tweenCache.KillAll(false); }

 private:
  Tween Slide(SceneObject* image, float x);
  std::vector<Ref<SceneObject>> _targets;
  Ref<SceneObject> _lastPivot, _startPivot;   ///< where a picture leaves the frame, and where it stands in it
  float _scrollSpeed = 1, _scrollInterval = 3;  ///< seconds of a slide and of a stay
  bool playOnStart = false;
  TweenCache _tweenCache;
  std::deque<Ref<SceneObject>> _imagesQueue;
};

/// Does nothing; scenes may carry it.
class OstrelNewYearMenu : public Component {
  NAMED(OstrelNewYearMenu, Component, "OstrelNewYearMenu")
};

}  // namespace QX::Vesk::Core
