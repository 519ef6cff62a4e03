#include "game/content/Quorra/Module.h"

#include "engine/objects/Registry.h"
#include "game/content/Quorra/Floor2/CameraPicture.h"
#include "game/content/Quorra/Floor2/QuorraFloor2Camera.h"
#include "game/content/Quorra/Floor2/QuorraFloor2PrinterArea.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToyMachine.h"

namespace QX::Vesk::Quorra {

void RegisterFloor2() {
  Registry::Add<CameraPicture, QuorraFloor2Camera, QuorraFloor2CameraCulling, QuorraFloor2PrinterArea>();
  Registry::Add<QuorraFloor2ToyMachine, QuorraFloor2ToyMachineArea, QuorraFloor2ToyMachineLight>();
}

}  // namespace QX::Vesk::Quorra
