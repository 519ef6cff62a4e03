/*
 * Makes festive items respond to taps, hands, wrapping, saves and the end of scene loading. Lights
 * and bags change through a toggle method that brings pictures, effects and sounds into step.
 * Several items subscribe to OnSceneInitialized in Initialize, and only then act on restored state
 * or start to react to things put in them. Firecrackers and sparklers keep the id of their running
 * sound in soundID, where -1 means that none is held.
 */
#include "game/content/Ostrel/ChineseNewYear/Festive.h"

#include <algorithm>

#include "common/sound/SoundInfo.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float LeftHandTilt = -42;
constexpr float SwingDelay = 0.4f, FirstSwingTime = 0.5f, SwingTime = 1;
constexpr float SwingOut = -15, SwingBack = 10;
constexpr float PolygonTop = 2.321649f;  // height of the picture for which the polygon collider was drawn, in units
constexpr size_t TreesBottomArea = 5;
// A flat thing in a lucky bag is raised until its top is this many units above the slot. It then shows over the bag's rim.
constexpr float LooksOut = 0.48f;

// Returns -1 when no sound is assigned, the same value that soundID uses for silence, so callers
// can store the result without a check.
int PlaySound(const std::shared_ptr<SoundInfo>& sound, ItemDraggable& item) {
  return sound ? ThingSounds::Play(sound->Name(), item.Owner()) : -1;
}

}  // namespace

void OstrelLanternSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("typeIndex", typeIndex)("isLighten", isLighten);
}
void OstrelSparklerSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("svgIndex", svgIndex)("isLighted", isLighted);
}
void OstrelLanternSVGData::Describe(Description& d) { d("normal", normal)("lighten", lighten); }

// Lantern

void OstrelLantern::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("lightRender", lightRender)("pivot", pivot)("lightRoot", lightRoot)("shine", shine)("lightOnSound", lightOnSound);
  d("lightOffSound", lightOffSound)("typeIndex", typeIndex)("svgDataList", svgDataList)("isLighten", isLighten);
  d("OnLightTouch", &OstrelLantern::OnLightTouch);
}

void OstrelLantern::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

// The glow is set before the picture is looked up, so it follows isLighten even when typeIndex
// yields no picture. In that case the old picture and the colliders stay as they were.
void OstrelLantern::UpdateVisual() {
  if (shine) shine->SetActive(isLighten);
  const auto* look = SavedEntry(svgDataList, typeIndex, *this);
  const auto picture = look ? (isLighten ? look->lighten : look->normal) : nullptr;
  if (!picture || !lightRender) return;
  lightRender->picture = picture;
  const Vec2 size = picture->Size();
  const float middle = picture->Pivot().x - size.x / 2;
  if (pivot) pivot->SetLocalPosition({middle, size.y, 0});
  // The box takes the full picture size and is raised by half its height, so its lower edge stays
  // at the lantern's origin: a height of 3 gives an offset of 1.5.
  if (auto* box = Get<BoxCollider2D>()) {
    box->size = size;
    box->offset = {0, size.y * 0.5f};
  }
  // The polygon keeps its shape and is only moved, so that its top follows the top of the picture.
  // A picture 3 units high shifts it up by 3 - 2.321649, about 0.678.
  if (auto* outline = Get<PolygonCollider2D>()) outline->offset = {middle, size.y - PolygonTop};
}

void OstrelLantern::ToggleLight(bool light) {
  isLighten = light;
  UpdateVisual();
  PlaySound(light ? lightOnSound : lightOffSound, *this);
}

void OstrelLantern::OnLightTouch() { ToggleLight(!isLighten); }

void OstrelLantern::AnswerTap() { ToggleLight(!isLighten); }

Vec3 OstrelLantern::GetRotationByType(ItemRotationType type) {
  Vec3 angles = ItemDraggable::GetRotationByType(type);
  // An unwrapped lantern in a left hand is turned round by 180 degrees and tilted by -42, keeping
  // only the base's x angle. A wrapped one keeps the base rotation.
  if (type == ItemRotationType::LeftHand && !IsWrapped()) angles = {angles.x, 180, LeftHandTilt};
  return angles;
}

