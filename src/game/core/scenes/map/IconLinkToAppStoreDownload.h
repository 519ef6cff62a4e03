#pragma once
#include <functional>

#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/portals/PortalInfo.h"

namespace QX::Vesk::Core {

/// An icon on the map for a pack that isn't installed. A tap leads to its page in the shop.
class IconLinkToAppStoreDownload : public Component {
  DESCRIBED(IconLinkToAppStoreDownload, Component, "QX.Vesk.Core.IconLinkToAppStoreDownload")
 public:
  Games game = Games::Shared;
  Ref<SceneObject> visual;
  PortalInfo fakePortalInfo;  ///< any place of `game`, to find the game's page in the shop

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
