#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "QXBase/ui/Screens.h"
#include "QXMyCenter/QXMyCenterUIButton.h"
#include "engine/ui/BackKey.h"

namespace engine { class Button; class ScrollView; }

namespace QX::MyCenter {

/// A button that grows when it appears. It can only be tapped at its full size.
class GrowingButton : public Component {
  NAMED(GrowingButton, Component, "QX.MyCenter.GrowingButton")
 public:
  static constexpr float scaleDuration = 1;
  Event<bool> OnToggleInteractable;
  virtual void Initialize();
  void Toggle(bool show, bool instantly) { show ? Show(instantly) : Hide(instantly); }
  void Show(bool instantly);
  void Hide(bool instantly);
  void StopMoving();

 protected:
  virtual void ToggleInteractable(bool on) { OnToggleInteractable(on); }
};

/// The button on the title screen that opens the parents' area.
class OpenCenterButton : public GrowingButton {
  NAMED(OpenCenterButton, GrowingButton, "QX.MyCenter.OpenCenterButton")
 public:
  void Initialize() override;
  void AddOnClickListener(std::function<void()> action) { onClick = std::move(action); }
  void ToggleButton(bool show, bool instantly);
  void Dispose() { StopMoving(); }

 protected:
  void ToggleInteractable(bool on) override;

 private:
  void OnClicked() { if (onClick) onClick(); }
  Ref<Button> button;
  std::function<void()> onClick;
};

/// The button of a service in the parents' area.
struct ServiceObject {
  std::string ID;
  int Order = 0;
  Ref<UIRect> ObjectTransform;
};

/// Holds service buttons, sorted by their order.
class ServiceObjectController : public Component {
  NAMED(ServiceObjectController, Component, "QX.MyCenter.ServiceObjectController")
 public:
  void Initialize() { serviceObjects.clear(); }
  void AddNewServiceObject(const std::string& id, int order, UIRect* rect);
  bool Remove(const std::string& id);
  void SortServiceObjectTransforms();
  const std::vector<ServiceObject>& ServiceObjects() const { return serviceObjects; }

 private:
  std::vector<ServiceObject> serviceObjects;
};

/// Holds service buttons. If a service only supplies the content of its button, creates the button.
class SecondaryServiceObjectController : public ServiceObjectController {
  NAMED(SecondaryServiceObjectController, ServiceObjectController, "QX.MyCenter.SecondaryServiceObjectController")
 public:
  static constexpr const char* DefaultSecondaryServiceButtonName = "MyCenterSecondaryServiceButton";
  void AddNewServiceObject(const std::string& id, int order, UIRect* content, std::function<void()> onClick);
  using ServiceObjectController::AddNewServiceObject;
};

/// The screen of the parents' area, and the button that opens it.
class QXMyCenterUI : public Component, public BackKey::Handler {
  DESCRIBED(QXMyCenterUI, Component, "QX.MyCenter.QXMyCenterUI")
 public:
  static constexpr const char* CLASS_NAME = "QXMyCenterUI";
  Event<> OnAndroidBackButtonPressed, OnParentsLockToggled, OnShowFullScreenOverlay, OnHideFullScreenOverlay, OnOpenCenterButtonPressed;
  Ref<SceneObject> myCenterCameraObject, fullScreenOverlay;
  Ref<QXMyCenterUIButton> closeCenterButton;
  Ref<ServiceObjectController> primaryServiceObjectController;
  Ref<SecondaryServiceObjectController> secondaryServiceObjectController;
  /// True while this screen is open, or the gate for grown-ups in front of it.
  bool IsShowing = false;

  void Initialize();
  void AddPrimaryService(const std::string& id, int order, UIRect* rect);
  void AddSecondaryServiceButton(const std::string& id, int order, UIRect* content, std::function<void()> onClick);
  void AddCustomSecondaryServiceButton(const std::string& id, int order, UIRect* rect);
  void RemoveServiceObject(const std::string& id);
  void ShowFullScreenOverlay();
  void HideFullScreenOverlay();
  void ToggleOpenMyCenterButton(bool show, bool instantly);
  void ToggleSettingsButton(bool show, bool instantly);
  void ReturnToForeground() { if (isOpenMyCenterButtonActive) ToggleOpenMyCenterButton(true, true); }
  void SendToBackground() { if (isOpenMyCenterButtonActive) ToggleOpenMyCenterButton(false, true); }
  void Dispose();
  bool OnBack() override;

 private:
  bool CanAddNewObject(const std::string& id) const;
  void TryToggleCamera(bool toggle);
  Ref<ScrollView> scrollRect;
  Ref<OpenCenterButton> openCenterButton;
  // The controller that holds a service's button, by the service's name.
  std::map<std::string, ServiceObjectController*> activeServiceObjects;
  bool isOpenMyCenterButtonActive = false;
  OneFingerOnly oneFinger;
};

}  // namespace QX::MyCenter
