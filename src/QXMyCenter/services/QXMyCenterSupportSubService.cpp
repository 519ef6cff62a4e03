#include "QXMyCenter/services/QXMyCenterSupportSubService.h"

#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/ui/Screens.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXMyCenter/QXMyCenterAnalytics.h"
#include "engine/ui/UIRect.h"

namespace QX::MyCenter {
namespace {
template <class E> E& Bus() { return QXBaseEventAggregator::GetEvent<E>(); }
}  // namespace

using Support = QXMyCenterSupportSubService;

Support::~QXMyCenterSupportSubService() {
  ForgetPage();
  HandleOnAllServicesDisabled();
}

void Support::Launch() {
  Bus<OnAllServicesDisabled>().Subscribe(this, &Support::HandleOnAllServicesDisabled);
  Bus<OnSecondaryServiceInitialized>().Publish(ServiceName(), ServiceOrder(), MakeScreen<UIRect>(SupportButtonName), [this] { HandleOnSupportButtonClicked(); });
}
void Support::HandleOnAllServicesDisabled() { Bus<OnAllServicesDisabled>().Unsubscribe(this, &Support::HandleOnAllServicesDisabled); }

void Support::HandleOnSupportButtonClicked() {
  QXMyCenterAnalytics::Send("MyCenter_SupportCenter_Tap");
  if (isShowing) return;
  currentWebViewURL = supportData.supportURL;
  QXBaseWebView::OnWebViewOpened.AddOnce(this, &Support::HandleOnWebViewOpened);
  QXBaseWebView::OnWebViewClosed.AddOnce(this, &Support::HandleOnWebViewClosed);
  if (!QXBaseWebView::OpenWebView(currentWebViewURL)) ForgetPage();
}

void Support::ForgetPage() {
  QXBaseWebView::OnWebViewOpened.RemoveAll(this);
  QXBaseWebView::OnWebViewClosed.RemoveAll(this);
  currentWebViewURL.clear();
}

void Support::HandleOnWebViewOpened(std::string url) {
  if (url != currentWebViewURL) return;
  isShowing = true;
  Bus<OnServiceOpened>().Publish(ServiceName());
}
void Support::HandleOnWebViewClosed(std::string url) {
  if (url != currentWebViewURL) return;
  ForgetPage();
  isShowing = false;
  Bus<OnServiceClosed>().Publish(ServiceName());
}

}  // namespace QX::MyCenter
