#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Belvane {

NAMED_ENUM(ShakeCategory, Strawberry, Orange, Chocolate, None = -1)

struct ShakeSVG {
  ShakeCategory Category = ShakeCategory::None;
  std::shared_ptr<Picture> Asset;
  void Describe(Description& d);
};

/// A machine that mixes milkshakes. A child chooses a kind, or puts food into the jar. Food that is added to a milkshake turns it into
/// another kind. The milkshake runs into the cup on the tray, as soon as there is one.
class SwimmingPoolShakeMachine : public Component, public IInitializeable {
  DESCRIBED(SwimmingPoolShakeMachine, Component, "QX.Vesk.Belvane.SwimmingPoolShakeMachine")
 public:
  void Initialize() override;
  void Mix(int category);  ///< `category`: a ShakeCategory; ignored while the machine is busy
  ShakeCategory Mixed() const { return mixed; }

 private:
  void OnCupCame(ActionAreaAttach* area, ItemDraggable* cup);
  void OnFoodCame(ActionAreaAttach* area, ItemDraggable* food);
  void Abort();              ///< ends mixing and pouring, and empties the mixer
  void OnMixed();
  void Rest();               ///< empties the mixer
  void TryPour();
  void Show(ShakeCategory category);

  Ref<ActionAreaAttachSlot> tray, jar;
  std::vector<ShakeSVG> shakes;
  Ref<PictureRenderer> mixer;
  Ref<PictureRenderer> stream;    ///< the milkshake that runs into the cup; a white picture that is coloured
  Ref<ClipPlayer> animation;      ///< plays the clip "Mix" while the machine mixes
  std::string soundName, pourSoundName;
  float mixTime = 1.6f;           ///< seconds

  ShakeCategory mixed = ShakeCategory::None;
  InvokeHelper::Handle nextStep;  // pending call that ends mixing or pouring
  int soundId = -1;
};

}  // namespace QX::Vesk::Belvane
