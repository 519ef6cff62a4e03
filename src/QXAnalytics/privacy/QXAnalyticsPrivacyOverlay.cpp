/*
 * Shows one of three screens, with a processing overlay that can lie on top, and turns presses on
 * buttons and links into events. What a press leads to is decided by the listeners. Initialize
 * connects the controls and registers for the back key, and CloseOverlay undoes this before it
 * destroys the screen.
 */
#include "QXAnalytics/privacy/QXAnalyticsPrivacyOverlay.h"

#include "QXBase/popups/UIClickableText.h"
#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"

namespace QX::Analytics {

void QXAnalyticsLoadingCircle::Describe(Description& d) {
  Component::Describe(d);
  d("Framerate", Framerate)("Color", Color)("images", images);
}

Routine QXAnalyticsLoadingCircle::Turn() {
  if (images.empty()) co_return;
  for (;;) {
    // Takes over the shared colour but keeps each picture's own alpha, so the differences in alpha
    // are what moves around the ring.
    for (auto& image : images) image->color = Color.WithAlpha(image->color.a);
    const auto last = images.back()->color;
    // Runs from the back so that no colour is overwritten before it is copied. Alphas 1, 0.6, 0.2
    // become 0.2, 1, 0.6.
    for (size_t i = images.size() - 1; i > 0; --i) images[i]->color = images[i - 1]->color;
    images.front()->color = last;
    co_await Seconds(Framerate);
  }
}

using Overlay = QXAnalyticsPrivacyOverlay;

void Overlay::Describe(Description& d) {
  Component::Describe(d);
  d("optOutButton", optOutButton)("askAgainButton", askAgainButton)("closeButton", closeButton)("optOutScreen", optOutScreen);
  d("optOutSuccessfulScreen", optOutSuccessfulScreen)("notErasedScreen", notErasedScreen)("processingOverlay", processingOverlay);
}

void Overlay::Initialize() {
  // Inactive objects are included, as a link may be on a screen that is hidden at the moment.
  for (auto* text : Owner().GetAllBelow<UIClickableText>(Inactive::Include)) {
    text->OnLinkClicked.AddOnce(this, &Overlay::HandleOnLinkClicked);
    text->ReEnable();
    privacyPolicyTexts.push_back(text);
  }
  loadingCircle = Owner().GetBelow<QXAnalyticsLoadingCircle>(Inactive::Include);
  // Asking again raises the same event as the first opt-out, so both take the same path.
  for (auto* button : {optOutButton.Get(), askAgainButton.Get()}) button->onClick.AddOnce(&OnOptOutButtonPressed, &Event<>::Raise);
  closeButton->Initialize();
  closeButton->AddOnClickListener([this] { CloseOverlay(); });
  Owner().KeepAcrossScenes();
  BackKey::Push(this);
}

void Overlay::ShowOnly(SceneObject* screen) {
  for (auto& one : {optOutScreen, optOutSuccessfulScreen, notErasedScreen}) one->SetActive(one == screen);
  processingOverlay->SetActive(false);
}
void Overlay::ShowOptOutScreen() { ShowOnly(optOutScreen); }
void Overlay::ShowOptOutSuccessfulScreen() { ShowOnly(optOutSuccessfulScreen); }
void Overlay::ShowNotErasedScreen() { ShowOnly(notErasedScreen); }
void Overlay::ShowOptOutProcessingScreen() { processingOverlay->SetActive(true); }

bool Overlay::OnBack() {
  // The back key can't close the screen while an opt-out is being processed.
  if (!processingOverlay->IsActive()) CloseOverlay();
  return true;
}

void Overlay::CloseOverlay() {
  BackKey::Remove(this);
  for (auto& text : privacyPolicyTexts) if (text) text->OnLinkClicked.RemoveAll(this);
  if (loadingCircle) loadingCircle->Dispose();
  Destroy(&Owner());
  // Raised however the screen was closed, by button, back key or a direct call, so listeners can
  // tidy up in one place.
  OnCloseButtonPressed();
}

}  // namespace QX::Analytics
