#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// For developers: put into a scene, it logs the season that is set from afar, at every update.
class RemoteSettingsTest : public Component {
  NAMED(RemoteSettingsTest, Component, "RemoteSettingsTest")
 public:
  void Start() override;
  void OnUpdated();
};

}  // namespace QX::Vesk::Core
