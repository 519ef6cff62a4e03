#pragma once
#include <string>
#include <vector>

#include "QXBase/QXBaseLanguage.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

/// Texts that Android devices show before they ask for permission to write files.
struct AndroidPermissionText {
  QXBaseLanguage Language = QXBaseLanguage::English;
  std::string Title = "title", Content = "content", Instruction = "instruction", Confirm = "confirm", Cancel = "cancel";
  void Describe(Description& d);
};

class AndroidPermissionLocalizedText : public DataAsset {
  DESCRIBED(AndroidPermissionLocalizedText, DataAsset, "QX.Vesk.Core.AndroidPermissionLocalizedText")
 public:
  std::vector<AndroidPermissionText> texts;
  bool TryGetPermissionText(QXBaseLanguage language, AndroidPermissionText& text) const;
  /// Returns the English text if this language has none, or placeholders if English is missing, too.
  AndroidPermissionText GetPermissionText(QXBaseLanguage language) const;
};

}  // namespace QX::Vesk::Core
