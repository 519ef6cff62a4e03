#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"

namespace engine { class Canvas; }

namespace QX::Vesk::Core {

/// Asks whether to leave the game, once a scene calls PopOutDialogWindow. The titles ask with the framework's window
/// (StartSceneBackButtonManager).
class QuitGameConfirmWindow : public Component, public BackKey::Handler {
  DESCRIBED(QuitGameConfirmWindow, Component, "QX.Vesk.Core.QuitGameConfirmWindow")
 public:
  static constexpr const char* QuitGameConfirm = "QuitGameConfirm";  ///< its language module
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
