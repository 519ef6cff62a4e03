/*
 * Keeps a piece of clay as two short lists of numbers, `typeList` and `colorList`, with the flags
 * `baked` and `broken`, and derives its pictures from them. Shaping, painting, baking and breaking
 * change these values and then call UpdateVisual(), which looks up the pictures for the present
 * shape and fits the pivot and colliders to the body's picture. Loading ends there too, but
 * ResetInvalidIndices() must first bring the lists to their full length, since other methods read
 * entries such as typeList[0] without a check.
 */
#include "game/content/Belvane/Desert/BelvaneDesertPotteryPot.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr int Bands = 3, Patterns = 3;
constexpr Color BakedClay{183 / 255.0f, 115 / 255.0f, 79 / 255.0f, 1};

// Returns null for an index out of range, so -1 for no shape or no pattern needs no check of its
// own.
template <class T> const T* At(const std::vector<T>& list, int index) {
  return index >= 0 && index < static_cast<int>(list.size()) ? &list[index] : nullptr;
}

std::shared_ptr<Picture> PictureAt(const std::vector<LatePicture>& list, int index) {
  auto* picture = At(list, index);
  return picture ? picture->Get() : nullptr;
}

}  // namespace

void printColor::Describe(Description& d) { d("colorList", colorList); }
void printData::Describe(Description& d) { d("typeList", typeList); }
void BelvaneDesertPotteryPotSVGData::Describe(Description& d) {
  d("basicColorList", basicColorList)("topPrint", topPrint)("middlePrint", middlePrint)("bottomPrint", bottomPrint);
  d("bakedBasicColorList", bakedBasicColorList)("bakedTopPrint", bakedTopPrint)("bakedMiddlePrint", bakedMiddlePrint);
  d("bakedBottomPrint", bakedBottomPrint)("creatingSVGList", creatingSVGList)("brokenSVGList", brokenSVGList);
}

void DesertPotteryPotSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("baked", baked)("broken", broken)("typeList", typeList)("colorList", colorList);
}

void BelvaneDesertPotteryPot::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("baked", baked)("broken", broken)("pivot", pivot)("creatingAnimator", creatingAnimator);
  d("checkingCollider", checkingCollider)("typeList", typeList)("colorList", colorList)("renderList", renderList);
  d("mudSVGList", mudSVGList)("svgDataList", svgDataList);
  d("ChangeShape", &BelvaneDesertPotteryPot::ChangeShape)("Bake", &BelvaneDesertPotteryPot::Bake);
  d("Revert", &BelvaneDesertPotteryPot::Revert);
}

void BelvaneDesertPotteryPot::Initialize() {
  ItemDraggable::Initialize();
  ResetInvalidIndices();
  UpdateVisual(false);
}

// Shaping, painting, baking and breaking

bool BelvaneDesertPotteryPot::IsChangingShape() const { return creatingAnimator && creatingAnimator->IsPlaying(); }

// The check of `typeList` skips entry 0, the shape itself, so a plain pot can be reshaped again
// and again until it is coloured, painted or baked.
bool BelvaneDesertPotteryPot::CanChangeShape() const {
  return !baked && !IsChangingShape() && std::ranges::all_of(colorList, [](int color) { return color < 1; }) &&
         std::all_of(typeList.begin() + 1, typeList.end(), [](int pattern) { return pattern < 0; });
}

bool BelvaneDesertPotteryPot::CanBrush() const { return !IsInClayState() && !baked && !IsChangingShape(); }

bool BelvaneDesertPotteryPot::ChangeShape() {
  const int shapes = static_cast<int>(svgDataList.size());
  const int others = shapes - (IsInClayState() ? 0 : 1);
  if (!CanChangeShape() || others < 1) return false;
  // Chooses any shape except the present one.
  int shape = Random::Range(0, others);
  // The draw leaves out one number, and results from the present shape on move up by one. With 4
  // shapes and present shape 2, the draw is 0, 1 or 2, and 2 becomes 3.
  if (!IsInClayState() && shape >= typeList[0]) ++shape;
  typeList[0] = shape;
  UpdateVisual(true);
  return true;
}

