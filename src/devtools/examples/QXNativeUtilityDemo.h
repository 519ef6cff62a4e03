#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class InputField; class Label; class Toggle; }

namespace QX::NativeUtilities {

using namespace engine;

/// Example of the device's own dialogs, with texts that are typed in.
class QXNativeUtilityDemo : public Component {
  DESCRIBED(QXNativeUtilityDemo, Component, "QX.NativeUtilities.QXNativeUtilityDemo")
 public:
  Ref<InputField> amountField, titleField, messageField;
  Ref<Toggle> cancelToggle;
  Ref<Label> userResponseField;
  void ShowActionSheet();
  void ShowPopup();
  void ShowImagePicker();

 private:
  std::string CancelText() const;
  std::vector<std::string> options;
};

}  // namespace QX::NativeUtilities
