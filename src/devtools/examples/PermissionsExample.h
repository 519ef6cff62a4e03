/*
 * Declares a component whose methods ask whether a permission is granted, ask whether it can be
 * requested, or request it. Label and QXPermissionData are only declared ahead, as the header
 * needs them just for a Ref and for references.
 */
#pragma once
#include <string>

#include "devtools/examples/FrameworkExample.h"

namespace engine { class Label; }
namespace QX::Base { struct QXPermissionData; }

namespace QX::Permissions {

/// Example with buttons that check and request permissions.
class Example : public Base::FrameworkExample {
  DESCRIBED(Example, Base::FrameworkExample, "QX.Permissions.Example")
 public:
  // Must refer to a label before a check button is pressed or a result arrives, as the methods
  // write to it directly.
  engine::Ref<engine::Label> txt;

  void OnBtnShowAppSettingsClick();
  void OnBtnHasCameraPermissionClick();
  void OnBtnCanRequestCameraPermissionClick();
  void OnBtnRequestCameraPermissionClick();
  void OnBtnHasMicrophonePermissionClick();
  void OnBtnCanRequestMicrophonePermissionClick();
  void OnBtnRequestMicrophonePermissionClick();
  // The permissions to add and to read photos are the same here.
  void OnBtnHasPhotoLibraryAddOnlyPermissionClick();
  // Forwards to the add-only check, so a change there affects both buttons.
  void OnBtnHasPhotoLibraryReadWritePermissionClick() { OnBtnHasPhotoLibraryAddOnlyPermissionClick(); }
  void OnBtnCanRequestPhotoLibraryAddOnlyPermissionClick();
  void OnBtnCanRequestPhotoLibraryReadWritePermissionClick() { OnBtnCanRequestPhotoLibraryAddOnlyPermissionClick(); }
  void OnBtnRequestPhotoLibraryAddOnlyPermissionClick();
  void OnBtnRequestPhotoLibraryReadWritePermissionClick() { OnBtnRequestPhotoLibraryAddOnlyPermissionClick(); }
  // The game has no notifications, so these do nothing.
  void OnBtnHasNotificationPermissionClick() {}
  void OnBtnCanRequestNotificationPermissionClick() {}
  void OnBtnRequestNotificationPermissionClick() {}

 private:
  void OnModulesLaunched() override;
  void HandleOnAuthorized(std::string type);
  void HandleOnDenied(std::string type);
  // Nothing ties the name to the permission, so callers must pass a pair that belongs together.
  void ShowWhetherGranted(const char* name, const Base::QXPermissionData& permission);
  void ShowWhetherAskable(const char* name, const Base::QXPermissionData& permission);
};

}  // namespace QX::Permissions
