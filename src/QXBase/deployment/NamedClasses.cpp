/*
 * Fills the reflection helper's lists of platforms, plans and build environments, from which
 * MakeNamed creates objects by class name. This must happen before the first lookup, as a name
 * that isn't in its list finds nothing.
 */
#include "QXBase/deployment/NamedClasses.h"

#include "QXBase/deployment/Platforms.h"

namespace QX::Deploy {
namespace {
using Helper = QX::Base::QXBaseReflectionHelper;

void RegisterPlatforms() {
  using namespace QX::Base::Runtime::Platforms;
  Helper::SetInterfaceImplementers<IPlatform, Amazon, B2BWebsite, BaiduSEM, BuBuGao, Google, Huawei, HuaweiKe, IOS, KDDI, Oppo,
                                   SamsungKids, TencentAndroid, TencentIOS, Unknown, Vivo, Xiaomi>();
}
void RegisterPlans() {
  using namespace Plans;
  // Plans and platforms are separate lists: AmazonFreeTime is a plan only.
  Helper::SetInterfaceImplementers<IPlan, Amazon, AmazonFreeTime, B2BWebsite, BaiduSEM, BuBuGao, Google, Huawei, HuaweiKe, IOS,
                                   KDDI, Oppo, SamsungKids, TencentAndroid, TencentIOS, Unknown, Vivo, Xiaomi>();
}
void RegisterBuildEnvironments() {
  using namespace BuildEnvironment;
  Helper::SetInterfaceImplementers<IBuildEnvironment, BatchMode, Cloud, Editor, Unknown>();
}

}  // namespace

void RegisterNamedClasses() {
  RegisterPlatforms();
  RegisterPlans();
  RegisterBuildEnvironments();
}

}  // namespace QX::Deploy
