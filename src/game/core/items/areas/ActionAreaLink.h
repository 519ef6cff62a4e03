#pragma once
#include "common/NamedEnum.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

NAMED_ENUM(ActionAreaLinkRepositionMode, None = 0, ToEdge = 1, ToInside = 2, ToInsideRandom = 3)
NAMED_ENUM(ActionAreaLinkRepositionAlignment, Bottom = 0, Top = 1, Left = 2, Right = 3)

/// Where an ActionAreaLink drops the things that it passes on to another area.
struct ActionAreaLinkRepositionSettings {
  ActionAreaLinkRepositionMode repositionMode = ActionAreaLinkRepositionMode::None;  ///< None: the thing's own position
  /// With the mode ToEdge, things are dropped at this edge of the link's collider.
  ActionAreaLinkRepositionAlignment repositionAlignment = ActionAreaLinkRepositionAlignment::Bottom;
  void Describe(Description& d);
};

/// Tells an ActionAreaLink to which area it passes things of certain sizes.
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
  bool useRepositionSettings = false;  ///< true: `repositionSettings` replaces the link's own settings
  ActionAreaLinkRepositionSettings repositionSettings;
};

/// Passes things that are dropped on it to another, usually smaller area, or to one of several areas by the things' size. Accepts
/// what the linked areas accept, except stains.
class ActionAreaLink : public ActionArea {
  DESCRIBED(ActionAreaLink, ActionArea, "QX.Vesk.Core.ActionAreaLink")
 public:
  Event<> OnLinkTriggered;

  void OnValidate() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// Uses the thing's present position and ignores `desiredPosition`.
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
  ActionAreaLinkRepositionSettings repositionSettings;  ///< the two fields above as one object
  bool isMultiLinking = false;
  Ref<ActionArea> linkedArea;                            ///< the target, unless `isMultiLinking` is true
  /// The targets if `isMultiLinking` is true. The first that accepts a thing gets it.
  std::vector<ActionAreaLinkCategory> linkedAreaCategories;

 private:
  bool PassOn(ItemDraggable* item, bool useTween);
  bool linking = false;  // prevents an endless loop if links lead in a circle
};

/// A link into deep water. It first moves the thing down or up to the linked area, and then drops it there.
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
