#pragma once
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Quorra {

/// Which film is on a tape. The others have numbers only.
NAMED_ENUM(MovieType, None = -1)

class CinemaMovieTapeSaveData : public ItemSaveData {
  DESCRIBED(CinemaMovieTapeSaveData, ItemSaveData, "QX.Vesk.Quorra.CinemaMovieTapeSaveData")
 public:
  MovieType Type{};
  CinemaMovieTapeSaveData() = default;
  explicit CinemaMovieTapeSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A film that can be carried about, and remembers which one it is.
class CinemaMovieTape : public ItemDraggable {
  DESCRIBED(CinemaMovieTape, ItemDraggable, "QX.Vesk.Quorra.CinemaMovieTape")
 public:
  MovieType Type() const { return type; }
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void UpdateVisual();  ///< after its type was edited

 private:
  MovieType type{};
  Ref<PictureRenderer> tapeSvg;
  std::vector<Ref<PictureRenderer>> svgs;  ///< by type
};

/// What tapes are put into. The picture comes from the projector.
class CinemaMoviePlayer : public SaveableObjectStatic {
  DESCRIBED(CinemaMoviePlayer, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaMoviePlayer")
 public:
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void TryPlayMovie() {}

 private:
  MovieType currentMovieType = MovieType::None;
};

}  // namespace QX::Vesk::Quorra
