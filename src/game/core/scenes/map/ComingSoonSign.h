#pragma once
#include <memory>
#include <vector>

#include "QXBase/QXBaseLanguage.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

/// A "Coming soon" sign in the device's language, for a pack that is neither installed nor in the shop.
class ComingSoonSign : public Component {
  DESCRIBED(ComingSoonSign, Component, "QX.Vesk.Core.ComingSoonSign")
 public:
  struct LocalizedSignData {
    QXBaseLanguage language = QXBaseLanguage::English;
    std::shared_ptr<Picture> signSVG;
    QXBaseLanguage Language() const { return language; }
    const std::shared_ptr<Picture>& SignSVG() const { return signSVG; }
    void Describe(Description& d);
  };
  Games game = Games::Shared;
  bool setupInAwake = true;
  Ref<PictureRenderer> logoRenderer;
  QXBaseLanguage language = QXBaseLanguage::English;
  Ref<SceneObject> visual;  ///< the object that is shown and hidden; null: this object
  std::vector<LocalizedSignData> signDataLookUp;

  Games GameName() const { return game; }
  void Setup();
  void ToggleEnable(bool enable);
  void Awake() override;
};

}  // namespace QX::Vesk::Core
