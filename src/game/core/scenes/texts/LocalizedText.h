#pragma once
#include "QXBase/QXBaseLanguageTextSnippet.h"

namespace QX::Vesk::Core {

/// A label of the question whether to quit.
class LocalizedText : public QXBaseLanguageTextSnippet {
  NAMED(LocalizedText, QXBaseLanguageTextSnippet, "QX.Vesk.Core.LocalizedText")
 public:
  std::string GetModuleKey() const override { return "QuitGameConfirm"; }
};

/// Does nothing; old scenes have it.
class QuitConfirmLocalization : public Component {
  NAMED(QuitConfirmLocalization, Component, "QX.Vesk.Core.QuitConfirmLocalization")
};

}  // namespace QX::Vesk::Core
