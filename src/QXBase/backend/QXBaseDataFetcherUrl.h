#pragma once
#include <string>

#include "QXBase/QXBaseTestMode.h"
#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

struct InformationData;
struct ModuleInformationData;

/// The addresses of one region's backend. Each must end in "/?", as parameters are appended. Empty addresses are never asked.
struct QXBaseDataFetcherAddresses {
  std::string production, preview, staging;
  void Describe(Description& d);
};

/// The backend's addresses, from assets/data/QXBase/QXBaseDataFetcherSettings.json. They are empty until you enter those of your
/// own backend.
class QXBaseDataFetcherSettings : public DataAsset {
  DESCRIBED(QXBaseDataFetcherSettings, DataAsset, "QX.Base.Core.QXBaseDataFetcherSettings")
 public:
  QXBaseDataFetcherAddresses china, global;
  static const QXBaseDataFetcherSettings& Get();
  static void Use(std::shared_ptr<const QXBaseDataFetcherSettings> settings);  ///< replaces the settings until the engine is reset
  /// For developers: replaces all addresses by this one.
  static void UseServer(const std::string& address);
};

/// Builds the address of the configuration request, with data about the game and its modules.
class QXBaseDataFetcherUrl {
 public:
  static std::string GetCNUrl() { return GetUrl(QXBaseDataFetcherSettings::Get().china); }
  static std::string GetUSUrl() { return GetUrl(QXBaseDataFetcherSettings::Get().global); }
  static std::string GetUrl(const QXBaseDataFetcherAddresses& addresses);  ///< empty if this region has no backend
  /// Returns the production address, unless testers have chosen one of the others.
  static std::string GetBaseUrl(const QXBaseDataFetcherAddresses& addresses);
  static std::string GetBuildInformationUrl();
  static std::string GetModulesUrl();
  static std::string GetModuleUrlParamsIfEnabled(const std::string& name, const ModuleInformationData& data);
  static std::string GetUrlParams(const std::string& name, const InformationData& data);
};

}  // namespace QX::Base
