/*
 * Hands the clinic's classes to the registry as template arguments, in one function. The calls are
 * grouped by theme: syringe and bottles, plasters and cutting tools, ropes, heads, machines, then
 * the film, organ slot, wheelchair and patient. Save records stand in the same call as the classes
 * that write them, as with PatientSaveData and FirstAidCenterPatient.
 */
#include "engine/objects/Registry.h"
#include "game/content/Lurra/FirstAidCenter/Bandages.h"
#include "game/content/Lurra/FirstAidCenter/ClinicThings.h"
#include "game/content/Lurra/FirstAidCenter/MedicineTools.h"
#include "game/content/Lurra/FirstAidCenter/Patients.h"
#include "game/content/Lurra/FirstAidCenter/RopeMachines.h"
#include "game/content/Lurra/FirstAidCenter/Scanner.h"

namespace QX::Vesk::Lurra {

void RegisterFirstAidCenter() {
  Registry::Add<FirstAidCenterInjector, FirstAidCenterInjectorSaveData, FirstAidCenterMedicineBottleSuckArea>();
  Registry::Add<FirstAidCenterMedicineBottle, FirstAidCenterMedicineChest>();
  Registry::Add<FirstAidCenterBandage, FirstAidCenterBandageForfecCheckArea, FirstAidCenterBandagePatch, BandagePatchSaveData>();
  Registry::Add<FirstAidCenterBandagePatchColorArea, FirstAidCenterForfex, FirstAidCenterShear>();
  // The general rope head is registered as well as the breathing machine's head, which builds on
  // it.
  Registry::Add<FirstAidCenterDraggableTarget, FirstAidCenterRope, FirstAidCenterRopeHead>();
  Registry::Add<FirstAidCenterBreathMachineHead, FirstAidCenterSoundMachineHead>();
  Registry::Add<FirstAidCenterBreathingMachine, FirstAidCenterSoundMachine>();
  Registry::Add<FirstAidCenterCTFilm, CTFilmSaveData, FirstAidCenterOrganModelSlot, FirstAidCenterWheelChair>();
  Registry::Add<FirstAidCenterPatient, PatientSaveData, FirstAidCenterScanner>();
}

}  // namespace QX::Vesk::Lurra
