#pragma once
#include <memory>
#include <vector>

#include "QXBase/QXBaseLanguage.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

/// Stands where a pack will be, in the device's language.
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
  Ref<SceneObject> visual;  ///< empty: the sign's own object
  std::vector<LocalizedSignData> signDataLookUp;

  Games GameName() const { return game; }
  void Setup();
  void ToggleEnable(bool enable);
  void Awake() override;
};

}  // namespace QX::Vesk::Core
