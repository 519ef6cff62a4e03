#pragma once
#include <map>

#include "game/content/Prelude.h"
#include "game/content/Quorra/PlayGround/RidePath.h"
#include "game/core/items/ActionAreaAttach.h"

namespace engine { class BoxCollider2D; }

namespace QX::Vesk::Quorra {

/// The top of a slide. Friends and things that are dropped here slide down to a random spot in the landing zone.
class PlayGroundSlideArea : public ActionAreaAttach {
  DESCRIBED(PlayGroundSlideArea, ActionAreaAttach, "QX.Vesk.Quorra.PlayGroundSlideArea")
 public:
  void Initialize() override;
  /// Returns the start of the slide, wherever the item was dropped.
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  /// Called when the item reaches a point of its path, counted from 0.
  virtual void OnWaypointChange(int /*wayIndex*/, ItemDraggable* /*item*/) {}

 private:
  Vec2 GetRandomPosition() const;
  void OnCompleteMove(ItemDraggable* item);

  RidePath slideMovePath;
  Ref<BoxCollider2D> endPointCollider;
  std::string slidSoundName;
  std::vector<Vec3> pathPosition;
  std::map<const ItemDraggable*, int> itemSoundDic;  ///< ids of the sounds of all items that slide now
};

/// A racetrack with a loop, for toy cars. Cars that have passed the loop are drawn in front of it.
class PlayGroundRacetrackArea : public PlayGroundSlideArea {
  DESCRIBED(PlayGroundRacetrackArea, PlayGroundSlideArea, "QX.Vesk.Quorra.PlayGroundRacetrackArea")
 public:
  void Initialize() override;
  void OnWaypointChange(int wayIndex, ItemDraggable* item) override;

 private:
  int orderNum = -1, layerNum = -1;  ///< drawing order and layer of cars that have passed the loop; -1: not calculated yet
};

}  // namespace QX::Vesk::Quorra
