#pragma once

// Lets each library use the names of the engine and of the libraries below it without a prefix.
namespace engine { class Tween; }
namespace QXCommon { using namespace engine; }
namespace QX::Base {
using namespace engine;
using namespace QXCommon;
}  // namespace QX::Base
namespace QX::Analytics { using namespace QX::Base; }
namespace QX::CrossPromotion3 { using namespace QX::Analytics; }
namespace QX::GameSettings { using namespace QX::Analytics; }
namespace QX::MyCenter { using namespace QX::Analytics; }
namespace QX::WeChat { using namespace QX::Analytics; }
namespace QX::Vesk::Core {
using namespace engine;
using namespace QXCommon;
using namespace QX::Base;
using namespace QX::Analytics;
using namespace QX::CrossPromotion3;
using namespace QX::MyCenter;
using namespace QX::WeChat;
using engine::Tween;  // the engine's class; QX::Base has a namespace with the same name
}  // namespace QX::Vesk::Core
