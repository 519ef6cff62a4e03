#include "game/core/scenes/GameStart.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguage.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "engine/data/Asset.h"
#include "engine/data/LetterCase.h"
#include "engine/data/Log.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/Picture.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Platform.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

std::function<void()> GameStart::onBegin;

bool GameStart::Begin(const std::string& edition, const std::string& scene) {
  const auto game = ParseEnum<Games>(edition, true);
  if (!game || !VeskGameName::SelectEdition(edition)) return false;
  Preferences::Flush();
  Preferences::Unload();  // each game has its own preferences
  const auto icon = Resources::Load<Picture>(VeskGameName::IconOf(*game));
  Platform::Current().SwitchEdition(LowerCase(edition), VeskGameName::GetTitleText(QXBaseLanguageChecker::GetLanguage()), icon.get());
  const auto& order = Scenes::BuildOrder();
  if (scene.empty() && order.empty()) Log::Error("there is no first scene, as assets/scenes/order.json lists none");
  if (scene.empty() ? order.empty() || !Scenes::Load(order.front()) : !Scenes::Load(scene)) return false;
  if (onBegin) onBegin();
  QXBase::TryAutoInitializeModules();
  // The question about privacy must not appear in a place. It waits until the title is shown.
  QXBaseLegalAgreementManager::Instance().HoldPrivacyPopup(true);
  return true;
}

void GameStart::ChangeTo(const std::string& edition, const std::string& scene) {
  LinkerGameGlobalManager::Instance();  // creates the manager if there is none yet: it saves when the game ends
  Loop::Restart([=] { Begin(edition, scene); });
}

void GameStart::GoTo(Games game, std::optional<int> place) {
  if (game == VeskGameName::GameName() && !place && !VeskLoader::IsLeaving()) return;  // the child is already in this game
  VeskLoader::Leave([=, source = LinkerGameGlobalManager::GameIndex()] {
    Loop::Restart([=] {
      Begin(NameOf(game));
      if (place) QXApplicationLinkerManager::SendHere(source, *place);
      VeskLoader::ShowAgain();
    });
  });
}

}  // namespace QX::Vesk::Core
