/*
 * Splits the backend's JSON document into sections and publishes each as text to the module
 * concerned. Reading happens on another thread, but shared data and events are touched only in
 * tasks queued for the main thread. The game's data is queued first, then the modules' sections,
 * and finally the event that everything has been received.
 */
#include "QXBase/backend/QXModulesDataServices.h"

#include <optional>
#include <stdexcept>

#include "QXBase/QXBase.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/threads/QXBaseThreadManager.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"

namespace QX::Base {
namespace {

using Services = QXModulesDataServices;

// A missing or unfamiliar name becomes Unknown instead of an error, so the enum must have that
// value.
template <class E> E ParseName(const Json& json) { return ParseEnum<E>(json.Text(), true).value_or(E::Unknown); }

// The result refers to text inside the JSON value, so it must not be kept longer than the
// document.
const std::string& NeededText(const Json& of, const char* name) {
  if (!of[name].IsText()) throw std::invalid_argument(std::string("an element of regionsEndpoints has no ") + name);
  return of[name].Text();
}

std::vector<RegionData> ParseRegionsEndpoints(const Json& json) {
  if (!json.IsNull() && !json.IsList()) throw std::invalid_argument("regionsEndpoints is no list");
  std::vector<RegionData> endpoints;
  // One element without a text for its region or address rejects the whole document, as the
  // exception leaves Parse.
  for (auto& e : json.Items()) endpoints.push_back({NeededText(e, "region"), NeededText(e, "url")});
  return endpoints;
}

bool ParseReviewMode(const Json& json) {
  if (!json.IsNull() && json.GetKind() != Json::Kind::Bool) throw std::invalid_argument("reviewMode is neither true nor false");
  return json.Bool();
}

std::optional<GameInformationData> ParseGameData(const Json& json) {
  // No value tells SendGameData to keep the present game data.
  if (!json.IsObject()) return std::nullopt;
  GameInformationData game;
  game.countryCode = ParseName<QXBaseCountryCode>(json[Services::CountryCodeKey]);
  game.region = ParseName<QXBaseRegion>(json[Services::CurrentRegionKey]);
  game.regionsEndpoints = ParseRegionsEndpoints(json[Services::RegionsEndpointsKey]);
  game.storeURL = json[Services::StoreUrlKey].Text();
  game.reviewMode = ParseReviewMode(json[Services::ReviewModeKey]);
  return game;
}

// Counts the value itself and everything nested in it, but not the names of members. {"a":[1,2]}
// gives 4: the object, the list and two numbers.
int CountValues(const Json& in) {
  int count = 1;
  for (auto& item : in.Items()) count += CountValues(item);
  for (auto& [name, value] : in.Members()) count += CountValues(value);
  return count;
}

template <class EventClass> void SendToModule(const char* name, const Json& document) {
  const Json& section = document[name];
  if (section.IsNull()) return;
  // Largest number of JSON values in a section. Reading more on the main thread would take too long.
  constexpr int mostValues = 5000;
  // 5000 values still pass, 5001 don't. Only this section is dropped, and the others are still
  // sent.
  if (CountValues(section) > mostValues) return Log::Error(std::string("the backend's document: ") + name + " is too long, so this section is ignored");
  // The section is copied into a text of its own, because the task may run after Parse has ended
  // and destroyed the document.
  QXBaseThreadManager::QueueOnMainThread([text = section.Write(-1)] { QXBaseEventAggregator::GetEvent<EventClass>().Publish(text); });
}

/// Stores the backend's data about the game, before the modules receive their own data.
void SendGameData(std::optional<GameInformationData> game, const Json& customGameData, std::string readable) {
  std::string custom = customGameData.IsNull() ? "" : customGameData.Write(-1);
  QXBaseThreadManager::QueueOnMainThread([game = std::move(game), custom = std::move(custom), readable = std::move(readable)] {
    auto& current = QXBase::Instance().RuntimeCoreData.gameInformationData;
    // ParseGameData doesn't fill customGameData, so replacing the whole record would lose it. It
    // is therefore saved first and put back afterwards: new data wins, otherwise the earlier text
    // stays.
    const std::string kept = custom.empty() ? current.customGameData : custom;
    if (game) current = *game;
    current.customGameData = kept;
    QXModulesDataServices::LatestBackendData = readable;
  });
}

void Parse(const std::string& text) {
  std::string error;
  const auto document = Json::Parse(text, &error);
  if (!document) throw std::invalid_argument("the backend's document: " + error);
  if (!document->IsObject()) throw std::invalid_argument("the backend's document is no object");
  const Json& d = *document;
  // ParseGameData runs before anything is queued. If it throws, neither the game's data nor any
  // module's section is sent.
  SendGameData(ParseGameData(d[Services::GameDataKey]), d[Services::CustomGameDataKey], d.Write());
  SendToModule<OnUpdaterReceiveDataEvent>(Services::UpdaterDataKey, d);
  SendToModule<OnMyCenterDataReceivedEvent>(Services::MyCenterDataKey, d);
  SendToModule<OnCPReceiveDataEvent>(Services::CrossPromotionDataKey, d);
  SendToModule<OnCP3ReceiveDataEvent>(Services::CrossPromotion3DataKey, d);
  SendToModule<OnAccountReceiveDataEvent>(Services::AccountDataKey, d);
  SendToModule<OnWeChatReceiveDataEvent>(Services::WeChatDataKey, d);
  SendToModule<OnReferralReceiveDataEvent>(Services::ReferralDataKey, d);
  SendToModule<OnOlaReceiveDataEvent>(Services::OlaDataKey, d);
  SendToModule<OnYouzanReceiveDataEvent>(Services::YouzanDataKey, d);
  SendToModule<OnParentsLockDataEvent>(Services::ParentsLockDataKey, d);
  // This section is used twice: SendGameData has stored it whatever its size, while the event is
  // subject to the limit on values.
  SendToModule<OnCustomGameReceiveDataEvent>(Services::CustomGameDataKey, d);
  // Also published if sections were missing or too long, so it doesn't prove that each module has
  // received data.
  QXBaseThreadManager::QueueOnMainThread([] { QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Publish(); });
}

}  // namespace

std::string QXModulesDataServices::LatestBackendData;

void QXModulesDataServices::ParseAndSendToModules(std::string jsonBackEndData) {
  // The text moves into the task, which may outlive this call. Callers get no result here and must
  // listen for the events.
  QXBaseThreadManager::RunAsync([text = std::move(jsonBackEndData)] { Parse(text); });
}

}  // namespace QX::Base