// Adjusts the pose only for a left hand that has an item parent; for other areas the base's
// placement stands. The new parent must be set first, because the local position and rotation
// below are relative to it.
void OstrelLantern::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  auto* hand = dynamic_cast<ActionAreaAnimalHandSlot*>(area);
  if (!hand || hand->HandSide() != AnimalHandSide::Left || !hand->ItemParent()) return;
  SceneObject& object = Owner();
  object.SetParent(hand->ItemParent());
  object.SetLocalPosition({object.LocalPosition().x, object.LocalPosition().y, 0});
  object.SetLocalRotation(Quaternion::Euler(GetRotationByType(ItemRotationType::LeftHand)));
  const Vec3 holder = hand->ItemParent()->Position();
  // The grip is read after the rotation has been set, because turning the lantern also moves its
  // attach points.
  SceneObject* grip = animalAttachPoints.empty() ? nullptr : animalAttachPoints[0].attachPoint.Get();
  // Corrections are collected in a copy and written once at the end, so the vertical one is still
  // measured from the position before the horizontal shift.
  Vec3 at = object.LocalPosition();
  if (grip && grip->Position().x < holder.x) at.x += holder.x - object.Position().x;
  if (object.Position().y < holder.y) at.y += (holder.y - object.Position().y) / 1.5f;
  object.SetLocalPosition(at);
}

void OstrelLantern::Swing(float angle, float seconds) {
  swingTween = tween::RotateLocal(lightRoot, {0, 0, angle}, seconds).SetEase(Ease::InOutQuad);
}

// In an animal's hand the lantern waits 0.4 s, swings to -15 degrees in 0.5 s, then goes back and
// forth between -15 and 10, one second each way, until the tween is killed.
void OstrelLantern::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  if (!area->IsAnimalHand() || !lightRoot) return;
  // A swing left from an earlier hand has to end first, or two tweens would turn lightRoot at the
  // same time.
  swingTween.Kill();
  Swing(SwingOut, FirstSwingTime);
  // The callback runs later, so it holds a Ref and checks it instead of relying on the lantern
  // still being there.
  swingTween.SetDelay(SwingDelay).OnComplete([lantern = Ref(this)] {
    if (!lantern) return;
    lantern->Swing(SwingBack, SwingTime);
    lantern->swingTween.SetLoops(-1, LoopKind::Yoyo);
  });
}

// The endless swing doesn't finish by itself. It is killed here, and lightRoot is set upright
// because the tween may stop at any angle.
void OstrelLantern::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  swingTween.Kill();
  if (lightRoot) lightRoot->SetLocalRotation({});
}

// Both fields are copied before UpdateVisual, which picks the picture from them. ToggleLight isn't
// used, so restoring a lantern plays no switch sound.
void OstrelLantern::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<OstrelLanternSaveData>("a lantern", *this, data);
  ItemDraggable::ApplySaveData(data);
  typeIndex = record->typeIndex;
  isLighten = record->isLighten;
  UpdateVisual();
}

std::shared_ptr<SaveData> OstrelLantern::GetSaveData() {
  auto record = Extend<OstrelLanternSaveData>(ItemDraggable::GetSaveData());
  record->typeIndex = typeIndex;
  record->isLighten = isLighten;
  return record;
}

void OstrelLantern::Reset() {
  ItemDraggable::Reset();
  // The check keeps a dark lantern from playing its switch-off sound on reset. The call is
  // virtual, so firecrackers stop their own sound and effect here.
  if (isLighten) ToggleLight(false);
}

void OstrelLantern::OnDestroy() {
  ItemDraggable::OnDestroy();
  swingTween.Kill();
}

// Firecrackers

void OstrelFirecrackersLantern::Describe(Description& d) {
  OstrelLantern::Describe(d);
  d("effect", effect);
}

