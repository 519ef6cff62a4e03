#pragma once
#include "common/Prelude.h"

// These classes are empty, as only their names matter. IPlatform is the shop or partner that gets a build, IPlan the plan under
// which it is offered, and IBuildEnvironment the kind of machine that made it.
namespace QX::Base::Runtime::Platforms {

struct IPlatform { virtual ~IPlatform() = default; };
struct Amazon : IPlatform {};
struct B2BWebsite : IPlatform {};
struct BaiduSEM : IPlatform {};
struct BuBuGao : IPlatform {};
struct Google : IPlatform {};
struct Huawei : IPlatform {};
struct HuaweiKe : IPlatform {};
struct IOS : IPlatform {};
struct KDDI : IPlatform {};
struct Oppo : IPlatform {};
struct SamsungKids : IPlatform {};
struct TencentAndroid : IPlatform {};
struct TencentIOS : IPlatform {};
struct Unknown : IPlatform {};
struct Vivo : IPlatform {};
struct Xiaomi : IPlatform {};

}  // namespace QX::Base::Runtime::Platforms

namespace QX::Deploy::Plans {

struct IPlan { virtual ~IPlan() = default; };
struct Amazon : IPlan {};
struct AmazonFreeTime : IPlan {};
struct B2BWebsite : IPlan {};
struct BaiduSEM : IPlan {};
struct BuBuGao : IPlan {};
struct Google : IPlan {};
struct Huawei : IPlan {};
struct HuaweiKe : IPlan {};
struct IOS : IPlan {};
struct KDDI : IPlan {};
struct Oppo : IPlan {};
struct SamsungKids : IPlan {};
struct TencentAndroid : IPlan {};
struct TencentIOS : IPlan {};
struct Unknown : IPlan {};
struct Vivo : IPlan {};
struct Xiaomi : IPlan {};

}  // namespace QX::Deploy::Plans

namespace QX::Deploy::BuildEnvironment {

struct IBuildEnvironment { virtual ~IBuildEnvironment() = default; };
struct BatchMode : IBuildEnvironment {};
struct Cloud : IBuildEnvironment {};
struct Editor : IBuildEnvironment {};
struct Unknown : IBuildEnvironment {};

}  // namespace QX::Deploy::BuildEnvironment

namespace QX::Deploy {
using BuildEnvironment::IBuildEnvironment;
using Plans::IPlan;
using QX::Base::Runtime::Platforms::IPlatform;
}  // namespace QX::Deploy
namespace QX::Base::Runtime { using Platforms::IPlatform; }
