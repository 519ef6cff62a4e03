#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Label; }

namespace QX::Vesk::Core {

/// Shows a text in the device's language as soon as that is loaded. What the scene wrote there is the key.
class VeskTextSnippetBase : public Component {
  DESCRIBED(VeskTextSnippetBase, Component, "QX.Vesk.Core.VeskTextSnippetBase")
 public:
  enum class TextCase { NoChange, UpperCase, LowerCase };
  friend const EnumInfo& EnumOf(TextCase);
  bool _customizeModuleKey = false;  ///< uses _moduleKey, else "Vesk"
  bool isCustomLocalization = false;
  TextCase _textCase = TextCase::NoChange;
  std::string _moduleKey;

  virtual std::string GetText() = 0;
  virtual void DoLocalize(const std::string& localized) = 0;
  std::string GetModuleKey() const { return _customizeModuleKey ? _moduleKey : "Vesk"; }
  void Localize();
  void OnModuleLanguageLoaded(const std::string& moduleKey);
  void Start() override;
  void OnDestroy() override;
};

/// On a label of the user interface.
class VeskTextSnippet : public VeskTextSnippetBase {
  NAMED(VeskTextSnippet, VeskTextSnippetBase, "QX.Vesk.Core.VeskTextSnippet")
 public:
  std::string GetText() override;
  void DoLocalize(const std::string& localized) override;
  void Start() override;

 private:
  Ref<Label> _text;
};

}  // namespace QX::Vesk::Core
