#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Lurra/FirstAidCenter/ClinicThings.h"

namespace QX::Vesk::Lurra {

/// A great seashell that sees bones. Whoever lies on its cushion appears in it, and on the film that is in its slot.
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
  void Show();       // who is there
  void OnScanned();
  Ref<ActionAreaAttach> cushion, filmSlot;
  Ref<PictureRenderer> screen;
  std::shared_ptr<Picture> waiting;
  std::vector<std::shared_ptr<Picture>> bones;  ///< by FilmType
  Ref<SceneObject> beam;                        ///< runs down the shell
  float beamWay = 3;
  Sequence scanning;
};

}  // namespace QX::Vesk::Lurra
