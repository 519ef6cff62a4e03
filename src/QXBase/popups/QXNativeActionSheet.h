#pragma once
#include <functional>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Event.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"

namespace engine { class Button; class Label; class UIRect; }

namespace QX::NativeUtilities::Popup {

using namespace engine;

/// Receives the answer to one question from Android's plug-in.
class QXNativePopupAndroidCallback : public Component {
  DESCRIBED(QXNativePopupAndroidCallback, Component, "QX.NativeUtilities.QXNativePopupAndroidCallback")
 public:
  static constexpr const char* CallbackMethodName = "HandleOnActionSelected";
  static QXNativePopupAndroidCallback* Create(std::function<void(int)> callback);
  void HandleOnActionSelected(std::string option);

 private:
  std::function<void(int)> targetCallback;
};

/// Shows a question in a dialog of the operating system.
class QXNativePopup {
 public:
  static constexpr const char *AndroidJavaClassName = "com.brollo.qxnativeutility.QXNativePopupAndroid", *ShowMethodName = "ShowNativePopup";
  /// `callback` gets 1 for yes and 0 for no. If `noText` is empty, there is only the yes button.
  static void ShowPopup(const std::string& title, const std::string& message, const std::string& yesText, const std::string& noText,
                        std::function<void(int)> callback);
  /// Answers the question that was shown last.
  static void HandleOnIOSActionSelected(int selectedAction) { if (lastCallback) lastCallback(selectedAction); }

 private:
  static inline std::function<void(int)> lastCallback;
};

}  // namespace QX::NativeUtilities::Popup

namespace QX::NativeUtilities::ActionSheet {

using namespace engine;

/// Receives the choice from Android's own list of options.
class QXNativeActionSheetCallbackListener : public Component {
  DESCRIBED(QXNativeActionSheetCallbackListener, Component, "QX.NativeUtilities.QXNativeActionSheetCallbackListener")
 public:
  static constexpr const char *ClassName = "QXNativeActionSheetCallbackListener", *CallbackMethodName = "HandleOnActionSelected";
  static QXNativeActionSheetCallbackListener& Instance();
  void SetCallbackAction(std::function<void(int)> action) { callbackAction = std::move(action); }
  void HandleOnActionSelected(std::string selectedActionString);

 private:
  std::function<void(int)> callbackAction;
  static inline Ref<QXNativeActionSheetCallbackListener> instance;
};

/// One option in the list that the game draws itself.
class QXNativeActionSheerEngineEditorOption : public Component {
  DESCRIBED(QXNativeActionSheerEngineEditorOption, Component, "QX.NativeUtilities.QXNativeActionSheerEngineEditorOption")
 public:
  Event<int> OnActionSelected;
  Ref<Label> optionText;
  void Initialize();
  void Configure(const std::string& text, int at);

 private:
  void OnClicked() { OnActionSelected(index); }
  int index = 0;
};

/// A list of options that the game draws itself. Used on all systems except Android.
class QXNativeActionSheetEngineEditor : public Component, public BackKey::Handler {
  DESCRIBED(QXNativeActionSheetEngineEditor, Component, "QX.NativeUtilities.QXNativeActionSheetEngineEditor")
 public:
  using Callback = std::function<void(int)>;
  Ref<SceneObject> titleMessageContainer;
  Ref<Label> titleText, messageText;
  Ref<QXNativeActionSheerEngineEditorOption> cancelOption, optionPrefab;
  Ref<UIRect> optionsContainer;
  static void Show(const std::string& title, const std::string& message, const std::string& cancelText, const std::vector<std::string>& actions, Callback callback);
  void HandleOnActionSelected(int index);
  void LateUpdate() override;
  bool OnBack() override;  ///< chooses the cancel option if there is one

 private:
  Callback callback;
  static inline Ref<QXNativeActionSheetEngineEditor> instance;
};

/// Lets the user choose from a list of options. `callback` gets the index of the chosen one, or -1 if the user cancels.
class QXNativeActionSheet {
 public:
  static constexpr const char* AndroidJavaClassName = "com.brollo.qxnativeutility.QXNativeActionSheetAndroidActivity";
  static void ShowActionSheet(const std::string& title, const std::string& message, const std::string& cancelText, const std::vector<std::string>& actions,
                              std::function<void(int)> callback);
};

}  // namespace QX::NativeUtilities::ActionSheet
