#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Lurra/FirstAidCenter/ClinicThings.h"

namespace QX::Vesk::Lurra {

/// An X-ray machine that looks like a seashell. It shows the bones of whoever lies on its cushion, and prints them on a film.
class FirstAidCenterScanner : public Component, public IInitializeable {
  DESCRIBED(FirstAidCenterScanner, Component, "QX.Vesk.Lurra.FirstAidCenterScanner")
 public:
  static FilmType KindOf(const ItemDraggable& guest);
  void Scan();
  void Initialize() override;
  void OnDestroy() override;

 private:
  ItemDraggable* Guest() const;
  void OnGuestComes(ActionAreaAttach*, ItemDraggable*) { Scan(); }
  void OnFilmComes(ActionAreaAttach*, ItemDraggable*) { Scan(); }
  void OnGuestGoes(ActionAreaAttach*, ItemDraggable*);
  void OnSceneInitialized() { Show(); }
  void Show();       // updates the screen
  void OnScanned();
  Ref<ActionAreaAttach> cushion, filmSlot;
  Ref<PictureRenderer> screen;
  std::shared_ptr<Picture> waiting;
  std::vector<std::shared_ptr<Picture>> bones;  ///< in the order of FilmType
  Ref<SceneObject> beam;                        ///< light that moves down the shell and up again
  float beamWay = 3;
  Sequence scanning;
};

}  // namespace QX::Vesk::Lurra
