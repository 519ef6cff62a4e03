#pragma once
#include <string>
#include <vector>

#include "QXBase/QXBaseLanguage.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

/// What phones and tablets say before they ask for leave to write files.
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
  /// English where the language has none, and the record's own words without that.
  AndroidPermissionText GetPermissionText(QXBaseLanguage language) const;
};

}  // namespace QX::Vesk::Core
