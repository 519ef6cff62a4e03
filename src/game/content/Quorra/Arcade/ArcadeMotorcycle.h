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

/// A toy motorcycle before a little planet. For a coin the planet turns for half a minute, and every bend of its road
/// into which the motorcycle leans scores.
class ArcadeMotorcycle : public SaveableObjectStatic {
  DESCRIBED(ArcadeMotorcycle, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadeMotorcycle")
 public:
  WiredEvent<bool> OnTurnScored;  ///< whether it leant the right way

  bool IsRunning() const { return isRunning; }  ///< from the coin to the tickets
  int Score() const { return score; }

  void Initialize() override;
  void OnSceneInited();
  void OnCoinInside();
  void OnStartScreenReady() { StartGame(); }
  void OnTimeOver();
  void GameOver();
  /// The half of a piece of road passes under the motorcycle. True for a hit.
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
