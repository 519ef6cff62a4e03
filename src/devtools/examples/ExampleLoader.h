#pragma once
#include <string>

#include "common/Prelude.h"
#include "devtools/QXBrolloDebug.h"

namespace QXCommon {

class Loader;

/// Opens examples, and adds a back button to each. Start with `vesk --scene allexamples`.
class ExampleLoader : public Component {
  NAMED(ExampleLoader, Component, "QXCommon.ExampleLoader")
 public:
  static void LoadScene(const std::string& name);
  void Start() override;

 private:
  static void LoadAdditionalScenes(Loader* loader);
};

/// Shows the log window while an example is open. Most examples write their results there.
class ExamplePage : public Component {
  NAMED(ExamplePage, Component, "QXCommon.ExamplePage")
 public:
  void Start() override;
  void OnDestroy() override;
};

/// Shows the object's name on its label, such as "Log event".
class NameAsText : public Component {
  NAMED(NameAsText, Component, "QXCommon.NameAsText")
 public:
  void Awake() override;
};

}  // namespace QXCommon
