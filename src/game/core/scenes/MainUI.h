#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class MainUIButton;

/// The buttons that stay on the screen in all places: back, home, new beginning, and the hub map. It is made from
/// the template "UI/MainUI" at first use and lives as long as the program.
class MainUI : public Component {
  DESCRIBED(MainUI, Component, "QX.Vesk.Core.MainUI")
 public:
  static constexpr const char* prefabPath = "UI/MainUI";
  Ref<MainUIButton> backButton, homeButton, resetButton, sharedOstrelButton;

  static MainUI& Instance();
  void Initialize();
  void UpdateButtons();  ///< shows those that the active scene calls for
  void Show() { UpdateButtons(); }
  void Hide();

  void Awake() override;
  static void ResetStatics() { instance = nullptr; }

 private:
  void InitializeButtons();
  void OnBackButtonConfirmed();
  void OnHomeButtonConfirmed();
  void OnResetButtonConfirmed();
  void OnSharedOstrelButtonConfirmed();
  std::string backButtonSceneName;  // of this edition's main place
  static inline Ref<MainUI> instance;
};

}  // namespace QX::Vesk::Core
