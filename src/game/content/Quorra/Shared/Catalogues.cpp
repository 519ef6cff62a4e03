// Tables with the pictures of plush toys and letter cubes, which several places have.
#include <algorithm>

#include "game/content/Quorra/Shared/LetterBoxManager.h"
#include "game/content/Quorra/Shared/PlucheToyManager.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Quorra {

void PlucheToyManager::PlucheSVG::Describe(Description& d) { d("plucheType", plucheType)("svg", svg); }
void PlucheToyManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("plucheSVGs", plucheSVGs);
}
PlucheToyManager& PlucheToyManager::Instance() { return ResourceManager::Catalogue<PlucheToyManager>(); }
// The first entry with the type wins, so a second entry for the same type is never returned. The
// caller gets a copy and can't change the shared table through it.
PlucheToyManager::PlucheSVG PlucheToyManager::GetVisual(PlucheToyType type) {
  auto& toys = Instance().plucheSVGs;
  const auto found = std::ranges::find(toys, type, &PlucheSVG::plucheType);
  return found == toys.end() ? PlucheSVG{} : *found;
}

void LetterBoxManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("boxSVGs", boxSVGs);
}
LetterBoxManager& LetterBoxManager::Instance() { return ResourceManager::Catalogue<LetterBoxManager>(); }
// The id is the position in the list, so moving an entry gives its picture to another id. With 26
// pictures, ids 0 to 25 find one, while -1 and 26 give an empty picture.
LatePicture LetterBoxManager::GetVisual(int id) {
  auto& boxes = Instance().boxSVGs;
  return id >= 0 && id < static_cast<int>(boxes.size()) ? boxes[id] : LatePicture{};
}

}  // namespace QX::Vesk::Quorra
