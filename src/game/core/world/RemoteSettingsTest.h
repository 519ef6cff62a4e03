#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// For developers: logs the remote value "VeskSeason" whenever the remote values are updated.
class RemoteSettingsTest : public Component {
  NAMED(RemoteSettingsTest, Component, "RemoteSettingsTest")
 public:
  void Start() override;
  void OnUpdated();
};

}  // namespace QX::Vesk::Core
