#pragma once
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A sheet of paper that is blank until a picture is printed on it. Saves keep the picture.
class PrintedPicture : public ItemDraggable {
  DESCRIBED(PrintedPicture, ItemDraggable, "QX.Vesk.Core.PrintedPicture")
 public:
  Ref<TextureRenderer> pictureSprite;  ///< the picture; its lower edge is placed at the parent's origin
  Ref<PictureRenderer> printEffectSprite;  ///< covers the picture, and shrinks during the printing
  bool saveDefaultPicture = false;  ///< true: in a new game, the paper already shows the scene file's picture

  /// Shows a picture, given as a PNG file. `printSpeed`: duration of the printing in seconds; 0: immediately.
  void Print(std::vector<unsigned char> bytes, float printSpeed);
  const std::vector<unsigned char>& Picture() const { return picture; }  ///< the picture as a PNG file; empty if the paper is blank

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
