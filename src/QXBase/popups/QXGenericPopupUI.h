#pragma once
#include <string>
#include <vector>

#include "QXBase/popups/QXGenericPopupConfiguration.h"
#include "engine/platform/Platform.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; }

namespace QX::Base {

class UIClickableText;

/// Shows one message on the screen. The look comes from the template that contains this component.
class QXGenericPopupUI : public Component, public BackKey::Handler {
  DESCRIBED(QXGenericPopupUI, Component, "QX.Base.QXGenericPopupUI")
 public:
  static constexpr int DefaultCameraDepth = 98, MaxCameraDepth = 100;
  static constexpr float PortraitCanvasScalerMatch = 0.25f;
  static constexpr Vec2 RectBottomCenterAnchor{0.5f, 0};

  struct HeaderIconConfig {
    HeaderIcons IconType = HeaderIcons::None;
    Ref<SceneObject> Icon;
    void Describe(Description& d);
  };

  Ref<SceneObject> window;              ///< the part that grows when the message appears
  Ref<UIRect> headerIconRectTransform;  ///< parent of a custom header
  Ref<Image> backgroundImage;
  Ref<UIClickableText> messageText;
  Ref<Label> leftButtonText, rightButtonText, waterMarkText;
  Ref<Button> leftButton, rightButton;
  Color defaultColor, transparentColor;
  std::vector<HeaderIconConfig> headerIconConfigs;

  Event<bool> OnPopupButtonOneTapped;   ///< raised for both buttons: true for the right one, false for the left one and the back key
  Event<std::string> OnHrefTextTapped;

  void SetupPopupAndShow(const QXGenericPopupBaseConfiguration& configuration);
  void SetHeaderIcon(HeaderIcons icon);
  void SetCustomHeaderIcon(const std::string& resourcesPath);
  void Dispose();

  void Awake() override;
  void OnDestroy() override;
  bool OnBack() override;

 private:
  void AdjustCanvasScaler();
  void TapRight() { OnPopupButtonOneTapped(true); }
  void TapLeft() { OnPopupButtonOneTapped(false); }
  Ref<Canvas> popupCanvasScaler;
};

}  // namespace QX::Base
