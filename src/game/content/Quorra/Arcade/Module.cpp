/*
 * Names the arcade's component classes to Registry in one function, as template arguments grouped
 * by machine. No objects are created here and no condition applies: a call passes nothing but
 * types. Each type must therefore be declared by one of the headers above, directly or through
 * another header.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Arcade/AecadeClownGun.h"
#include "game/content/Quorra/Arcade/ArcadeClownFace.h"
#include "game/content/Quorra/Arcade/ArcadeClownGunBall.h"
#include "game/content/Quorra/Arcade/ArcadeClownKnockTeeth.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/ArcadeCoinOutputer.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycle.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleController.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleEarthView.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreen.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreenEarth.h"
#include "game/content/Quorra/Arcade/ArcadePrizeCounter.h"
#include "game/content/Quorra/Arcade/ArcadePrizeFlashAnimation.h"
#include "game/content/Quorra/Arcade/ArcadePrizePipeline.h"
#include "game/content/Quorra/Arcade/ArcadeRocket.h"
#include "game/content/Quorra/Arcade/ArcadeRocketTapper.h"
#include "game/content/Quorra/Arcade/ArcadeTicketAttachArea.h"
#include "game/content/Quorra/Arcade/ArcadeTokenOperateRod.h"
#include "game/content/Quorra/Arcade/ArcadeWheel.h"
#include "game/content/Quorra/Arcade/ArcadeWheelAwardResult.h"
#include "game/content/Quorra/Arcade/ArcadeWheelOfFortunue.h"
#include "game/content/Quorra/Arcade/CoinNotice.h"
#include "game/content/Quorra/Arcade/ItemMoleMachineHammer.h"
#include "game/content/Quorra/Arcade/QuorraArcadeCoinRecycleArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachine.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineDancingArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineScreens.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineSign.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDoor.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachine.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachineItemMole.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketItem.h"
#include "game/content/Quorra/Arcade/QuorraArcadeTicketOutputer.h"
namespace QX::Vesk::Quorra {

// Only classes belong in these lists. PlayByItself is a free function and has no entry, and
// KeyPointData is a plain struct that the dancing area keeps by value in a vector.
void RegisterArcade() {
  // Coins, tickets, prizes, the door, and parts that several machines share.
  Registry::Add<ArcadeCoinAttachArea, ArcadeCoinOutputer, ArcadeTokenOperateRod, CoinNotice, QuorraArcadeCoinRecycleArea,
                QuorraArcadeTicketItem, QuorraArcadeTicketItemTicketSlot, QuorraArcadeTicketOutputer,
                QuorraArcadeNumberController, QuorraArcadeProgressBar, QuorraArcadeTimer, QuorraArcadeDoor>();
  // A class need not have a header of its own name: ArcadePrizeMachineArea, for one, comes in with
  // another class's header.
  Registry::Add<ArcadePrizeCounter, ArcadePrizeMachineArea, ArcadeTicketAttachArea, ArcadePrizePipeline, ArcadePrizeFlashAnimation>();
  // One call for each machine.
  Registry::Add<ArcadeRocket, ArcadeRocketTapper>();
  Registry::Add<ArcadeClownKnockTeeth, ArcadeClownFace, ArcadeClownTeeth, AecadeClownGun, ArcadeClownGunBall, ArcadeClownBallPool>();
  // ArcadeWheelOfFortunue holds references to the wheel, the award slots and the award result, and
  // its ticket dispenser and coin area are among the shared classes of the first call.
  Registry::Add<ArcadeWheelOfFortunue, ArcadeWheel, ArcadeWheelAwardSlot, ArcadeWheelAwardResult, ArcadeWheelLightAnimation>();
  // These find each other at run time: the hammer gets the mole component from the object that it
  // hits, and casts its area's owner to the machine to learn whether it has a home.
  Registry::Add<QuorraArcadeMoleMachine, QuorraArcadeMoleMachineItemMole, ItemMoleMachineHammer>();
  Registry::Add<ArcadeMotorcycle, ArcadeMotorcycleController, ArcadeMotorcycleSeatSlot, ArcadeMotorcycleScreen,
                ArcadeMotorcycleScreenReadySign, ArcadeMotorcycleScreenRoad, ArcadeMotorcycleScreenNotice, ArcadeMotorcycleScreenEarth,
                ArcadeMotorcycleScreenEarthRoad, ArcadeMotorcycleScreenEarthItem, ArcadeMotorcycleEarthView>();
  // The machine refers to its signs, banner manager, start screen and dancing area. The banner
  // manager and the start screen share the header QuorraArcadeDancingMachineScreens.h.
  Registry::Add<QuorraArcadeDancingMachine, QuorraArcadeDancingMachineSign, QuorraArcadeDancingMachineSignButton,
                QuorraArcadeDancingMachineBannerManager, QuorraArcadeDancingMachineStartScreen, QuorraArcadeDancingMachineDancingArea>();
}

}  // namespace QX::Vesk::Quorra
