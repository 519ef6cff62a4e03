#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Finds faults in the loaded place that would upset a child. Everything must have come to rest first. Each returned line is one
/// fault.
class PlaceInspector {
 public:
  /// Reports things that exist twice, lie in no area, or can't be reached by a finger.
  static std::vector<std::string> LostThings();
  /// Reports furniture that reacts to touches, but that no finger can reach.
  static std::vector<std::string> HiddenFurniture();
  /// Reports friends who are behind a button when the place opens. On a portrait screen, also reports things behind the dock's
  /// button.
  static std::vector<std::string> CoveredThings();
  /// Reports friends who hide the spot where others come out of a door.
  static std::vector<std::string> CoveredArrivals();
  /// Reports if something covers the sun when the place opens. A tap on the sun makes it night.
  static std::vector<std::string> CoveredSun();
  /// Saves the place. Reports things and friends that are missing in the save, or that are in it twice.
  static std::vector<std::string> FaultsInSave();
  /// Picks up, moves and drops everything, and leaves it in disorder. Reports what can't be moved.
  static std::vector<std::string> StuckThings();
  /// Calls LostThings, FaultsInSave and StuckThings.
  static std::vector<std::string> Faults();

  /// True if a finger can reach the thing in some position of the view.
  static bool IsInReach(const ItemDraggable& thing);
  /// True if the thing can be taken now: it isn't put away or used up, and isn't an empty vehicle.
  static bool IsToBeHad(const ItemDraggable& thing);
  /// Returns the thing or friend that a finger touches at this point. Null if it touches furniture or nothing.
  static ItemDraggable* ThingAt(Vec2 point);
  /// Returns the thing's path and position for a message.
  static std::string Where(const ItemDraggable& thing);
};

}  // namespace QX::Vesk::Core
