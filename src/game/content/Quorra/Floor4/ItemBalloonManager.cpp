/*
 * Finds the picture for a balloon's colour and level in the one catalogue that ResourceManager
 * hands out. The Describe methods name the fields of its nested lists: each colour has its own
 * list of levels. Both searches go through their list in order and take the first match, so a
 * later duplicate has no effect.
 */
#include "game/content/Quorra/Floor4/ItemBalloonManager.h"

#include <algorithm>

#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Quorra {

void ItemBalloonManager::BalloonLevel::Describe(Description& d) { d("balloonLevel", balloonLevel)("svgNormal", svgNormal); }
void ItemBalloonManager::BalloonItemData::Describe(Description& d) {
  d("balloonType", balloonType)("balloonLevelData", balloonLevelData);
}
void ItemBalloonManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("listBalloonItemData", listBalloonItemData);
}

ItemBalloonManager& ItemBalloonManager::Instance() { return ResourceManager::Catalogue<ItemBalloonManager>(); }

const ItemBalloonManager::BalloonItemData* ItemBalloonManager::GetBalloonItemData(BalloonTypeEnum type) {
  auto& balloons = Instance().listBalloonItemData;
  const auto found = std::ranges::find(balloons, type, &BalloonItemData::balloonType);
  // The pointer leads into the catalogue's own vector, so it is valid only while
  // listBalloonItemData stays unchanged.
  return found == balloons.end() ? nullptr : &*found;
}

std::shared_ptr<Picture> ItemBalloonManager::GetBalloonItemSVGAsset(BalloonTypeEnum type, BalloonLevelEnum level) {
  const auto* balloon = GetBalloonItemData(type);
  if (!balloon) return nullptr;
  const auto found = std::ranges::find(balloon->balloonLevelData, level, &BalloonLevel::balloonLevel);
  return found == balloon->balloonLevelData.end() ? nullptr : found->svgNormal.Get();
}

}  // namespace QX::Vesk::Quorra
