#pragma once
#include <gtest/gtest.h>

#include <string>

#include "QXBase/QXParentsLockManager.h"
#include "engine/play/Stage.h"

/// Whoever stands at the gate. It must be open, with its question for families outside China.
inline void AnswerGate(engine::Stage& stage, bool asGrownUp) {
  ASSERT_TRUE(QX::Base::QXParentsLockManager::IsActiveAndVisible());
  stage.Run(0.5f);
  std::string failure;
  ASSERT_TRUE(stage.RunScript(asGrownUp ? "tap Key1\ntap Key9\ntap Key9\ntap Key0\nwait 0.5" : "tap Close\nwait 0.1", &failure)) << failure;
}
