/*
 * Looks up the pictures for a type of wrapping paper in a list loaded as a data asset.
 */
#include "game/content/Quorra/Floor1/WrappingPaperManager.h"

#include <algorithm>

#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Quorra {

void WrappingPaperManager::WrappingPaperData::Describe(Description& d) {
  d("paperType", paperType)("wallPaperSvg", wallPaperSvg)("tablePaperSvg", tablePaperSvg);
}

void WrappingPaperManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("listWrappingPaperData", listWrappingPaperData);
}

WrappingPaperManager::WrappingPaperData WrappingPaperManager::GetWrappingPaperData(WrapEffectType type) {
  auto& papers = ResourceManager::Catalogue<WrappingPaperManager>().listWrappingPaperData;
  const auto found = std::ranges::find(papers, type, &WrappingPaperData::paperType);
  // The caller gets a copy, whose pictures are still shared with the list. If a type is listed
  // twice, the first entry wins; if it is missing, both pictures are null.
  return found == papers.end() ? WrappingPaperData{} : *found;
}

}  // namespace QX::Vesk::Quorra
