/*
 * Adds the classes of the hall to the Registry in one call, which RegisterQuorra() makes after
 * RegisterShared() and before the floors and shops.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Hall/ActionAreaEscalator.h"
#include "game/content/Quorra/Hall/EscalatorArrow.h"
#include "game/content/Quorra/Hall/EscalatorSteps.h"
#include "game/content/Quorra/Hall/ShoppingQuorraCameraController.h"
#include "game/content/Quorra/Hall/ShoppingQuorraFloorLogHelper.h"
namespace QX::Vesk::Quorra {

void RegisterHall() {
  Registry::Add<ShoppingQuorraCameraController, ShoppingQuorraFloorLogHelper, ActionAreaEscalator, EscalatorSteps, EscalatorArrow>();
}

}  // namespace QX::Vesk::Quorra
