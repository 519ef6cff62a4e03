/*
 * Lists the fields and the method of a sample component under their names, and attaches to some of
 * these names the attributes that tell an editor how to show them.
 */
#include "devtools/examples/CustomInspectorDemo.h"

#include "engine/data/Log.h"

namespace QX::Inspector {

void MyClass::Describe(engine::Description& d) {
  d("IntValue", IntValue)("StringValue", StringValue)("BoolValue", BoolValue)("EnumValue", EnumValue)("ListValue", ListValue);
}

using Demo = CustomInspectorDemo;

void Demo::Describe(engine::Description& d) {
  Component::Describe(d);
  d("myClassInst", myClassInst)("option", option)("possibleOptions", possibleOptions)("showList", showList)("showButton", showButton);
  d("myList", myList)("logMessage", logMessage)("LogString", &Demo::LogString);
}

// The table is built in the first call and lives until the program ends, so the reference stays
// valid. Its keys repeat names from Describe, and texts such as "showList" and
// "ShouldShowErrorMessage" name members, so renaming a member needs a change here too.
const std::map<std::string, Demo::Attributes>& Demo::InspectorAttributes() {
  static const auto all = [] {
    const auto options = std::make_shared<PossibleStringValuesAttribute>(std::vector<std::string>{"None"});
    options->FromField = "possibleOptions";
    return std::map<std::string, Attributes>{
        {"myClassInst", {std::make_shared<GroupAttribute>("A record")}},
        {"option", {std::make_shared<GroupEndAttribute>(), options}},
        {"myList", {std::make_shared<VisibilityAttribute>("showList"), std::make_shared<ReorderableListAttribute>("Records"),
                    std::make_shared<MessageAttribute>("The list is empty", QXMessageType::Error, "ShouldShowErrorMessage")}},
        {"LogString", {std::make_shared<VisibilityAttribute>("ShouldShowButton"), std::make_shared<ButtonAttribute>("Log the message")}}};
  }();
  return all;
}

void Demo::LogString() { engine::Log::Error(logMessage); }

}  // namespace QX::Inspector
