#pragma once
#include <optional>

#include "engine/objects/Event.h"
#include "engine/objects/Layers.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemBase.h"
#include "game/core/items/ItemKinds.h"
#include "game/core/items/tools/HeldTo.h"
#include "game/core/world/AnimalPose.h"
#include "game/core/world/ICameraBlocker.h"

namespace engine {
class Camera;
class Collider2D;
}  // namespace engine
namespace QXCommon {
class QXDrag;
class QXDrag2D;
class QXPlane;
struct QXRaycastHit;
class SoundInfo;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class Animal;
class AnimalVisual;
class ItemDraggableVisualEffects;
enum class FoodItemTypes;
enum class VeskSeason;

/// Classes of areas, such as {&ActionAreaSwap::Info()}. Each includes its derived classes.
using AreaKinds = std::vector<const ClassInfo*>;

/// Everything that a finger can pick up: things, pets and friends. Areas under the carried object are notified in each step. After
/// a drop, the first area in DropAim's list that accepts the object takes it.
///
/// A touch alone neither takes an object out of its area nor stops its movement. Both happen when the finger leaves its first spot
/// on the screen.
///
/// Owner() is the scene object, Parent() the owner of the area that holds it.
class ItemDraggable : public ItemBase, public ICameraBlocker {
  DESCRIBED(ItemDraggable, ItemBase, "QX.Vesk.Core.ItemDraggable")
 public:
  using DraggableItemHandler = Event<ItemDraggable*>;
  /// A point at which a friend's hand holds the thing.
  struct AnimalAttachPoint {
    Ref<SceneObject> attachPoint;  ///< a child object of the thing
    AnimalHandSide handside = AnimalHandSide::None;
    void Describe(Description& d);
  };

  /// Raised when a finger begins to carry the thing, in each step while it does, and when that ends. Not raised by a touch that
  /// leaves the thing in its area. Listeners are called before the thing itself reacts.
  DraggableItemHandler OnItemDragStart, OnItemDragging, OnItemDragEnd;
  /// Arguments: the thing, whether it is now wrapped, and whether areas should ignore that, as when a save is loaded.
  Event<ItemDraggable*, bool, bool> OnItemWrapped;

  QXDrag2D* Drag() const { return drag; }
  ItemDraggableSize Size() const { return size; }
  ItemDraggableDensity Density() const { return density; }
  ItemDraggableVisualEffects* EffectManager() const { return effectManager; }
  bool ScaleUpOnDrag() const { return scaleUpOnDrag; }
  bool CanDestroy() const { return canDestroy; }
  bool CanCook() const { return canCook; }
  std::shared_ptr<SoundInfo> OnDragEndSound() const { return IsWrapped() ? nullptr : onDragEndSound; }
  VeskSeason ItemSeason() const { return season; }
  SaveableObject* Parent() const { return parent; }  ///< the owner of the area that holds the thing, or null
  Vec3 RealLocalPosition() const;

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnDestroy() override;

  /// Called before a used-up thing gets back its original state and spot. Derived classes clear their own state here.
  virtual void ResetData() {}
  /// Returns the thing's rotation in this type of spot, as Euler angles in degrees.
  virtual Vec3 GetRotationByType(ItemRotationType type);
  virtual void SetDragPlane(QXPlane* dragPlane);
  virtual void SetDragCamera(Camera* camera);
  /// Immediately puts the thing back into the area from which the finger took it. Returns false if that fails.
  bool GoBack();
  /// Drops the thing at `desiredPosition`, or where it is. If no area takes it, it isn't moved. Without `useTween`, it reaches its
  /// spot immediately.
  virtual void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                           bool useTween = true);
  // Called by an area that begins or ceases to hold the thing.
  void EnterArea(ActionArea* area);
  void LeaveArea(ActionArea* area);
  bool IsWrapped() const;

