#pragma once
#include <string>
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/tools/HeldTo.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QXCommon {
class QXTouch;
struct QXRaycastHit;
}  // namespace QXCommon
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Ostrel {

class MuralSaveData : public ObjectRecord {
  DESCRIBED(MuralSaveData, SaveData, "QX.Vesk.Ostrel.MuralSaveData")
 public:
  std::vector<int> paints;  ///< for each field the index of the tin with its paint; -1: not painted
  int chosen = 0;
  MuralSaveData() = default;
  explicit MuralSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A picture to colour in. A touch on a tin chooses its paint. A finger that began on a field paints all fields that it crosses. One
/// that began on a tin or the brush must first rest or rub on the picture, or be lifted there.
/// Each field and tin is a renderer with a QXRaycastReceiver on the same object. The colour of a tin's renderer is its paint.
class Mural : public SaveableObjectStatic {
  DESCRIBED(Mural, SaveableObjectStatic, "QX.Vesk.Ostrel.Mural")
 public:
  void Initialize() override;
  void Update() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void Paint(int field);
  void Choose(int tin);
  int Chosen() const { return chosen; }
  int TinAt(const SceneObject& part) const;  ///< returns the tin's index, or -1 if `part` isn't a tin
  Color ColourOf(int tin) const { return tins[tin]->color; }
  int PaintOf(int field) const { return paints[field]; }  ///< index of the tin with the field's paint; -1: not painted
  /// True if the finger rests, rubs or is lifted on `one`, and doesn't just pass over it. Call this in each step in which it is there.
  bool CheckIfMeant(const QXRaycastHit& hit, const Component& one);

 private:
  struct Finger {
    const QXTouch* touch;
    HeldTo heldTo;
    bool paints;  ///< true if it paints all fields that it crosses
  };
  Finger& FingerOf(const QXRaycastHit& hit);
  void FollowFingers();
  void OnFingerOverField(QXRaycastHit hit);
  void OnTinTouched(QXRaycastHit hit);
  void OnFingerOverTin(QXRaycastHit hit);
  void OnBrushTouched(QXRaycastHit hit);
  void Dip(Finger& finger, int tin);
  const QXTouch* Painter() const;  ///< returns the finger that the brush follows, or null
  void Show();
  void PutBrushBack();

  std::vector<Ref<Renderer>> fields, tins;
  Ref<SceneObject> brush;             ///< in the chosen tin, or at the finger that paints
  Ref<Renderer> bristles;             ///< tinted with the chosen paint
  Ref<EffectController> splash;       ///< shown where a field is painted
  std::string paintSound, tinSound;   ///< names for PlaceSounds::Play
  std::vector<int> paints;
  int chosen = 0;
  bool isBrushOut = false;            // true while the brush is at a finger
  SortingLayer layerInTin;
  std::vector<Finger> fingers;        // touches that began on this picture
};

}  // namespace QX::Vesk::Ostrel
