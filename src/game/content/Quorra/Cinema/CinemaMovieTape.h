#pragma once
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Quorra {

/// The number of a film, from 0 on. `None`: there is no film.
NAMED_ENUM(MovieType, None = -1)

class CinemaMovieTapeSaveData : public ItemSaveData {
  DESCRIBED(CinemaMovieTapeSaveData, ItemSaveData, "QX.Vesk.Quorra.CinemaMovieTapeSaveData")
 public:
  MovieType Type{};
};

/// A film reel. Saves keep which film is on it.
class CinemaMovieTape : public ItemDraggable {
  DESCRIBED(CinemaMovieTape, ItemDraggable, "QX.Vesk.Quorra.CinemaMovieTape")
 public:
  MovieType Type() const { return type; }
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void UpdateVisual();  ///< selects the renderer for the film's type

 private:
  MovieType type{};
  Ref<PictureRenderer> tapeSvg;
  std::vector<Ref<PictureRenderer>> svgs;  ///< one for each type of film
};

/// Lets the film projector be saved. CinemaProjector shows the films.
class CinemaMoviePlayer : public SaveableObjectStatic {
  DESCRIBED(CinemaMoviePlayer, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaMoviePlayer")
 public:
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void TryPlayMovie() {}

 private:
  MovieType currentMovieType = MovieType::None;
};

}  // namespace QX::Vesk::Quorra
