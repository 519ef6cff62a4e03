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
  std::vector<int> paints;  ///< for each field the number of its tin; -1: never painted
  int chosen = 0;
  MuralSaveData() = default;
  explicit MuralSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A picture to colour in. A touch on a tin takes its paint, and every field that a finger comes across gets it,
/// if it came down on the picture. One that comes from a tin or the brush begins to paint where it is brought to; held to
/// another tin, it is dipped in.
/// Fields and tins are pictures with a receiver beside them; how a tin is tinted in the scene is its paint.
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
  int TinAt(const SceneObject& part) const;  ///< -1: that is none
  Color ColourOf(int tin) const { return tins[tin]->color; }
  int PaintOf(int field) const { return paints[field]; }  ///< its tin; -1: none yet
  /// Whether a finger that came down here means that one, or only passes it.
  bool IsMeant(const QXRaycastHit& hit, const Component& one);

 private:
  struct Finger {
    const QXTouch* touch;
    HeldTo heldTo;
    bool paints;  ///< whatever it comes across
  };
  Finger& FingerOf(const QXRaycastHit& hit);
  void FollowFingers();
  void OnFingerOverField(QXRaycastHit hit);
  void OnTinTouched(QXRaycastHit hit);
  void OnFingerOverTin(QXRaycastHit hit);
  void OnBrushTouched(QXRaycastHit hit);
  void Dip(Finger& finger, int tin);
  const QXTouch* Painter() const;  ///< the finger that paints; null if none does
  void Show();
  void PutBrushBack();

  std::vector<Ref<Renderer>> fields, tins;
  Ref<SceneObject> brush;             ///< stands in the tin that is in use, or goes along with the finger that paints
  Ref<Renderer> bristles;             ///< in the colour of that tin
  Ref<EffectController> splash;       ///< where paint lands, in its colour
  std::string paintSound, tinSound;   ///< of the place
  std::vector<int> paints;
  int chosen = 0;
  bool isBrushOut = false;            // at a finger, before all else
  SortingLayer layerInTin;
  std::vector<Finger> fingers;        // that came down here
};

}  // namespace QX::Vesk::Ostrel
