#pragma once
#include "QXBase/QXDeepLinker.h"
#include "engine/data/Log.h"

namespace QX::Base {

/// Logs when a link to "TestAccessPoint" arrives, so that testers can try out links.
class QXDeepLinkerTestAccessPoint : public IQXDeepLinker {
 public:
  std::string AccessPoint() const override { return "TestAccessPoint"; }
  void OnAccessPointTriggered() override { Log::Info("OnAccessPointTriggered: TestAccessPoint"); }
};

}  // namespace QX::Base
