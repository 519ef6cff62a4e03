/*
 * Gives the component classes and save records of the pet resort to the engine's Registry, in one
 * function. The classes come from the resort's own headers, for hotel rooms, baking, cake
 * decorating, and things such as fish and pet boxes. No object of these classes is made here, and
 * no state is kept in this code.
 */
#include "engine/objects/Registry.h"
#include "game/content/Lurra/PetResort/Bakery.h"
#include "game/content/Lurra/PetResort/CakeDecorating.h"
#include "game/content/Lurra/PetResort/Hotel.h"
#include "game/content/Lurra/PetResort/HotelRooms.h"
#include "game/content/Lurra/PetResort/Oven.h"
#include "game/content/Lurra/PetResort/ResortThings.h"

namespace QX::Vesk::Lurra {

// An item and its save record are separate entries, as with PetResortPoopBagItem and
// PoopBagSaveData, so a new record is added beside its item.
void RegisterPetResort() {
  Registry::Add<PetResortHotelRoomArea, PetResortHotelRoomAreaSlot, PetResortHotelRoomBase, PetResortHotelRoomNormal>();
  Registry::Add<PetResortHotelRoomSpecial, PetResortHotelRoomRectangle, PetResortHotelRoomHang, PetResortHotelRoomGrass>();
  Registry::Add<PetResortHotelRoomHaveAnimation, PetResortHotelGround, PetResortHotelFloor>();
  Registry::Add<LurraResortCakeTools, LurraResortCakeBowlTool, LurraResortCakeMoldTool, LurraResortCupcakeMoldTool>();
  Registry::Add<LurraResortCakeToolsArea, LurraResortCakeToolsAreaSlot, PetResortCookieItem>();
  Registry::Add<LurraResortOven, LurraResortPantry>();
  Registry::Add<LurraResortCakePastryBag, PastryBagSaveData, PetResortBigCakeItem, CakeDecorationSaveData>();
  Registry::Add<PetResortBigCakeHoverArea, PetResortCakeCandyItem>();
  Registry::Add<LurraResortFish, PetResortFishEye, PetResortFloatArea>();
  Registry::Add<PetResortPoopBagItem, PoopBagSaveData, PetResortPoopBagHoverArea>();
  Registry::Add<PetResortPetBoxItem, PetResortPetBoxSaveData>();
}

}  // namespace QX::Vesk::Lurra
