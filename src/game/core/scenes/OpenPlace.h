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

/// How a place would be found again if the power went now. Nothing in it is touched: what is held, falls, flies or has
/// only just begun to ride counts where it last lay.
class OpenPlace {
 public:
  using Records = std::vector<std::shared_ptr<SaveData>>;
  struct Content {
    HierarchyHelper::Tree tree;  ///< null where there is none
    Records records;
  };
  /// As a save has it.
  struct State {
    /// All that is there now, or of that only what `counts`.
    explicit State(LocalSceneManager& open, const HierarchyHelper::Filter& counts = {});
    /// In place of what the save has of it; but who has left for another place is there.
    void SaveTo(SaveDatabase& save, const std::vector<PortalData>& travellers = {}) const;

    int location;
    Content place, dock;
    std::optional<TimeState> time;
    Records usedUp;              ///< goes home, unless it lies somewhere again
    bool isCalm = true;          ///< nothing is on its way, but for what fingers hold
  };
  explicit OpenPlace(LocalSceneManager& place) : place(place) {}
  /// Remembers where everything lies: to be called whenever a finger comes, and now and then.
  void Look();
  State WriteDown();

 private:
  struct Spot {
    Ref<ActionAreaAttach> area;     // in which it last lay
    PositionData position;
    std::shared_ptr<LocalPositionData> inHolder;
    bool moves = false;             // though that area has it: it bounces or floats
    Ref<ActionAreaAttach> comesTo;  // another one, which has it now
    double since = 0;
  };
  /// An area of something that is written down.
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
  std::map<std::string, Spot> spots;  // by id
};

}  // namespace QX::Vesk::Core
