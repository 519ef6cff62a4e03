#pragma once
#include "common/NamedEnum.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

NAMED_ENUM(ActionAreaLinkRepositionMode, None = 0, ToEdge = 1, ToInside = 2, ToInsideRandom = 3)
NAMED_ENUM(ActionAreaLinkRepositionAlignment, Bottom = 0, Top = 1, Left = 2, Right = 3)

/// Where in the link's own collider a thing is sent to before the linked area places it.
struct ActionAreaLinkRepositionSettings {
  ActionAreaLinkRepositionMode repositionMode = ActionAreaLinkRepositionMode::None;  ///< none: the linked area decides
  ActionAreaLinkRepositionAlignment repositionAlignment = ActionAreaLinkRepositionAlignment::Bottom;  ///< of ToEdge
  void Describe(Description& d);
};

/// The way that things of some sizes take.
class ActionAreaLinkCategory {
 public:
  ItemDraggableSize ItemCategory() const { return itemCategory; }
  ActionArea* LinkedArea() const { return linkedArea; }
  bool UseRepositionSettings() const { return useRepositionSettings; }
  const ActionAreaLinkRepositionSettings& RepositionSettings() const { return repositionSettings; }
  bool IsItemSizeInCategory(ItemDraggableSize itemSize) const { return HasFlags(itemCategory, itemSize); }
  void Describe(Description& d);

 private:
  ItemDraggableSize itemCategory = ItemDraggableSize::None;
  Ref<ActionArea> linkedArea;
  bool useRepositionSettings = false;  ///< instead of the link's
  ActionAreaLinkRepositionSettings repositionSettings;
};

/// Keeps nothing: it passes things on to another area, so that a large region can stand for a narrow one, or sort
/// things by size. What it takes is up to the linked areas.
class ActionAreaLink : public ActionArea {
  DESCRIBED(ActionAreaLink, ActionArea, "QX.Vesk.Core.ActionAreaLink")
 public:
  Event<> OnLinkTriggered;  ///< something was passed on

  void OnValidate() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// Only where the thing is now counts, not the desired position.
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override {
    return TriggerAction(item, false, desiredPosition);
  }
  bool AcceptsStains() const override { return false; }

  virtual bool TriggerActionOnArea(ActionArea* area, ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition);
  virtual std::optional<Vec2> GetLinkTargetPosition(Vec2 itemDraggablePosition, const ActionAreaLinkRepositionSettings& settings);

  bool IsRepositionToEdge() const { return repositionMode == ActionAreaLinkRepositionMode::ToEdge; }
  Vec2 GetDesiredPositionToEdge(Vec2 itemDraggablePosition, ActionAreaLinkRepositionAlignment alignment) const;
  Vec2 GetDesiredPositionToInside(Vec2 itemDraggablePosition) const;
  Vec2 GetDesiredPositionToInsideRandom() const;

 protected:
  ActionAreaLinkRepositionMode repositionMode = ActionAreaLinkRepositionMode::None;
  ActionAreaLinkRepositionAlignment repositionAlignment = ActionAreaLinkRepositionAlignment::Bottom;
  ActionAreaLinkRepositionSettings repositionSettings;  ///< the two above
  bool isMultiLinking = false;
  Ref<ActionArea> linkedArea;                            ///< the only target, unless multi-linking
  std::vector<ActionAreaLinkCategory> linkedAreaCategories;  ///< otherwise these, the first that takes it

 private:
  bool PassOn(ItemDraggable* item, bool useTween);
  bool linking = false;  // links may lead in a circle
};

/// The link into deep water: the thing first sinks or rises to its place, and is then handed over.
class ActionAreaLinkDeepSea : public ActionAreaLink {
  NAMED(ActionAreaLinkDeepSea, ActionAreaLink, "QX.Vesk.Core.ActionAreaLinkDeepSea")
 public:
  static Vec2 GetClampPositionInLinkArea(Collider2D* area, Vec2 targetPosition) {
    return GetClampPositionInArea(area, targetPosition);
  }
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void DelayAttachArea(ItemDraggable* item, bool useTween, std::optional<Vec2> targetPosition) {
    TriggerActionOnArea(linkedArea, item, useTween, targetPosition);
  }
  void Initialize() override;

 private:
  struct Way {
    Ref<ItemDraggable> item;
    Tween move;
  };
  void OnItemGrabbed(ItemDraggable* item);
  void OnScenePreparingSave();
  std::vector<Way> ways;
};

}  // namespace QX::Vesk::Core
