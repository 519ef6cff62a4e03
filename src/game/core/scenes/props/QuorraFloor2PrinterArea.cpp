/*
 * Puts a picture onto a blank photo held by the printer, slides it to an exit point and then hands
 * it to the table. Print() starts the tween, whose completion calls HandOut(); while it is active,
 * CanPrint() refuses further pictures. Photos that already have a picture when the scene is
 * initialized skip the slide.
 */
#include "game/core/scenes/props/QuorraFloor2PrinterArea.h"

#include "game/core/items/LooseItems.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/kinds/PrintedPicture.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {
namespace {

constexpr float PrintTime = 2.5f;

}  // namespace

void QuorraFloor2PrinterArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("tableArea", tableArea)("moveOutPoint", moveOutPoint);
}

void QuorraFloor2PrinterArea::Initialize() {
  ActionAreaAttach::Initialize();
  ToggleArea(ObjectState::InActive, true);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraFloor2PrinterArea::OnSceneInitialized);
}

/// Hands out photos that were still being printed when the child left the place.
void QuorraFloor2PrinterArea::OnSceneInitialized() {
  // A blank photo has an empty Picture() and stays in the printer as supply for Print().
  for (auto* object : PossessedObjects())
    if (auto* photo = dynamic_cast<PrintedPicture*>(object); photo && !photo->Picture().empty()) HandOut(photo);
}

bool QuorraFloor2PrinterArea::CanPrint() const { return !IsPrinting() && !PossessedObjects().empty(); }

void QuorraFloor2PrinterArea::Print(std::vector<unsigned char> picturedata) {
  if (!CanPrint()) return;
  PlaceSounds::Play("Item_Picture_Print", Transform());
  takenAt = PlaceEdges::View().Center().XY();
  auto* photo = FirstHeld<PrintedPicture>(this);
  if (!photo || !moveOutPoint) return;
  photo->Print(std::move(picturedata), PrintTime);
  // The slide takes as long as the printing, PrintTime for both. The photo is tested again at the
  // end, as it may be gone by then.
  moveOutTween = tween::Move(&photo->Owner(), moveOutPoint->Position(), PrintTime).OnComplete([this, photo = Ref(photo)] {
    if (photo) HandOut(photo);
  });
}

// Until the first Print(), takenAt is empty, so photos handed out at scene initialization don't
// move the view.
void QuorraFloor2PrinterArea::HandOut(ItemDraggable* photo) {
  InterruptAction(photo);
  // Moves the view to the table, unless the child has looked elsewhere since she took the photo.
  const bool isWatched = takenAt && PlaceEdges::View().Contains(*takenAt);
  if (Core::HandOut(*photo, tableArea) && isWatched) LocalSceneManager::Show(tableArea->Position().XY());
}

void QuorraFloor2PrinterArea::OnDestroy() {
  // The tween's callback uses this object, so the tween has to end before the object does.
  moveOutTween.Kill(true);
  ActionAreaAttach::OnDestroy();
}

}  // namespace QX::Vesk::Core
