#pragma once
#include "QXBase/QXBaseLanguageTextSnippet.h"

namespace QX::Vesk::Core {

/// A text in the window that asks whether to quit the game.
class LocalizedText : public QXBaseLanguageTextSnippet {
  NAMED(LocalizedText, QXBaseLanguageTextSnippet, "QX.Vesk.Core.LocalizedText")
 public:
  std::string GetModuleKey() const override { return "QuitGameConfirm"; }
};

/// Does nothing. Old scenes contain it.
class QuitConfirmLocalization : public Component {
  NAMED(QuitConfirmLocalization, Component, "QX.Vesk.Core.QuitConfirmLocalization")
};

}  // namespace QX::Vesk::Core
