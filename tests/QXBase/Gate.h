#pragma once
#include <gtest/gtest.h>

#include "QXBase/QXParentsLockManager.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "engine/ui/UIRect.h"

/// Enters a grown-up's year of birth into the parents' gate, or closes it if `asGrownUp` is false. The gate must be open. Doesn't
/// work in China, where the gate asks something else.
inline void AnswerGate(engine::Stage& stage, bool asGrownUp) {
  ASSERT_TRUE(QX::Base::QXParentsLockManager::IsActiveAndVisible());
  stage.Run(0.5f);
  const auto tap = [&](const std::string& name) {
    stage.Tap(engine::Scenes::FindObject("/QXParentsLock_Global/Landscape/Scaled/Window/" + name)->Get<engine::UIRect>()->ScreenRect().Center());
  };
  if (!asGrownUp) tap("Close");
  else for (auto* key : {"Key1", "Key9", "Key9", "Key0"}) tap(key);
  stage.Run(0.6f);
}
