/*
 * Picks a pet's sounds by looking for words such as "cat" in the name of its species, so that
 * numbered kinds share one entry; PetBrushSound falls back on the sound of PetCall.
 */
#include "game/core/pets/PetSounds.h"

#include <algorithm>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {
namespace {

struct Voice { const char *name, *sound; };

/// Returns the sound of the first entry whose name is contained in the species' name.
const char* VoiceOf(ItemPetType type, std::initializer_list<Voice> voices, const char* otherwise) {
  std::string species = NameOf(type);
  std::ranges::transform(species, species.begin(), [](unsigned char c) { return std::tolower(c); });
  // An entry whose word is part of a longer one must stand after it, or it would take that one's
  // species.
  for (auto& voice : voices)
    if (species.find(voice.name) != std::string::npos) return voice.sound;
  return otherwise;
}

}  // namespace

// Dragon matches no entry and gets the last argument, the same sound as lizards and snakes.
const char* PetCall(ItemPetType type) {
  return VoiceOf(type,
                 {{"bird", "Pet_Bird_Chirp"}, {"cat", "Pet_Cat_Meow"}, {"dog", "Pet_Dog_Bark"}, {"lizard", "Pet_Lizard_Slurp"},
                  {"hamster", "Pet_Gerbil_Squeak"}, {"pobble", "Pet_Pobble_Slurp"}, {"chicken", "Pet_Chicken_Chirp"},
                  {"ant", "Pet_Insect_3"}, {"beetle", "Pet_Insect_3"}, {"spider", "Pet_Insect_3"},
                  {"crab", "Pet_Arthropod_1"}, {"shrimp", "Pet_Arthropod_1"},
                  {"manatee", "Pet_Sealife_1"}, {"walrus", "Pet_Sealife_1"},
                  {"snake", "Pet_Lizard_Slurp"}, {"frog", "Pet_Frog"}, {"pig", "Pet_Pig"}, {"unicorn", "Voice_Unicorn"}},
                 "Pet_Lizard_Slurp");
}

float PetPitch(ItemPetType type) { return type == ItemPetType::Dog02 ? 2.0f : type == ItemPetType::Dog01 ? 0.65f : 1.0f; }

// Dog01 matches no entry here, so brushing it plays its call, Pet_Dog_Bark.
const char* PetBrushSound(ItemPetType type) {
  return VoiceOf(type, {{"cat", "Pet_Cat_Pur"}, {"pobble", "Pet_Pobble_Brush"}, {"chicken", "Pet_Chicken_Brush"}}, PetCall(type));
}

}  // namespace QX::Vesk::Core
