#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/Picture.h"

namespace QX::Vesk::Core {

/// An animation of the loading screen: up to three series of pictures, and a clip that moves them.
struct LoaderAnimationData {
  using Frames = std::vector<std::shared_ptr<Picture>>;
  Frames MainAnimation, SecondryAnimation, ThirdAnimation;
  std::shared_ptr<AnimationClip> Clip;
  void Describe(Description& d);
};

/// The animations from which the loading screen chooses. They are in the data asset "VeskLoaderAnimation".
class VeskLoaderAnimation : public DataAsset {
  NAMED(VeskLoaderAnimation, DataAsset, "QX.Vesk.Core.VeskLoaderAnimation")
 public:
  virtual LoaderAnimationData GetRandomAnimation() const = 0;
  /// Returns a random animation. Empty if the asset is missing.
  static LoaderAnimationData GetAnimationData();
};

struct LoaderFrameAnimationData {
  LoaderAnimationData::Frames animation;
  void Describe(Description& d);
};

/// Loading animations that each consist only of a series of pictures.
class VeskLoaderFrameAnimation : public VeskLoaderAnimation {
  DESCRIBED(VeskLoaderFrameAnimation, VeskLoaderAnimation, "QX.Vesk.Core.VeskLoaderFrameAnimation")
 public:
  std::vector<LoaderFrameAnimationData> datas;
  LoaderAnimationData GetRandomAnimation() const override;
};

class VeskLoaderMultipleAnimation : public VeskLoaderAnimation {
  DESCRIBED(VeskLoaderMultipleAnimation, VeskLoaderAnimation, "QX.Vesk.Core.VeskLoaderMultipleAnimation")
 public:
  std::vector<LoaderAnimationData> datas;
  LoaderAnimationData GetRandomAnimation() const override;
};

}  // namespace QX::Vesk::Core
