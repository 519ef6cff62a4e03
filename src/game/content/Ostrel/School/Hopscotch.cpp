/*
 * Plays a note when a carried friend comes onto a square, and shows a smile and an effect with it.
 * Each update compares the squares now under the carried friends with those of the update before.
 * A friend held still on a square therefore sounds once.
 */
#include "game/content/Ostrel/School/Hopscotch.h"

#include <cmath>
#include <utility>

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float Reach = 0.7f;  // a friend is on a square if his feet are at most this many units above or below its middle

/// Returns the friends whom fingers carry.
std::vector<Animal*> Carried() {
  std::vector<Animal*> carried;
  // The place is looked up only while there is a touch, since nobody can be carried without one.
  const auto* place = QXInput::TouchCount() > 0 ? LocalSceneManager::Find() : nullptr;
  if (!place) return carried;
  for (auto& item : place->ActiveItems())
    if (auto* who = dynamic_cast<Animal*>(item.Get()); who && who->Drag() && who->Drag()->IsTouched() && !who->IsOnlyTouched()) carried.push_back(who);
  return carried;
}

}  // namespace

void Hopscotch::Describe(Description& d) {
  Component::Describe(d);
  d("first", first)("apart", apart)("semitones", semitones)("effect", effect);
}

int Hopscotch::SquareAt(Vec2 feet) const {
  const Vec2 from = feet - Position().XY();
  // Rounds to the nearest middle. With `first` 0 and `apart` 1, x = 1.4 is square 1 and x = 1.6 is
  // square 2, while -0.6 gives -1 and is off the squares.
  const int square = static_cast<int>(std::lround((from.x - first) / apart));
  const bool isOn = square >= 0 && square < static_cast<int>(semitones.size()) && std::abs(from.y) < Reach;
  return isOn ? square : Nowhere;
}

void Hopscotch::Update() {
  // Starts with an empty map, so friends who were let go or left the squares are forgotten and
  // sound again on their return.
  const auto before = std::exchange(under, {});
  for (auto* who : Carried()) {
    const int square = SquareAt(who->Position().XY());
    if (square == Nowhere) continue;
    under[who] = square;
    const auto last = before.find(who);
    if (last == before.end() || last->second != square) Sound(*who, square);
  }
}

void Hopscotch::Sound(Animal& who, int square) {
  const int id = PlaceSounds::Play("StarKey", Owner());
  // Twelve semitones double the pitch: 12 gives 2, 0 gives 1 and -12 gives 0.5. An id of -1 has no
  // sound to tune.
  if (id != -1) PlaceSounds::Player()->SetPitch(id, std::exp2(semitones[square] / 12));
  Smile(who);
  if (!effect) return;
  effect->Owner().SetPosition(who.Position());
  effect->renderer = who.Owner().GetBelow<Renderer>();
  effect->Play();
}

}  // namespace QX::Vesk::Ostrel
