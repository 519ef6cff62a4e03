#pragma once

// The libraries above the engine speak its words without a prefix.
namespace engine {}
namespace QXCommon { using namespace engine; }
namespace QX::Base { using namespace engine; }
namespace QX::Vesk::Core {
using namespace engine;
using namespace QXCommon;
}  // namespace QX::Vesk::Core
