#pragma once
#include <set>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Records events of play for statistics. They are only written to the log.
class VeskAnalyticsHelper {
 public:
  static void LogEnterArea(const std::string& areaName);
  /// Records the use of an item from another game of the family. Each item counts once until ResetItemsLog().
  static void LogItemUsed(int itemID, const std::string& uniqueID);
  static void SendItemUsedFlurryEvent(int itemID);
  static void LogSpecialInteraction(const std::string& eventName);
  static void LogTapGamePortal(const std::string& portalName, bool installed);
  static void LogSharedMapExit();
  static void LogOpenFromPortal(const std::string& sourceGameName);
  static void LogUserExperiencedError(const std::string& errorType, const std::string& errorDetail);
  static void ResetItemsLog() { usedItemList.clear(); }
  static void Log(const std::string& info);  ///< does nothing unless test mode is on

 private:
  static inline std::set<std::string> usedItemList;
};

}  // namespace QX::Vesk::Core
