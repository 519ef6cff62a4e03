#pragma once
#include <string>
#include <utility>
#include <vector>

#include "game/core/scenes/portals/PortalInfo.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

class SecretAnimalSign;
class SharedOstrelCamera;
enum class Games;

/// The map of all places of the family, those of sibling games included. It finds its parts among its children
/// and shows of them what can be visited.
class SharedOstrel : public Component {
  DESCRIBED(SharedOstrel, Component, "QX.Vesk.Core.SharedOstrel")
 public:
  enum class PortalStateEnum { Free, ZoomIn };

  void OnPortalTouch(const PortalInfo& info);
  static void PlaySound(const std::string& soundName, SceneObject* at);

  void Start() override;
  void OnPause(bool paused) override;
  static void ResetStatics();

 private:
  void InitializePortals();
  void InitializeComingSoonSigns();
  void InitializeDownloadIcons();
  void InitializeSecretAnimalSigns();
  void LetSignsAppear();
  void EnterPlace(const PortalInfo& info);
  void OpenSibling(const PortalInfo& info);
  void OpenStore(const PortalInfo& info);
  void Release();             // the map can be used again

  static bool firstTimeOpen;  // in this run
  static Ref<QXCommon::SoundPlayer> soundPlayr;
  Ref<SharedOstrelCamera> camera;
  std::vector<std::pair<Ref<SecretAnimalSign>, float>> newSigns;  // and after how many seconds each appears
  PortalStateEnum currentPortalState = PortalStateEnum::Free;
};

}  // namespace QX::Vesk::Core
