#pragma once
#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "QXBase/utilities/ModuleLogger.h"
#include "QXBase/web/WebQuestion.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Description; }

namespace QX::CrossPromotion3 {

class CP3Logger : public Base::ModuleLogger<CP3Logger> {
 public:
  static constexpr const char* moduleColor = "<color=#BEC60D>";
};

struct CP3IconFeatureType {
  static constexpr const char *None = "None", *New = "New", *Update = "Update", *Sale = "Sale", *AlwaysShow = "AlwaysShow";
};

/// One of the maker's apps that the panel advertises.
struct CP3IconData {
  std::string appBundleId, featureType, featureLabelText;
  bool isPremiumApp = false;
  std::string iconDownloadUrl, appStoreUrl;
  void Describe(Description& d);
};
struct CP3PanelConfigData {
  int numberOfIconsToShow = 0;
  bool randomizeIcons = false;
  void Describe(Description& d);
};
/// The section "crosspromotion3Data" of the backend's configuration.
struct CP3Data {
  CP3PanelConfigData panelConfigData;
  std::vector<CP3IconData> iconDatas;
  void Describe(Description& d);
};

/// The apps to show, each with the downloaded file of its icon.
using CP3Icons = std::vector<std::pair<CP3IconData, SharedBytes>>;

/// Stores the backend's last data for starts without a network.
struct CP3DataPersistence {
  static constexpr const char *CLASS_NAME = "CP3DataPersistence", *CP3_DATA_KEY = "CP3DataCache";
  static std::string ReadCPDataFromCache();
  static void WriteCPDataFromBackend(const std::string& text);
  static void DeleteAllCPData();
};

/// Chooses the apps to show.
struct CP3DataUtils {
  static std::vector<CP3IconData> GetIconDatasToProcess(const std::vector<CP3IconData>& iconDatas, int maxIcons, bool randomize);
  /// Keeps at most `maxIcons` apps: first the featured ones, then others at random.
  static void RandomizeIconDataList(std::vector<CP3IconData>& list, int maxIcons);
  template <class T> static std::vector<T> GetRandomElements(std::vector<T> sequence, int count) {
    std::vector<T> chosen;
    while (!sequence.empty() && static_cast<int>(chosen.size()) < count) chosen.push_back(TakeAny(sequence));
    return chosen;
  }

 private:
  template <class T> static T TakeAny(std::vector<T>& from) {
    const int at = RandomBelow(static_cast<int>(from.size()));
    T taken = std::move(from[at]);
    from.erase(from.begin() + at);
    return taken;
  }
  static int RandomBelow(int below);
};

/// Loads icons of apps from the cache or the web. Each request raises OnRequestComplete once, unless it is stopped.
class CP3DataRequestProcessor {
 public:
  static constexpr const char *ClassName = "CP3DataRequestProcessor", *CacheKey = "QXCrosspromotion3";
  /// Called with the request's number and the icon's file, which is empty if loading has failed.
  Event<int, SharedBytes> OnRequestComplete;
  void RequestIcon(int number, const CP3IconData& record);
  void StopAllRequests();

 private:
  struct Running { int number; std::unique_ptr<WebQuestion> request; };
  std::vector<Running> activeRequests;
  // Counts the calls of StopAllRequests, so that results of earlier cache reads are ignored.
  int pass = 0;
};

/// Chooses which apps to advertise from the backend's list, and loads their icons.
class CP3DataManager {
 public:
  static constexpr const char *ClassName = "CP3DataManager", *CP3FirstSessionRecordedKey = "CP3FirstSessionKey";
  static constexpr const char* CP3FirstSessionNotShowKillSwitchKey = "CP3FirstSessionNotShowKillSwitch";
  Event<const CP3Icons&> OnDataLoaded;
  ~CP3DataManager();
  void Initialize();
  void HandleModuleLaunched();
  bool IsAProcessOnGoing() const { return currentIconProcessesCount > 0; }
  void OnBackendDataReceived(std::string text);

 private:
  bool SetDataFromJson(const std::string& text);
  void CheckIfCanEnabledCP3ForSession();
  void ProcessCPData();
  void HandleOnIconRequestComplete(int number, SharedBytes bytes);
  void TrySendOnDataLoadedEvent();
  CP3DataRequestProcessor requestProcessor;
  std::unique_ptr<CP3Data> data;
  std::vector<CP3IconData> appIconDataToProcess;
  // The icons of the apps in appIconDataToProcess. Empty until loaded.
  std::vector<SharedBytes> loadedBytes;
  std::string cachedBackendJson;
  int currentIconProcessesCount = 0;
  bool canProcessData = false, cp3EnabledForSession = false;
};

}  // namespace QX::CrossPromotion3
