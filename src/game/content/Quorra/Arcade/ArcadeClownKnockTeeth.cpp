/*
 * Connects the parts of the clown machine into a loop: a coin enables the gun, and the face's win
 * event ends the round and opens the coin slot for the next one. The slot has closed itself on
 * taking the coin, so a round can't be paid for twice.
 */
#include "game/content/Quorra/Arcade/ArcadeClownKnockTeeth.h"

#include "game/content/Quorra/Arcade/AecadeClownGun.h"
#include "game/content/Quorra/Arcade/ArcadeClownFace.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

void ArcadeClownKnockTeeth::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("coinAttachArea", coinAttachArea)("ticketDispenser", ticketDispenser)("clownFace", clownFace)("clownGun", clownGun);
}

void ArcadeClownKnockTeeth::Initialize() {
  SaveableObjectStatic::Initialize();
  coinAttachArea->OnCoinInside.AddOnce(this, &ArcadeClownKnockTeeth::OnCompletePay);
  clownFace->OnWinTheGame.AddOnce(this, &ArcadeClownKnockTeeth::OnWinTheGame);
}

void ArcadeClownKnockTeeth::OnCompletePay() {
  clownGun->SetGunShootState(true);
  PlaceSounds::Play("Clown_Activate", Owner());
}

// The face needs only the Down call, since it comes up again by itself.
void ArcadeClownKnockTeeth::OnWinTheGame() {
  clownFace->MoveClownFace(ArcadeClownFace::MoveTypeEnum::Down);
  clownGun->SetGunShootState(false);
  ticketDispenser->PrintTicket(1);
  coinAttachArea->SetAreaEnable(true);
}

}  // namespace QX::Vesk::Quorra
