#pragma once
#include "QXBase/QXDeepLinker.h"
#include "engine/data/Log.h"

namespace QX::Base {

/// For testers, who want to see a link arrive.
class QXDeepLinkerTestAccessPoint : public IQXDeepLinker {
 public:
  std::string AccessPoint() const override { return "TestAccessPoint"; }
  void OnAccessPointTriggered() override { Log::Info("OnAccessPointTriggered: TestAccessPoint"); }
};

}  // namespace QX::Base
