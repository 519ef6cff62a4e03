#pragma once
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Quorra {

class ArcadeCoinAttachArea;
class ArcadeMotorcycleController;
class ArcadeMotorcycleScreen;
class QuorraArcadeTicketOutputer;
enum class EarthRoadType;

/// An arcade machine with a motorcycle in front of a screen, on which a planet with a road turns for half a minute. Each piece of
/// road scores a point if the motorcycle leans in the road's direction: left, right or not at all.
class ArcadeMotorcycle : public SaveableObjectStatic {
  DESCRIBED(ArcadeMotorcycle, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadeMotorcycle")
 public:
  WiredEvent<bool> OnTurnScored;  ///< true if the motorcycle leaned in the road's direction

  bool IsRunning() const { return isRunning; }  ///< true from the payment until the printer starts
  int Score() const { return score; }

  void Initialize() override;
  void OnSceneInited();
  void OnCoinInside();
  void OnStartScreenReady() { StartGame(); }
  void OnTimeOver();
  void GameOver();
  /// Called when the middle of a piece of road passes. Returns true if the motorcycle leans in the road's direction.
  bool OnRoadHalfWay(EarthRoadType roadType);

 private:
  void StartGame();
  Ref<ArcadeCoinAttachArea> coinArea;
  Ref<QuorraArcadeTicketOutputer> ticketOutputer;
  Ref<ArcadeMotorcycleScreen> screen;
  Ref<ArcadeMotorcycleController> motoController;
  bool isRunning = false;
  int score = 0;
};

}  // namespace QX::Vesk::Quorra
