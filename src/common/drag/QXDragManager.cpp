#include "common/drag/QXDragManager.h"

#include <algorithm>

#include "common/drag/QXDrag.h"
#include "engine/objects/World.h"

namespace QXCommon {
namespace {
Ref<QXDragManager> instance;
}

QXDragManager& QXDragManager::Instance() {
  // While all objects are being destroyed, drags still unregister from the old manager. A new one would never be destroyed.
  const bool ending = instance.Lost() && !instance.Freed();
  if (!instance && !ending) {
    SceneObject* object = SceneObject::Create("QXDragManager");
    object->KeepAcrossScenes();
    object->Add<QXDragManager>();
  }
  return *instance;
}

void QXDragManager::Awake() {
  if (instance) Destroy(&Owner());
  else instance = this;
}

void QXDragManager::Update() { updated.Each(&QXDrag::QXUpdate, "QXUpdate"); }
void QXDragManager::FixedUpdate() { fixedUpdated.Each(&QXDrag::QXFixedUpdate, "QXFixedUpdate"); }

void QXDragManager::DragList::Add(QXDrag* drag) {
  if (drag->Exists()) drags.push_back(drag);  // a destroyed drag might never unregister
}

void QXDragManager::DragList::Remove(QXDrag* drag) {
  const auto at = std::ranges::find(drags, drag);
  if (at == drags.end()) return;
  if (static_cast<size_t>(at - drags.begin()) < next) --next;
  drags.erase(at);
}

void QXDragManager::DragList::Each(void (QXDrag::*tick)(), const char* name) {
  for (next = 0; next < drags.size();) {
    QXDrag& drag = *drags[next++];
    World::Guard(drag, name, [&] { (drag.*tick)(); });  // an exception in one drag must not stop the others
  }
  next = 0;
}

}  // namespace QXCommon
