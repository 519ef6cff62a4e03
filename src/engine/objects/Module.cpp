#include "engine/Modules.h"
#include "engine/data/Asset.h"
#include "engine/objects/Component.h"
#include "engine/objects/Registry.h"
#include "engine/objects/SceneObject.h"
#include "engine/objects/Template.h"
#include "engine/time/Loop.h"

namespace engine {

void StartObjects() {
  Registry::Add<Component, Asset, DataAsset, TextAsset, Template>();
}

}  // namespace engine
