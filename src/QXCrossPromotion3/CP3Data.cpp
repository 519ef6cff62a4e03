/*
 * Turns the backend's configuration text into a list of advertised apps, loads their icons and
 * announces the result. The manager starts from the text stored by an earlier run, replaces it
 * when the backend sends something new, and loads nothing before the module is launched. Each pass
 * stops the previous one, chooses apps and requests one icon for each; the answers lower a shared
 * counter, and the last one leads to OnDataLoaded. Initialize must run first, since it attaches
 * the handler for those answers.
 */
#include "QXCrossPromotion3/CP3Data.h"

#include <algorithm>

#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/remote/RemoteSettings.h"
#include "QXBase/ui/DownloadedPicture.h"
#include "QXCrossPromotion3/CP3PlatformHelperManager.h"
#include "engine/data/Preferences.h"
#include "engine/math/Random.h"
#include "engine/objects/Description.h"

namespace QX::CrossPromotion3 {

void CP3IconData::Describe(Description& d) {
  d("appBundleId", appBundleId)("featureType", featureType)("featureLabelText", featureLabelText)("isPremiumApp", isPremiumApp);
  d("iconDownloadUrl", iconDownloadUrl)("appStoreUrl", appStoreUrl);
}
void CP3PanelConfigData::Describe(Description& d) { d("numberOfIconsToShow", numberOfIconsToShow)("randomizeIcons", randomizeIcons); }
void CP3Data::Describe(Description& d) { d("panelConfigData", panelConfigData)("iconDatas", iconDatas); }

std::string CP3DataPersistence::ReadCPDataFromCache() { return Preferences::GetText(CP3_DATA_KEY); }
void CP3DataPersistence::WriteCPDataFromBackend(const std::string& text) { Preferences::Set(CP3_DATA_KEY, text); }
void CP3DataPersistence::DeleteAllCPData() { Preferences::Delete(CP3_DATA_KEY); }

int CP3DataUtils::RandomBelow(int below) { return Random::Range(0, below); }

// Apps on the device are left out, except for AlwaysShow, Update, and Sale if the app isn't
// premium. Without randomize the list's order decides: for a maximum of 2, an installed New app is
// skipped, an installed Sale app that isn't premium and a missing app are taken, and the loop ends
// before the next one.
std::vector<CP3IconData> CP3DataUtils::GetIconDatasToProcess(const std::vector<CP3IconData>& iconDatas, int maxIcons, bool randomize) {
  std::vector<std::string> ids;
  for (auto& record : iconDatas) ids.push_back(record.appBundleId);
  const auto missing = CP3PlatformHelperManager::Instance().QueryBundleIDsNotOnDevice(ids);
  std::vector<CP3IconData> chosen;
  for (auto& record : iconDatas) {
    if (!randomize && static_cast<int>(chosen.size()) == maxIcons) break;
    const std::string& type = record.featureType;
    const bool always = type == CP3IconFeatureType::AlwaysShow || type == CP3IconFeatureType::Update || (type == CP3IconFeatureType::Sale && !record.isPremiumApp);
    if (always || std::ranges::find(missing, record.appBundleId) != missing.end()) chosen.push_back(record);
  }
  if (randomize) RandomizeIconDataList(chosen, maxIcons);
  return chosen;
}

void CP3DataUtils::RandomizeIconDataList(std::vector<CP3IconData>& list, int maxIcons) {
  std::vector<CP3IconData> featured, plain;
  for (auto& record : list) (record.featureType.empty() || record.featureType == CP3IconFeatureType::None ? plain : featured).push_back(record);
  // For a maximum of 3, five featured apps are cut to three random ones, while two featured apps
  // keep their order and one random plain app follows.
  if (static_cast<int>(featured.size()) > maxIcons) featured = GetRandomElements(featured, maxIcons);
  while (!plain.empty() && static_cast<int>(featured.size()) < maxIcons) featured.push_back(TakeAny(plain));
  list = std::move(featured);
}

using Processor = CP3DataRequestProcessor;

// Cache reads have no entry in activeRequests, so only the new pass number makes their late
// results go unheard.
void Processor::StopAllRequests() {
  activeRequests.clear();
  ++pass;
}

// Each way through answers with the same number, also on failure, since the manager waits for as
// many answers as it has asked for. An empty address and a cache read that can't start are
// answered before this method returns.
void Processor::RequestIcon(int number, const CP3IconData& record) {
  const std::string& app = record.appBundleId;
  const std::string fileName = QXBaseCacher::FileNameFor(record.iconDownloadUrl);
  if (record.iconDownloadUrl.empty()) {
    CP3Logger::LogError(ClassName, "URL of " + app + " is empty or NULL, please check the backend configuration!");
    return OnRequestComplete(number, {});
  }
  if (QXBaseCacher::Instance().IsCached(CacheKey, fileName)) {
    CP3Logger::Log(ClassName, "Reading from cache for " + app);
    const auto handOn = [this, number, asked = pass](auto& bytes) { if (asked == pass) OnRequestComplete(number, bytes.value_or(SharedBytes())); };
    if (!QXBaseCacher::Instance().ReadFromCache(CacheKey, fileName, handOn)) OnRequestComplete(number, {});
    return;
  }
  activeRequests.push_back({number, std::make_unique<WebQuestion>()});
  // The callback holds a copy of the app's name, though `app` is a reference, so the record
  // needn't live as long as the download.
  activeRequests.back().request->Ask(QXWebRequest::PictureRequestConfiguration(record.iconDownloadUrl), [=, this](const QXWebRequestResponseData& response) {
    const bool isWhole = !response.HasError && IsPicture(response.BinaryData());
    if (isWhole) CP3Logger::Log(ClassName, "Icon for " + app + " has been downloaded");
    else CP3Logger::LogError(ClassName, "CPDataManager was not able to download image for " + app + " at: " + response.RequestUrl);
    if (isWhole) QXBaseCacher::Instance().WriteInBackground(CacheKey, fileName, response.BinaryData());
    const SharedBytes bytes = isWhole ? response.BinaryData() : SharedBytes();
    std::erase_if(activeRequests, [&](auto& running) { return running.number == number; });
    OnRequestComplete(number, bytes);
  });
}

using Manager = CP3DataManager;

Manager::~CP3DataManager() { QXBaseEventAggregator::GetEvent<OnCP3ReceiveDataEvent>().Unsubscribe(this, &Manager::OnBackendDataReceived); }

void Manager::Initialize() {
  requestProcessor.OnRequestComplete.Add(this, &Manager::HandleOnIconRequestComplete);
  cachedBackendJson = CP3DataPersistence::ReadCPDataFromCache();
  if (!cachedBackendJson.empty()) SetDataFromJson(cachedBackendJson);
  // The key exists only after an earlier run has recorded it. In the first session this is false,
  // and CheckIfCanEnabledCP3ForSession decides later.
  cp3EnabledForSession = Preferences::Has(CP3FirstSessionRecordedKey);
  QXBaseEventAggregator::GetEvent<OnCP3ReceiveDataEvent>().Subscribe(this, &Manager::OnBackendDataReceived);
}

// Reads into a local object, so unreadable text leaves the earlier data in place.
bool Manager::SetDataFromJson(const std::string& text) {
  CP3Data read;
  std::string error;
  if (!FromText(read, text, "crosspromotion3Data", error)) {
    CP3Logger::Log(ClassName, "crosspromotion3Data: " + error);
    return false;
  }
  data = std::make_unique<CP3Data>(std::move(read));
  return true;
}

void Manager::OnBackendDataReceived(std::string text) {
  if (!cachedBackendJson.empty() && (text.empty() || text == cachedBackendJson))
    return CP3Logger::Log(ClassName, "Cached data and backend data are the same, will not process backend data.");
  CP3Logger::Log(ClassName, "Received backend data: " + text);
  // The text is stored only after it could be read, so a broken answer doesn't replace the cached
  // one.
  if (!SetDataFromJson(text)) return;
  CP3DataPersistence::WriteCPDataFromBackend(text);
  cachedBackendJson = text;
  if (!canProcessData) return CP3Logger::Log(ClassName, "Will process backend data when module is launched.");
  CP3Logger::Log(ClassName, "Will process newly received backend data.");
  ProcessCPData();
}

// Only the first session asks the remote setting: true or no value enables the promotion, false
// disables it for this run. The key is then recorded, so Initialize enables the next run whatever
// the setting says.
void Manager::CheckIfCanEnabledCP3ForSession() {
  if (cp3EnabledForSession) return;
  const auto setting = RemoteSettings::GetBool(CP3FirstSessionNotShowKillSwitchKey);
  if (setting)
    CP3Logger::Log(ClassName, std::string("Engine Remote Setting has CP3FirstSessionNotShowKillSwitchKey set to: ") + (*setting ? "True" : "False"));
  cp3EnabledForSession = setting.value_or(true);
  Preferences::Set(CP3FirstSessionRecordedKey, CP3FirstSessionRecordedKey);
}

void Manager::HandleModuleLaunched() {
  if (!canProcessData) {
    CheckIfCanEnabledCP3ForSession();
    canProcessData = true;
  }
  const auto loaded = std::ranges::count_if(loadedBytes, [](auto& bytes) { return !bytes.Empty(); });
  // Nothing starts without data, during a pass, or when there are as many loaded icons as apps in
  // the backend's list. With 4 apps and 3 icons, another launch tries again.
  if (!data || IsAProcessOnGoing() || loaded == static_cast<long>(data->iconDatas.size())) return;
  CP3Logger::Log(ClassName, "Will try to load/download icons.");
  ProcessCPData();
}

void Manager::ProcessCPData() {
  // Must come first: a late answer of the old pass would write into the new pass's slots and lower
  // its counter.
  requestProcessor.StopAllRequests();
  const auto& panel = data->panelConfigData;
  appIconDataToProcess.clear();
  if (panel.numberOfIconsToShow > 0) appIconDataToProcess = CP3DataUtils::GetIconDatasToProcess(data->iconDatas, panel.numberOfIconsToShow, panel.randomizeIcons);
  loadedBytes.assign(appIconDataToProcess.size(), {});
  // The counter must be set before the first request, which may complete immediately.
  currentIconProcessesCount = static_cast<int>(appIconDataToProcess.size());
  if (currentIconProcessesCount == 0) return TrySendOnDataLoadedEvent();
  for (int i = 0; i < static_cast<int>(appIconDataToProcess.size()); ++i) requestProcessor.RequestIcon(i, appIconDataToProcess[i]);
}

// Failed icons count too. Of 3 icons with one failure, the third answer brings the counter to 0,
// and 2 icons are left to announce.
void Manager::HandleOnIconRequestComplete(int number, SharedBytes bytes) {
  loadedBytes.at(number) = std::move(bytes);
  if (--currentIconProcessesCount < 1) TrySendOnDataLoadedEvent();
}

void Manager::TrySendOnDataLoadedEvent() {
  if (!cp3EnabledForSession)
    return CP3Logger::Log(ClassName, "CP3 is disabled for the current session, won't inform module that all data has been loaded.");
  CP3Icons icons;
  for (size_t i = 0; i < appIconDataToProcess.size(); ++i)
    if (!loadedBytes[i].Empty()) icons.emplace_back(appIconDataToProcess[i], loadedBytes[i]);
  OnDataLoaded(icons);
}

}  // namespace QX::CrossPromotion3
