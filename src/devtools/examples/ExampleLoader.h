#pragma once
#include <string>

#include "common/Prelude.h"
#include "devtools/QXBrolloDebug.h"

namespace QXCommon {

class Loader;

/// Leads from example to example, and takes a way back along: vesk --scene allexamples
class ExampleLoader : public Component {
  NAMED(ExampleLoader, Component, "QXCommon.ExampleLoader")
 public:
  static void LoadScene(const std::string& name);
  void Start() override;

 private:
  static void LoadAdditionalScenes(Loader* loader);
};

/// What a page of buttons needs: the log below, where most examples answer.
class ExamplePage : public Component {
  NAMED(ExamplePage, Component, "QXCommon.ExamplePage")
 public:
  void Start() override;
  void OnDestroy() override;
};

/// Writes the object's name on it: "Log event".
class NameAsText : public Component {
  NAMED(NameAsText, Component, "QXCommon.NameAsText")
 public:
  void Awake() override;
};

}  // namespace QXCommon
