#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Label; }

namespace QX::Vesk::Core {

/// Translates a text as soon as the translations are loaded. The text in the scene file is the key.
class VeskTextSnippetBase : public Component {
  DESCRIBED(VeskTextSnippetBase, Component, "QX.Vesk.Core.VeskTextSnippetBase")
 public:
  enum class TextCase { NoChange, UpperCase, LowerCase };
  friend const EnumInfo& EnumOf(TextCase);
  bool _customizeModuleKey = false;  ///< the translations are in the module `_moduleKey`; if false, in "Vesk"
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

/// Translates the Label on its object.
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
