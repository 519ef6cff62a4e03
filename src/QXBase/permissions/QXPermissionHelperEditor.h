/*
 * Declares the desktop imitation of a phone's permissions: a helper behind the common interface
 * and the two popups that it creates and destroys. The request popup doesn't store anything but
 * reports the choice through its events, to which the helper listens. The settings page writes to
 * the preferences directly, and the helper reads them afresh for each question.
 */
#pragma once
#include "QXBase/permissions/IQXPermissionHelper.h"
#include "QXBase/ui/Screens.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"

namespace engine { class Label; }

namespace QX::Base {

// The type follows the prefix, as in "RequestPermissionRECORD_AUDIO". Changing a prefix hides the
// answers stored under the old keys.
struct QXPermissionEditorConstStrings {
  static constexpr const char *HasPermissionKeyPrefix = "HasPermission", *RequestPermissionKeyPrefix = "RequestPermission";
};

/// Imitates a phone's dialog that asks for a permission.
class QXPermissionEditorRequestPopUp : public Component, public BackKey::Handler {
  DESCRIBED(QXPermissionEditorRequestPopUp, Component, "QX.Base.Permissions.QXPermissionEditorRequestPopUp")
 public:
  // Raised with the type that was last passed to Show, before the popup hides.
  Event<std::string> OnAuthorized, OnDenied;
  Ref<Label> txt_Permission;
  void Initialize() { Hide(); }
  void Show(const std::string& permission);
  void Hide();
  void OnBtnAllowClick();
  void OnBtnNotAllowClick();
  bool OnBack() override;

 private:
  std::string permission;
};

/// Imitates a phone's settings page for the camera and the microphone.
class QXPermissionEditorAppSettingsPopUp : public Component, public BackKey::Handler {
  DESCRIBED(QXPermissionEditorAppSettingsPopUp, Component, "QX.Base.Permissions.QXPermissionEditorAppSettingsPopUp")
 public:
  Ref<SceneObject> go_CameraCheckMark, go_MicrophoneCheckMark;
  // Starts the page closed, by the same path as its close button.
  void Initialize() { OnBtnCloseClick(); }
  void Show();
  void OnBtnCloseClick();
  void OnBtnCameraClick() { Flip(isCameraOn, QXPermissionType::Camera); }
  void OnBtnMicrophoneClick() { Flip(isMicrophoneOn, QXPermissionType::Microphone); }
  bool OnBack() override;
  // Expects the complete key with its prefix, not the bare permission type.
  static void SetHasPermissionValue(bool on, const std::string& key);
  static void SetRequestPermissionValue(bool on, const std::string& key, const std::string& onValue, const std::string& offValue);

 private:
  void Flip(bool& on, const std::string& permissionType);
  void ShowMarks();
  // Copies of the stored state for the check marks. They can be out of date while the page is
  // closed, until Show reads them again.
  bool isCameraOn = false, isMicrophoneOn = false;
};

/// Imitates a phone's permissions on a computer. Asks once and remembers the answer, which ShowAppSettings can change.
class QXPermissionHelperEditor : public IQXPermissionHelper {
 public:
  QXPermissionHelperEditor();
  ~QXPermissionHelperEditor() override;
  void ShowAppSettings() override;
  bool HasPermission(const QXPermissionData& data) override;
  void RequestPermission(const QXPermissionData& data) override;
  bool CanRequestPermission(const QXPermissionData& data) override;

 private:
  // Reached from the popup's events, and directly from RequestPermission when an answer is already
  // stored.
  void OnRequestPermissionAuthorizedEditor(std::string type);
  void OnRequestPermissionDeniedEditor(std::string type);
  Ref<QXPermissionEditorRequestPopUp> editorRequestPopUp;
  Ref<QXPermissionEditorAppSettingsPopUp> editorAppSettingsPopUp;
};

}  // namespace QX::Base
