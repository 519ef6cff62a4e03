#pragma once
#include <functional>
#include <string>

#include "QXBase/events/QXBaseEventBase.h"

namespace engine { class UIRect; }

// Services are the buttons and pages of the grown-ups' hub. Modules offer them, and the hub places them.
namespace QX::Base {

/// The service's name, its place in the order and its button.
struct OnPrimaryServiceInitialized : QXBaseEventBase<std::string, int, UIRect*> {};
/// The name, the place in the order, what the button holds, and what a tap does.
struct OnSecondaryServiceInitialized : QXBaseEventBase<std::string, int, UIRect*, std::function<void()>> {};
struct OnCustomSecondaryServiceInitialized : QXBaseEventBase<std::string, int, UIRect*> {};

struct OnServiceOpened : QXBaseEventBase<std::string> {};
struct OnServiceClosed : QXBaseEventBase<std::string> {};
struct OnServiceRemovalRequested : QXBaseEventBase<std::string> {};  ///< by a service that wants to lose its button

// From the hub.
struct OnServicesCanLoad : QXBaseEventBase<> {};
struct OnServicesCanUnload : QXBaseEventBase<> {};
struct OnAllServicesCanEnable : QXBaseEventBase<> {};  ///< time to offer buttons
struct OnAllServicesDisabled : QXBaseEventBase<> {};   ///< buttons are gone

}  // namespace QX::Base
