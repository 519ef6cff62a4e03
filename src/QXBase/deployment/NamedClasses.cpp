#include "QXBase/deployment/NamedClasses.h"

#include "QXBase/deployment/Platforms.h"

namespace QX::Deploy {
namespace {
using Helper = QX::Base::QXBaseReflectionHelper;

void ListPlatforms() {
  using namespace QX::Base::Runtime::Platforms;
  Helper::SetInterfaceImplementers<IPlatform, Amazon, B2BWebsite, BaiduSEM, BuBuGao, Google, Huawei, HuaweiKe, IOS, KDDI, Oppo,
                                   SamsungKids, TencentAndroid, TencentIOS, Unknown, Vivo, Xiaomi>();
}
void ListPlans() {
  using namespace Plans;
  Helper::SetInterfaceImplementers<IPlan, Amazon, AmazonFreeTime, B2BWebsite, BaiduSEM, BuBuGao, Google, Huawei, HuaweiKe, IOS,
                                   KDDI, Oppo, SamsungKids, TencentAndroid, TencentIOS, Unknown, Vivo, Xiaomi>();
}
void ListBuildEnvironments() {
  using namespace BuildEnvironment;
  Helper::SetInterfaceImplementers<IBuildEnvironment, BatchMode, Cloud, Editor, Unknown>();
}

}  // namespace

void ListNamedClasses() {
  ListPlatforms();
  ListPlans();
  ListBuildEnvironments();
}

}  // namespace QX::Deploy
