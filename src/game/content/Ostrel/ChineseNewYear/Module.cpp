/*
 * Adds the festival's items, areas and save records to the Registry, all through one function.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/ChineseNewYear/Dumplings.h"
#include "game/content/Ostrel/ChineseNewYear/Festive.h"
#include "game/content/Ostrel/ChineseNewYear/RocketTube.h"
#include "game/content/Ostrel/ChineseNewYear/Steamer.h"

namespace QX::Vesk::Ostrel {

void RegisterChineseNewYear() {
  Registry::Add<OstrelLantern, OstrelFirecrackersLantern, OstrelLanternSaveData>();
  Registry::Add<OstrelSparkler, OstrelFireworks, OstrelSparklerSaveData, OstrelLuckyBag, OstrelHouse1XmasTree, RocketTube, Steamer>();
  // Stuffing and wrapper are added as concrete classes; their shared base, OstrelDumplingPart,
  // isn't added itself.
  Registry::Add<OstrelDumplingStuffing, OstrelDumplingWrapper, OstrelDumplingStuffingBowl>();
  // Each part has its own combine area, since their acceptance rules differ.
  Registry::Add<OstrelDumplingStuffingCombineArea, OstrelDumplingWrapperCombineArea>();
  Registry::Add<OstrelDumplingStuffingBowlStuffingArea, OstrelDumplingPlateArea>();
}

}  // namespace QX::Vesk::Ostrel
