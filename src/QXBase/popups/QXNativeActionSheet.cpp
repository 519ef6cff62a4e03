/*
 * Shows yes/no questions and option lists, through a plug-in on Android and through the platform's
 * message box or a sheet drawn by the game elsewhere. On Android the answer comes back as text to
 * a method found by name: each question gets its own receiver, while option lists share one
 * Listener. Elsewhere the answer comes straight from a button, and the static `instance` of Sheet
 * allows one open sheet at a time.
 */
#include "QXBase/popups/QXNativeActionSheet.h"

#include <algorithm>
#include <optional>
#include <utility>

#include "QXBase/Single.h"
#include "QXBase/ui/Screens.h"
#include "QXBase/utilities/IsBlank.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Json.h"
#include "engine/data/Numbers.h"
#include "engine/objects/Description.h"
#include "engine/objects/Template.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Controls.h"

namespace QX::NativeUtilities {

using Base::IsBlank;

using PopupCallback = Popup::QXNativePopupAndroidCallback;

void PopupCallback::Describe(Description& d) {
  Component::Describe(d);
  d(CallbackMethodName, &PopupCallback::HandleOnActionSelected);
}

PopupCallback* PopupCallback::Create(std::function<void(int)> callback) {
  // The number gives each receiver its own name, so that answers to several open questions don't
  // get mixed up.
  static int count = 0;
  auto* home = SceneObject::Create("QXNativePopupAndroidCallback_" + std::to_string(++count));
  // The answer may come after a scene change, so the receiver has to outlive the scene.
  home->KeepAcrossScenes();
  auto* made = home->Add<PopupCallback>();
  made->targetCallback = std::move(callback);
  return made;
}

void PopupCallback::HandleOnActionSelected(std::string option) {
  // Taking the callback out first keeps it usable after the object is destroyed, and a second
  // answer finds nothing to call.
  const auto callback = std::exchange(targetCallback, nullptr);
  Destroy(&Owner());
  // Text that is not a number counts as 0, which means no.
  if (callback) callback(engine::Numbers::Read<int>(option).value_or(0));
}

void Popup::QXNativePopup::ShowPopup(const std::string& title, const std::string& message, const std::string& yesText, const std::string& noText,
                                     std::function<void(int)> callback) {
  // Copied here because the Android branch moves `callback` away. Each new question replaces the
  // one before.
  lastCallback = callback;
  auto& device = engine::Platform::Current();
  if (device.System() == engine::OperatingSystem::Android) {
    device.CallPlugin(AndroidJavaClassName, ShowMethodName, {title, message, yesText, noText, PopupCallback::Create(std::move(callback))->Name()});
    return;
  }
  std::vector<std::string> buttons{yesText};
  if (!noText.empty()) buttons.push_back(noText);
  // Yes is always button 0 and is reported as 1; any other button is reported as 0.
  device.ShowMessage(title, message, buttons, [callback](int button) { if (callback) callback(button == 0 ? 1 : 0); });
}

namespace ActionSheet {

using Listener = QXNativeActionSheetCallbackListener;
using Option = QXNativeActionSheerEngineEditorOption;
using Sheet = QXNativeActionSheetEngineEditor;

void Listener::Describe(Description& d) {
  Component::Describe(d);
  d(CallbackMethodName, &Listener::HandleOnActionSelected);
}
Listener& Listener::Instance() { return Base::SingleComponent(instance); }
void Listener::HandleOnActionSelected(std::string text) {
  QXLogger::Log(ClassName, "User selected action from dialog at index " + text);
  const auto index = engine::Numbers::Read<int>(text);
  // Unlike the receiver of a question, this one doesn't call back at all if the text is not a
  // number.
  if (!index) return QXLogger::LogError(ClassName, "Failed to parse " + text + " as int");
  // The callback stays set until the next ShowActionSheet replaces it.
  if (callbackAction) callbackAction(*index);
}

void Option::Describe(Description& d) {
  Component::Describe(d);
  d("optionText", optionText);
}
void Option::Initialize() { Get<Button>()->onClick.AddOnce(this, &Option::OnClicked); }
void Option::Configure(const std::string& text, int at) {
  optionText->text = text;
  index = at;
}

void Sheet::Describe(Description& d) {
  Component::Describe(d);
  d("titleMessageContainer", titleMessageContainer)("titleText", titleText)("messageText", messageText)("cancelOption", cancelOption);
  d("optionPrefab", optionPrefab)("optionsContainer", optionsContainer);
}

void Sheet::Show(const std::string& title, const std::string& message, const std::string& cancelText, const std::vector<std::string>& actions, Callback callback) {
  // While a sheet is open, a further request is dropped and its callback is never called.
  if (instance) return;
  instance = Base::MakeScreen<Sheet>("QXNativeActionSheetEngineEditor");
  instance->callback = std::move(callback);
  instance->titleMessageContainer->SetActive(!IsBlank(title) || !IsBlank(message));
  instance->titleText->text = title;
  instance->messageText->text = message;
  const auto offer = [](Option* option, const std::string& text, int index) {
    option->Owner().SetActive(true);
    option->Initialize();
    option->Configure(text, index);
    option->OnActionSelected.AddOnce(instance.Get(), &Sheet::HandleOnActionSelected);
  };
  // Hidden first and shown again only if there is a cancel text, because OnBack reads this state
  // to learn whether the user may cancel.
  instance->cancelOption->Owner().SetActive(false);
  if (!IsBlank(cancelText)) offer(instance->cancelOption, cancelText, -1);
  // The index is the position in `actions`, so two actions report 0 and 1, and -1 stays free for
  // cancel.
  for (size_t i = 0; i < actions.size(); ++i) offer(CopyWithOwner(*instance->optionPrefab, &instance->optionsContainer->Owner()), actions[i], static_cast<int>(i));
  BackKey::Push(instance);
}

void Sheet::HandleOnActionSelected(int index) {
  if (instance != this) return;  // another finger has already chosen an option
  // The callback is moved to a local variable because the sheet is destroyed before it is called.
  // `instance` is cleared before the call too, so the callback may open the next sheet at once.
  const Callback chosen = std::move(callback);
  BackKey::Remove(this);
  Destroy(&Owner());
  instance = nullptr;
  if (chosen) chosen(index);
}
/// Makes the whole sheet smaller if it has so many options that it is higher than the screen.
void Sheet::LateUpdate() {
  if (instance != this) return;  // an option has just been chosen
  constexpr float border = 20;
  const auto* sheet = optionsContainer->Owner().Parent()->Get<UIRect>();
  // A canvas 1000 high leaves 960 between the borders, so a sheet of 1200 is scaled to 0.8. The
  // outer limit of 1 keeps small sheets from growing, and the inner one avoids dividing by zero
  // while the sheet has no height.
  const float share = std::min(1.0f, (sheet->InCanvas()->Size().y - 2 * border) / std::max(sheet->Size().y, 1.0f));
  sheet->Owner().SetLocalScale({share, share, 1});
}

bool Sheet::OnBack() {
  if (cancelOption->Owner().ActiveSelf()) HandleOnActionSelected(-1);
  // The key counts as used even without a cancel option, in which case the sheet stays open.
  return true;
}

void QXNativeActionSheet::ShowActionSheet(const std::string& title, const std::string& message, const std::string& cancelText,
                                          const std::vector<std::string>& actions, std::function<void(int)> callback) {
  if (engine::Platform::Current().System() != engine::OperatingSystem::Android) return Sheet::Show(title, message, cancelText, actions, std::move(callback));
  // The callback has to be in place before the plug-in starts, as the answer goes to this shared
  // listener.
  Listener::Instance().SetCallbackAction(std::move(callback));
  engine::Json list = engine::Json::List();
  for (auto& action : actions) list.Add(action);
  // The arguments alternate between a name and its value, and the actions travel as one JSON text.
  // ClassName is sent as the object to call, so the listener's object must bear that name.
  engine::Platform::Current().CallPlugin(AndroidJavaClassName, "startActivity",
                                         {"titleText", title, "messageText", message, "cancelText", cancelText, "actions", list.Write(-1),
                                          "callbackObject", Listener::ClassName, "callbackMethod", Listener::CallbackMethodName});
}

}  // namespace ActionSheet
}  // namespace QX::NativeUtilities
