#pragma once

// The libraries above the engine speak its words, and those of the libraries below them, without a prefix.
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
using engine::Tween;  // and not the framework's namespace of that name
}  // namespace QX::Vesk::Core
