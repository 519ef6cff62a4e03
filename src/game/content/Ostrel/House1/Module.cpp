/*
 * Hands the Registry this house's toothbrushing things, gadgets, cutlery and bottles, together
 * with the records that keep a fork's look and the state of a radio, a sofa and a washing machine.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/House1/Gadgets.h"
#include "game/content/Ostrel/House1/SaveRecords.h"
#include "game/content/Ostrel/House1/ToothBrushing.h"

namespace QX::Vesk::Ostrel {

void RegisterHouse1() {
  Registry::Add<OstrelHouse1ToothPaste, OstrelHouse1ToothBursh>();
  Registry::Add<OstrelHouse1AlramClock, OstrelHouse1Phone, OstrelHouse1Robot, OstrelHouse1LightingItem>();
  Registry::Add<OstrelHouse1Fork, OstrelHouse1ForkSaveData, OstrelHouse1SaltPepperBottle, WateringCan>();
  Registry::Add<RadioSaveData, OstrelHouse1SofaSaveData, OstrelHouse1WashingMachineData>();
}

}  // namespace QX::Vesk::Ostrel
