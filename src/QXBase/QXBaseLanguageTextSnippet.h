#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Label; }

namespace QX::Base {

/// Translates the label on the same object. The label's original text is the key.
class QXBaseLanguageTextSnippet : public Component {
  DESCRIBED(QXBaseLanguageTextSnippet, Component, "QX.Base.QXBaseLanguageTextSnippet")
 public:
  bool isCustomLocalization = false, autoLocalize = true;
  virtual std::string GetModuleKey() const = 0;
  virtual void OnModuleLanguageLoaded(const std::string& moduleKey);
  virtual void Localize();
  void Start() override;
  void OnDestroy() override;

 protected:
  Ref<Label> text;
};

}  // namespace QX::Base
