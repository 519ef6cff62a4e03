#include "QXBase/Module.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/QXConsole.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/QXStarter.h"
#include "devtools/QXBaseTestMode.h"
#include "engine/data/AssetReaders.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

void Reset() {
  QXBase::ResetStatics();
  QXStarter::ResetStatics();
  QXConsole::ResetStatics();
  QXGenericPopupManager::ResetStatics();
  QXParentsLockManager::ResetStatics();
  QXBaseLanguageManager::ResetStatics();
  QXGameSettingsProxyManager::ResetStatics();
  QXBaseTestMode::ResetStatics();
}

}  // namespace

void RegisterFramework() {
  Registry::Add<QXBase, QXStarter, QXBaseLanguageTextSnippet>();
  Resources::AddLoader({&TextAsset::Info(), "texts", ".po", &ReadTextAsset, nullptr});
  Loop::HookReset(&Reset);
}

}  // namespace QX::Base
