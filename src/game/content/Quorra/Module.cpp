/*
 * Passes the registration on to one function for each part of the pack: shared classes first, then
 * the hall, the floors and the single places.
 */
#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterQuorra() {
  RegisterShared();
  RegisterHall();
  RegisterFloor1();
  RegisterFloor2();
  RegisterFloor3();
  RegisterFloor4();
  RegisterCinema();
  RegisterHairSalon();
  RegisterClothesStore();
  RegisterTitle();
  RegisterArcade();
  RegisterPlayGround();
  RegisterPlayGroundDinosaurs();
  RegisterPetStore();
  RegisterPetCare();
  RegisterToyStore();
}

}  // namespace QX::Vesk::Quorra
