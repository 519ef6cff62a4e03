#pragma once
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/TimeState.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;
class LocalSceneManager;
class SaveDatabase;

/// Creates the saved state of the open place during play, so that a power cut destroys little. The place doesn't change. Things
/// that are held or still move are saved where they last lay.
class OpenPlace {
 public:
  using Records = std::vector<std::shared_ptr<SaveData>>;
  struct Content {
    HierarchyHelper::Tree tree;  ///< null only for the dock of a place that has none
    Records records;
  };
  /// The content of a place in the form that is saved.
  struct State {
    /// Contains everything that is in the open place now, or only those objects for which `counts` is true.
    explicit State(LocalSceneManager& open, const HierarchyHelper::Filter& counts = {});
    /// Replaces the place's content in `save`, and moves `travellers`, the friends who have left, to their new places.
    void SaveTo(SaveDatabase& save, const std::vector<PortalData>& travellers = {}) const;

    int location;
    Content place, dock;
    std::optional<TimeState> time;
    /// Records of used-up things, such as eaten food. SaveTo() lets them reappear at their original spots, unless a saved place
    /// still contains them.
    Records usedUp;
    bool isCalm = true;  ///< false if a thing is still on its way to an area; things that are held don't count
  };
  explicit OpenPlace(LocalSceneManager& place) : place(place) {}
  /// Notes where everything lies. Must be called whenever a finger comes down, and regularly in between.
  void Look();
  State WriteDown();

 private:
  struct Spot {
    Ref<ActionAreaAttach> area;     // area in which the thing last lay
    PositionData position;
    std::shared_ptr<LocalPositionData> inHolder;
    bool moves = false;             // true while the thing still moves, as when it bounces or floats
    Ref<ActionAreaAttach> comesTo;  // new area of a thing that still moves there
    double since = 0;               // when the thing came to `comesTo`, in seconds of game time
  };
  /// An area in the saved state, to which a thing can be added.
  struct Seat {
    Content* content;
    HierarchyHelper::Tree holder;
    SavedArea area;
  };
  void Look(SaveableObject& holder);
  void Note(ItemDraggable& item, ActionAreaAttach& area);
  static std::optional<Seat> FindSeat(State& state, ActionAreaAttach* area);
  static void PutAt(const Spot& spot, SaveData& record);

  LocalSceneManager& place;
  std::map<std::string, Spot> spots;  // by the things' ids
};

}  // namespace QX::Vesk::Core
