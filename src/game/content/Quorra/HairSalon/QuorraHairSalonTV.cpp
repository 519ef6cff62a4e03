/*
 * Fills the salon's television with random characters and lets the set swing. `Initialize`
 * prepares the tables, shows a first picture and starts a routine that counts a timer down frame
 * by frame. When the timer runs out, or a tap arrives, the visual helper mixes a new picture and
 * the timer starts again. The helper remembers its last choices by index, so that the next ones
 * differ.
 */
#include "game/content/Quorra/HairSalon/QuorraHairSalonTV.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Quorra {
namespace {

template <class T> std::vector<T> All() {
  std::vector<T> values;
  for (auto& member : EnumOf(T{}).members) values.push_back(static_cast<T>(member.value));
  return values;
}

}  // namespace

void QuorraHairSalonVisualHelper::Describe(Description& d) {
  Component::Describe(d);
  d("head", head)("face", face)("frontHair", frontHair)("rearHair", rearHair)("background", background);
  d("backgroundAssets", backgroundAssets);
}

// Has to run before `ChangeVisualRandomly`, which picks from these tables and needs entries in
// them.
void QuorraHairSalonVisualHelper::Setup() {
  animalTypes = All<AnimalType>();
  std::erase_if(animalTypes, &AnimalCategoryFilter::IsMonster);
  faceTypes = All<AnimalFaceType>();
  hairTypes = All<AnimalHairType>();
  colorTypes = All<AnimalHairColorType>();
}

// Draws again until the index is new: with 3 entries and a current index of 1, it returns 0 or 2.
// A single entry skips the loop, which could never end. A current index of -1 means no last
// choice.
int QuorraHairSalonVisualHelper::GetRandomIndex(int currentIndex, int tableLength) {
  int index = Random::Range(0, tableLength);
  while (tableLength > 1 && index == currentIndex) index = Random::Range(0, tableLength);
  return index;
}

void QuorraHairSalonVisualHelper::ChangeVisualRandomly() {
  const auto show = [](PictureRenderer* part, std::shared_ptr<Picture> picture) { if (part) part->picture = std::move(picture); };
  const auto& catalogue = AnimalPartsManager::Instance();

  const auto type = GetRandomAssetType(currentAnimalIndex, animalTypes);
  const auto* parts = AnimalPartsManager::GetSVG(type);
  if (parts) {
    // A local -1 instead of a field, so the same face may come twice in a row.
    int anyFace = -1;
    show(head, parts->GetBodyPart(AnimalPartType::Head));
    show(face, parts->GetFace(GetRandomAssetType(anyFace, faceTypes)));
  }

  auto style = GetRandomAssetType(currentHairIndex, hairTypes);
  // `Default` means the character's own style, so it is exchanged for that one before the lookup.
  if (style == AnimalHairType::Default && parts) style = parts->DefaultHairType();
  if (const auto* hair = catalogue.GetHairData(style)) {
    show(frontHair, hair->FrontHairSVG());
    show(rearHair, hair->BackHairSVG());
    if (frontHair) {
      const Vec3 at = frontHair->Owner().LocalPosition();
      frontHair->Owner().SetLocalPosition({at.x, hair->GetFrontHairHeight(type), at.z});
    }
  }

  const Color color = catalogue.GetHairColorData(GetRandomAssetType(currentColorIndex, colorTypes));
  for (PictureRenderer* hair : {frontHair.Get(), rearHair.Get()})
    if (hair) hair->color = color;
  if (!backgroundAssets.empty()) show(background, GetRandomAssetType(currentBackgroundIndex, backgroundAssets));
}

void QuorraHairSalonTVAnimator::Describe(Description& d) {
  Component::Describe(d);
  d("model", model);
}

void QuorraHairSalonTVAnimator::Play() {
  if (tweener.IsActive() || !model) return;
  model->SetLocalRotation(Quaternion::Euler({0, 0, -5}));
  // Swings from -5 to 5 degrees in 3 s and back in 3 s, without end. Starting at -5 keeps the
  // swing even around upright.
  tweener = tween::RotateLocal(model, {0, 0, 5}, 3).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
}

void QuorraHairSalonTVAnimator::TryKillTweener() { tweener.Kill(); }

void QuorraHairSalonTV::Describe(Description& d) {
  Component::Describe(d);
  d("touchReceiver", touchReceiver)("visualHelper", visualHelper)("animator", animator);
}

void QuorraHairSalonTV::Initialize() {
  if (touchReceiver) touchReceiver->OnTouchAndRelease.AddOnce(this, &QuorraHairSalonTV::HandleOnTouch);
  if (visualHelper) visualHelper->Setup();
  ResetTimer();
  ChangeFrame();
  if (animator) animator->Play();
  // Ends an earlier routine, or a second `Initialize` would leave two of them counting the same
  // timer down.
  frames.Stop();
  frames = StartRoutine(ChangeFrames());
}

Routine QuorraHairSalonTV::ChangeFrames() {
  while (true) {
    // A tap can set the timer back in the meantime: tapped after 1.5 s, the television keeps the
    // new haircut for a full 2 s, until 3.5 s.
    if (changeFrameTimer > 0) {
      changeFrameTimer -= Time::Delta();
    } else {
      ResetTimer();
      ChangeFrame();
    }
    co_await NextFrame();
  }
}

void QuorraHairSalonTV::ChangeFrame() {
  if (visualHelper) visualHelper->ChangeVisualRandomly();
}

void QuorraHairSalonTV::HandleOnTouch(QXCommon::QXRaycastHit) {
  ResetTimer();
  ChangeFrame();
  if (animator) animator->Play();
  PlaceSounds::Play("HairSalon_TV_On", Owner());
}

}  // namespace QX::Vesk::Quorra
