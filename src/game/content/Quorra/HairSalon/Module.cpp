/*
 * Adds the hair salon's classes to the `Registry` in one call: the chair with its machine, the
 * television with its two helper components, and then the five tools that can be held.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/HairSalon/HairSalonChangeHairAreaSlot.h"
#include "game/content/Quorra/HairSalon/HairSalonTools.h"
#include "game/content/Quorra/HairSalon/QuorraHairSalonTV.h"
#include "game/content/Quorra/HairSalon/ShoppingQuorraHairSalonShaver.h"
namespace QX::Vesk::Quorra {

void RegisterHairSalon() {
  Registry::Add<HairSalonChangeHairAreaSlot, QuorraHairSalonTV, QuorraHairSalonVisualHelper, QuorraHairSalonTVAnimator>();
  Registry::Add<ShoppingQuorraHairSalonComb, ShoppingQuorraHairSalonScissors, ShoppingQuorraHairSalonShaver,
                ShoppingQuorraHairSpray, ShoppingQuorraBottleSpray>();
}

}  // namespace QX::Vesk::Quorra
