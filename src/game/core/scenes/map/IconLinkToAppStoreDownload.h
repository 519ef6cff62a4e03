#pragma once
#include <functional>

#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/portals/PortalInfo.h"

namespace QX::Vesk::Core {

/// An icon beside a pack that can be got from the shop.
class IconLinkToAppStoreDownload : public Component {
  DESCRIBED(IconLinkToAppStoreDownload, Component, "QX.Vesk.Core.IconLinkToAppStoreDownload")
 public:
  Games game = Games::Shared;
  Ref<SceneObject> visual;
  PortalInfo fakePortalInfo;  ///< names a place of that pack

  Games GameName() const { return game; }
  void Init(std::function<void(const PortalInfo&)> callback) { onTapCallback = std::move(callback); }
  void ToggleEnable(bool enable);
  void OnTap();
  void OnEnable() override;
  void OnDisable() override;

 private:
  std::function<void(const PortalInfo&)> onTapCallback;
};

}  // namespace QX::Vesk::Core
