#pragma once
#include <functional>
#include <string>

#include "QXBase/events/QXBaseEventBase.h"

namespace engine { class UIRect; }

// Services are the buttons and pages of the parents' area. Modules offer them through these events, and QXMyCenter arranges them.
namespace QX::Base {

/// Values: the service's name, its order (lower numbers come first), and its button.
struct OnPrimaryServiceInitialized : QXBaseEventBase<std::string, int, UIRect*> {};
/// Values: the service's name, its order, the content of its button, and what a tap on the button calls.
struct OnSecondaryServiceInitialized : QXBaseEventBase<std::string, int, UIRect*, std::function<void()>> {};
struct OnCustomSecondaryServiceInitialized : QXBaseEventBase<std::string, int, UIRect*> {};

struct OnServiceOpened : QXBaseEventBase<std::string> {};
struct OnServiceClosed : QXBaseEventBase<std::string> {};
struct OnServiceRemovalRequested : QXBaseEventBase<std::string> {};  ///< a service asks for the removal of its button

// Published by the parents' area.
struct OnServicesCanLoad : QXBaseEventBase<> {};
struct OnServicesCanUnload : QXBaseEventBase<> {};
struct OnAllServicesCanEnable : QXBaseEventBase<> {};  ///< services can offer their buttons now
struct OnAllServicesDisabled : QXBaseEventBase<> {};   ///< all buttons are removed; services must close their pages

}  // namespace QX::Base
