/*
 * Switches between films by activating one object and deactivating the others, with a sound and a
 * darkened hall to match. A start by number waits briefly, while cycling starts at once; both end
 * in the same method, which reads `currentFilm`. Turning off cancels a waiting start, stops
 * picture and sound, and fades the hall back.
 */
#include "game/content/Quorra/Cinema/CinemaProjector.h"

#include "engine/drawing/Animation.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float FilmDelay = 0.1f, FadeTime = 0.5f, Darkness = 0.5f;

}  // namespace

void CinemaProjector::Describe(Description& d) {
  Component::Describe(d);
  d("films", films)("filmsSound", filmsSound)("effect", effect)("darkArea", darkArea);
  d("CycleFilms", &CinemaProjector::CycleFilms)("TurnOffScreen", &CinemaProjector::TurnOffScreen);
}

void CinemaProjector::ForceSetFilm(int filmID) {
  currentFilm = filmID;
  BringFilmIntoView();
  // The delayed call reads `currentFilm` when it runs, so if films 1 and 3 are requested within
  // the delay, film 3 is shown.
  CallLater<CinemaProjector>(&CinemaProjector::ForceSetFilm, FilmDelay);
}

void CinemaProjector::ForceSetFilm() {
  if (isQuitingScene) return;
  if (darkArea) {
    darkArea->SetEnabled(true);
    FadeDarkArea(Darkness);
  }
  for (int i = 0; i < static_cast<int>(films.size()); ++i) {
    if (!films[i]) continue;
    films[i]->SetActive(i == currentFilm);
    // Restarts the film, as its sound also starts from the beginning.
    if (auto* pictures = i == currentFilm ? films[i]->Get<ClipPlayer>() : nullptr) {
      pictures->Stop();
      pictures->Play();
    }
  }
  PlaceSounds::Stop(currentSoundID);
  const bool hasSound = currentFilm >= 0 && currentFilm < static_cast<int>(filmsSound.size());
  // A film without an entry in `filmsSound` plays silently, and -1 marks that there is no sound to
  // stop later.
  currentSoundID = hasSound ? PlaceSounds::Play(filmsSound[currentFilm], Owner()) : -1;
  if (effect) effect->Play(0);
}

void CinemaProjector::CycleFilms() {
  // After the last film it returns to 0: with four films, 3 is followed by 0. An empty list also
  // gives 0.
  currentFilm = currentFilm < static_cast<int>(films.size()) - 1 ? currentFilm + 1 : 0;
  BringFilmIntoView();
  ForceSetFilm();
}

void CinemaProjector::BringFilmIntoView() {
  if (currentFilm < static_cast<int>(films.size()) && films[currentFilm]) LocalSceneManager::Show(films[currentFilm]->Position().XY());
}

void CinemaProjector::TurnOffScreen() {
  // Otherwise a start that is still waiting would bring the film back after the screen went off.
  CancelCall<CinemaProjector>(&CinemaProjector::ForceSetFilm);
  for (SceneObject* film : films)
    if (film) film->SetActive(false);
  PlaceSounds::Stop(currentSoundID);
  if (effect) effect->Stop();
  if (isQuitingScene || !darkArea) return;
  // The renderer stays enabled until the fade ends, or the darkness would vanish at once.
  FadeDarkArea(0).OnComplete([dark = darkArea] { if (dark) dark->SetEnabled(false); });
}

Tween CinemaProjector::FadeDarkArea(float alpha) {
  Renderer* dark = darkArea;
  // Two fades on the same renderer would both write its alpha.
  tween::Kill(dark);
  return tween::Value([dark] { return dark->color.a; }, [dark](float a) { dark->color.a = a; }, alpha, FadeTime).SetTarget(dark);
}

void CinemaProjector::OnDestroy() {
  // From here on, neither starting a film nor turning off the screen begins a new fade.
  isQuitingScene = true;
  if (darkArea) tween::Kill(darkArea.Get());
  CancelCall<CinemaProjector>(&CinemaProjector::ForceSetFilm);
}

}  // namespace QX::Vesk::Quorra
