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

/// Kinds of areas; a kind stands for those derived from it too: {&ActionAreaSwap::Info()}.
using AreaKinds = std::vector<const ClassInfo*>;

/// Everything a child can pick up, characters included. It follows the finger, tells the areas under it that
/// it hovers there, and on release offers itself to them, in the order that DropAim gives.
/// Kinds of items override the hooks.
///
/// Whoever holds it keeps it until the finger leaves its spot on the screen: a touch alone moves nothing, and stops
/// nothing that moves. Taking it ends all its tweens.
///
/// Owner() is its scene object, Parent() the saveable thing that holds it.
class ItemDraggable : public ItemBase, public ICameraBlocker {
  DESCRIBED(ItemDraggable, ItemBase, "QX.Vesk.Core.ItemDraggable")
 public:
  using DraggableItemHandler = Event<ItemDraggable*>;
  /// A point at which a character's hand holds the thing.
  struct AnimalAttachPoint {
    Ref<SceneObject> attachPoint;  ///< below the item
    AnimalHandSide handside = AnimalHandSide::None;
    void Describe(Description& d);
  };

  // Raised before the item's own reactions.
  /// The three of a drag come together, and only once the finger carries the item.
  DraggableItemHandler OnItemDragStart, OnItemDragging, OnItemDragEnd;
  Event<ItemDraggable*, bool, bool> OnItemWrapped;  ///< wrapped or unwrapped, and whether by save data

  QXDrag2D* Drag() const { return drag; }
  ItemDraggableSize Size() const { return size; }
  ItemDraggableDensity Density() const { return density; }
  ItemDraggableVisualEffects* EffectManager() const { return effectManager; }
  bool ScaleUpOnDrag() const { return scaleUpOnDrag; }
  bool CanDestroy() const { return canDestroy; }
  bool CanCook() const { return canCook; }
  const std::shared_ptr<SoundInfo>& OnDragEndSound() const { return onDragEndSound; }
  VeskSeason ItemSeason() const { return season; }
  SaveableObject* Parent() const { return parent; }  ///< owner of the area that holds it
  Vec3 RealLocalPosition() const;

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnDestroy() override;

