#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "devtools/InspectorAttributes.h"
#include "engine/objects/Component.h"

namespace QX::Inspector {

NAMED_ENUM(MyEnum, one, two, three, four)

struct MyClass {
  int IntValue = 0;
  std::string StringValue;
  bool BoolValue = false;
  MyEnum EnumValue{};
  std::vector<int> ListValue;
  void Describe(engine::Description& d);
};

/// Example of a class that tells an editor how to show it.
class CustomInspectorDemo : public engine::Component {
  DESCRIBED(CustomInspectorDemo, engine::Component, "QX.Inspector.CustomInspectorDemo")
 public:
  using Attributes = std::vector<std::shared_ptr<const Attribute>>;
  /// Returns the attributes of each field or method, by its name.
  static const std::map<std::string, Attributes>& InspectorAttributes();

  MyClass myClassInst;
  std::string option;
  std::vector<std::string> possibleOptions;
  bool showList = false, showButton = false;
  std::vector<MyClass> myList;
  std::string logMessage;

  void LogString();
  bool ShouldShowButton() { return showButton; }
  bool ShouldShowErrorMessage() { return myList.empty(); }
};

}  // namespace QX::Inspector