void OstrelFirecrackersLantern::Initialize() {
  OstrelLantern::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &OstrelFirecrackersLantern::OnSceneInitialized);
}

// UpdateVisual is empty for firecrackers, so ApplySaveData only restores the flag. This call turns
// the flag into sound and sparks once the scene is ready.
void OstrelFirecrackersLantern::OnSceneInitialized() { ToggleLight(isLighten); }

// Can be called repeatedly with the same value: a held soundID or a playing effect isn't started a
// second time.
void OstrelFirecrackersLantern::ToggleLight(bool light) {
  isLighten = light;
  if (light) {
    if (soundID == -1) soundID = PlaySound(lightOnSound, *this);
    if (effect && !effect->IsPlaying()) effect->Play();
    return;
  }
  ThingSounds::Stop(soundID);
  soundID = -1;
  if (effect && effect->IsPlaying()) effect->Stop();
}

// Wrapping puts the firecrackers out, and unwrapping doesn't light them again.
void OstrelFirecrackersLantern::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  OstrelLantern::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) ToggleLight(false);
}

// Sparkler

void OstrelSparkler::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("effect", effect)("svgIndex", svgIndex)("svgList", svgList)("effectList", effectList);
  d("sound", sound)("isLighted", isLighted)("OnHeadTouch", &OstrelSparkler::OnHeadTouch);
}

void OstrelSparkler::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual(true);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &OstrelSparkler::OnSceneInitialized);
}

void OstrelSparkler::OnSceneInitialized() { ToggleLight(isLighted); }

// One svgIndex picks from both svgList and effectList, so the two lists must keep the same order.
// Each lookup is checked on its own, and a missing entry leaves that part unchanged.
void OstrelSparkler::UpdateVisual(bool withParticle) {
  if (auto* look = SavedEntry(svgList, svgIndex, *this); look && svgRender) svgRender->picture = *look;
  if (auto* sparks = SavedEntry(effectList, svgIndex, *this); sparks && withParticle && effect) effect->UpdateEffect(*sparks);
}

// Overwrites soundID without looking at it, so the caller decides whether a new sound may start.
void OstrelSparkler::PlayOwnSound() { soundID = PlaySound(sound, *this); }
void OstrelSparkler::StopOwnSound() {
  ThingSounds::Stop(soundID);
  soundID = -1;
}

// Putting the sparkler out clears soundID, which lets the next lighting start the sound again.
// While an id is held, lighting it again only calls Play on the effect.
void OstrelSparkler::ToggleLight(bool light) {
  isLighted = light;
  if (!light) {
    if (effect) effect->Stop();
    return StopOwnSound();
  }
  if (effect) effect->Play();
  if (soundID == -1) PlayOwnSound();
}

void OstrelSparkler::OnHeadTouch() { ToggleLight(!isLighted); }

void OstrelSparkler::AnswerTap() { ToggleLight(!isLighted); }

void OstrelSparkler::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) ToggleLight(false);
}

void OstrelSparkler::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<OstrelSparklerSaveData>("a sparkler", *this, data);
  ItemDraggable::ApplySaveData(data);
  svgIndex = record->svgIndex;
  isLighted = record->isLighted;
  // Needed again after Initialize, because the record may have changed svgIndex. The light itself
  // isn't started here.
  UpdateVisual(true);
}

std::shared_ptr<SaveData> OstrelSparkler::GetSaveData() {
  auto record = Extend<OstrelSparklerSaveData>(ItemDraggable::GetSaveData());
  record->svgIndex = svgIndex;
  record->isLighted = isLighted;
  return record;
}

void OstrelSparkler::Reset() {
  ItemDraggable::Reset();
  ToggleLight(false);
}

// Fireworks

void OstrelFireworks::AnswerTap() { ToggleLight(true); }

