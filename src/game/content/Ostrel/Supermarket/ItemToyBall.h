/*
 * Describes surprise balls and the catalogue of pictures that they share. An ItemToyBall holds
 * just a type and a tapped flag; the pictures stay in ToyBallManager, keyed by type.
 * ToyBallSaveData carries the same two values, which is enough to bring back the look of a ball.
 */
#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Ostrel {

NAMED_ENUM(ToyBallType, brollo, cat, pig, star)

/// The pictures of the surprise balls, from assets/data/Managers/ToyBallManager.json.
class ToyBallManager : public DataAsset {
  DESCRIBED(ToyBallManager, DataAsset, "QX.Vesk.Ostrel.ToyBallManager")
 public:
  static constexpr const char* location = "Managers/ToyBallManager";
  struct ToyBallSVG {
    ToyBallType toyBallType{};
    LatePicture svg1, svg2;  ///< svg1: after a tap; svg2: before
    void Describe(Description& d);
  };
  // Searched from the front, so the first entry of a type is used and a second one for the same
  // type is ignored.
  std::vector<ToyBallSVG> toyBallSVGs;
  static ToyBallManager& Instance();
};

class ToyBallSaveData : public ItemSaveData {
  DESCRIBED(ToyBallSaveData, ItemSaveData, "QX.Vesk.Ostrel.ToyBallSaveData")
 public:
  ToyBallType toyBallType{};
  bool isClicked = false;
};

/// A surprise ball. The first tap changes its picture for good.
class ItemToyBall : public ItemDraggable {
  DESCRIBED(ItemToyBall, ItemDraggable, "QX.Vesk.Ostrel.ItemToyBall")
 public:
  bool IsClicked() const { return isClicked; }
  void SetToClicked() { SetClicked(true); }
  // Shows the picture from before the tap again, so that the next tap counts as a first one.
  void SetToUnClicked() { SetClicked(false); }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;

 private:
  // Changes the flag and the picture together; set isClicked through this once the ball is in use.
  void SetClicked(bool clicked);
  void UpdateVisual();
  ToyBallType toyBallType{};
  Ref<PictureRenderer> visual;
  bool isClicked = false;
};

}  // namespace QX::Vesk::Ostrel
