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

/// What a kind of milkshake looks like in the mixer.
struct ShakeSVG {
  ShakeCategory Category = ShakeCategory::None;
  std::shared_ptr<Picture> Asset;
  void Describe(Description& d);
};

/// Mixes milkshakes: somebody chooses a kind, it whirls, and it runs into the cup below the tap, now or as soon as
/// there is one. What is put into its jar is a choice, too.
class SwimmingPoolShakeMachine : public Component, public IInitializeable {
  DESCRIBED(SwimmingPoolShakeMachine, Component, "QX.Vesk.Belvane.SwimmingPoolShakeMachine")
 public:
  void Initialize() override;
  void Mix(int category);  ///< a ShakeCategory
  ShakeCategory Mixed() const { return mixed; }

 private:
  void OnCupCame(ActionAreaAttach* area, ItemDraggable* cup);
  void OnFoodCame(ActionAreaAttach* area, ItemDraggable* food);
  void OnMixed();
  void Rest();               ///< empty, and ready for the next one
  void TryPour();
  void Show(ShakeCategory category);

  Ref<ActionAreaAttachSlot> tray, jar;
  std::vector<ShakeSVG> shakes;
  Ref<PictureRenderer> mixer;     ///< shows the milkshake
  Ref<PictureRenderer> stream;    ///< white; runs into the cup
  Ref<ClipPlayer> animation;      ///< its clip "Mix" runs while it whirls
  std::string soundName, pourSoundName;
  float mixTime = 1.6f;           ///< seconds

  ShakeCategory mixed = ShakeCategory::None;
  InvokeHelper::Handle nextStep;  // mixes or pours until then
  int soundId = -1;
};

}  // namespace QX::Vesk::Belvane
