#pragma once
#include <string>
#include <vector>

#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// Shows one of the cinema's films with its sound, and darkens the hall meanwhile.
class CinemaProjector : public Component {
  DESCRIBED(CinemaProjector, Component, "QX.Vesk.Quorra.CinemaProjector")
 public:
  std::vector<Ref<SceneObject>> films;   ///< the objects that show the films; at most one is active
  std::vector<std::string> filmsSound;   ///< the films' sounds, in the order of `films`
  Ref<EffectController> effect;          ///< the beam of light
  Ref<Renderer> darkArea;

  void ForceSetFilm(int filmID);         ///< starts the film after 0.1 seconds, unless TurnOffScreen() is called before
  void ForceSetFilm();                   ///< starts the current film from its beginning
  void CycleFilms();
  void TurnOffScreen();
  void OnDestroy() override;

 private:
  void BringFilmIntoView();
  Tween FadeDarkArea(float alpha);
  int currentSoundID = -1, currentFilm = 0;
  bool isQuitingScene = false;
};

}  // namespace QX::Vesk::Quorra
