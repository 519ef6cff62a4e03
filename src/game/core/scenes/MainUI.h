#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class MainUIButton;

/// The buttons at the edge of the screen: back to the main place, back to the title, start all over, and the map. They are created
/// from the template "UI/MainUI" at first use.
class MainUI : public Component {
  DESCRIBED(MainUI, Component, "QX.Vesk.Core.MainUI")
 public:
  static constexpr const char* prefabPath = "UI/MainUI";
  Ref<MainUIButton> backButton, homeButton, resetButton, sharedOstrelButton;

  static MainUI& Instance();
  void Initialize();
  void UpdateButtons();  ///< shows only the buttons that the active scene needs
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
  std::string backButtonSceneName;  // name of this edition's main place
  static inline Ref<MainUI> instance;
};

}  // namespace QX::Vesk::Core