  // These functions tell derived classes what happens to the thing. While it is wrapped, only ItemDraggable's own versions are
  // called, so derived classes needn't ask IsWrapped() in them. Before the thing is wrapped, they are told that the finger and the
  // area let go of it. Once it is unwrapped in an area, they are told that the area takes it.
  /// Returns false to refuse an area that would take the thing.
  virtual bool CanAttachArea(ActionArea* /*area*/) { return true; }
  virtual void HandleOnDragStartSpecificActions();  ///< called when a finger touches the thing, even if it stays in its area
  virtual void OnTaken();                           ///< called when the finger begins to carry the thing
  virtual void HandleOnDraggingSpecificActions();
  virtual void HandleOnDragEndSpecificActions();
  virtual void TriggerHooverAreas();
  /// Called in each step for areas under the carried thing.
  virtual void OnHoveringOverArea(ActionArea* /*area*/) {}
  virtual void OnItemTriggeredArea(ActionArea* /*area*/) {}  ///< called when an area takes the thing, before it is placed there
  virtual void OnAttachedToArea(ActionArea* area);
  virtual void OnDetachedFromArea(ActionArea* area);
  virtual void OnOnItemPositioned(ActionArea* /*area*/) {}   ///< called when the thing has reached its spot in the area
  virtual void HandleOnAttachedToAnimalHand(Animal* /*animal*/) {}
  virtual void HandleOnDetachedFromAnimalHand() {}

  /// Called when the thing is wrapped or unwrapped. Hides or shows it and all that it holds.
  virtual void OnWrapEffectToggled(bool wrapped, bool bySaveData);
  /// Called after a tap. Unwraps a wrapped thing, and calls AnswerTap for any other.
  void OnItemTap();

  // The code in game/core uses these to ask what a thing is, as it can't know the classes of the packs.
  virtual bool IsBlot() const { return false; }               ///< true for a stain: areas position it, but don't hold it
  virtual bool CarriesCharacter() const { return false; }     ///< true while a friend sits in it; no hand or head can hold it then
  virtual bool FloatsInSky() const { return false; }          ///< true for kites and inflated balloons, which stay in the air
  virtual bool KeepsItsLane() const { return false; }         ///< true for a car: if its spot is taken, it is only moved sideways
  virtual bool HasHome() const { return false; }              ///< true for a tool that always returns to its home when dropped
  virtual std::optional<FoodItemTypes> KindOfFood() const;
  virtual Animal* AsAnimal() { return nullptr; }
  virtual bool IsChildAnimal() const { return false; }
  /// Returns the offset of a friend's origin from the point on which he sits or lies. Zero for things.
  virtual Vec2 PoseOffset(AnimalPose /*pose*/, AnimalSleepDirection /*direction*/) const { return {}; }
  /// Called in each step while the thing is held over hair. Scissors cut the hair here, and sprays colour it.
  virtual void StyleHair(AnimalVisual& /*head*/) {}

