#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"

namespace engine { class Canvas; }

namespace QX::Vesk::Core {

/// Asks whether to quit the game. On the title screen, the framework's window does that instead; see StartSceneBackButtonManager.
class QuitGameConfirmWindow : public Component, public BackKey::Handler {
  DESCRIBED(QuitGameConfirmWindow, Component, "QX.Vesk.Core.QuitGameConfirmWindow")
 public:
  static constexpr const char* QuitGameConfirm = "QuitGameConfirm";  ///< name of the module with the window's texts
  static QuitGameConfirmWindow* Instance() { return instance; }
  bool IsOnScreen() const;
  void PopOutDialogWindow();
  void OnQuitConfirm();
  void OnQuitCancle();

  void Awake() override;
  void OnEnable() override;
  bool OnBack() override;

 private:
  void OnUtilitiesAndModulesLaunched();
  Ref<Canvas> windowCanvas;
  static inline Ref<QuitGameConfirmWindow> instance;
};

}  // namespace QX::Vesk::Core
