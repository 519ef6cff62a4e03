#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"

namespace QX::Vesk::Core {

/// Answers the back key on the title with the question whether to quit.
class StartSceneBackButtonManager : public Component, public BackKey::Handler {
  NAMED(StartSceneBackButtonManager, Component, "QX.Vesk.Core.StartSceneBackButtonManager")
 public:
  static inline bool CanPopOut = false;  ///< while the title's buttons are there
  void PopUpBackConfirmWindow();
  bool OnBack() override;
  void OnEnable() override { BackKey::Push(this); }
  void OnDisable() override { BackKey::Remove(this); }
};

}  // namespace QX::Vesk::Core
