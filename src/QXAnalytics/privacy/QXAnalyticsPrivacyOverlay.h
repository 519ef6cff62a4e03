#pragma once
#include <vector>

#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/ui/PressableButton.h"
#include "engine/ui/BackKey.h"

namespace engine { class Image; }
namespace QX::Base { class UIClickableText; }

namespace QX::Analytics {

class QXAnalyticsUIButton : public PressableButton {
  NAMED(QXAnalyticsUIButton, PressableButton, "QX.Analytics.QXAnalyticsUIButton")
};

class QXAnalyticsLanguageTextSnippet : public QXBaseLanguageTextSnippet {
  NAMED(QXAnalyticsLanguageTextSnippet, QXBaseLanguageTextSnippet, "QX.Analytics.QXAnalyticsLanguageTextSnippet")
 public:
  std::string GetModuleKey() const override { return "QXAnalytics"; }
};

/// A ring of pictures whose colours move around it. It shows that the game is busy.
class QXAnalyticsLoadingCircle : public Component {
  DESCRIBED(QXAnalyticsLoadingCircle, Component, "QX.Analytics.QXAnalyticsLoadingCircle")
 public:
  float Framerate = 0.1f;  ///< seconds until the colours move on
  engine::Color Color = White;
  std::vector<Ref<Image>> images;
  void Dispose() { StopRoutines(); }
  void OnEnable() override { StartRoutine(Turn()); }
  void OnDisable() override { Dispose(); }

 private:
  Routine Turn();
};

/// The screen on which grown-ups switch analytics off. Afterwards, it tells whether all services have erased their data.
class QXAnalyticsPrivacyOverlay : public Component, public BackKey::Handler {
  DESCRIBED(QXAnalyticsPrivacyOverlay, Component, "QX.Analytics.QXAnalyticsPrivacyOverlay")
 public:
  Event<> OnOptOutButtonPressed, OnCloseButtonPressed, OnPrivacyPolicyTextClicked;
  Ref<Button> optOutButton, askAgainButton;
  Ref<QXAnalyticsUIButton> closeButton;
  Ref<SceneObject> optOutScreen, optOutSuccessfulScreen, notErasedScreen, processingOverlay;
  void Initialize();
  void ShowOptOutScreen();
  void ShowOptOutProcessingScreen();
  void ShowOptOutSuccessfulScreen();
  void ShowNotErasedScreen();
  void CloseOverlay();
  bool OnBack() override;

 private:
  void ShowOnly(SceneObject* screen);
  void HandleOnLinkClicked(std::string) { OnPrivacyPolicyTextClicked(); }
  std::vector<Ref<UIClickableText>> privacyPolicyTexts;
  Ref<QXAnalyticsLoadingCircle> loadingCircle;
};

}  // namespace QX::Analytics
