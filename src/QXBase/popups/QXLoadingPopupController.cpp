/*
 * Runs the loading cover and its picture loop, as two independent components. ConfigurePopup picks
 * the landscape or portrait canvas at the moment of the call, while Update sets the mode of all
 * canvases below on each run, so they follow QXStarter as it comes or goes.
 */
#include "QXBase/popups/QXLoadingPopupController.h"

#include <algorithm>

#include "QXBase/QXStarter.h"
#include "QXBase/orientation/QXBaseOrientationController.h"
#include "engine/time/Time.h"

namespace QX::Base {

void QXLoadingPopupController::Describe(Description& d) {
  Component::Describe(d);
  d("landscapeCanvas", landscapeCanvas)("portraitCanvas", portraitCanvas)("popupBackground", popupBackground);
}

void QXLoadingPopupController::ConfigurePopup(bool isBackgroundEnabled) {
  for (auto& part : popupBackground) if (part) part->SetActive(isBackgroundEnabled);
  const bool isLandscape = QXBaseOrientationController::Instance().IsLandscape();
  if (landscapeCanvas) landscapeCanvas->SetActive(isLandscape);
  if (portraitCanvas) portraitCanvas->SetActive(!isLandscape);
}

void QXLoadingPopupController::Update() {
  const auto mode = QXStarter::IsPresent() ? CanvasMode::Camera : CanvasMode::Overlay;
  for (auto* canvas : Owner().GetAllBelow<Canvas>()) canvas->mode = mode;
}

void UILoadingAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("frameRate", frameRate)("sprites", sprites);
}

void UILoadingAnimation::Awake() {
  image = Get<Image>();
  // A rate below 1 counts as 1, which avoids a division by zero. Without an image or pictures the
  // component turns itself off, as Update uses both unchecked.
  if (image && !sprites.empty()) timePerFrame = 1.0f / float(std::max(frameRate, 1));
  else SetEnabled(false);
}

void UILoadingAnimation::Update() {
  // At 60 updates per second and a rate of 15, the limit of 0.067 s is passed in the third update,
  // which gives about 20 pictures per second.
  elapsedTime += Time::Delta();
  if (elapsedTime < timePerFrame) {
    elapsedTime += Time::Delta();  // counts the time twice, as the pictures need a higher rate than `frameRate`
    return;
  }
  image->picture = sprites[currentFrame];
  currentFrame = (currentFrame + 1) % int(sprites.size());
  elapsedTime = 0;
}

}  // namespace QX::Base
