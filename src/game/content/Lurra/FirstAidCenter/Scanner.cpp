/*
 * Finds out what kind of patient lies on the cushion, shows its bones and prints the kind on a
 * film. A guest or a film that comes into position starts Scan, which sends the beam down and up
 * again. When the beam is back, OnScanned updates the screen and the film. The guest isn't stored:
 * Guest asks the cushion anew whenever it is needed. If the guest leaves early, the scan is
 * stopped.
 */
#include "game/content/Lurra/FirstAidCenter/Scanner.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Lurra {
namespace {

// Seconds for one way, so a whole scan takes 2 * 0.7 = 1.4 seconds.
constexpr float BeamTime = 0.7f;

}  // namespace

void FirstAidCenterScanner::Describe(Description& d) {
  Component::Describe(d);
  d("cushion", cushion)("filmSlot", filmSlot)("screen", screen)("waiting", waiting)("bones", bones)("beam", beam);
  d("beamWay", beamWay)("Scan", &FirstAidCenterScanner::Scan);
}

FilmType FirstAidCenterScanner::KindOf(const ItemDraggable& guest) {
  const auto* pet = dynamic_cast<const ItemPet*>(&guest);
  if (!pet) return FilmType::Animal;
  const auto type = pet->PetVisual()->GetPetType();
  // Relies on Bird01 to Bird06 being neighbours in ItemPetType. A type inserted between them would
  // count as a bird.
  if (type >= ItemPetType::Bird01 && type <= ItemPetType::Bird06) return FilmType::Bird;
  switch (type) {
    case ItemPetType::Chicken01: return FilmType::Chicken;
    case ItemPetType::Unicorn: return FilmType::Unicorn;
    case ItemPetType::Dragon: return FilmType::Dragon;
    case ItemPetType::Snake: return FilmType::Snake;
    case ItemPetType::Ant:
    case ItemPetType::Beetle:
    case ItemPetType::Shrimp:
    case ItemPetType::Spider:
    case ItemPetType::Crab: return FilmType::Crab;
    default: return FilmType::Pet;
  }
}

void FirstAidCenterScanner::Initialize() {
  if (cushion) {
    cushion->OnItemInPosition.AddOnce(this, &FirstAidCenterScanner::OnGuestComes);
    cushion->OnItemDetached.AddOnce(this, &FirstAidCenterScanner::OnGuestGoes);
  }
  if (filmSlot) filmSlot->OnItemInPosition.AddOnce(this, &FirstAidCenterScanner::OnFilmComes);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &FirstAidCenterScanner::OnSceneInitialized);
}

ItemDraggable* FirstAidCenterScanner::Guest() const { return FirstHeld(cushion); }

void FirstAidCenterScanner::Show() {
  if (!screen) return;
  const auto* guest = Guest();
  // Without a guest, the index is one past the last picture, so the next line falls back to
  // `waiting`. A kind that has no picture in the list ends there, too.
  const auto kind = guest ? static_cast<size_t>(KindOf(*guest)) : bones.size();
  screen->picture = kind < bones.size() ? bones[kind] : waiting;
}

void FirstAidCenterScanner::OnGuestGoes(ActionAreaAttach*, ItemDraggable*) {
  scanning.Kill();
  if (beam) beam->SetActive(false);
  Show();
}

void FirstAidCenterScanner::Scan() {
  // A call during a scan is dropped. A film that comes in meanwhile is still printed, as OnScanned
  // looks into the slot only at the end.
  if (VeskLoader::IsLoading() || scanning.IsActive() || !beam) return;
  PlaceSounds::Play("FirstAid_Scan", Owner());
  // Starts at height 0 each time, because a stopped scan leaves the beam somewhere on its way.
  const Vec3 top = {beam->LocalPosition().x, 0, 0};
  beam->SetLocalPosition(top);
  beam->SetActive(true);
  scanning = Sequence::Create();
  scanning.Append(tween::MoveLocal(beam, top - Vec3{0, beamWay, 0}, BeamTime)).Append(tween::MoveLocal(beam, top, BeamTime));
  scanning.OnComplete([scanner = Ref(this)] { if (scanner) scanner->OnScanned(); });
}

void FirstAidCenterScanner::OnScanned() {
  beam->SetActive(false);
  Show();
  const auto* guest = Guest();
  // A film put in while the cushion is empty moves the beam, too, but stays as it is.
  if (!guest) return;
  PlaceSounds::Play("FirstAid_Scanned", Owner());
  if (auto* film = FirstHeld<FirstAidCenterCTFilm>(filmSlot)) film->SetType(KindOf(*guest));
}

void FirstAidCenterScanner::OnDestroy() { scanning.Kill(); }

}  // namespace QX::Vesk::Lurra
