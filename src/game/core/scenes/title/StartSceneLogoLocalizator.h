#pragma once
#include <memory>
#include <vector>

#include "QXBase/QXBaseLanguage.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Shows the logo in the device's language.
class StartSceneLogoLocalizator : public Component, public IInitializeable {
  DESCRIBED(StartSceneLogoLocalizator, Component, "QX.Vesk.Core.StartSceneLogoLocalizator")
 public:
  struct StartSceneLogoData {
    QXBaseLanguage logoLanguage = QXBaseLanguage::English;
    std::shared_ptr<Picture> logoSVG;
    QXBaseLanguage LogoLanguage() const { return logoLanguage; }
    const std::shared_ptr<Picture>& LogoSVG() const { return logoSVG; }
    void Describe(Description& d);
  };
  Ref<PictureRenderer> logoRenderer;
  QXBaseLanguage logoLanguage = QXBaseLanguage::English;
  std::vector<StartSceneLogoData> logoDataLookUp;

  void Initialize() override;
  void ApplyLogo(QXBaseLanguage language);
  /// Returns the logo in this language, or else in English. Null if both are missing.
  const StartSceneLogoData* GetLogoData(QXBaseLanguage language) const;
};

}  // namespace QX::Vesk::Core
