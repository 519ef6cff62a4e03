/*
 * Adds the café's types to the Registry in three groups: eggs with their pictures and save
 * records, ice cream with its toppings and tub, and the hen with her stock, the scoop areas and
 * the syrup flower.
 */
#include "engine/objects/Registry.h"
#include "game/content/Lurra/EnchantedCafe/CafeClutch.h"
#include "game/content/Lurra/EnchantedCafe/CafeHen.h"
#include "game/content/Lurra/EnchantedCafe/CafeScoop.h"
#include "game/content/Lurra/EnchantedCafe/CafeSyrupBlossom.h"
#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"
#include "game/content/Lurra/EnchantedCafe/IceCream.h"

namespace QX::Vesk::Lurra {

void RegisterEnchantedCafe() {
  Registry::Add<HatchableEgg, HatchableEggAssetHolder, HatchableEggSaveData, NestSaveData>();
  Registry::Add<CafeIcecreamBall, CafeIcecreamBallSaveData, CafeIcecreamAddOnFruit, VeskIcecreamContainer>();
  Registry::Add<CafeHen, CafeClutch, CafeScoop, CafeSyrupBlossom>();
}

}  // namespace QX::Vesk::Lurra