  /// Lets a finger carry this thing, which it has just taken out of a dispenser or the like. If the finger is already lifted, the
  /// thing is dropped.
  void PassToFinger(const QXRaycastHit& hit);
  void ReleaseImmidiately();
  /// Ends the drag without dropping the thing into an area.
  void CancelDrag();
  /// Returns the area that holds the thing, or null, for example while a finger carries it.
  ActionAreaAttach* HoldingArea() const;
  /// Like HoldingArea, but null while the thing still moves to its spot, and for friends in the dock.
  ActionAreaAttach* RestingArea() const;
  /// True while a finger touches the thing, but an area still holds it.
  bool IsOnlyTouched() const;
  /// True if the child means `one`: the finger rests on it, strokes over it or drops the thing there. A drop near the spot where
  /// the thing was taken doesn't count. False while only the view moves. Scissors and other tools must ask this in each step before
  /// they change `one` permanently.
  bool CheckIfMeantFor(const Component& one);
  /// Returns how often the finger has reversed its direction on `one`. For that, CheckIfMeantFor(one) must be called in each step.
  int StrokesOn(const Component& one) const { return heldTo.StrokesOn(one); }
  /// True if the finger rests, and only the scrolling view has moved the thing.
  bool IsCarriedAlong() const;
  void ToggleInputCollider(bool on);
  /// False for touch boxes on parts of a thing, such as a button, while the thing is wrapped, hidden or can't be used. These boxes
  /// stay enabled then, so whoever searches for touch boxes must leave them out.
  static bool IsInReach(const Collider2D& touchBox);
  void ToggleDraggingSound(bool on);
  void TryKillScaleSequence();
  /// Returns the world position that the thing needs so that the hand, its parent object, holds it at the attach point for
  /// `handSide`.
  Vec3 GetAnimalAttachOffset(AnimalHandSide handSide);
  /// Returns how many things are in the stack from this one upwards.
  int GetStackingDepth() const;
  /// Returns all sounds of the thing, including those for dragging.
  const std::vector<std::shared_ptr<SoundInfo>>& CustomSounds();
  void TryAddCustomSound(const std::shared_ptr<SoundInfo>& soundInfo);
  void ToggleCookingOnItem(ItemDraggable* item, bool canCook);
  void ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook);

  /// Returns the area that would take the thing if it were dropped at that point, or null.
  ActionArea* GetTargetAreaAtPosition(Vec2 position, const AreaKinds& ignoredAreaTypes = {});
  static bool IsAreaIgnored(const ActionArea* area, const AreaKinds& ignoredAreaTypes);
  bool AcceptedForCooking(const ActionArea* area) const;

  // Called by `drag`.
  void OnDragStart(QXDrag* drag);
  void OnDragging(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);
  void FireEvent(const DraggableItemHandler& eventToFire) { eventToFire(this); }

 protected:
  void UpdateRaycastLayerMask();
  void InitializeDrag();
  void AssertValidEffectManager();
  void TryLogUsedEvent();
  virtual void AnswerTap() {}  ///< called after a tap, unless the thing is wrapped
  /// Tilts a tool such as a brush to `euler`, in degrees, until the drag ends. The tool then turns back within `secondsBack`,
  /// unless an area takes it.
  void TiltUnderFinger(Vec3 euler, float seconds, float secondsBack);

  // The fields down to `season` are set in the thing's template.
  ItemDraggableSize size = ItemDraggableSize::ItemSmall;
  ItemDraggableDensity density = ItemDraggableDensity::Float;
  LayerMask raycastMask;                    ///< layers on which the thing looks for areas; by default, "Area"
  bool raycastMultipleTransforms = false;   ///< true: a drop looks for areas at all `raycastTransforms`
  Ref<SceneObject> raycastTransform;        ///< where a drop looks for areas; null: at the thing's origin
  std::vector<Ref<SceneObject>> raycastTransforms;
  Ref<ItemDraggableVisualEffects> effectManager;
  std::vector<AnimalAttachPoint> animalAttachPoints;
  bool scaleUpOnDrag = true;
  bool canDestroy = true;
  bool canCook = true;                      ///< false: no stove takes this thing, nor does a pan that is cooking
  std::vector<ItemRotationConfig> rotationConfig;
  std::shared_ptr<SoundInfo> onDragStartSound, onDraggingSound, onDragEndSound;
  std::vector<std::shared_ptr<SoundInfo>> customSounds;
  bool logItemUsedEvent = true;
  VeskSeason season{};

  Ref<QXDrag2D> drag;
  Ref<Collider2D> inputCollider;
  bool customDragPivot = false;             ///< true: `drag` has a custom pivot, which is disabled while the thing is wrapped
  std::vector<Vec2> raycastOrigins;
  int onDraggingSoundId = -1;
  Ref<SaveableObject> parent;
  Vec3 realLocalPosition;
  Sequence scaleSequence;
  double dragStartTime = 0;
  std::string uniqueID;                     ///< id of the record that GetSaveData returned last

 private:
  friend class DropAim;
  void Take();
  void Leave();  ///< takes the thing out of its area and ends its movement
  void OnWrapping();
  void NotifyAreasOfDrop();
  void LieAsBefore();
  void StandUpright();
  void Turn();
  void ScaleTo(Vec3 scale);
  bool MayEnter(ActionArea* area, const AreaKinds& ignoredAreaTypes) const;
  Vec2 DropPoint() const;
  const std::vector<Vec2>& DropPoints(Vec2 offset);
  bool dragCancelled = false;
  bool knowsArea = false;                   ///< true if the thing's class has been told which area holds the thing
  struct Rest {
    Ref<ActionAreaAttach> holder;
    Vec3 position;  ///< in the space of `holder`
    Quaternion rotation;
    Vec3 scale;
    bool moves;     ///< true for a moving thing, which a touch doesn't stop, enlarge or turn
  };
  Rest stateAtTouch{};                      ///< the thing's state when the finger touched it
  HeldTo heldTo;                            ///< tells whether the finger means a target or only passes it
  struct Tilt { Vec3 euler; float seconds, secondsBack; };
  std::optional<Tilt> tilt;
  Tween turning;                            ///< the rotation that a touch has started
};

/// Returns the object as a `Kind` of thing, such as a cup or a tool. Null if it is something else, or wrapped: a parcel is just a
/// parcel. Use this instead of dynamic_cast to find out what another thing is. Only for a thing that leaves an area, use
/// dynamic_cast: it may have been wrapped while it lay there.
template <class Kind, class Object> Kind* ThingAs(Object* object) {
  const auto* thing = dynamic_cast<const ItemDraggable*>(object);
  return thing && !thing->IsWrapped() ? dynamic_cast<Kind*>(object) : nullptr;
}

}  // namespace QX::Vesk::Core
