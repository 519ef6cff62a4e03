/*
 * Turns a row of places into an instrument: the item id of the shell in a place selects one of
 * `voices`. Sing() starts a chain of delayed SingAt() calls that walks along the places, while a
 * shell that is put down sounds at once. Both ways end in Sound(), which ignores wrapped shells
 * and items without a voice.
 */
#include "game/content/Belvane/DeepSea/DeepSeaShellSong.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr int FirstDeepSeaShell = 30602, DeepSeaShells = 9;
constexpr int FirstBeachShell = 30516, BeachShells = 7;

}  // namespace

void DeepSeaShellSong::Describe(Description& d) {
  Component::Describe(d);
  d("places", places)("voices", voices)("notes", notes)("beat", beat)("Sing", &DeepSeaShellSong::Sing);
}

// Both ranges start at voice 0, so the shells 30604 and 30518 share voice 2.
int DeepSeaShellSong::VoiceOf(int itemId) {
  if (itemId >= FirstDeepSeaShell && itemId < FirstDeepSeaShell + DeepSeaShells) return itemId - FirstDeepSeaShell;
  if (itemId >= FirstBeachShell && itemId < FirstBeachShell + BeachShells) return itemId - FirstBeachShell;
  return -1;
}

void DeepSeaShellSong::Initialize() {
  for (auto& place : places)
    if (place) place->OnItemInPosition.AddOnce(this, &DeepSeaShellSong::OnShellCame);
}

void DeepSeaShellSong::OnShellCame(ActionAreaAttach*, ItemDraggable* shell) {
  // Shells that come into place during loading stay silent, and so do shells put down during the
  // tune.
  if (!VeskLoader::IsLoading() && !IsSinging()) Sound(*shell);
}

void DeepSeaShellSong::Sing() {
  // Otherwise a tune that is still running would go on beside the new one.
  InvokeHelper::CancelInvoke(next);
  SingAt(0);
}

void DeepSeaShellSong::SingAt(int place) {
  if (place >= static_cast<int>(places.size())) return;
  const auto held = places[place] ? places[place]->PossessedObjects() : std::vector<SaveableObject*>{};
  if (auto* shell = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front())) Sound(*shell);
  next = InvokeHelper::Invoke(this, &DeepSeaShellSong::SingAt, place + 1, beat);
}

void DeepSeaShellSong::Sound(const ItemDraggable& shell) {
  const int voice = VoiceOf(shell.ItemId());
  if (voice < 0 || voice >= static_cast<int>(voices.size()) || shell.IsWrapped()) return;
  PlaceSounds::Play(voices[voice], Owner());
  if (!notes) return;
  notes->Owner().SetPosition(shell.Position());
  notes->Play();
}

}  // namespace QX::Vesk::Belvane
