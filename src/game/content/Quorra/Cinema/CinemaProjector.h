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
  std::vector<Ref<SceneObject>> films;   ///< on the screen; one is active at a time
  std::vector<std::string> filmsSound;   ///< of the place, in the order of the films
  Ref<EffectController> effect;          ///< the beam
  Ref<Renderer> darkArea;

  void ForceSetFilm(int filmID);         ///< a moment later, so that a reel which is only passing shows nothing
  void ForceSetFilm();                   ///< the chosen one, from its beginning
  void CycleFilms();
  void TurnOffScreen();
  void OnDestroy() override;

 private:
  void BringIntoView();
  Tween FadeDarkArea(float alpha);
  int currentSoundID = -1, currentFilm = 0;
  bool isQuitingScene = false;
};

}  // namespace QX::Vesk::Quorra
