#include "devtools/BelongingsCheck.h"

#include <algorithm>

#include "game/core/items/ActionArea.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/Belongings.h"
#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {
namespace {

/// An empty list stands for all of them.
template <class T>
void Compare(const Component& owner, const char* list, const std::vector<Ref<T>>& written, const std::vector<Ref<T>>& all,
             std::vector<std::string>& mistakes) {
  if (written.empty()) return;
  for (T* one : all)
    if (std::ranges::find(written, one, &Ref<T>::Get) == written.end())
      mistakes.push_back(owner.Path() + ": its " + list + " leave out " + one->Path() + "#" + std::string(one->GetClass().ShortName()));
}

}  // namespace

std::vector<std::string> LeftOutOfLists(const SceneObject& root) {
  std::vector<std::string> mistakes;
  for (auto* owner : root.GetAllBelow<ObjectInitializer>(Inactive::Include))
    Compare(*owner, "initializeableComponents", owner->initializeableComponents, Belongings::Parts(*owner), mistakes);
  for (auto* owner : root.GetAllBelow<SaveableObject>(Inactive::Include))
    Compare(*owner, "ownedAreas", owner->ownedAreas, Belongings::Areas(*owner), mistakes);
  for (auto* owner : root.GetAllBelow<SortedRendererController>(Inactive::Include))
    Compare(*owner, "renderers", owner->renderers, Belongings::Pictures(*owner), mistakes);
  return mistakes;
}

}  // namespace QX::Vesk::Core
