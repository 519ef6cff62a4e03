#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// The buttons that stay on the screen in all places.
class MainUI : public Component {
  NAMED(MainUI, Component, "QX.Vesk.Core.MainUI")
 public:
  static constexpr const char* prefabPath = "UI/MainUI";
  static MainUI& Instance();  ///< made at first use
  void UpdateButtons();       ///< those that the active scene calls for
  void Show() { UpdateButtons(); }
  void Hide();
  static void ResetStatics() { instance = nullptr; }

 private:
  static inline Ref<MainUI> instance;
};

}  // namespace QX::Vesk::Core
