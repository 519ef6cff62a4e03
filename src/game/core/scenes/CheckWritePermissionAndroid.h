#pragma once
#include <functional>
#include <memory>

#include "QXBase/QXBaseLanguage.h"
#include "QXBase/permissions/QXPermissionHelperAndroid.h"
#include "engine/objects/Component.h"
#include "game/core/scenes/texts/AndroidPermissionLocalizedText.h"

namespace QX::Vesk::Core {

/// Comes before everything else on devices where the save's folder needs the user's leave: says why, asks, and
/// goes on to the boot scene whatever the answer is. Desktops begin with the boot scene itself.
class CheckWritePermissionAndroid : public Component {
  DESCRIBED(CheckWritePermissionAndroid, Component, "QX.Vesk.Core.CheckWritePermissionAndroid")
 public:
  static constexpr const char* StartSceneName = "VeskGlobalStart";
  static constexpr const char* AskPermissionOnceKey = "AkdPermissionOnce";
  static constexpr const char* AppNameSymbol = "[App Name]";

  std::shared_ptr<AndroidPermissionLocalizedText> androidPermissionLocalizedText;
  std::shared_ptr<QXPermissionHelperAndroid> androidPermissionHelper;  ///< the system's own if there is none

  static bool AskPermissionOnce();  ///< the user has been asked before
  static void SetAskPermissionOnce();
  void ShowPermissionPopup(QXBaseLanguage language, std::function<void()> callback);
  void ContinueToGame() { doChangeScene = true; }
  void LoadStartScene();

  void Start() override;
  void Update() override;

 private:
  void OnPermissionPopupClosed();
  QXPermissionWriteExternalStorageDataAndroid permissionData;
  bool doChangeScene = false;
};

}  // namespace QX::Vesk::Core
