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

/// The map. It finds portals, signs and icons among its children, and hides the portals to places that can't be visited.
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
  void OpenOtherGame(const PortalInfo& info);
  void OpenStore(const PortalInfo& info);
  void Release();             // lets the child use the map again

  static bool firstTimeOpen;  // true until the map is first opened after the program's start
  static Ref<QXCommon::SoundPlayer> soundPlayr;
  Ref<SharedOstrelCamera> camera;
  std::vector<std::pair<Ref<SecretAnimalSign>, float>> newSigns;  // signs that will appear, each with its delay in seconds
  PortalStateEnum currentPortalState = PortalStateEnum::Free;
};

}  // namespace QX::Vesk::Core
