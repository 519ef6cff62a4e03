/*
 * Offers the help pages as a service with its own button, and keeps the backend's address and the
 * state of the web view together.
 */
#pragma once
#include <string>

#include "QXBase/events/IServiceImplementer.h"
#include "QXMyCenter/QXMyCenterData.h"
#include "QXMyCenter/services/IQXMyCenterSubService.h"

namespace QX::MyCenter {

/// Opens the help pages.
class QXMyCenterSupportSubService : public IQXMyCenterSubService, public IServiceImplementer {
 public:
  static constexpr const char* SupportButtonName = "MyCenterSupportButtonContent";
  std::string ServiceName() const override { return "Support"; }
  int ServiceOrder() const override { return 40; }
  bool IsShowing() const override { return isShowing; }
  ~QXMyCenterSupportSubService() override;
  void Launch();
  // New data counts from the next click, as a page already requested keeps its own address.
  void ApplyBackendData(QXMyCenterSupportData data) { supportData = std::move(data); }
  void HandleOnSupportButtonClicked();
  void HandleOnAllServicesDisabled();

 private:
  void HandleOnWebViewOpened(std::string url);
  void HandleOnWebViewClosed(std::string url);
  void ForgetPage();
  QXMyCenterSupportData supportData;
  // Cleared when the page closes or can't be opened.
  std::string currentWebViewURL;
  bool isShowing = false;
};

}  // namespace QX::MyCenter
