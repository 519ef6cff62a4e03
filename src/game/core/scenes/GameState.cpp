/*
 * Defines the state that the manager shares across the program, and creates the manager itself on
 * first use. ResetStatics() returns everything to the start values. The small getters pass
 * questions about the edition on to VeskGameName.
 */
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/ids/Games.h"

// The static members of the global manager, such as the season and the shop.
namespace QX::Vesk::Core {

// The start values here are repeated in ResetStatics(). Change both together, or a reset leaves a
// different state than a fresh start.
PlatformType LinkerGameGlobalManager::TargetPlatform = PlatformType::IOS;
VeskSeason LinkerGameGlobalManager::CurrentSeason = VeskSeason::Normal;
int LinkerGameGlobalManager::CurrentSeasonVersion = -1;
bool LinkerGameGlobalManager::ShowAtlantisAndDesert = true;
int LinkerGameGlobalManager::ShowAtlantisAndDesertVersion = -1;
bool LinkerGameGlobalManager::IsFirstWeChatPopUp = true;
Ref<LinkerGameGlobalManager> LinkerGameGlobalManager::instance;

const EnumInfo& EnumOf(PlatformType) {
  static const EnumInfo info("PlatformType", {{"IOS", 0}, {"GOOGLE", 1}, {"AMAZON", 2}, {"HUAWEI", 3}, {"Oppo", 4}});
  return info;
}

Games LinkerGameGlobalManager::GameName() { return VeskGameName::GameName(); }
int LinkerGameGlobalManager::MainSceneId() { return VeskGameName::MainSceneID(); }
// The division drops the last four digits: values from 20000 to 29999 all give 2.
int LinkerGameGlobalManager::GameIndex() { return static_cast<int>(GameName()) / 10000; }
void LinkerGameGlobalManager::ResetItemsLog() { VeskAnalyticsHelper::ResetItemsLog(); }

void LinkerGameGlobalManager::DetectTargetPlatform() {
  namespace Shops = Runtime::Platforms;
  // If the shop is null or none of the types below, no cast succeeds and TargetPlatform keeps its
  // previous value.
  const auto shop = QXBaseRuntimePlatformHelper::GetTargetPlatform();
  if (dynamic_cast<Shops::IOS*>(shop.get())) TargetPlatform = PlatformType::IOS;
  else if (dynamic_cast<Shops::Google*>(shop.get())) TargetPlatform = PlatformType::GOOGLE;
  else if (dynamic_cast<Shops::Amazon*>(shop.get())) TargetPlatform = PlatformType::AMAZON;
  else if (dynamic_cast<Shops::Huawei*>(shop.get())) TargetPlatform = PlatformType::HUAWEI;
}

LinkerGameGlobalManager& LinkerGameGlobalManager::Instance() {
  // Created only when needed, and kept across scenes so that later calls find the same manager.
  if (!instance) {
    auto* object = SceneObject::Create("GlobalManager");
    object->KeepAcrossScenes();
    instance = object->Add<LinkerGameGlobalManager>();
  }
  return *instance;
}

void LinkerGameGlobalManager::ResetStatics() {
  TargetPlatform = PlatformType::IOS;
  CurrentSeason = VeskSeason::Normal;
  CurrentSeasonVersion = ShowAtlantisAndDesertVersion = -1;
  ShowAtlantisAndDesert = IsFirstWeChatPopUp = true;
  // Only forgets the manager and doesn't destroy its object. The next call of Instance() creates a
  // new one.
  instance = nullptr;
}

}  // namespace QX::Vesk::Core
