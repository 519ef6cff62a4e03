#pragma once
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Paper with a picture of its own: blank until it is printed on, and then it keeps its picture wherever it goes.
class PrintedPicture : public ItemDraggable {
  DESCRIBED(PrintedPicture, ItemDraggable, "QX.Vesk.Core.PrintedPicture")
 public:
  Ref<TextureRenderer> pictureSprite;    ///< stands on its parent's origin
  Ref<PictureRenderer> printEffectSprite;  ///< covers the picture, and shrinks away while it is printed
  bool saveDefaultPicture = false;       ///< what the scene shows becomes the picture of a new game's photo

  /// `printSpeed` in seconds; 0: it is there at once.
  void Print(std::vector<unsigned char> bytes, float printSpeed);
  const std::vector<unsigned char>& Picture() const { return picture; }  ///< PNG; empty when blank

  void Reset() override;
  void ResetData() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnDestroy() override;

 private:
  void ShowPicture();
  void OnPrintEffectOver();
  void Clear();

  std::vector<unsigned char> picture;
  Tween printTween;
};

}  // namespace QX::Vesk::Core
