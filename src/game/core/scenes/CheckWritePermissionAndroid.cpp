/*
 * Decides at the start whether to explain and request the permission or to go straight on. Without
 * a question, Start() sets a flag, and Update() turns it into the scene change. With one, closing
 * the popup triggers the request, the mark that the user was asked, and the scene change.
 */
#include "game/core/scenes/CheckWritePermissionAndroid.h"

#include <utility>

#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXNativePopup.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Scenes.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {

void CheckWritePermissionAndroid::Describe(Description& d) {
  Component::Describe(d);
  d("androidPermissionLocalizedText", androidPermissionLocalizedText);
}

bool CheckWritePermissionAndroid::AskPermissionOnce() { return Preferences::GetInt(AskPermissionOnceKey) != 0; }
void CheckWritePermissionAndroid::SetAskPermissionOnce() {
  Preferences::Set(AskPermissionOnceKey, 1);
  Preferences::Flush();
}

void CheckWritePermissionAndroid::Start() {
  if (!androidPermissionHelper) androidPermissionHelper = std::make_shared<QXPermissionHelperAndroid>();
  // On the first start, the helper isn't consulted, as nobody has been asked yet. Later, it
  // decides whether asking again is possible.
  const bool mayAsk = !AskPermissionOnce() || androidPermissionHelper->CanRequestPermission(permissionData);
  if (androidPermissionHelper->HasPermission(permissionData) || !mayAsk) return ContinueToGame();
  // The popup may outlive this component. The callback then finds `self` empty and does nothing.
  Ref<CheckWritePermissionAndroid> self(this);
  ShowPermissionPopup(QXBaseLanguageManager::Instance().Language(), [self] { if (self) self->OnPermissionPopupClosed(); });
}

void CheckWritePermissionAndroid::Update() {
  // Clears the flag while reading it, so that the scene is requested once and not again in each
  // later frame.
  if (std::exchange(doChangeScene, false)) LoadStartScene();
}

void CheckWritePermissionAndroid::ShowPermissionPopup(QXBaseLanguage language, std::function<void()> callback) {
  const AndroidPermissionText text =
      androidPermissionLocalizedText ? androidPermissionLocalizedText->GetPermissionText(language) : AndroidPermissionText();
  std::string message = text.Content + "\n" + text.Instruction;
  const std::string title = VeskGameName::GetTitleText(language), symbol = AppNameSymbol;
  // The search goes on behind the inserted title, so a title that contained the symbol couldn't
  // cause an endless loop. With a match at 5 and a title of 4 bytes, it continues at 9.
  for (size_t at = 0; (at = message.find(symbol, at)) != message.npos; at += title.size())
    message.replace(at, symbol.size(), title);
  QXNativePopup::DisplayMessage(text.Title, message, text.Confirm, std::move(callback));
}

void CheckWritePermissionAndroid::OnPermissionPopupClosed() {
  androidPermissionHelper->RequestPermission(permissionData);
  SetAskPermissionOnce();
  LoadStartScene();
}

void CheckWritePermissionAndroid::LoadStartScene() { Scenes::LoadSoon(StartSceneName); }

}  // namespace QX::Vesk::Core
