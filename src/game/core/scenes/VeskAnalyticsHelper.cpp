/*
 * Turns moments of play into events with one key and one value, hands them to the Flurry part of
 * QXAnalytics, and repeats them in the log while test mode is on. Uses of items first pass a
 * filter that relies on a shared set of ids, which lasts until it is cleared.
 */
#include "game/core/scenes/VeskAnalyticsHelper.h"

#include "QXAnalytics/QXAnalytics.h"
#include "engine/data/Log.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

void Send(const std::string& event, const std::string& key, const std::string& value) {
  QXAnalytics::Instance().Flurry.LogEvent(event, {{key, value}});
}

}  // namespace

void VeskAnalyticsHelper::Log(const std::string& info) {
  // The full name engine::Log is needed, as plain Log means this method inside the class.
  if (VeskGameSettings::IsTestMode) engine::Log::Info("<<< VeskAnalyticsHelper >>> " + info);
}

void VeskAnalyticsHelper::LogEnterArea(const std::string& areaName) {
  Log("AreaEnter, " + areaName);
  Send("AreaEnter", "Scene", areaName);
}

void VeskAnalyticsHelper::LogItemUsed(int itemID, const std::string& uniqueID) {
  const Games game = ItemTypeHelper::GetGame(itemID);
  // The insertion comes last, so only items of other games enter the set. Its `second` is true
  // only for a new id, which lets a repeated use pass without an event.
  if (game != VeskGameName::GameName() && game != Games::Shared && usedItemList.insert(uniqueID).second)
    SendItemUsedFlurryEvent(itemID);
}

void VeskAnalyticsHelper::SendItemUsedFlurryEvent(int itemID) {
  const std::string area = ItemTypeHelper::GetGameName(itemID) + "_" + ItemTypeHelper::GetSceneName(itemID);
  Send("ItemBrought", "Area", area);
  Log("ItemBrought: " + area);
}

void VeskAnalyticsHelper::LogSpecialInteraction(const std::string& eventName) {
  Log("Special_Interaction, " + eventName);
  Send("Special_Interaction", "Action", eventName);
}

void VeskAnalyticsHelper::LogTapGamePortal(const std::string& portalName, bool installed) {
  const std::string state = installed ? "installed" : "not installed";
  Log("SharedOstrel_Tap, " + portalName + ", " + state);
  // For a portal "X" that isn't installed, the value is "TappedArea X (not installed)".
  Send("SharedOstrel_Tap", "Area_Tap", "TappedArea " + portalName + " (" + state + ")");
}

void VeskAnalyticsHelper::LogSharedMapExit() {
  Log("SharedOstrel_Exit");
  // This event has no details, so its own name fills the key and the value that Send() needs.
  Send("SharedOstrel_Exit", "SharedOstrel_Exit", "SharedOstrel_Exit");
}

void VeskAnalyticsHelper::LogOpenFromPortal(const std::string& sourceGameName) {
  Log("SharedOstrel_AppStart, from " + sourceGameName);
  Send("SharedOstrel_AppStart", "Source name", sourceGameName);
}

void VeskAnalyticsHelper::LogUserExperiencedError(const std::string& errorType, const std::string& errorDetail) {
  Log("Error log, " + errorDetail);
  // The kind of error becomes the key here, while the log line above shows only the detail.
  Send("Live_Error", errorType, errorDetail);
}

}  // namespace QX::Vesk::Core