void BelvaneDesertPotteryPot::BrushPot(int colorIndex) {
  if (!CanBrush() || colorIndex == colorList[0]) return;
  colorList[0] = colorIndex;
  UpdateVisual(false);
  PlaySound("Desert_Pot_Splash");
}

void BelvaneDesertPotteryPot::BrushPaint(int colorIndex) {
  if (!CanBrush()) return;
  // Bands are filled from the top: with the colours {2, 1, 0, 0}, band 2 is painted next. The
  // search starts after the body's colour, which may be 0 itself.
  const auto unpainted = std::find(colorList.begin() + 1, colorList.end(), 0);
  const int band = unpainted != colorList.end() ? static_cast<int>(unpainted - colorList.begin()) : Random::Range(1, Bands + 1);
  typeList[band] = Random::Range(0, Patterns);
  colorList[band] = colorIndex;
  UpdateVisual(false);
  PlaySound("Desert_Pot_Paint");
}

// A lump can be baked too. It then stays a lump, as CanChangeShape() refuses baked clay until
// Revert().
void BelvaneDesertPotteryPot::Bake() {
  baked = true;
  PlaySound("Desert_Pot_Bake");
  UpdateVisual(false);
}

void BelvaneDesertPotteryPot::Revert() {
  baked = broken = false;
  typeList.assign(Bands + 1, -1);
  colorList.assign(Bands + 1, 0);
  UpdateVisual(false);
}

void BelvaneDesertPotteryPot::OnHit() {
  if (!baked || broken || IsInClayState()) return;
  broken = true;
  UpdateVisual(false);
  PlaySound("Desert_Pot_Break");
}

void BelvaneDesertPotteryPot::AnswerTap() { OnHit(); }

void BelvaneDesertPotteryPot::PlaySound(const std::string& name) { ThingSounds::Play(name, Owner()); }

// Pictures

void BelvaneDesertPotteryPot::Show(int part, std::shared_ptr<Picture> picture) {
  if (auto* renderer = At(renderList, part); renderer && *renderer) (*renderer)->picture = std::move(picture);
}

void BelvaneDesertPotteryPot::UpdateVisual(bool withAnimation) {
  if (renderList.empty() || !renderList[0]) return;
  if (creatingAnimator && !withAnimation) creatingAnimator->Pause();  // or its next frame would replace the new picture
  curSVGData = At(svgDataList, typeList[0]);
  // A lump is handled first, so `broken` has no effect on it. For pots, the next condition also
  // sets the tint back to white, because ShowLump() may have coloured the same renderer.
  if (!curSVGData) {
    ShowLump();
  } else if (renderList[0]->color = White; broken) {
    // The pieces depend on the body's colour only, and ChoosePictureById() picks one of the
    // variants for it. The bands are cleared, or they would still be drawn over the pieces.
    auto* pieces = At(curSVGData->brokenSVGList, colorList[0]);
    Show(0, pieces ? ChoosePictureById(pieces->colorList) : nullptr);
    for (int band = 1; band <= Bands; ++band) Show(band, nullptr);
  } else {
    if (withAnimation && creatingAnimator) {
      // The first frame is set here directly, so FitToPicture() doesn't have to measure the old
      // picture if the animator hasn't drawn yet.
      Show(0, PictureAt(curSVGData->creatingSVGList, 0));
      creatingAnimator->SetFrames({curSVGData->creatingSVGList.begin(), curSVGData->creatingSVGList.end()});
      creatingAnimator->Restart();
      PlaySound("Desert_Clay_Transform");
    } else {
      Show(0, PictureAt(baked ? curSVGData->bakedBasicColorList : curSVGData->basicColorList, colorList[0]));
    }
    ShowBands();
  }
  FitToPicture();
}

std::shared_ptr<Picture> BelvaneDesertPotteryPot::ChoosePictureById(const std::vector<LatePicture>& looks) {
  return PictureAt(looks, ChooseLookById(static_cast<int>(looks.size())));
}

