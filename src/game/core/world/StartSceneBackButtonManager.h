#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"

namespace QX::Vesk::Core {

/// Asks whether to quit when the back key is pressed on the title screen.
class StartSceneBackButtonManager : public Component, public BackKey::Handler {
  NAMED(StartSceneBackButtonManager, Component, "QX.Vesk.Core.StartSceneBackButtonManager")
 public:
  static inline bool CanPopOut = false;  ///< true while the title's buttons are shown; otherwise the key is ignored
  void PopUpBackConfirmWindow();
  bool OnBack() override;
  void OnEnable() override { BackKey::Push(this); }
  void OnDisable() override { BackKey::Remove(this); }
};

}  // namespace QX::Vesk::Core
