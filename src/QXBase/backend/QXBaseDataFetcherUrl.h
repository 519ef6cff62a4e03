#pragma once
#include <string>

#include "QXBase/QXBaseTestMode.h"
#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

struct InformationData;
struct ModuleInformationData;

/// Where one region's backend answers. Each address ends in "/?"; an empty one is not asked.
struct QXBaseDataFetcherAddresses {
  std::string production, preview, staging;
  void Describe(Description& d);
};

/// The addresses of the backend, from assets/data/QXBase/QXBaseDataFetcherSettings.json. Whoever runs a backend
/// enters them there; the game as it comes asks nobody.
class QXBaseDataFetcherSettings : public DataAsset {
  DESCRIBED(QXBaseDataFetcherSettings, DataAsset, "QX.Base.Core.QXBaseDataFetcherSettings")
 public:
  QXBaseDataFetcherAddresses china, global;
  static const QXBaseDataFetcherSettings& Get();
  static void Use(std::shared_ptr<const QXBaseDataFetcherSettings> settings);  ///< until the engine is reset
  /// For developers: this server is asked in place of all others.
  static void UseServer(const std::string& address);
};

/// Builds the address of the configuration request: who we are, and what each module needs to know.
class QXBaseDataFetcherUrl {
 public:
  static std::string GetCNUrl() { return GetUrl(QXBaseDataFetcherSettings::Get().china); }
  static std::string GetUSUrl() { return GetUrl(QXBaseDataFetcherSettings::Get().global); }
  static std::string GetUrl(const QXBaseDataFetcherAddresses& addresses);  ///< empty when there is nobody to ask
  /// By the tier that testers have chosen.
  static std::string GetBaseUrl(const QXBaseDataFetcherAddresses& addresses);
  static std::string GetBuildInformationUrl();
  static std::string GetModulesUrl();
  static std::string GetModuleUrlParamsIfEnabled(const std::string& name, const ModuleInformationData& data);
  static std::string GetUrlParams(const std::string& name, const InformationData& data);
};

}  // namespace QX::Base
