/*
 * Declares the module that stands between the title screen, the base framework and the services of
 * other modules. The title screen uses the static show and hide calls, the framework drives the
 * overrides, and the services arrive at the private handlers as events. Initialize must come
 * before Launch, and until Launch has made the screen the calls that show, hide or open it do
 * nothing.
 */
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/ModuleInstance.h"
#include "common/Prelude.h"

namespace engine { class UIRect; }

namespace QX::MyCenter {

// Declared only by name, to keep their headers out of this one; a source file that uses the
// members must include them.
class QXMyCenterUI;
class QXMyCenterNewsPage;
class QXMyCenterAboutUsSubService;
class QXMyCenterSupportSubService;
class QXMyCenterMarketingPopup;
struct IQXMyCenterSubService;

/// Names that tell the gate for grown-ups which button has opened it.
struct QXMyCenterAccessPoints {
  static constexpr const char *OpenMyCenterButton = "QXMyCenterOpenMyCenterButton", *NewsPage = "QXMyCenterNewsPage";
};

/// The parents' area, with a button for each service. It is opened on the title screen, through the gate for grown-ups. Other
/// modules offer their services through the events in QXBase/events/ServiceEvents.h.
class QXMyCenter : public IQXBaseModuleProxy {
 public:
  static constexpr const char *ClassName = "QXMyCenter", *UIObjectName = "QXMyCenterUI", *APIVersion = "2";
  static QXMyCenter& Instance() { return ModuleInstance<QXMyCenter>::Get(); }
  // Constructor and destructor are defined in the source file, where the classes held by
  // unique_ptr are complete; the smart pointers could not delete them here.
  QXMyCenter();
  ~QXMyCenter() override;

  // Called by the title screen
  static void ShowMyCenter() { Instance().Toggle(true, false); }
  static void ShowMyCenterInstantly() { Instance().Toggle(true, true); }
  static void HideMyCenter() { Instance().Toggle(false, false); }
  static void HideMyCenterInstantly() { Instance().Toggle(false, true); }
  void TryOpenMyCenter();
  // Has no effect if the overlay is already closed.
  void CloseMyCenter() { TryToggleFullScreenOverlay(false); }
  void AnimateInNewsPage(bool instantly);
  void AnimateOutNewsPage(bool instantly);
  void UnloadMyCenter();

  void Initialize() override;
  void Launch() override;
  std::string GetModuleKey() const override { return ClassName; }
  bool IsModuleOnScreen() const override;
  bool IsModuleInTheBackground() const override { return isInBackground; }
  bool TryMoveModuleToScreen() override;
  bool TryMoveModuleToBackground() override;
  bool TryToggleFullScreenOverlay(bool enable);

 private:
  void Toggle(bool show, bool instantly);
  void LoadMyCenter();
  void SubscribeServices(bool on);
  void OnBackendDataReceived(std::string data);
  void HandleOnOpenCenterButtonPressed();
  void HandleOnParentsLockOutcome(bool passed);
  void HandleOnFullScreenOverlayShown();
  void SendOnModuleOnScreenEvent();
  void HandleOnAndroidBackButtonPressed();
  void HandleServiceTriggered(const std::string& serviceId, bool serviceOpened);
  void HandleOnServiceOpened(std::string serviceId) { HandleServiceTriggered(serviceId, true); }
  void HandleOnServiceClosed(std::string serviceId) { HandleServiceTriggered(serviceId, false); }
  void HandleOnPrimaryService(std::string name, int order, UIRect* button);
  void HandleOnSecondaryService(std::string name, int order, UIRect* content, std::function<void()> onClick);
  void HandleOnCustomSecondaryService(std::string name, int order, UIRect* button);
  void HandleOnServiceRemoval(std::string name);
  // Set from loading to unloading, and null outside that time.
  Ref<QXMyCenterUI> ui;
  std::unique_ptr<QXMyCenterNewsPage> newsPage;
  std::unique_ptr<QXMyCenterAboutUsSubService> aboutUs;
  std::unique_ptr<QXMyCenterSupportSubService> support;
  std::unique_ptr<QXMyCenterMarketingPopup> marketingPopup;
  // Does not own its entries: they point to the objects held by aboutUs and support, and serve the
  // check for an open page.
  std::vector<IQXMyCenterSubService*> subServices;
  // isInitialized stays true once set, while moduleLoaded goes back to false on unloading, so the
  // module can be launched again without a second Initialize.
  bool isInitialized = false, moduleLoaded = false, isInBackground = false;
  // Declared last, so it is destroyed first, while the other members still exist.
  ModuleInstance<QXMyCenter> instance{this};
};

}  // namespace QX::MyCenter
