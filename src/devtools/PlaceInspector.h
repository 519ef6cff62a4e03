#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Looks for whatever would make a child cry, in the loaded place and once all has come to rest. Each fault is
/// one line.
class PlaceInspector {
 public:
  /// Everything that a child sees lies in an area, within the view and neither under a button nor behind
  /// furniture that takes the touch.
  static std::vector<std::string> LostThings();
  /// What answers a touch but can't be carried: a new place should have nothing of it out of reach either.
  static std::vector<std::string> HiddenFurniture();
  /// As the place has just opened, nobody stands under a button, and nothing lies behind the friends' house.
  static std::vector<std::string> CoveredThings();
  /// Nor before the spot where friends come out of a door.
  static std::vector<std::string> CoveredArrivals();
  /// Nor does anything stand before the sun, whose touch brings the night.
  static std::vector<std::string> CoveredSun();
  /// Saves the place: each thing and each kind of friend is in the save once, and all that a new game has is there.
  static std::vector<std::string> FaultsInSave();
  /// Picks everything up, moves it and lets it go. What lay in order lies elsewhere afterwards.
  static std::vector<std::string> StuckThings();
  /// All of these.
  static std::vector<std::string> Faults();

  /// Whether a finger gets to it, wherever the view has to go for that.
  static bool IsInReach(const ItemDraggable& thing);
  /// Neither put away, used up, nor waiting for a rider.
  static bool IsToBeHad(const ItemDraggable& thing);
  /// What a finger gets there, as the view stands now; null where furniture or nothing answers.
  static ItemDraggable* ThingAt(Vec2 point);
  /// For complaints: its path and place.
  static std::string Where(const ItemDraggable& thing);
};

}  // namespace QX::Vesk::Core