  /// Kinds clear their own state here, before they get the record of their home again.
  virtual void ResetData() {}
  /// Euler angles.
  virtual Vec3 GetRotationByType(ItemRotationType type);
  virtual void SetDragPlane(QXPlane* dragPlane);
  virtual void SetDragCamera(Camera* camera);
  bool IsWrapped() const;
  /// The last word over an area that would take it.
  virtual bool CanAttachArea(ActionArea* /*area*/) { return true; }
  virtual void HandleOnDragStartSpecificActions();  ///< a finger is on it; it may still lie where it lay
  virtual void OnTaken();                           ///< the finger carries it off
  virtual void HandleOnDraggingSpecificActions();
  virtual void HandleOnDragEndSpecificActions();
  virtual void TriggerHooverAreas();
  virtual void OnHoveringOverArea(ActionArea* /*area*/) {}  ///< each step, unless wrapped
  /// To where the finger took it from, at once. False when none did.
  bool GoBack();
  /// Drops it: at a point if one is given, otherwise where it is.
  virtual void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                           bool useTween = true);
  virtual void OnItemTriggeredArea(ActionArea* /*area*/) {}  ///< taken, not yet placed
  virtual void OnAttachedToArea(ActionArea* area);
  virtual void OnDetachedFromArea(ActionArea* area);
  virtual void OnOnItemPositioned(ActionArea* /*area*/) {}   ///< arrived
  virtual void HandleOnAttachedToAnimalHand(Animal* /*animal*/) {}
  virtual void HandleOnDetachedFromAnimalHand() {}
  virtual void OnWrapEffectToggled(bool wrapped, bool bySaveData);  ///< it and all that it holds is hidden in paper, or seen again
  /// A short touch. It unwraps a present; otherwise the thing itself answers.
  void OnItemTap();

  // What core asks instead of knowing the classes of places and packs.
  virtual bool IsBlot() const { return false; }               ///< a stain, which areas place but don't hold
  virtual bool CarriesCharacter() const { return false; }     ///< someone sits in it: no hand or head takes it
  virtual bool FloatsInSky() const { return false; }          ///< a balloon, which flies off when let go
  virtual bool KeepsItsLane() const { return false; }         ///< a car, which makes way by rolling on
  virtual std::optional<FoodItemTypes> KindOfFood() const;    ///< none for what isn't food
  virtual Animal* AsAnimal() { return nullptr; }
  virtual bool IsChildAnimal() const { return false; }
  /// How far from the area's point a character stands to sit or lie on it; zero for things.
  virtual Vec2 PoseOffset(AnimalPose /*pose*/, AnimalSleepDirection /*direction*/) const { return {}; }
  /// What it does to the hair that it is held over, each step: a spray colours it, scissors cut it.
  virtual void StyleHair(AnimalVisual& /*head*/) {}

  /// Gives it to the finger that took it out of something. Should that be lifted already, it falls.
  void PassToFinger(const QXRaycastHit& hit);
  void ReleaseImmidiately();
  /// Takes it out of the hand without dropping it.
  void CancelDrag();
  /// The area that holds it; null while it is dragged, flies or lies about.
  ActionAreaAttach* HoldingArea() const;
  /// The area in which it lies still: none on its way there, nor for friends who are pulled out of the dock.
  ActionAreaAttach* RestingArea() const;
  /// A finger is on it, but an area still has it: the one that had it, or one into which it rode on.
  bool IsOnlyTouched() const;
  /// Whether the child means whom this is on, or only passes by. Whatever makes a lasting change waits for it, and asks in each
  /// step: scissors, paint, a lid. Who lifts the finger there at once means it, too: areas are asked once more then. Never true
  /// of whom only the view has brought there, nor as it is put back where it was taken.
  bool IsMeantFor(const Component& one);
  /// How often it has turned on that one, to and fro, as far as IsMeantFor was asked.
  int StrokesOn(const Component& one) const { return heldTo.StrokesOn(one); }
  /// The finger rests, and what is under the thing now was brought there by the view.
  bool IsCarriedAlong() const;
  void ToggleInputCollider(bool on);
  void ToggleDraggingSound(bool on);
  void TryKillScaleSequence();
  /// Where the item must stand so that its attach point for that hand lies on the origin of its scene parent.
  Vec3 GetAnimalAttachOffset(AnimalHandSide handSide);
  /// 1, and the deepest stack on it.
  int GetStackingDepth() const;
  /// All its sounds, the drag sounds among them.
  const std::vector<std::shared_ptr<SoundInfo>>& CustomSounds();
  void TryAddCustomSound(const std::shared_ptr<SoundInfo>& soundInfo);
  void ToggleCookingOnItem(ItemDraggable* item, bool canCook);
  void ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook);

  /// Who would take it if it were dropped at that point. Nothing happens.
  ActionArea* GetTargetAreaAtPosition(Vec2 position, const AreaKinds& ignoredAreaTypes = {});
  static bool IsAreaIgnored(const ActionArea* area, const AreaKinds& ignoredAreaTypes);
  bool AcceptedForCooking(const ActionArea* area) const;

  // Heard from its drag.
  void OnDragStart(QXDrag* drag);
  void OnDragging(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);
  void FireEvent(const DraggableItemHandler& eventToFire) { eventToFire(this); }

 protected:
  void UpdateRaycastLayerMask();
  void InitializeDrag();
  void AssertValidEffectManager();
  void TryLogUsedEvent();
  virtual void AnswerTap() {}  ///< never comes for a present
  /// Turns it as long as a finger is on it: a brush, a bag of cream. Afterwards it lies or stands as before.
  void TiltUnderFinger(Vec3 euler, float seconds, float secondsBack);

  // Set in the item's template.
  ItemDraggableSize size = ItemDraggableSize::ItemSmall;
  ItemDraggableDensity density = ItemDraggableDensity::Float;
  LayerMask raycastMask;                    ///< where it looks for areas; all: the areas' own layer
  bool raycastMultipleTransforms = false;   ///< drops from several points
  Ref<SceneObject> raycastTransform;        ///< the drop point; empty: the item itself
  std::vector<Ref<SceneObject>> raycastTransforms;
  Ref<ItemDraggableVisualEffects> effectManager;
  std::vector<AnimalAttachPoint> animalAttachPoints;
  bool scaleUpOnDrag = true;
  bool canDestroy = true;
  bool canCook = true;                      ///< may enter the areas of what is cooking
  std::vector<ItemRotationConfig> rotationConfig;
  std::shared_ptr<SoundInfo> onDragStartSound, onDraggingSound, onDragEndSound;
  std::vector<std::shared_ptr<SoundInfo>> customSounds;
  bool logItemUsedEvent = true;
  VeskSeason season{};

  Ref<QXDrag2D> drag;
  Ref<Collider2D> inputCollider;            ///< which fingers touch
  bool customDragPivot = false;             ///< the pivot is off while it is wrapped
  std::vector<Vec2> raycastOrigins;
  int onDraggingSoundId = -1;
  Ref<SaveableObject> parent;
  Vec3 realLocalPosition;
  Sequence scaleSequence;
  double dragStartTime = 0;
  std::string uniqueID;                     ///< of the last record it gave

 private:
  friend class DropAim;
  void Take();
  void Leave();  ///< whatever held or moved it
  void LetGoOnWhomItIs();
  void LieAsBefore();
  void StandUpright();
  void Turn();
  void ScaleTo(Vec3 scale);
  bool MayEnter(ActionArea* area, const AreaKinds& ignoredAreaTypes) const;
  Vec2 DropPoint() const;
  const std::vector<Vec2>& DropPoints(Vec2 offset);
  bool dragCancelled = false;
  struct Rest {
    Ref<ActionAreaAttach> holder;
    Vec3 position;  ///< in the holder
    Quaternion rotation;
    Vec3 scale;
    bool moves;     ///< it rides, walks or lands: a touch neither stops nor grows nor turns it
  };
  Rest touchedAt{};                         ///< how it was when the finger came
  HeldTo heldTo;                            ///< since a finger carries it
  struct Tilt { Vec3 euler; float seconds, secondsBack; };
  std::optional<Tilt> tilt;
  Tween turning;                            ///< what the touch turns
};

}  // namespace QX::Vesk::Core
