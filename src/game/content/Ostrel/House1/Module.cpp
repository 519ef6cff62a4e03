#include "engine/objects/Registry.h"
#include "game/content/Ostrel/House1/SaveRecords.h"
#include "game/content/Ostrel/House1/ToothBrushing.h"

namespace QX::Vesk::Ostrel {

void RegisterHouse1() {
  Registry::Add<OstrelHouse1ToothPaste, OstrelHouse1ToothBursh>();
  Registry::Add<OstrelHouse1ForkSaveData, ToothbrushSaveData, ToyBallSaveData>();
  Registry::Add<RadioSaveData, OstrelHouse1SofaSaveData, OstrelHouse1WashingMachineData>();
}

}  // namespace QX::Vesk::Ostrel
