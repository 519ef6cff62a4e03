/*
 * Adds the components, items, save records and catalogues of this directory to the engine's
 * registry in a single call, grouped by kind. Plain structs that merely have a Describe method,
 * such as JigsawItemType, aren't added.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Shared/AnimationUtilities.h"
#include "game/content/Quorra/Shared/AreaPath.h"
#include "game/content/Quorra/Shared/ItemDrinkableBottle.h"
#include "game/content/Quorra/Shared/ItemPallet.h"
#include "game/content/Quorra/Shared/ItemPlucheToy.h"
#include "game/content/Quorra/Shared/Jigsaw.h"
#include "game/content/Quorra/Shared/LetterBoxManager.h"
#include "game/content/Quorra/Shared/PlucheToyManager.h"
#include "game/content/Quorra/Shared/QuorraLight.h"
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"
#include "game/content/Quorra/Shared/QuorraVehicle.h"
#include "game/content/Quorra/Shared/ShopBackgroundNoise.h"
#include "game/content/Quorra/Shared/WashingHose.h"

namespace QX::Vesk::Quorra {

void RegisterShared() {
  Registry::Add<QuorraMusicPlayer, QuorraLight, ShopBackgroundNoise>();
  // The save records are classes of their own, so they need entries beside the items that use
  // them.
  Registry::Add<ItemPallet, ItemPlucheToy, PlucheToySaveData, ItemDrinkableBottle, JigsawSaveData, JigsawBoardSaveData>();
  Registry::Add<PlucheToyManager, LetterBoxManager>();
  // The tyre isn't covered by the vehicle's entry, as it is a separate component.
  Registry::Add<AreaPath, QuorraVehicle, QuorraVehicleTyre>();
  Registry::Add<DelayedAnimation, ObjectListToggle, SVGAnimatorExtension, WashingHose, QuorraArcadeCoinBox>();
}

}  // namespace QX::Vesk::Quorra
