#pragma once
#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Answers the back key on the title with the question whether to quit.
class StartSceneBackButtonManager : public Component {
  NAMED(StartSceneBackButtonManager, Component, "QX.Vesk.Core.StartSceneBackButtonManager")
 public:
  static inline bool CanPopOut = false;
};

}  // namespace QX::Vesk::Core
