/*
 * Hands the post office's classes to the Registry in one call, from the machine and the parcel
 * table to the pigeon; it keeps no state.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Postoffice/ParcelTable.h"
#include "game/content/Ostrel/Postoffice/PostMachine.h"
#include "game/content/Ostrel/Postoffice/PostPigeon.h"
#include "game/content/Ostrel/Postoffice/PostTools.h"
#include "game/content/Ostrel/Postoffice/PostWrapping.h"

namespace QX::Vesk::Ostrel {

void RegisterPostoffice() { Registry::Add<PostMachine, ParcelTable, StampPress, PostScales, PostPigeon, ComesByPost>(); }

}  // namespace QX::Vesk::Ostrel
