#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Takes the backend's document apart, beside the game, and hands each module its section: one event each, in a
/// fixed order, and OnAllDataReceivedEvent behind them. A document that can't be read changes nothing.
class QXModulesDataServices {
 public:
  static void ParseAndSendToModules(std::string jsonBackEndData);
  static std::string LatestBackendData;  ///< the last document, indented for people to read
};

}  // namespace QX::Base
