#include "game/core/items/food/SleepersMouth.h"

#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float ToTheLips = 1, AwakeTime = 2;

bool LiesAsleep(const Animal& who) {
  const auto* limbs = who.AnimalLimpManager();
  return limbs && limbs->CurrentPose() == AnimalPose::Sleep;
}

}  // namespace

ActionAreaAnimalMouth* SleepersMouthAt(Vec2 point) {
  auto* who = SomebodyAt(point);
  auto* friendThere = who ? who->AsAnimal() : nullptr;
  if (!friendThere || !LiesAsleep(*friendThere)) return nullptr;
  auto* mouth = who->Owner().GetBelow<ActionAreaAnimalMouth>(Inactive::Include);
  return mouth && Distance(mouth->Position().XY(), point) < ToTheLips ? mouth : nullptr;
}

void OpenEyes(ActionAreaAnimalMouth& sleepers) {
  auto* who = sleepers.ParentAnimal();
  if (!who || !who->AnimalVisual()) return;
  who->AnimalVisual()->SetFace(AnimalFaceType::Happy, 0);
  InvokeHelper::Invoke([sleeper = Ref<Animal>(who)] {
    if (sleeper && LiesAsleep(*sleeper)) sleeper->AnimalVisual()->SetFace(AnimalFaceType::Sleeping, 0);
  }, AwakeTime);
}

}  // namespace QX::Vesk::Core
