#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

/// Covers everything but messages and the intro while the game is busy. What is covered gets no touches and no back key.
class QXLoadingPopupController : public Component, public BackKey::Handler {
  DESCRIBED(QXLoadingPopupController, Component, "QX.Base.QXLoadingPopupController")
 public:
  Ref<SceneObject> landscapeCanvas, portraitCanvas;
  std::vector<Ref<SceneObject>> popupBackground;
  void ConfigurePopup(bool isBackgroundEnabled);
  void OnEnable() override { BackKey::Push(this); }
  void OnDisable() override { BackKey::Remove(this); }
  bool OnBack() override { return true; }
  void Update() override;
};

/// Shows pictures one after the other, in an endless loop.
class UILoadingAnimation : public Component {
  DESCRIBED(UILoadingAnimation, Component, "QX.Base.UILoadingAnimation")
 public:
  int frameRate = 15;
  std::vector<std::shared_ptr<Picture>> sprites;
  void Awake() override;
  void Update() override;

 private:
  Ref<Image> image;
  float timePerFrame = 0, elapsedTime = 0;
  int currentFrame = 0;
};

}  // namespace QX::Base
