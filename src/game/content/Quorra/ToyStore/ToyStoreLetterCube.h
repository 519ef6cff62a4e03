/*
 * Declares a cube that carries a letter and can be piled up, and the record that keeps the letter
 * in a save. The picture, the saved number and the spelling of a pile all derive from the cube's
 * LetterID.
 */
#pragma once
#include "common/NamedEnum.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Quorra {

// The order is part of the save format, because the record holds a letter's position: A is 0, M is
// 12. Moving or inserting a letter would change the cubes in existing saves.
NAMED_ENUM(LetterID, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z)

class LetterBoxSaveData : public ItemSaveData {
  DESCRIBED(LetterBoxSaveData, ItemSaveData, "QX.Vesk.Core.LetterBoxSaveData")
 public:
  int letterID = 0;
};

/// A cube with a letter. All friends smile if a pile of cubes spells a name, upwards or downwards.
class ToyStoreLetterCube : public ItemDraggable {
  DESCRIBED(ToyStoreLetterCube, ItemDraggable, "QX.Vesk.Quorra.ToyStoreLetterCube")
 public:
  using LetterID = Quorra::LetterID;
  LetterID Letter() const { return letter; }
  static bool IsName(const std::string& combo);

  void Initialize() override;
  using ItemDraggable::OnItemDetachedFromOwnedArea;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnAttachedToArea(ActionArea* area) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void ShowLetter();
  void CheckForFamousName();
  ToyStoreLetterCube* CubeOnTop();

  Ref<PictureRenderer> svgRenderer;
  LetterID letter = LetterID::A;
};

}  // namespace QX::Vesk::Quorra
