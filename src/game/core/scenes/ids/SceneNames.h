#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

// The places of each pack, with the names of their scenes. The numbers are part of the ids of places and things. Saves contain
// names and numbers, so never change them. `SharedType` lists kinds of things that all packs share.
NAMED_ENUM(SharedType, Animal = 100, ItemCloth = 200, ItemFood = 300, ItemGlasses = 400, ItemBook = 500,
           ItemHat = 600, ItemFlower = 700, ItemBlot = 800, ItemCannonBall = 900)
NAMED_ENUM(OstrelScenes, Start, House1 = 100, House2 = 200, Restaurant = 300, Supermarket = 400, Postoffice = 500,
           Park = 600, Ostrel1 = 700, PoliceStation = 800, School = 900, ChineseNewYear = 1000, Dummy = 9900)
NAMED_ENUM(QuorraScenes, Start, ShoppingQuorra = 100, ClothesStore = 200, ToyStore = 300, HairSalon = 400,
           PetStore = 500, Cinema = 600, Arcade = 700, PlayGround = 800, Dummy = 9900)
NAMED_ENUM(BelvaneScenes, Start, Ship = 100, Spa = 200, SwimmingPool = 300, Forest = 400, Beach = 500, DeepSea = 600,
           Mountain = 700, Desert = 800, Atlantis = 900, Dummy = 9900)
NAMED_ENUM(LurraScenes, Start, AmusementPark = 100, PetResort = 200, FirstAidCenter = 300, EnchantedCafe = 400,
           FairytaleRide = 500, Dummy = 9900)

}  // namespace QX::Vesk::Core
