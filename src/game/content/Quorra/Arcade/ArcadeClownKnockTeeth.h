#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Quorra {

class AecadeClownGun;
class ArcadeClownFace;
class ArcadeCoinAttachArea;
class QuorraArcadeTicketOutputer;

/// A clown who wants all his teeth shot out. A coin switches the gun on, and there is no hurry: the last tooth wins a ticket.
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
