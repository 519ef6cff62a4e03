#pragma once
#include <functional>
#include <memory>

#include "QXBase/QXBaseLanguage.h"
#include "QXBase/permissions/QXPermissionHelperAndroid.h"
#include "engine/objects/Component.h"
#include "game/core/scenes/texts/AndroidPermissionLocalizedText.h"

namespace QX::Vesk::Core {

/// Asks for the permission to write the save, on devices that require one. Explains the reason first. Whatever the answer is, the
/// boot scene follows. Not used on desktops.
class CheckWritePermissionAndroid : public Component {
  DESCRIBED(CheckWritePermissionAndroid, Component, "QX.Vesk.Core.CheckWritePermissionAndroid")
 public:
  static constexpr const char* StartSceneName = "VeskGlobalStart";
  static constexpr const char* AskPermissionOnceKey = "AkdPermissionOnce";
  static constexpr const char* AppNameSymbol = "[App Name]";

  std::shared_ptr<AndroidPermissionLocalizedText> androidPermissionLocalizedText;
  std::shared_ptr<QXPermissionHelperAndroid> androidPermissionHelper;  ///< null: Start() creates one that asks the system

  static bool AskPermissionOnce();  ///< true if the user has been asked before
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