// Unlike a sparkler, a firework leaves isLighted untouched, so setting one off doesn't mark it as
// lit in the save. Taps are ignored while the effect plays, and once it has ended a tap sets it
// off again.
void OstrelFireworks::ToggleLight(bool light) {
  if (!light) {
    if (effect) effect->Stop();
    return StopOwnSound();
  }
  if (!effect || effect->IsPlaying()) return;
  effect->Play();
  PlayOwnSound();
}

// Lucky bag

void OstrelLuckyBag::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("insideSlotArea", insideSlotArea)("closedSVGList", closedSVGList)("openedSVGList", openedSVGList);
}

void OstrelLuckyBag::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &OstrelLuckyBag::OnSceneInitialized);
}

// Picks the first state from the contents: an empty bag opens and a filled one closes. From here
// on, putting a thing in closes the bag.
void OstrelLuckyBag::OnSceneInitialized() {
  isInited = true;
  if (!IsWrapped()) ToggleState(!insideSlotArea->IsSlotTaken());
}

void OstrelLuckyBag::ToggleState(bool isOpen) {
  isOpened = isOpen;
  for (auto& part : closedSVGList)
    if (part) part->Owner().SetActive(!isOpen);
  for (auto& part : openedSVGList)
    if (part) part->Owner().SetActive(isOpen);
  if (!insideSlotArea) return;
  // An open bag gives its slot the bag's own state, while a closed one hides the slot together
  // with what it holds. The slot's object is switched as well.
  insideSlotArea->ToggleArea(isOpen ? InnerState() : ObjectState::InActiveAndHiding, true);
  insideSlotArea->Transform().SetActive(isOpen);
}

// A tap only opens. Closing is left to putting a thing in or to wrapping.
void OstrelLuckyBag::AnswerTap() { ToggleState(true); }

void OstrelLuckyBag::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // An item without an effect manager has no known bounds. Using LooksOut as its top makes the
  // lift zero.
  const float top = item->EffectManager() ? item->EffectManager()->ItemBounds().max.y : LooksOut;
  // A thing whose top is at 0.1 is raised by 0.38 to reach 0.48. One whose top is at 0.9 would
  // give a negative lift, so it stays at 0.
  insideSlotArea->GetSlotAttachPoint(item)->SetLocalPosition({0, std::max(LooksOut - top, 0.0f), 0});
  // Before the scene is ready, attaching a thing leaves the bag alone, and OnSceneInitialized
  // settles the state afterwards.
  if (isInited) ToggleState(false);
}

void OstrelLuckyBag::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) ToggleState(false);
}

void OstrelLuckyBag::Reset() {
  ItemDraggable::Reset();
  // Things attached after a reset don't close the bag until OnSceneInitialized has run again.
  isInited = false;
}

// Christmas tree

void OstrelHouse1XmasTree::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("stars", stars)("balls", balls);
}

void OstrelHouse1XmasTree::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &OstrelHouse1XmasTree::OnSceneInitialized);
  // The index counts from zero, so the foot of the tree must be the sixth owned area. With fewer
  // areas, or another type there, bottomArea is null and no area is exempt from the chime.
  bottomArea = ownedAreas.size() > TreesBottomArea ? dynamic_cast<ActionAreaAttach*>(ownedAreas[TreesBottomArea].Get()) : nullptr;
}

void OstrelHouse1XmasTree::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // isCanPlaySound stays false until the scene is ready, so ornaments attached before then make no
  // sound. Wrapped ones are silent too.
  if (area == bottomArea || !isCanPlaySound || item->IsWrapped()) return;
  const auto isOneOf = [&](const std::vector<int>& ids) { return std::ranges::find(ids, item->ItemId()) != ids.end(); };
  // Stars are looked up first, so an id that is in both lists plays the star sound.
  const char* name = isOneOf(stars) ? "ChristmasStar" : isOneOf(balls) ? "ChristmasBall" : nullptr;
  if (name) ThingSounds::Play(name, Owner());
}

void OstrelHouse1XmasTree::Reset() {
  ItemDraggable::Reset();
  isCanPlaySound = false;
}

}  // namespace QX::Vesk::Ostrel
