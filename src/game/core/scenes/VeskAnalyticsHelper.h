#pragma once
#include <set>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// What is worth knowing about play. It goes no further than the log.
class VeskAnalyticsHelper {
 public:
  static void LogEnterArea(const std::string& areaName);
  static void LogItemUsed(int itemID, const std::string& uniqueID);  ///< once each until ResetItemsLog
  static void SendItemUsedFlurryEvent(int itemID);
  static void LogSpecialInteraction(const std::string& eventName);
  static void LogTapGamePortal(const std::string& portalName, bool installed);
  static void LogSharedMapExit();
  static void LogOpenFromPortal(const std::string& sourceGameName);
  static void LogUserExperiencedError(const std::string& errorType, const std::string& errorDetail);
  static void ResetItemsLog() { usedItemList.clear(); }
  static void Log(const std::string& info);  ///< in test mode only

 private:
  static inline std::set<std::string> usedItemList;
};

}  // namespace QX::Vesk::Core
