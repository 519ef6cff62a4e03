/*
 * Derives a button and a text snippet from shared base classes, adding only their own names and,
 * for the snippet, the module key that it returns.
 */
#pragma once
#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/ui/PressableButton.h"

namespace QX::MyCenter {

class QXMyCenterUIButton : public PressableButton {
  NAMED(QXMyCenterUIButton, PressableButton, "QX.MyCenter.QXMyCenterUIButton")
};

class QXMyCenterLanguageTextSnippet : public QXBaseLanguageTextSnippet {
  NAMED(QXMyCenterLanguageTextSnippet, QXBaseLanguageTextSnippet, "QX.MyCenter.QXMyCenterLanguageTextSnippet")
 public:
  std::string GetModuleKey() const override { return "QXMyCenter"; }
};

}  // namespace QX::MyCenter
