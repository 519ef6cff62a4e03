/*
 * Passes the cinema's classes to Registry::Add as template arguments, in four calls: projector and
 * films, seats and the machine with the lever, the other snacks, then tickets, statue and door.
 * PopCornMachine and CinemaPopcornMachine are two separate classes, so neither entry stands for
 * the other.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Cinema/CinemaCottonCandy.h"
#include "game/content/Quorra/Cinema/CinemaMovieTape.h"
#include "game/content/Quorra/Cinema/CinemaPopcornMachine.h"
#include "game/content/Quorra/Cinema/CinemaProjector.h"
#include "game/content/Quorra/Cinema/CinemaReelSlot.h"
#include "game/content/Quorra/Cinema/CinemaSceneDoor.h"
#include "game/content/Quorra/Cinema/CinemaSeats.h"
#include "game/content/Quorra/Cinema/CinemaStatue.h"
#include "game/content/Quorra/Cinema/CinemaTicketDispenser.h"
#include "game/content/Quorra/Cinema/PopCornMachine.h"

namespace QX::Vesk::Quorra {

void RegisterCinema() {
  Registry::Add<CinemaProjector, CinemaReelSlot, CinemaMovieTape, CinemaMovieTapeSaveData, CinemaMoviePlayer>();
  Registry::Add<CinemaToggleSeats, CinemaSeatArea, PopCornMachine, PopCornArea>();
  Registry::Add<CinemaPopcornMachine, CinemaPopcornBucket, CinemaCottonCandyMachine, CinemaCottonCandy>();
  Registry::Add<CinemaTicketDispenser, CinemaStatue, CinemaSceneDoor>();
}

}  // namespace QX::Vesk::Quorra
