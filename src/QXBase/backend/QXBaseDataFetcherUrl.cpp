/*
 * Builds the request address for a region's backend. The tier selects one of the region's three
 * base addresses, and a query with the build, the language and the modules' versions and arguments
 * is appended. An empty base address gives an empty result, which tells callers not to ask that
 * region. The settings sit in one shared object that is loaded at first use and can be replaced.
 */
#include "QXBase/backend/QXBaseDataFetcherUrl.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/Single.h"
#include "QXBase/web/UrlText.h"
#include "engine/data/LetterCase.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

// Makes sure that there are settings after construction: if the asset doesn't exist or yields
// nothing, an object with default values takes its place. Get dereferences the pointer without a
// check.
struct CurrentSettings {
  std::shared_ptr<const QXBaseDataFetcherSettings> settings;
  CurrentSettings() {
    constexpr const char* name = "QXBase/QXBaseDataFetcherSettings";
    if (Resources::Exists(DataAsset::Info(), name)) settings = Resources::Load<QXBaseDataFetcherSettings>(name);
    if (!settings) settings = std::make_shared<QXBaseDataFetcherSettings>();
  }
};

}  // namespace

void QXBaseDataFetcherAddresses::Describe(Description& d) { d("production", production)("preview", preview)("staging", staging); }
void QXBaseDataFetcherSettings::Describe(Description& d) {
  DataAsset::Describe(d);
  d("china", china)("global", global);
}

const QXBaseDataFetcherSettings& QXBaseDataFetcherSettings::Get() { return *Single<CurrentSettings>::Get().settings; }

// The argument must not be null, as Get dereferences it. A reference from an earlier Get may
// dangle afterwards, because the old settings lose this owner.
void QXBaseDataFetcherSettings::Use(std::shared_ptr<const QXBaseDataFetcherSettings> settings) {
  Single<CurrentSettings>::Get().settings = std::move(settings);
}
void QXBaseDataFetcherSettings::UseServer(const std::string& address) {
  const auto own = std::make_shared<QXBaseDataFetcherSettings>();
  // All three tiers of both regions get the same address, so the tier no longer matters and a
  // fetch without a remembered region sends two requests to this server.
  own->china = own->global = {address, address, address};
  Use(own);
}

std::string QXBaseDataFetcherUrl::GetBaseUrl(const QXBaseDataFetcherAddresses& addresses) {
  switch (QXBaseTestMode::Instance().TierType()) {
    case QXBaseTestModeTierType::Production: return addresses.production;
    case QXBaseTestModeTierType::Preview: return addresses.preview;
    case QXBaseTestModeTierType::Staging: return addresses.staging;
  }
  // Reached only with a value outside the three tiers. GetUrl then treats the region as one
  // without a backend.
  return "";
}

std::string QXBaseDataFetcherUrl::GetUrl(const QXBaseDataFetcherAddresses& addresses) {
  const std::string base = GetBaseUrl(addresses);
  // Without this check, the query alone would make a text that isn't empty, and callers would try
  // to request it.
  return base.empty() ? "" : base + GetBuildInformationUrl();
}

std::string QXBaseDataFetcherUrl::GetBuildInformationUrl() {
  const auto& build = QXBase::Instance().RuntimeCoreData.buildInformationData;
  const std::string query = "bundle-identifier=" + build.bundleIdentifier + "&bundle-version=" + Platform::Current().AppVersion() +
                            "&release-platform=" + build.platform + "&language=" + NameOf(QXBaseLanguageManager::Instance().Language()) +
                            GetModulesUrl();
  // Lower case applies to the whole query, including the bundle identifier and the modules'
  // arguments. Escaping comes afterwards, so its codes keep their case.
  return EscapeAddress(LowerCase(query));
}

// The first eight modules appear only while they are enabled. The last two bypass that check and
// are always part of the query.
std::string QXBaseDataFetcherUrl::GetModulesUrl() {
  const auto& data = QXBase::Instance().RuntimeCoreData;
  return GetModuleUrlParamsIfEnabled("mycenter", data.myCenterInformationData) +
         GetModuleUrlParamsIfEnabled("crosspromotion3", data.crossPromotion3InformationData) +
         GetModuleUrlParamsIfEnabled("account", data.accountInformationData) +
         GetModuleUrlParamsIfEnabled("updater", data.updaterInformationData) +
         GetModuleUrlParamsIfEnabled("wechat", data.weChatInformationData) +
         GetModuleUrlParamsIfEnabled("referral2", data.referral2InformationData) +
         GetModuleUrlParamsIfEnabled("ola", data.olaInformationData) +
         GetModuleUrlParamsIfEnabled("youzan", data.youzanInformationData) +
         GetUrlParams("parentslock", data.parentsLockInformationData) +
         GetUrlParams("customgamedata", data.customGameDataInformationData);
}

std::string QXBaseDataFetcherUrl::GetModuleUrlParamsIfEnabled(const std::string& name, const ModuleInformationData& data) {
  return data.enabled ? GetUrlParams(name, data) : "";
}

// For the name "ola", the version "2" and the arguments a=1 and b=2, this gives
// "&ola-api-version=2&ola-arg=a,1;b,2". Without arguments, the second parameter is left out
// entirely.
std::string QXBaseDataFetcherUrl::GetUrlParams(const std::string& name, const InformationData& data) {
  std::string arguments;
  for (auto& [key, value] : data.dataFetchingArguments) arguments += (arguments.empty() ? "" : ";") + key + "," + value;
  return "&" + name + "-api-version=" + data.apiVersion + (data.dataFetchingArguments.empty() ? "" : "&" + name + "-arg=" + arguments);
}

}  // namespace QX::Base