void BelvaneDesertPotteryPot::ShowLump() {
  // Unlike pots, lumps have no separate baked pictures, so a baked lump is an ordinary one with a
  // tint.
  renderList[0]->color = baked ? BakedClay : White;
  Show(0, ChoosePictureById(mudSVGList));
  for (int band = 1; band <= Bands; ++band) Show(band, nullptr);
}

void BelvaneDesertPotteryPot::ShowBands() {
  const printData* prints[] = {baked ? &curSVGData->bakedTopPrint : &curSVGData->topPrint,
                               baked ? &curSVGData->bakedMiddlePrint : &curSVGData->middlePrint,
                               baked ? &curSVGData->bakedBottomPrint : &curSVGData->bottomPrint};
  for (int band = 1; band <= Bands; ++band)
    if (auto* renderer = At(renderList, band)) UpdatePrint(*renderer, *prints[band - 1], typeList[band], colorList[band]);
}

// Clears the band if there is no picture for the pattern or the colour. Type -1 ends up here as
// well, which is how unpainted bands are emptied.
void BelvaneDesertPotteryPot::UpdatePrint(PictureRenderer* renderer, const printData& prints, int type, int color) {
  if (!renderer) return;
  auto* pattern = At(prints.typeList, type);
  renderer->picture = pattern ? PictureAt(pattern->colorList, color) : nullptr;
}

void BelvaneDesertPotteryPot::FitToPicture() {
  // Without a picture there is no size to go by, so the pivot and the colliders stay as they were.
  if (!renderList[0]->picture) return;
  const Vec2 size = renderList[0]->picture->Size();
  if (pivot) pivot->SetLocalPosition({0, size.y, 0});
  if (effectManager) effectManager->SetItemCollider(size, {0, size.y * 0.5f});
  if (checkingCollider) {
    checkingCollider->size = size * 1.2f;
    checkingCollider->offset = {0, size.y / -2.5f};
  }
}

// Saving

void BelvaneDesertPotteryPot::ResetInvalidIndices() {
  // `none` replaces an entry that is missing or invalid, and count(i) is the number of valid
  // values for entry i. A list of the wrong length is mended too, and every change is logged.
  const auto fit = [this](std::vector<int>& list, int none, const char* name, auto count) {
    const auto saved = list;
    list.resize(Bands + 1, none);
    for (int i = 0; i <= Bands; ++i)
      if (list[i] != none && (list[i] < 0 || list[i] >= count(i))) list[i] = none;
    if (list != saved) Log::Error(Path() + ": " + name + " is out of range");
  };
  fit(typeList, -1, "typeList", [this](int i) { return i == 0 ? static_cast<int>(svgDataList.size()) : Patterns; });
  // The number of colours depends on the shape, so `typeList` has to be mended first. A lump
  // allows only colour 0: a saved body colour of 3 becomes 0 if the shape is -1.
  const auto* shape = At(svgDataList, typeList[0]);
  const int colors = shape ? static_cast<int>(shape->basicColorList.size()) : 1;
  fit(colorList, 0, "colorList", [colors](int) { return colors; });
}

void BelvaneDesertPotteryPot::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<DesertPotteryPotSaveData>("a pot", *this, data);
  ItemDraggable::ApplySaveData(data);
  baked = record->baked;
  broken = record->broken;
  // Saves of older versions have neither list.
  if (!record->typeList.empty()) typeList = record->typeList;
  if (!record->colorList.empty()) colorList = record->colorList;
  ResetInvalidIndices();
  UpdateVisual(false);
}

std::shared_ptr<SaveData> BelvaneDesertPotteryPot::GetSaveData() {
  auto record = Extend<DesertPotteryPotSaveData>(ItemDraggable::GetSaveData());
  record->baked = baked;
  record->broken = broken;
  record->typeList = typeList;
  record->colorList = colorList;
  return record;
}

}  // namespace QX::Vesk::Belvane
