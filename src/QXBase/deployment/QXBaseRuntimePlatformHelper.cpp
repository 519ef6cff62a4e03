/*
 * Turns the platform name in the build's settings into an object and sorts platforms into Android
 * and B2B ones by class name. GetTargetPlatform looks the name up anew and gives the caller a new
 * object, while CurrentPlatform keeps the one from its first call.
 */
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"

#include <algorithm>
#include <string_view>

#include "QXBase/QXBase.h"
#include "QXBase/Single.h"
#include "QXBase/data/QXBaseData.h"
#include "QXBase/deployment/NamedClasses.h"

namespace QX::Base {
namespace {

using Helper = QXBaseRuntimePlatformHelper;

// IOS, TencentIOS and Unknown are left out, so they don't count as Android.
constexpr std::string_view AndroidPlatforms[] = {"Amazon", "BaiduSEM", "Google", "Huawei", "HuaweiKe", "KDDI", "SamsungKids",
                                                 "TencentAndroid", "Oppo", "B2BWebsite", "Xiaomi", "BuBuGao", "Vivo"};
constexpr std::string_view B2BPlatforms[] = {"BaiduSEM", "HuaweiKe", "B2BWebsite", "BuBuGao", "Vivo"};

bool IsOneOf(const auto& names, const Helper::IPlatform* platform) {
  // Null is tested first, since typeid of a dereferenced null pointer throws.
  return platform && std::ranges::find(names, ShortNameOf(typeid(*platform))) != std::end(names);
}

struct PlatformAtStart {
  std::unique_ptr<Helper::IPlatform> platform =
      Helper::GetPlatformFromInterfaceName(QXBaseData().GetRuntimeCoreData().buildInformationData.platform);
};

}  // namespace

std::string Helper::GetTargetPlatformString() { return QXBase::Instance().RuntimeCoreData.buildInformationData.platform; }
std::unique_ptr<Helper::IPlatform> Helper::GetTargetPlatform() { return GetPlatformFromInterfaceName(GetTargetPlatformString()); }
std::unique_ptr<Helper::IPlatform> Helper::GetPlatformFromInterfaceName(const std::string& name) {
  return QX::Deploy::MakeNamed<IPlatform>(name);
}
// The pointer belongs to the stored object, so callers mustn't delete it; it is null if the name
// has no class.
const Helper::IPlatform* Helper::CurrentPlatform() { return Single<PlatformAtStart>::Get().platform.get(); }

bool Helper::IsAndroidPlatform(const IPlatform* platform) { return IsOneOf(AndroidPlatforms, platform); }
bool Helper::IsB2BPlatform(const IPlatform* platform) { return IsOneOf(B2BPlatforms, platform); }

}  // namespace QX::Base
