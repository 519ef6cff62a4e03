#pragma once

namespace QX::Vesk {

/// Ids of the places that tests open, in one group for each game.
constexpr int House1 = 10100, House2 = 10200, Restaurant = 10300, Supermarket = 10400, PostOffice = 10500, Park = 10600, Street = 10700, PoliceStation = 10800, School = 10900,
              NewYear = 11000;
constexpr int ShoppingCentre = 20100, ClothesStore = 20200, ToyStore = 20300, HairSalon = 20400, PetStore = 20500, Cinema = 20600, PlayGround = 20800;
constexpr int Ship = 30100, Spa = 30200, SwimmingPool = 30300, Forest = 30400, Beach = 30500, DeepSea = 30600, Mountain = 30700,
              Desert = 30800, Atlantis = 30900;
constexpr int AmusementPark = 40100, PetResort = 40200, FirstAidCenter = 40300, Cafe = 40400, FairytaleRide = 40500;

}  // namespace QX::Vesk
