#include "QXBase/QXBase.h"

#include <algorithm>

#include "common/logging/QXLogger.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

QXBase& QXBase::Instance() {
  if (!instance) {
    auto* root = SceneObject::Create("QXBase");
    root->KeepAcrossScenes();
    instance = root->Add<QXBase>();
    instance->RuntimeCoreData.buildInformationData.bundleVersion = Platform::Current().AppVersion();
  }
  return *instance;
}

bool QXBase::IsOnScreen() {
  return instance && std::ranges::any_of(instance->modules, [](auto* m) { return m->IsOnScreen(); });
}

void QXBase::LaunchUtilitiesAndModules() {
  QXLogger::Log("QXBase", "Launching utilities and modules.");
  for (auto* module : std::vector(modules)) module->Launch();
  OnUtilitiesAndModulesLaunched();
}

void QXBase::AddModule(IQXBaseModuleProxy* module) { modules.push_back(module); }
void QXBase::RemoveModule(IQXBaseModuleProxy* module) { std::erase(modules, module); }

}  // namespace QX::Base
