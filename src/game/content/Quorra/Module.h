#pragma once

namespace QX::Vesk::Quorra {

/// Lists the classes and records of this pack: those that its places share, then place by place. Each place has a
/// folder with a Module.cpp, where its own are listed.
void RegisterQuorra();

void RegisterShared();  ///< what several places have
void RegisterHall();    ///< the shopping centre as a whole: its camera and escalators
void RegisterFloor1();
void RegisterFloor2();
void RegisterFloor3();
void RegisterFloor4();
void RegisterCinema();
void RegisterHairSalon();
void RegisterClothesStore();
void RegisterTitle();
void RegisterArcade();
void RegisterPlayGround();           ///< all but its dinosaurs
void RegisterPlayGroundDinosaurs();
void RegisterPetStore();
void RegisterPetCare();  ///< what pets are groomed with and play on
void RegisterToyStore();

}  // namespace QX::Vesk::Quorra
