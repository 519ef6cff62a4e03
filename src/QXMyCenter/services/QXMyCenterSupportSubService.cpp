/*
 * Connects the support button to a web page and reports its opening and closing as service events.
 * Launch offers the button, a click requests the page, and the web view's events then set
 * isShowing and publish the change. currentWebViewURL links these steps, as the handlers act just
 * on events that carry this address.
 */
#include "QXMyCenter/services/QXMyCenterSupportSubService.h"

#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/ui/Screens.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXMyCenter/QXMyCenterAnalytics.h"
#include "engine/ui/UIRect.h"

namespace QX::MyCenter {
namespace {
template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }
}  // namespace

using Support = QXMyCenterSupportSubService;

Support::~QXMyCenterSupportSubService() {
  ForgetPage();
  HandleOnAllServicesDisabled();
}

void Support::Launch() {
  GetEvent<OnAllServicesDisabled>().Subscribe(this, &Support::HandleOnAllServicesDisabled);
  GetEvent<OnSecondaryServiceInitialized>().Publish(ServiceName(), ServiceOrder(), MakeScreen<UIRect>(SupportButtonName), [this] { HandleOnSupportButtonClicked(); });
}
void Support::HandleOnAllServicesDisabled() { GetEvent<OnAllServicesDisabled>().Unsubscribe(this, &Support::HandleOnAllServicesDisabled); }

void Support::HandleOnSupportButtonClicked() {
  QXMyCenterAnalytics::Send("MyCenter_SupportCenter_Tap");
  if (isShowing) return;
  // The address is kept apart from supportData, so backend data that arrives while the page is
  // open can't upset the comparison in the handlers.
  currentWebViewURL = supportData.supportURL;
  // The handlers are added before the page is requested, so an event raised during OpenWebView
  // still reaches them.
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
  GetEvent<OnServiceOpened>().Publish(ServiceName());
}
void Support::HandleOnWebViewClosed(std::string url) {
  if (url != currentWebViewURL) return;
  ForgetPage();
  isShowing = false;
  GetEvent<OnServiceClosed>().Publish(ServiceName());
}

}  // namespace QX::MyCenter
