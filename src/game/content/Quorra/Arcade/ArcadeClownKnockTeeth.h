#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Quorra {

class AecadeClownGun;
class ArcadeClownFace;
class ArcadeCoinAttachArea;
class QuorraArcadeTicketOutputer;

/// An arcade machine with a clown and a gun. For a coin, a child can shoot until all the clown's teeth are out. Then she wins a
/// ticket.
class ArcadeClownKnockTeeth : public SaveableObjectStatic {
  DESCRIBED(ArcadeClownKnockTeeth, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadeClownKnockTeeth")
 public:
  void Initialize() override;
  void OnCompletePay();
  void OnWinTheGame();

 private:
  Ref<ArcadeCoinAttachArea> coinAttachArea;
  Ref<QuorraArcadeTicketOutputer> ticketDispenser;
  Ref<ArcadeClownFace> clownFace;
  Ref<AecadeClownGun> clownGun;
};

}  // namespace QX::Vesk::Quorra
