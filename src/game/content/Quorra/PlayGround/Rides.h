#pragma once
#include <map>

#include "game/content/Prelude.h"
#include "game/content/Quorra/PlayGround/RidePath.h"
#include "game/core/items/ActionAreaAttach.h"

namespace engine { class BoxCollider2D; }

namespace QX::Vesk::Quorra {

/// The top of a slide. Whatever is put there glides down and drops somewhere in the landing zone. Many can slide at once.
class PlayGroundSlideArea : public ActionAreaAttach {
  DESCRIBED(PlayGroundSlideArea, ActionAreaAttach, "QX.Vesk.Quorra.PlayGroundSlideArea")
 public:
  void Initialize() override;
  /// The ride begins at its top, wherever somebody is let go: they turn along the way.
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  /// It reached this point of its path, counted from 0.
  virtual void OnWaypointChange(int /*wayIndex*/, ItemDraggable* /*item*/) {}

 private:
  Vec2 GetRandomPosition() const;
  void OnCompleteMove(ItemDraggable* item);

  RidePath slideMovePath;
  Ref<BoxCollider2D> endPointCollider;
  std::string slidSoundName;
  std::vector<Vec3> pathPosition;
  std::map<const ItemDraggable*, int> itemSoundDic;  ///< the sounds of those under way
};

/// A track for cars with a loop in it. They come out of the loop on this side of it.
class PlayGroundRacetrackArea : public PlayGroundSlideArea {
  DESCRIBED(PlayGroundRacetrackArea, PlayGroundSlideArea, "QX.Vesk.Quorra.PlayGroundRacetrackArea")
 public:
  void Initialize() override;
  void OnWaypointChange(int wayIndex, ItemDraggable* item) override;

 private:
  int orderNum = -1, layerNum = -1;  ///< the depth in front of the loop, once it is known
};

}  // namespace QX::Vesk::Quorra
