#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Marks items that the random player, a test tool, has created.
class QASpawnedItem : public Component, public IInitializeable {
  NAMED(QASpawnedItem, Component, "QX.Vesk.Core.QASpawnedItem")
 public:
  void Initialize() override {}
  void OnScenePrepareSaving() {}
};

}  // namespace QX::Vesk::Core
